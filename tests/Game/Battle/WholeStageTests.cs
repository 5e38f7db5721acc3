/*
 * Plays stages from start to victory and checks the outcome in the player's data. PlayThrough does
 * the work for all stages; the first two are listed directly, while the later ones carry the Slow
 * category so that a run can filter them out. One more test makes sure that a beginner who does
 * nothing survives the start.
 */
namespace Tovik.Tests.Game.Battle;

public sealed class WholeStageTests
{
    private const int Stages = 30;

    /// <summary>
    /// The second argument of Range is a count: 28 numbers from 3 end at 30.
    /// </summary>
    public static TheoryData<int> LaterStages => [.. Enumerable.Range(3, Stages - 2)];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void AStageCanBePlayedToItsEnd(int stage) => PlayThrough(stage);

    [Theory]
    [MemberData(nameof(LaterStages))]
    [Trait("Category", "Slow")]
    public void SoCanAllOthers(int stage) => PlayThrough(stage);

    /// <summary>The first battle begins with the program: it must wait for somebody who is still finding out what to do.</summary>
    [Fact]
    public void A_newcomer_may_look_around_first()
    {
        using var battle = new BattleWorld();
        // The wait ends with his death or at 20 seconds on the wave timer, so the check below
        // tells which came first.
        battle.Until(() => BattleWorld.Hero.IsDie || BattleWorld.Waves.timer >= 20, 60, () => battle.GetPast());
        Assert.False(BattleWorld.Hero.IsDie);
    }

    private static void PlayThrough(int stage)
    {
        using var battle = new BattleWorld(stage, isGrown: true, has: Samples.SampleAccount.ForgetStory + (Action<Tovik.Server.Turn>)Audit.Prepare);
        // The audit is opened before play and closed after the checks, so it spans the whole
        // stage.
        var audit = new Audit(battle);
        battle.PlayToTheEnd(BattleWorld.Waves.GetPlayTargetTime() * 2);
        Assert.Equal("", string.Join("\n", battle.Errors.Distinct()));
        // A stage without a story expects 0.
        Assert.Equal(ConfigAssetsMgr.Instance._storyConfig.GetInfoList(stage).LastOrDefault()?.index ?? 0, PlayerDataMgr.Instance.maxStoryId);
        Assert.True(battle.World.Scene.Find("title_Success")!.Active);
        // Winning opens the next stage, and the last one stays where it is.
        Assert.Equal(Math.Min(stage + 1, ConfigAssetsMgr.Instance._stageConfig.MaxStageNum()), PlayerDataMgr.Instance.curChapterId);
        audit.Close();
    }
}
