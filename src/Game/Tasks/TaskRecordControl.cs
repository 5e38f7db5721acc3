namespace Tovik.Game;

/// <summary>
/// Hears of all that the player does, and tells it to every list of tasks that counts it. The server keeps counts of its own:
/// these only move bars and red points until a list is loaded again.
/// </summary>
public sealed class TaskRecordControl
{
    public static TaskRecordControl Instance => Global.Of<TaskRecordControl>();

    /// <summary>Each report, for whoever keeps books beside the lists.</summary>
    public event Action<Enums.TaskOverAllType, int>? Reported;

    public void TaskStatistics(Enums.TaskOverAllType type, int num)
    {
        foreach (var (list, number) in TaskRoutes.Of(type))
            foreach (var manager in Mirror.All<ITaskCounter>())
                manager.Count(list, number, num);
        Reported.Raise(type, num);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
