/*
 * Kills the hero on stage 3 and revives him by direct calls, with the usual chain after a death
 * stopped in between. It checks his health, his protection, his enemies and his animation. Each
 * test has its own battle, which Dispose closes.
 */
namespace Tovik.Tests.Game.Battle;

public sealed class ReviveTests : IDisposable
{
    private readonly BattleWorld battle = new(3);

    private static Player Hero => BattleWorld.Hero;

    public void Dispose() => battle.Dispose();

    [Fact]
    public void AHeroWhoIsPaidForStandsUpAmongTheDead()
    {
        battle.Until(() => BattleWorld.Waves.m_enemyList.Count > 5);
        // A round total makes the argument 50 readable as percent: 500 of 1000.
        Hero.m_Struct.totalHp = 1000;
        Hero.CutHp(100000, null, false);
        battle.Play(0.2f);
        // Stopped so that the chain begun by his death does not interfere with the revival called
        // below.
        Hero.StopReviveChain();
        var before = BattleWorld.Run.KillEnemyNumber;
        var living = BattleWorld.Waves.m_enemyList.Count;

        Hero.NormalRevive(50);

        Assert.Equal((500f, false, true), (Hero.m_Struct.curHp, Hero.IsDie, Hero.IsNormalRevive()));
        Assert.Single(World.Current.Mixer.Channels, channel => channel is { Playing: true, clip.Name: "Revived" });
        battle.Play(1.5f);
        // At least as many, since enemies that appear meanwhile may fall too.
        Assert.True(BattleWorld.Run.KillEnemyNumber >= before + living);
        // 1.5 seconds after the revival he is still protected and loses nothing. At 2.1 seconds
        // the next blow kills him, and this time the result follows.
        Hero.CutHp(100, null, false);
        Assert.Equal(500, Hero.m_Struct.curHp);
        battle.Play(0.6f);

        Hero.CutHp(100000, null, false);
        battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Result), 3);
        Assert.True(battle.World.Scene.Find("title_Defaute")!.On);
    }

    [Fact]
    public void WhoeverFellLiesUntilHeIsRevivedAndThenWalksOn()
    {
        var figure = Hero.Node.Find<HeroSkinMode>()!.Node.Find<Animator>()!;
        battle.Walk(System.Numerics.Vector2.UnitX);
        Assert.Equal("Walk", figure.Current);
        Hero.CutHp(100000, null, false);
        battle.Play(0.2f);
        Hero.StopReviveChain();
        Assert.Equal("Fall", figure.Current);
        // The stick has been held since Walk, so he must walk on without new input.
        Hero.Revive(1);
        battle.Play(0.2f);
        Assert.Equal("Walk", figure.Current);
    }
}
