/*
 * Plays battles in the whole game by tapping buttons, and reads the results from the battle screen
 * and the singletons behind it. A BattleWorld has to be created first, since Player, PlayWindow
 * and the rest are reached through static instances. Play lets time pass, Until waits for a
 * condition, and Focus and Pause on its World imitate the player leaving and coming back. The
 * tests cover game speed across interruptions, resuming from storage, the item bar with its
 * videos, and the sign for distant chests.
 */
using System.Numerics;
using Tovik.Runtime.Device;

namespace Tovik.Tests.Game.Battle;

/// <summary>The screen of a run in the whole game, by touch.</summary>
public sealed class WholeRunTests
{
    private static PlayWindow Hud => PlayWindow.Instance!;

    [Fact]
    public void A_sped_up_run_stays_fast_and_the_next_one_begins_slow()
    {
        using var battle = new BattleWorld(5);
        battle.Tap("addSpeedBtnGo");
        var fast = ConfigAssetsMgr.Instance.GetCommonParam().accelerateTimes;
        // The speed is compared with 2 here and with the configured value below, so the test holds
        // while accelerateTimes is 2.
        Assert.Equal((2, "x2"), (GameTime.Scale, Hud.fastText.ToString()));

        // He looks at another window.
        battle.World.Focus(false);
        battle.Play(1);
        Assert.Equal(0, GameTime.Scale);
        // Getting the focus back does not resume the run; the continue button does, and it must
        // restore the fast speed instead of 1.
        battle.World.Focus(true);
        battle.Tap("continueBtnGo");
        Assert.Equal(fast, GameTime.Scale);

        // The whole experience of level 1 forces a level-up, whose card choice is the second
        // interruption that the speed has to survive.
        Player.Instance.AddExperienceValue(ConfigAssetsMgr.Instance._playerConfig.GetPlayerInfo(1).exp);
        battle.PickCard();
        battle.Play(1);
        Assert.Equal(fast, GameTime.Scale);

        Player.Instance.Die();
        battle.Play(2);
        battle.Through("return");
        // A popup of the menu waits for him.
        UIMgr.Instance.HideAllDlgAndTip();
        battle.Play(0.5f);
        battle.Through("start");
        battle.Play(0.5f);
        // The new run must take over nothing of the old one: neither its speed nor its level nor
        // its time.
        Assert.Equal((1, true), (GameTime.Scale, Hud.speedGo_1.On));
        Assert.Equal(("1", "00:00"), (Hud.levelText.ToString(), Hud.m_TimerText.ToString()));
        Assert.Empty(battle.Errors);
    }

