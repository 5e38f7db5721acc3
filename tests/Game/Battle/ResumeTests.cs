/*
 * Checks what becomes of an unfinished run when the program starts again. The battles of a test
 * share one storage: the first plays and is closed, the next begins with stage 0, which starts
 * nothing itself and so shows what was stored. A good record must be offered and restored, while
 * one that is declined, broken or belongs to a dead hero must not come up again. xUnit builds the
 * class anew for each case, so no record passes from one to another.
 */
using System.Text.Json;
using Tovik.Runtime.Device;

namespace Tovik.Tests.Game.Battle;

public sealed class ResumeTests
{
    /// <summary>
    /// The field names of the stored record in their exact order. The comparison is by sequence, so
    /// adding, renaming or moving a field of the record fails the test.
    /// </summary>
    private static readonly string[] Keys =
    [
        "roleLevel", "roleExp", "nextRoleExp", "curHp", "normalReviveNum", "eqReviveNum", "petSkillReviveNum", "tovikData", "chapterId",
        "chapterType", "seconds", "goldNum", "killEnemyNum", "killBossNumber", "tovikSelectNum", "tovikRandomNum", "cameraParamId", "isDie",
        "tovikOptionsNumber", "boxMaybeList", "curBoxStageChestNum", "insidePropList", "isAddSpeed", "wandmasterSkillLevel",
        "mushroomNumber", "damageStatisticsNum", "tovikGradeUpTimes",
    ];

    /// <summary>
    /// System.Text.Json passes over public fields by default; without this option the record would
    /// be read as all zeros and nulls.
    /// </summary>
    private static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    private readonly Storage storage = new();

    private static string Record => AppData.Instance.gameInsideData;
    private static bool Asks => UIMgr.Instance.IsShowByTip(UITipId.GameContiue);

    [Fact]
    public void AKilledRunGoesOnWhereItWasStored()
    {
        GameInsideData.PlayerInsideData stored;
        using (var battle = new BattleWorld(3, storage))
        {
            BattleWorld.Run.UseInsidePropBuyId(1);
            battle.PlayTo(75);
            // Read back while the first battle still lives, as the measure for everything the
            // second one restores.
            stored = JsonSerializer.Deserialize<GameInsideData.PlayerInsideData>(Record, Fields)!;
            Assert.Equal(Keys, JsonDocument.Parse(Record).RootElement.EnumerateObject().Select(p => p.Name));
            // The record may lag behind the clock by some seconds, as it is not written in each
            // frame.
            Assert.InRange(stored.seconds, 69, 75);
            Assert.False(stored.isDie);
            Assert.True(stored.killEnemyNum > 10);
        }
        using (var battle = new BattleWorld(0, storage))
        {
            Assert.True(Asks);
            battle.Play(1);
            battle.Through("continue");
            battle.Play(0.3f);
            // A resumed run goes on 5 seconds before its record, and up to one second may have
            // passed since. A record of 72 gives 67 to 68.
            Assert.InRange(BattleWorld.Waves.timer, stored.seconds - 5, stored.seconds - 4);
            var (run, hero) = (BattleWorld.Run, BattleWorld.Hero);
            Assert.Equal((3, stored.goldNum, stored.killEnemyNum), (run.GetCurChapterId, run.GameGold, run.KillEnemyNumber));
            // Buying id 1 sets the second flag, so the ids count from 0.
            Assert.Equal([false, true, false], run.GetInsidePropList);
            Assert.Equal(stored.roleLevel, hero.curLevel);
            Assert.Equal(stored.curHp, hero.m_Struct.curHp);
            // The choices are compared by having the restored run write them again, which must
            // give the same text.
            var again = new GameInsideData.PlayerInsideData();
            TovikOptionsMgr.Instance.RecordInsideData(again);
            Assert.Equal(stored.tovikData, again.tovikData);
            battle.Play(0.5f);
            // A record can be taken when the experience for the next level is already complete.
            // Then the level rises after resuming; otherwise the bar shows the share, such as 0.25
            // for 30 of 120.
            if (stored.roleExp < stored.nextRoleExp)
                Assert.Equal((float)stored.roleExp / stored.nextRoleExp, PlayWindow.Instance!.fillImage.fill, 0.001f);
            else
                Assert.Equal(stored.roleLevel + 1, hero.curLevel);
            Assert.Empty(battle.Errors);
        }
    }

