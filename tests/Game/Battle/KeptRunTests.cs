/*
 * Ends battles at awkward moments and checks what the next start makes of the stored run. A test
 * usually plays one BattleWorld on the shared storage, ends it, and opens a second one on the same
 * storage, where Continue accepts the offer to go on. World.Quit stands for closing the window;
 * leaving the using block without it stands for a killed program, so only what was stored earlier
 * survives. Keep writes a record by hand for cases that play would not produce. The managers are
 * reached through static instances, so the first world is disposed before the second is created.
 */
using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Samples;

namespace Tovik.Tests.Game.Battle;

/// <summary>A run is stored whenever the player may be gone, and one that can't go on is forgotten.</summary>
public sealed class KeptRunTests
{
    /// <summary>
    /// The test framework creates a new instance for each case, so a case starts with its own
    /// storage and shares it only among its own worlds.
    /// </summary>
    private readonly Storage storage = new();

    private static string Record => AppData.Instance.gameInsideData;

    /// <summary>
    /// Evaluated at each use, so after a resume it looks at the enemies of the new world. Bosses
    /// who have fallen are left out.
    /// </summary>
    private static IEnumerable<Enemy> Bosses => BattleWorld.Waves.m_enemyList.Select(node => node.Get<Enemy>()!).Where(enemy => enemy.IsLivingBoss);

    private static IEnumerable<Enemy> Elites =>
        BattleWorld.Waves.m_enemyList.Select(node => node.Get<Enemy>()!).Where(enemy => enemy is { m_Type: Enums.EnemyType.Special, m_State: not Enemy.EnemyState.Die });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ClosingOrMinimisingTheWindowKeepsTheRunAsItStands(bool minimises)
    {
        using var battle = new BattleWorld(3, storage);
        battle.PlayTo(4);
        // Adding the difference brings the gold to exactly 777,000, a number that can be searched
        // for in the stored text.
        BattleWorld.Run.AddGameGold(777_000 - BattleWorld.Run.GameGold);
        if (minimises)
            battle.World.Pause(true);
        else
            battle.World.Quit();
        Assert.Contains("777000", storage.Text("AppData"));
        // A minimised game lives on and must wait in its pause dialog; a closed one needs none.
        Assert.Equal(minimises, UIMgr.Instance.IsShowByDlg(UIDlgId.Pause));
    }

