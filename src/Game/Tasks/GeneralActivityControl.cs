namespace Tovik.Game;

/// <summary>What the server says is running now, and what its clock says: a moment that it names is compared with its own time.</summary>
public sealed class GeneralActivityControl
{
    private Dictionary<int, ActivityEntry> acRecordDic = [];

    /// <summary>What the server's clock is ahead of the device's. Only what is left counts, so neither need be right.</summary>
    private TimeSpan ahead;

    public static GeneralActivityControl Instance => Mirror.Of<GeneralActivityControl>();

    /// <summary>The server's time, in universal time.</summary>
    public DateTime ServerNow => OnServer(Now);

    private static DateTime Now => World.Current.Clock.Utc();

    public bool IsOn(DateTime start, DateTime end) => ServerNow is var now && start <= now && now < end;

    /// <summary>When a moment of the server comes by the device's clock, for whatever counts down to it.</summary>
    public DateTime OnDevice(DateTime moment) => moment - ahead;

    /// <summary>The other way round.</summary>
    public DateTime OnServer(DateTime moment) => moment + ahead;

    /// <summary>The midnights since a moment. They are the server's, wherever the player lives.</summary>
    public int DaysSince(DateTime moment) => (int)Math.Ceiling(((TaskDataMgr.Instance.DayEnd ?? Now) - OnDevice(moment)).TotalDays) - 1;

    public void LoadingActivityData(ActivitiesReply reply)
    {
        ahead = Moment(reply.now) - Now;
        acRecordDic = [];
        foreach (var run in reply.activeList.Where(run => run.beginTime <= reply.now && reply.now < run.endTime))
            acRecordDic[run.activeId] = run;
        foreach (var manager in Mirror.All<IActivity>())
            foreach (var run in GetActivityIdListByType((int)manager.Kind))
                manager.Begin(run);
        // The windows of all events are seen by this clock.
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    /// <summary>In the order of the calendar.</summary>
    public List<ActivityEntry> GetActivityIdListByType(int activityType) =>
        [.. ConfigAssetsMgr.Instance._ActivationConfig.GetInfoList(activityType).DistinctBy(row => row.activityId).Select(row => acRecordDic.GetValueOrDefault(row.activityId)).OfType<ActivityEntry>()];

    /// <summary>By the device's clock, in universal time. What doesn't run has ended now.</summary>
    public DateTime GetActivityEndTime(int activityId) => acRecordDic.TryGetValue(activityId, out var run) ? OnDevice(Moment(run.endTime)) : Now;

    private static DateTime Moment(long stamp) => DateTimeOffset.FromUnixTimeMilliseconds(stamp).UtcDateTime;
}
