namespace Tovik.Game;

/// <summary>What the server says is running now.</summary>
public sealed class GeneralActivityControl
{
    private Dictionary<int, ActivityEntry> acRecordDic = [];

    /// <summary>What the server's clock is ahead of the device's. Only what is left counts, so neither need be right.</summary>
    private TimeSpan ahead;

    public static GeneralActivityControl Instance => Mirror.Of<GeneralActivityControl>();

    private static DateTime Now => World.Current.Clock.Utc();

    public void LoadingActivityData(ActivitiesReply reply)
    {
        ahead = Moment(reply.now) - Now;
        acRecordDic = [];
        foreach (var run in reply.activeList.Where(run => run.beginTime <= reply.now && reply.now < run.endTime))
            acRecordDic[run.activeId] = run;
        foreach (var manager in Mirror.All<IActivity>())
            foreach (var run in GetActivityIdListByType((int)manager.Kind))
                manager.Begin(run);
    }

    /// <summary>In the order of the calendar.</summary>
    public List<ActivityEntry> GetActivityIdListByType(int activityType) =>
        [.. ConfigAssetsMgr.Instance._ActivationConfig.GetInfoList(activityType).DistinctBy(row => row.activityId).Select(row => acRecordDic.GetValueOrDefault(row.activityId)).OfType<ActivityEntry>()];

    /// <summary>By the device's clock, in universal time. What doesn't run has ended now.</summary>
    public DateTime GetActivityEndTime(int activityId) => acRecordDic.TryGetValue(activityId, out var run) ? Moment(run.endTime) - ahead : Now;

    private static DateTime Moment(long stamp) => DateTimeOffset.FromUnixTimeMilliseconds(stamp).UtcDateTime;
}
