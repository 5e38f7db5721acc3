/*
 * Takes whole runs through their stations: walking, fighting, choosing a card, defeat, victory and
 * the next start from the menu. The tests steer through BattleWorld, by stick and taps, and set up
 * rare moments by direct calls to the hero or the waves. Dispose ends each test and also fails it
 * if the battle has gathered errors.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle;

public sealed class RunTests : IDisposable
{
    private readonly BattleWorld battle = new();

    private static Player Hero => BattleWorld.Hero;
    private static GameInsideData Run => BattleWorld.Run;

    public void Dispose()
    {
        battle.Dispose();
        // Compared as one text so that a failure shows the errors themselves, including those that
        // arise while the battle is closed.
        Assert.Equal("", string.Join("\n", battle.Errors));
    }

    [Fact]
    public void TheHeroWalksFightsAndLearns()
    {
        battle.Walk(Vector2.UnitX);
        battle.Play(1);
        Assert.InRange(Hero.Node.Position.X, 20, 40);
        battle.Stand();
        // He gets a moment to come to rest before his place is noted.
        battle.Play(0.1f);
        var there = Hero.Node.Position;
        battle.Play(0.5f);
        Assert.Equal(there, Hero.Node.Position);

        battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions), 60, battle.Roam);
        Assert.True(Run.KillEnemyNumber > 0);
        var clock = BattleWorld.Waves.timer;
        // While the cards are on offer the clock of the waves must stand still, and it must move
        // again after the choice.
        battle.Play(1);
        Assert.Equal(clock, BattleWorld.Waves.timer);
        battle.PickCard();
        Assert.Equal(2, Hero.curLevel);
        // The list then holds one entry.
        Assert.Equal(2, TovikOptionsMgr.Instance.GameInsideSkillList().Count + 1);
        battle.Play(0.5f);
        Assert.True(BattleWorld.Waves.timer > clock);
    }

    [Fact]
    public void LevelsAreTakenOneByOne()
    {
        var levels = ConfigAssetsMgr.Instance._playerConfig;
        // Enough for levels 1 and 2 with 10 to spare. Two choices must follow one after the other,
        // and the 10 carry over to level 3.
        Hero.AddExperienceValue(levels.GetPlayerInfo(1).exp + levels.GetPlayerInfo(2).exp + 10);
        battle.PickCard();
        Assert.Equal(2, Hero.curLevel);
        battle.PickCard();
        battle.Play(1);
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions));
        var record = new GameInsideData.PlayerInsideData();
        Hero.RecordInsideData(record);
        Assert.Equal((3, 10, levels.GetPlayerInfo(3).exp), (record.roleLevel, record.roleExp, record.nextRoleExp));
    }

    [Fact]
    public void ADefeatedHeroTriesAgain()
    {
        // Gold that must be gone after the new start.
        Run.AddGameGold(40);
        Hero.CutHp(100000, null, false);
        battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Result), 3);
        battle.Play(1.5f);
        Assert.True(battle.World.Scene.Find("title_Defaute")!.Active);

        battle.Through("return");
        battle.Through("start");
        battle.Play(1);
        Assert.False(UIMgr.Instance.IsHaveDlgOrTip());
        Assert.Equal((1, 0, 1f, false), (Run.GetCurChapterId, Run.GameGold, Hero.GetHpPercent(), Hero.IsDie));
        Assert.Equal(1, PlayerDataMgr.Instance.curChapterId);
    }

    [Fact]
    public void AVictoryOpensTheNextStage()
    {
        BattleWorld.Waves.FastPass();
        battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Result), 3);
        battle.Play(1.5f);
        Assert.True(battle.World.Scene.Find("title_Success")!.Active);
        // The next stage is open as soon as the result shows, before he returns to the menu.
        Assert.Equal(2, PlayerDataMgr.Instance.curChapterId);

        battle.Through("return");
        battle.Play(1);
        // Windows that come up in the menu would lie over the start button.
        UIMgr.Instance.HideAllDlgAndTip();
        battle.Through("start");
        battle.Play(1);
        Assert.Equal(2, Run.GetCurChapterId);
        Assert.True(GameManager.Instance.IsPlaying);
    }

    [Fact]
    public void AWinWhileTheHeroFallsStandsAsAWin()
    {
        Hero.CutHp(100000, null, false);
        battle.Play(0.2f);
        // The win arrives 0.2 seconds after his fall, while the steps towards defeat are under
        // way.
        BattleWorld.Waves.ResultClick(true);
        // Longer than the 3 seconds within which a defeat shows its result, so a late revival
        // window or defeat would be noticed.
        battle.Play(4);
        Assert.True(battle.World.Scene.Find("title_Success")!.Active);
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.Revive));
        Assert.Equal(2, PlayerDataMgr.Instance.curChapterId);
    }
}