    [Fact]
    public void Whose_computer_slept_over_his_cards_plays_on_with_the_one_that_he_takes()
    {
        using var battle = new BattleWorld(5);
        Player.Instance.AddExperienceValue(ConfigAssetsMgr.Instance._playerConfig.GetPlayerInfo(1).exp);
        // The cards must be open before the pause, since the test is about a pause falling on top
        // of them.
        battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions));
        battle.World.Pause(true);
        battle.World.Pause(false);
        battle.PickCard();
        battle.Play(1);
        // Taking the card must be enough to go on: no pause dialog may be left behind, and time
        // runs at 1.
        Assert.Equal((false, 1), (UIMgr.Instance.IsShowByDlg(UIDlgId.Pause), GameTime.Scale));
    }

    /// <summary>The last boss has fallen, and he presses the fast button without the right to it.</summary>
    [Fact]
    public void An_offer_over_the_slow_moment_of_a_victory_does_not_leave_the_field_slow()
    {
        using var battle = new BattleWorld(5);
        CameraFollow.Instance.HoldBreath();
        // The tip opens while time is slowed. Closing it must lead to normal speed, not back to
        // the slow one it found.
        UIMgr.Instance.ShowTip(UITipId.HighMonthCard, "true,addSpeed");
        battle.Play(1);
        UIMgr.Instance.Node.Find<HightMonthCardTip>()!.Btn_OnCloseClick();
        battle.Play(0.1f);
        Assert.Equal(1, GameTime.Scale);
    }

    [Theory]
    [InlineData(29)]
    [InlineData(30)]
    public void Only_the_last_stage_leads_to_no_other(int stage)
    {
        using var battle = new BattleWorld(stage);
        BattleWorld.Waves.FastPass();
        battle.Play(2);
        battle.Through("return");
        Assert.Equal(30, PlayerDataMgr.Instance.selectChapterId);
    }

    [Fact]
    public void Experience_is_seen_again_as_soon_as_the_boss_is_dead()
    {
        using var battle = new BattleWorld();
        battle.Play(2);
        // The bar is switched on by hand because the boss is spawned directly, outside the course
        // of the waves.
        Hud.OnShowBossBar(true);
        BattleWorld.Waves.SpawnBoss(201, Player.Instance.Node.Position + new Vector3(0, 0, 70), 0);
        BattleWorld.Waves.m_enemyList[^1].Get<Enemy>()!.Die();
        battle.Play(1.5f);
        Assert.Equal((false, true), (Hud.bossGo.On, Hud.expGo.On));
    }

    [Fact]
    public void A_resumed_run_brings_its_gold_kills_and_level()
    {
        var storage = new Storage();
        // The block closes the first game before the second one opens the same storage.
        using (var battle = new BattleWorld(3, storage))
        {
            Player.Instance.LevelUpPlayerInfo(3);
            GameInsideData.Instance.AddGameGold(345);
            GameInsideData.Instance.AddKillEnemyNumber();
            // The recorded state is what the second game resumes from, so it is written after the
            // level, gold and kill have been added.
            GameInsideData.Instance.RecordGameInsideData();
            battle.World.Quit();
        }
        using var again = new BattleWorld(0, storage);
        again.Play(1);
        again.Tap("continue");
        again.Play(1);
        // Three levels gained on top of the first make 4.
        Assert.Equal(("345", "4"), (Hud.goldText.ToString(), Hud.levelText.ToString()));
        Assert.NotEqual("0", Hud.enemyNumberText.ToString());
        Assert.Empty(again.Errors);
    }

    [Fact]
    public void The_item_bar_gives_each_item_once_for_a_whole_video()
    {
        using var battle = new BattleWorld(5);
        var hero = BattleWorld.Hero;
        // With 1 health left the hero would not last through the video without this.
        hero.StartInvincible(100);
        hero.m_Struct.exp_skin = -1;
        hero.m_Struct.curHp = 1;
        battle.Play(1);
        battle.Tap("meat");
        battle.Play(1);
        // One second into the video nothing has been given yet.
        Assert.Equal(1, hero.m_Struct.curHp);
        battle.Play(5.5f);
        // Meat gives 30 percent of full health, and the 1 point he had disappears in the
        // tolerance.
        Assert.Equal(0.3f, hero.GetHpPercent(), 0.01f);
        // The flags stand for meat, bomb and ice in this order, and true means used.
        Assert.Equal([true, false, false], BattleWorld.Run.GetInsidePropList);
        Assert.Equal((false, true), (Hud.insidePropGo.Find("meat")!.Active, Hud.insidePropGo.Find("bomb")!.Active));

        // The handler is called directly because the button is no longer active. A second helping
        // would show as 0.6.
        Hud.insidePropGo.Find<UIInsidePropCtrl>()!.Btn_OnItemClick(0);
        battle.Play(6.5f);
        Assert.Equal(0.3f, hero.GetHpPercent(), 0.01f);
    }

    [Fact]
    public void A_hero_who_is_whole_watches_no_video_for_meat()
    {
        using var battle = new BattleWorld(5);
        battle.Play(1);
        // A scratch that nobody sees on his bar.
        BattleWorld.Hero.m_Struct.curHp *= 0.97f;
        battle.Tap("meat");
        // At 97 percent he counts as whole, so the tap must not start a video.
        Assert.Null(VideoScreen.Playing);
        // Both shields that meat could give him are up.
        Outfit.Wear(6007, 6098);
        BattleWorld.Hero.EatChicken(100);
        battle.Tap("meat");
        Assert.Null(VideoScreen.Playing);
        // With one shield missing meat has something to give again, and the video starts.
        BattleWorld.Hero.m_Struct.hpShieldNum--;
        battle.Tap("meat");
        Assert.NotNull(VideoScreen.Playing);
    }

    [Fact]
    public void Who_needs_no_videos_has_one_item_after_the_other_but_none_while_he_lies_there()
    {
        // The account is given the Royal month card before the game starts, so items come without
        // a video.
        using var battle = new BattleWorld(5, has: turn => turn.Of<Tovik.Server.Cards>().GiveOut(turn, turn.Tables._payConfig[MonthInfo.Royal], []));
        var hero = BattleWorld.Hero;
        battle.Play(1);
        Fall(battle);
        battle.Tap("meat");
        // A tap while he lies there must not use the item up, or it would be missing after his
        // return.
        Assert.Equal([false, false, false], BattleWorld.Run.GetInsidePropList);
        hero.Revive(0.5f);
        battle.Tap("meat");
        // His return has cleared the field.
        battle.Until(() => BattleWorld.Waves.HasAnybodyToFreeze);
        // Ice needs somebody to freeze, hence the wait before this tap.
        battle.Tap("ice");
        // Reviving gives 0.5 and the meat 0.3.
        Assert.Equal(0.8f, hero.GetHpPercent(), 0.01f);
        Assert.Equal([true, false, true], BattleWorld.Run.GetInsidePropList);
    }

    [Fact]
    public void Who_falls_as_the_video_ends_has_his_item_once_he_stands_again()
    {
        using var battle = new BattleWorld(5);
        battle.Play(1);
        BattleWorld.Hero.m_Struct.curHp /= 2;
        battle.Tap("meat");
        battle.Until(() => VideoScreen.Playing == null);
        // He falls after the video has ended but before the meat has taken effect, so it has to be
        // kept for him.
        Fall(battle);
        BattleWorld.Hero.Revive(0.5f);
        battle.Play(0.1f);
        // The revival's 0.5 and the kept meat's 0.3 make 0.8. Without the meat it would stay at
        // 0.5.
        Assert.Equal(0.8f, BattleWorld.Hero.GetHpPercent(), 0.01f);
    }

    [Fact]
    public void Who_looks_elsewhere_during_the_video_has_his_bomb_once_the_run_goes_on()
    {
        using var battle = new BattleWorld(5, isGrown: true);
        BattleWorld.Hero.m_Struct.exp_skin = -1;
        battle.Play(2);
        battle.GetPast();
        battle.Play(4);
        battle.Tap("bomb");
        battle.Until(() => VideoScreen.Playing != null);
        battle.World.Focus(false);
        battle.Until(() => VideoScreen.Playing == null);
        battle.World.Focus(true);
        battle.Play(1);
        // The video has ended but the run is still paused, so the bomb must not count as used.
        Assert.Equal([false, false, false], BattleWorld.Run.GetInsidePropList);
        // The list is copied before the run goes on, so that enemies who arrive or are removed
        // later do not change who is checked.
        var living = BattleWorld.Waves.m_enemyList.Select(node => node.Get<Enemy>()!).ToList();
        battle.Tap("continueBtnGo");
        battle.Play(0.2f);
        Assert.Equal([false, true, false], BattleWorld.Run.GetInsidePropList);
        // Assert.All passes on an empty list, so somebody must have been alive.
        Assert.NotEmpty(living);
        Assert.All(living, enemy => Assert.Equal(Enemy.EnemyState.Die, enemy.m_State));
    }

    [Theory]
    [InlineData(5, 90)]
    [InlineData(-80, 30)]
    [InlineData(15, -60)]
    [InlineData(-30, -400)]
    public void A_chest_out_of_view_has_a_sign_on_its_side_that_nothing_covers(float x, float z)
    {
        using var battle = new BattleWorld(5);
        battle.Play(1);
        var from = BattleWorld.Hero.Node.Position;
        EnemyDropSpawner.Instance.SpawnerDrop_Item(209, from + new Vector3(60, 0, 0));
        battle.Play(0.4f);
        // The chest is moved by hand once it has dropped, which puts it at the exact offset of the
        // row.
        EnemyDropSpawner.Instance.propList[^1].Position = from + new Vector3(x, 0, z);
        battle.Play(0.1f);
        var sign = UIDynamicEffectMgr.Instance.Node.Find<UIBoxHint>()!.Node.Area!.Offset;
        // Depth on the field corresponds to height on the screen, so the sign of z is compared
        // with that of the hint's Y.
        Assert.Equal((MathF.Sign(x), MathF.Sign(z)), (MathF.Sign(sign.X), MathF.Sign(sign.Y)));
        // The hint keeps 70 away from both ends of the open part of the screen, even for the chest
        // 400 behind him.
        Assert.InRange(sign.Y, Hud.OpenField.Low + 70, Hud.OpenField.High - 70);
    }

    /// <summary>
    /// Brings the hero down and stops the revive chain, so that he lies there until the test calls
    /// Revive itself.
    /// </summary>
    private static void Fall(BattleWorld battle)
    {
        BattleWorld.Hero.CutHp(100000, null, false);
        battle.Play(0.2f);
        BattleWorld.Hero.StopReviveChain();
    }
}
