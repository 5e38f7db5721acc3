namespace Tovik.Game;

/// <summary>Counts what the player does for all tasks that ask for it.</summary>
public sealed class TaskRecordControl
{
    private readonly Dictionary<Enums.TaskOverAllType, long> counts = [];

    public static TaskRecordControl Instance => Global.Of<TaskRecordControl>();

    public long Count(Enums.TaskOverAllType type) => counts.GetValueOrDefault(type);

    public void TaskStatistics(Enums.TaskOverAllType type, int num)
    {
        counts[type] = TaskRoutes.Add(type, Count(type), num);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
