namespace Tovik.Game;

/// <summary>Opens chests on the server. What was in one is granted in any case, and celebrated if its screen is still open.</summary>
public static class ChestClaims
{
    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    public static void OfStage(Component screen, int index, Action refresh) =>
        Claim(screen, ServerSystem.GetChapterReward(index), "ChapterBoxAward", refresh, () =>
        {
            Profile.GetStageReward(index);
            TAStatisticsControl.Instance.DoStatistics_ChapterAwardGet($"{index}");
        });

    public static void OfChallenge(Component screen, int stageId, int difficulty, Action refresh) =>
        Claim(screen, ServerSystem.GetChapterChallengeAward(stageId, difficulty), "Challenge_BoxAward", refresh, () =>
        {
            Profile.GetChallengeChapterAward(stageId, difficulty);
            TAStatisticsControl.Instance.DoStatistics_GetChallengeAward($"{difficulty}");
        });

    public static void OfDay(Component screen, int id, Action refresh) =>
        Claim(screen, ServerSystem.GetDailyChallengeAward(id), "DailyChallenge", refresh, () => Profile.GetDailyChallengeReward(id));

    private static void Claim(Component screen, Call<ItemsReply> call, string tag, Action refresh, Action mark)
    {
        List<PropItem> won = [];
        call.Ask(reply =>
        {
            won = ProbabilityDropMgr.Instance.Grant(reply.items, tag);
            mark();
            EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        }).Then(screen, () =>
        {
            refresh();
            if (won.Count == 0 || RunGate.Instance is { IsBusy: true })
                return;
            SoundSys.Instance?.PlaySoundByType(SoundType.OpenBox);
            UIMgr.Instance.ShowTip(UITipId.Award, Params.Factory.Create(won));
        });
    }
}
