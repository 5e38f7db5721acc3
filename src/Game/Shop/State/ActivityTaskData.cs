namespace Tovik.Game;

/// <summary>A task of the limited event.</summary>
public sealed class ActivityTaskData
{
    public int taskId;

    /// <summary>A <see cref="TaskState"/>.</summary>
    public int state;
    public int curValue;
}
