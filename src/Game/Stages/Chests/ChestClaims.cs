/*
 * Sends each kind of chest through Claims.Take with its own server request and a callback that
 * enters the reward in the player's data. The caller's refresh goes both to Take and to the Else
 * branch.
 */
namespace Tovik.Game;

/// <summary>Opens chests on the server. What was in one is granted in any case, and celebrated if its screen is still open.</summary>
public static class ChestClaims
{
    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    public static void OfStage(Component screen, int index, Action refresh) =>
        Claims.Take(screen, ServerSystem.GetChapterReward(index), "ChapterBoxAward", _ =>
        {
            Profile.GetStageReward(index);
            TAStatisticsControl.Instance.DoStatistics_ChapterAwardGet($"{index}");
        }, refresh).Else(screen, refresh);

    /// <summary>
    /// A challenge chest is known by stage and difficulty together, so request and grant take both;
    /// the statistics get the difficulty alone.
    /// </summary>
    public static void OfChallenge(Component screen, int stageId, int difficulty, Action refresh) =>
        Claims.Take(screen, ServerSystem.GetChapterChallengeAward(stageId, difficulty), "Challenge_BoxAward", _ =>
        {
            Profile.GetChallengeChapterAward(stageId, difficulty);
            TAStatisticsControl.Instance.DoStatistics_GetChallengeAward($"{difficulty}");
        }, refresh).Else(screen, refresh);

    /// <summary>
    /// Unlike the other two, its callback reports no statistics of its own.
    /// </summary>
    public static void OfDay(Component screen, int id, Action refresh) =>
        Claims.Take(screen, ServerSystem.GetDailyChallengeAward(id), "DailyChallenge", _ => Profile.GetDailyChallengeReward(id), refresh).Else(screen, refresh);
}