    [Fact]
    public void CardsOverWhichTheGameEndedAreDealtAgain()
    {
        using (var battle = new BattleWorld(3, storage))
        {
            battle.Play(1);
            // Exactly the experience that the first level asks for, so one level is gained and one
            // hand of cards is dealt.
            BattleWorld.Hero.AddExperienceValue(ConfigAssetsMgr.Instance._playerConfig.GetPlayerInfo(1).exp);
            battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions));
            battle.World.Quit();
        }
        using var again = Continue();
        again.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions), 2);
        // The level was already raised when the game ended. The resume must deal the cards again
        // without raising it a second time.
        Assert.Equal(2, BattleWorld.Hero.curLevel);
    }

    [Fact]
    public void AWheelOverWhichTheGameEndedGivesItsPrizes()
    {
        // The sum over weapons and attributes shows a prize whichever option it went to.
        static int Levels() => TovikOptionsMgr.Instance.GetTovikOptionStrList_Weapon().Concat(TovikOptionsMgr.Instance.GetTovikOptionStrList_Attribute()).Sum(option => option.level);
        int before;
        using (var battle = new BattleWorld(3, storage))
        {
            battle.PlayTo(12);
            before = Levels();
            UIMgr.Instance.ShowDlg(UIDlgId.RunHorseLamp, 3);
            battle.Play(0.5f);
            battle.World.Quit();
        }
        using var again = Continue();
        again.Play(0.3f);
        Assert.Equal(before + 3, Levels());
        // The prizes are handed out on resuming, so the wheel must leave the record at once, or
        // the next resume would give them again.
        Assert.DoesNotContain("wheel", Record);
    }

    [Fact]
    public void ARevivedHeroIsStoredWithWhatHisLifeHasCost()
    {
        using (var battle = new BattleWorld(3, storage))
        {
            battle.PlayTo(12);
            // Whatever dialog is open is dealt with first, then he is struck again in each frame
            // until he dies.
            battle.Until(() => BattleWorld.Hero.IsDie, 10, () =>
            {
                battle.GetPast();
                BattleWorld.Hero.CutHp(100000, null, false);
            });
            // The report exists while he lies dead and must vanish with the revival, otherwise a
            // run that goes on would also count as ended. There is no Quit here, so the revival
            // itself has to store the run.
            Assert.True(KeptReport.Exists);
            BattleWorld.Hero.NormalRevive(50);
            Assert.False(KeptReport.Exists);
        }
        using var again = Continue();
        Assert.Equal(1, BattleWorld.Hero.GetNormalReviveNum);
    }

    /// <summary>Closed as he falls, or with his chest on the ground; in the middle of a run, or before his companion.</summary>
    [Theory]
    [InlineData(8, 120, 0, 0)]
    [InlineData(8, 120, 3, 0)]
    [InlineData(18, 420, 0, 1)]
    public void ABossWhoHasFallenStaysSoAndHisChestLiesThere(int stage, int second, float closedAfter, int others)
    {
        using (var battle = new BattleWorld(stage, storage))
        {
            battle.Play(1);
            Calm();
            // Jumps to five seconds past the given second instead of playing up to it, then waits
            // until the boss is there.
            BattleWorld.Waves.ParseInsideData(new() { chapterId = stage, seconds = second + 5 });
            battle.Until(() => Bosses.Any(), 15, Calm);
            Bosses.First().Die();
            // With zero the game is closed right at his death, with 3 some time later; the chest
            // and the kill must be counted in both cases.
            battle.Live(closedAfter, Calm);
            Assert.Equal((1, 1), (EnemyDropSpawner.Instance.Chests().Count, BattleWorld.Run.KillBossNumber));
            battle.World.Quit();
        }
        using var again = Continue();
        again.Live(15, Calm);
        // In 15 seconds a boss who was wrongly forgotten as dead would have come again. On stage
        // 18 his companion remains, so one boss lives and the boss time goes on; otherwise both
        // are over. Chest and kill stay at one.
        Assert.Equal((others, others > 0, 1, 1), (Bosses.Count(), BattleWorld.Waves.isBossTime, EnemyDropSpawner.Instance.Chests().Count, BattleWorld.Run.KillBossNumber));
    }

    /// <summary>Two came, and one has fallen.</summary>
    [Fact]
    public void AnEliteWhoHasFallenStaysSoHoweverOftenTheRunGoesOn()
    {
        int chests;
        using (var battle = new BattleWorld(3, storage))
        {
            battle.Play(1);
            BattleWorld.Waves.ParseInsideData(new() { chapterId = 3, seconds = 144 + 5 });
            battle.Until(() => Elites.Count() == 2, 15, Disarm);
            Elites.First().Die();
            battle.Live(8, Disarm);
            chests = EnemyDropSpawner.Instance.Chests().Count;
            battle.World.Quit();
        }
        // The second round starts from a record that was itself written by a resumed run, so
        // mistakes that add up with each resume show here.
        for (var times = 0; times < 2; times++)
        {
            using var again = Continue();
            again.Live(6, Disarm);
            Assert.Equal((1, 1, 1), (Elites.Count(), chests, EnemyDropSpawner.Instance.Chests().Count));
            again.World.Quit();
        }

        // Invincibility alone isn't enough: his weapons would go on killing, and the second elite
        // has to survive until the count.
        static void Disarm()
        {
            Calm();
            BattleWorld.Hero.m_Struct.attackPower = 0;
        }
    }

    [Fact]
    public void ABoxStageGivesEachOfItsChestsOnce()
    {
        using (var battle = new BattleWorld(12, storage))
        {
            // The run that BattleWorld began is cleared and replaced by a box stage, whose three
            // chests are listed before play starts.
            BattleWorld.Run.ClearScene();
            BattleWorld.Run.InitData(1, Enums.StageType.BoxStage);
            foreach (var chest in (int[])[501, 502, 503])
                BattleWorld.Run.AddBoxList(chest);
            battle.Play(1);
            BattleWorld.Waves.ParseInsideData(new() { chapterId = 1, chapterType = (int)Enums.StageType.BoxStage, seconds = 65 });
            battle.Until(() => Bosses.Any(), 15, Calm);
            Bosses.Single().Die();
            battle.World.Quit();
        }
        using var again = Continue();
        again.Live(15, Calm);
        // One chest was won with the boss. Were he to return after the resume, he could be beaten
        // for the same chest again.
        Assert.Equal((0, 1), (Bosses.Count(), BattleWorld.Run.CurBoxStageChestNum));
    }

    /// <summary>Killed in the opening dialogue, it begins anew; what was paid and earned for it counts once.</summary>
    [Fact]
    public void ABattleThatWasClosedBeforeItsFirstSecondBeginsAnew()
    {
        (int Runs, int SpeedUps) before;
        // The story counts as unseen in both worlds, so the battle is closed behind it and must
        // open with it again.
        using (var battle = new BattleWorld(7, storage, has: SampleAccount.ForgetStory))
        {
            battle.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Story));
            battle.Play(1);
            BattleWorld.Hero.InsidePowerUpTemp(0.15f);
            before = (AppData.Instance.playerGameTimes, AppData.Instance.addSpeedTimes);
            battle.World.Quit();
        }
        using var again = new BattleWorld(0, storage, has: SampleAccount.ForgetStory);
        again.Play(1);
        again.Through("continue");
        again.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Story));
        UIMgr.Instance.Node.Find<StoryTip>()!.Btn_OnSkipClick();
        again.Play(1);
        // Beginning anew hands out the carried weapon, which must not come on top of the one from
        // the first start. Likewise the bonus stays 0.15 instead of doubling, and neither games
        // nor speed-ups are counted again.
        Assert.Equal(1, TovikOptionsMgr.Instance.GetSkillNumByType(TovikOptionsMgr.CarriedWeapon()));
        Assert.Equal((0.15f, before), (BattleWorld.Hero.m_Struct.powerUp_InsideTemp, (AppData.Instance.playerGameTimes, AppData.Instance.addSpeedTimes)));
    }

    [Fact]
    public void ADailyBattleThatWasClosedBehindItsBannersKeepsItsRedWeapons()
    {
        // Lists the weapons that have reached their last form, as one text that can be compared
        // before and after.
        static string Red() => string.Join(' ', TovikOptionsMgr.Instance.GetTovikOptionStrList_Weapon().Where(weapon => WeaponSkillInfo.IsLastFormAt(weapon.level)).Select(weapon => weapon.type));
        string before;
        using (var battle = new BattleWorld(16, storage))
        {
            BattleWorld.Run.ClearScene();
            PlayerDataMgr.Instance.buffEntryList = [9002, 8004];
            BattleWorld.Run.InitData(1, Enums.StageType.DailyChallenge);
            before = Red();
            // Splitting an empty text still gives one piece, so two pieces do mean two weapons.
            Assert.Equal(2, before.Split(' ').Length);
            battle.Until(() => UIMgr.Instance.IsShowByTip(UITipId.ShowStageHintEffect));
            battle.Play(1);
            battle.World.Quit();
        }
        using var again = Continue();
        Assert.Equal(before, Red());
        // Checked again after the banners have had time to pass, since the start of the battle
        // could still add or replace weapons.
        again.Play(5);
        Assert.Equal(before, Red());
    }

    /// <summary>The program is killed at the merchant's, right after a purchase.</summary>
    [Fact]
    public void WhatTheMerchantHasHealedStaysHealedAndHeIsThereAgain()
    {
        using (var battle = new BattleWorld(3, storage))
        {
            battle.Play(1);
            BattleWorld.Run.AddPropItem(new() { itemId = 110, number = 2 });
            // With one point of health left, full health after the resume can only come from the
            // purchase.
            BattleWorld.Hero.m_Struct.curHp = 1;
            UIMgr.Instance.ShowDlg(UIDlgId.SecretShop, 3);
            battle.Until(() => ShopDataMgr.Instance.GetSecrectShopItem(6) != null);
            battle.Live(1.5f);
            battle.Tap("buy1");
            battle.Live(1);
        }
        using var again = Continue();
        again.Play(1);
        Assert.Equal((1f, true), (BattleWorld.Hero.GetHpPercent(), UIMgr.Instance.IsShowByDlg(UIDlgId.SecretShop)));
        // The two items put in before the purchase are still two: the resume neither loses them
        // nor adds them again.
        Assert.Equal([(110, 2)], BattleWorld.Run.GetResultPropList().Select(item => (item.itemId, item.number)));
    }

    /// <summary>The program is killed over the second of two picks, after a video for other cards.</summary>
    [Fact]
    public void OpenCardsAreTheSameAgainWithoutTheRerollsThatHeHasUsed()
    {
        static TovikOptionsDlg Dlg() => UIMgr.Instance.Node.Find<TovikOptionsDlg>()!;
        static string Cards() => string.Join(' ', Dlg().itemList.Select(item => item.type));
        int level;
        string first, second;
        using (var battle = new BattleWorld(3, storage))
        {
            battle.Play(1);
            level = BattleWorld.Hero.curLevel;
            // Three rerolls are given and one is used, so two must be left after the resume.
            BattleWorld.Run.TovikAllowRandomTimes = 3;
            Outfit.Wear(Perks.TwoPicks);
            BattleWorld.Hero.AddExperienceValue(ConfigAssetsMgr.Instance._playerConfig.GetPlayerInfo(1).exp);
            battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions));
            battle.Play(1.5f);
            battle.Tap("refreshBtnGo");
            // Read after the reroll: the cards to be restored are the ones he saw last, not those
            // first dealt.
            first = Cards();
            battle.Play(1.5f);
            battle.Tap("itemList");
            battle.Play(1.5f);
            battle.Tap("refreshBtnGo_Vedio");
            // Waits out the whole video and a little more, so that its new cards have been dealt
            // before they are noted.
            battle.Play(VideoScreen.Seconds + 3);
            Assert.True(Dlg().isVedio);
            second = Cards();
        }
        using var again = Continue();
        Outfit.Wear(Perks.TwoPicks);
        again.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions), 2);
        // He was killed over the second pick, yet the game resumes at the first. The level is one
        // higher than before, not two.
        Assert.Equal((level + 1, 2, first), (BattleWorld.Hero.curLevel, BattleWorld.Run.TovikAllowRandomTimes, Cards()));
        again.Play(1.5f);
        again.Tap("itemList");
        // Picking again leads to the very cards that the video brought, and its button is gone
        // because that video has been used.
        Assert.Equal((second, false), (Cards(), Dlg().refreshBtnGo_Vedio.On));
    }

    /// <summary>Its last seconds would win it again.</summary>
    [Fact]
    public void ABattleThatHasItsResultIsNeverOffered()
    {
        using (var battle = new BattleWorld(3, storage))
        {
            battle.Play(1);
            BattleWorld.Waves.ResultClick(false);
            battle.Until(() => battle.Sees("return"));
            // The record must be gone as soon as the result is shown, and the Quit that follows
            // must not write it again.
            Assert.False(KeptReport.Exists);
            battle.World.Quit();
        }
        using var next = new BattleWorld(0, storage);
        Assert.Equal(("", false), (Record, UIMgr.Instance.IsShowByTip(UITipId.GameContiue)));
    }

    /// <summary>
    /// Each field asks for something that the tables don't hold. The rest of the record comes from
    /// Keep, so that field alone is the cause of the refusal.
    /// </summary>
    [Theory]
    [InlineData("\"cameraParamId\":99")]
    [InlineData("\"tovikData\":\"18,2000000000/\"")]
    [InlineData("\"chapterType\":77")]
    public void ARunBeyondTheTablesIsNotOffered(string field) => IsNotOffered(field);

    [Fact]
    public void AChallengeThatTheStageLacksIsNotOffered() => IsNotOffered($"\"chapterType\":{(int)Enums.StageType.Challenge_One}");

    [Fact]
    public void WhateverFailsInAResumeLeadsToTheMenu()
    {
        Keep("\"tovikData\":\"18,2/\",\"seconds\":90");
        using var battle = new BattleWorld(0, storage);
        // The record itself is valid; the failure comes from a listener that throws when the
        // resume raises the first weapon.
        WeaponSkillManager.Instance.OnLevelUpWeaponAction += Fail;
        battle.Play(1);
        battle.Through("continue");
        battle.Play(1);
        Assert.Equal("", Record);
        Assert.True(MainWindow.IsShown);
        battle.Expect(nameof(InvalidOperationException));

        static void Fail(Enums.WeaponType type)
        {
            // It removes itself before throwing, so it fails once and can't disturb what follows.
            WeaponSkillManager.Instance.OnLevelUpWeaponAction -= Fail;
            throw new InvalidOperationException();
        }
    }

    [Fact]
    public void TheOtherButtonOfAClosingDialogDoesNothing()
    {
        Keep("\"tovikData\":\"18,2/\",\"seconds\":90");
        using var battle = new BattleWorld(0, storage);
        battle.Play(1);
        battle.Tap("continue");
        // The second tap meets a dialog that is already closing. Had it counted, the run would be
        // gone; a clock above 80, from a record at 90, shows that it went on.
        battle.Tap("giveUp");
        battle.Play(1);
        Assert.True(BattleWorld.Waves.timer > 80);
    }

    [Fact]
    public void KeysAloneContinuePauseAndPickACard()
    {
        Keep("\"tovikData\":\"18,2/\",\"seconds\":20");
        using var battle = new BattleWorld(0, storage);
        var ui = UIMgr.Instance;
        battle.Play(1);
        // Back at the offer means going on, and the clock proves it. Back during the battle opens
        // the pause, and Confirm there continues.
        Order(Command.Back);
        Assert.True(BattleWorld.Waves.timer > 10);
        Order(Command.Back);
        Assert.True(ui.IsShowByDlg(UIDlgId.Pause));
        Order(Command.Confirm);
        Assert.False(ui.IsShowByDlg(UIDlgId.Pause));
        // The stick is held only as the cards appear, to highlight one, and the wait lets them
        // settle before Confirm picks it.
        battle.World.Input.Stick = -Vector2.UnitY;
        BattleWorld.Hero.LevelUpPlayerInfo(1);
        battle.Play(0.1f);
        battle.World.Input.Stick = Vector2.Zero;
        battle.Play(1.5f);
        Order(Command.Confirm);
        Assert.False(ui.IsShowByDlg(UIDlgId.TovikOptions));
        Assert.Empty(battle.Errors);

        // The time after each command lets dialogs open or close before the next one comes.
        void Order(Command command)
        {
            battle.World.Input.Command = command;
            battle.Play(0.8f);
        }
    }

    /// <summary>Nothing hurts him, raises him or holds the battle.</summary>
    private static void Calm()
    {
        BattleWorld.Hero.StartInvincible(1);
        BattleWorld.Hero.m_Struct.exp_skin = -1;
        ShopDataMgr.Instance.SecretShop_ShowPercent(0);
    }

    /// <summary>
    /// Three things must hold after the start: no offer is shown, the record is emptied, and the
    /// refusal has been reported.
    /// </summary>
    private void IsNotOffered(string field)
    {
        Keep(field);
        using var battle = new BattleWorld(0, storage);
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.GameContiue));
        Assert.Equal("", Record);
        battle.Expect("it is forgotten");
    }

    /// <summary>
    /// A world has to exist for the app data to belong to this storage. The given fields are put
    /// into the JSON as they stand, so they need their own quotes and commas.
    /// </summary>
    private void Keep(string fields)
    {
        using var battle = new BattleWorld(5, storage);
        AppData.Instance.gameInsideData = $"{{\"roleLevel\":3,\"nextRoleExp\":9000,\"curHp\":900,\"chapterId\":4,{fields}}}";
        AppData.SaveData();
    }

    /// <summary>
    /// The stage 0 leaves the new world at the menu, where the offer appears. The caller owns the
    /// returned world and must dispose it.
    /// </summary>
    private BattleWorld Continue()
    {
        var battle = new BattleWorld(0, storage);
        battle.Play(1);
        battle.Through("continue");
        return battle;
    }
}
