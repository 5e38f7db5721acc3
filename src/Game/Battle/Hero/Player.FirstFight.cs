/*
 * Sends the hero's level and HP to the statistics at steady intervals of a first try, through a
 * countdown that starts itself again. TakeUp clears all timers, so InitData must call
 * WatchFirstFight after SetUpPerks.
 */
namespace Tovik.Game;

// How a newcomer fares in his first try at each of the first stages, for the analytics.
public sealed partial class Player
{
    private const int LastWatchedStage = 2;
    private const int WatchEvery = 10;

    private void WatchFirstFight()
    {
        var (stage, seen) = (GameInsideData.Instance.GetCurChapterId, AppData.Instance.firstFightStateList);
        if (GameInsideData.Instance.GetCurStageType != Enums.StageType.Normal || stage > LastWatchedStage || stage < PlayerDataMgr.Instance.curChapterId || seen[stage - 1])
            return;
        seen[stage - 1] = true;
        AppData.SaveData();
        if (CommonParam.isOpenTAStatistics)
            ReportFightAt(stage, WatchEvery);
    }

    /// <summary>
    /// Each callback arms the next countdown, so fightTime runs 10, 20, 30 until the timers are
    /// cleared.
    /// </summary>
    private void ReportFightAt(int stage, int fightTime) => StartTimer("FirstFightTA", WatchEvery, () =>
    {
        TAStatisticsControl.Instance.DoStatistics_FirstFight($"{stage}", $"{fightTime}", $"{curLevel}", $"{(int)m_Struct.curHp}");
        ReportFightAt(stage, fightTime + WatchEvery);
    });
}