    /// <summary>The battle is paused in its first frame.</summary>
    [Fact]
    public void WhoContinuesAndTurnsAwayFindsAllThatHeHadInThePause()
    {
        int level, weapons;
        using (var battle = new BattleWorld(3, storage))
        {
            battle.PlayTo(30);
            (level, weapons) = (BattleWorld.Hero.curLevel, TovikOptionsMgr.Instance.GetTovikOptionStrList_Weapon().Count);
            battle.World.Quit();
        }
        using var again = new BattleWorld(0, storage);
        again.Play(1);
        again.Tap("continue");
        // Turning away right after the tap brings the pause before the battle has run on, so its
        // figures must come from the restored state and not from later updates.
        again.World.Focus(false);
        again.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Pause));
        again.Play(1);
        var hud = PlayWindow.Instance!;
        // The 30 seconds played, less the 5 that a resumed run steps back.
        Assert.Equal(($"{level}", "00:25"), (hud.levelText.ToString(), hud.m_TimerText.ToString()));
        Assert.Equal(weapons, UIMgr.Instance.Node.Find<PauseDlg>()!.weaponGroup.FindAll<UIHorseLampShowItem>().Count(cell => cell.loadGo.On));
    }

    [Fact]
    public void ADeclinedRunIsForgotten()
    {
        using (var battle = new BattleWorld(3, storage))
            battle.PlayTo(11);
        using (var battle = new BattleWorld(0, storage))
        {
            battle.Play(1);
            battle.Tap("giveUp");
            battle.Play(1);
            Assert.Equal("", Record);
            Assert.True(MainWindow.IsShown && !Asks);
        }
        // A third start shows that the record is gone from the storage too, not just from memory.
        using (new BattleWorld(0, storage))
            Assert.False(Asks);
    }

    /// <summary>
    /// In turn: JSON that breaks off, a chapter numbered 4000, null where a list belongs, and a
    /// record without level and experience.
    /// </summary>
    [Theory]
    [InlineData("{\"roleLevel\":")]
    [InlineData("{\"roleLevel\":3,\"nextRoleExp\":9,\"chapterId\":4000}")]
    [InlineData("{\"roleLevel\":3,\"nextRoleExp\":9,\"chapterId\":4,\"insidePropList\":null}")]
    [InlineData("{\"chapterId\":4}")]
    public void ARunThatCannotBePlayedStandsInNobodysWay(string record)
    {
        using (new BattleWorld(5, storage))
        {
            // The bad record is put in by hand and saved, so the next start meets it on the normal
            // way of loading.
            AppData.Instance.gameInsideData = record;
            AppData.SaveData();
        }
        using (var battle = new BattleWorld(0, storage))
        {
            battle.Expect("it is forgotten");
            Assert.False(Asks);
            Assert.Equal("", Record);
            Assert.True(MainWindow.IsShown);
        }
    }

    [Fact]
    public void ADeadHeroIsNotOfferedAgain()
    {
        using (var battle = new BattleWorld(3, storage))
        {
            battle.PlayTo(11);
            // The blow is repeated until the hero counts as dead, for at most 10 seconds, with
            // GetPast called before it each time.
            battle.Until(() => BattleWorld.Hero.IsDie, 10, () =>
            {
                battle.GetPast();
                BattleWorld.Hero.CutHp(100000, null, false);
            });
        }
        using (new BattleWorld(0, storage))
            Assert.False(Asks);
    }

    [Fact]
    public void WhatWasSpentStaysSpentAndWhatWasEarnedStaysHis()
    {
        using (var battle = new BattleWorld(3, storage))
        {
            battle.Play(1);
            BattleWorld.Run.TovikAllowRandomTimes = 2;
            BattleWorld.Run.UseInsidePropBuyId(2);
            BattleWorld.Hero.NormalRevive(50);
            BattleWorld.Hero.InsidePowerUpTemp(0.15f);
            // Recorded by hand, as hardly a second has been played and the values were set just
            // now.
            BattleWorld.Run.RecordGameInsideData();
            battle.World.Quit();
        }
        using var again = new BattleWorld(0, storage);
        again.Play(1);
        again.Through("continue");
        again.Play(0.3f);
        // The revival used up before the restart is still counted, so restarting does not give it
        // back.
        Assert.Equal((2, 1), (BattleWorld.Run.TovikAllowRandomTimes, BattleWorld.Hero.GetNormalReviveNum));
        Assert.Equal([false, false, true], BattleWorld.Run.GetInsidePropList);
        Assert.Equal(0.15f, BattleWorld.Hero.m_Struct.powerUp_InsideTemp);
    }
}
