namespace Tovik.Game;

/// <summary>The events that last seven days.</summary>
public sealed class SevenDayDataMgr
{
    public static SevenDayDataMgr Instance => Mirror.Of<SevenDayDataMgr>();

    /// <summary>The seconds that were left at the login, by activity.</summary>
    public Dictionary<int, int> RemainTimes { get; } = [];

    public void LoadingTaskRemainTime(int time, int activityId) => RemainTimes[activityId] = time;
}
