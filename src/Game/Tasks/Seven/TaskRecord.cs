namespace Tovik.Game;

/// <summary>How far a goal of a seven-day event is.</summary>
public sealed record TaskRecord
{
    public int day;
    public int missionId;
    public int num;

    /// <summary>A <see cref="TaskState"/>.</summary>
    public int stateId;

    /// <summary>A claimed one counts on, but stays claimed.</summary>
    public void Count(SevenTaskInfo goal, int number)
    {
        num = goal.recordType == 0 ? num + number : Math.Max(num, number);
        if (stateId == TaskState.Running && num >= goal.targetNumber)
            stateId = TaskState.Done;
    }
}
