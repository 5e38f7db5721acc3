/*
 * Lets the server do what a button asks, loses its answer on the way, and checks that the thing
 * was done once and that the game catches up. Before opens a page for a rich account, the theory
 * presses the button through a FlakyLine, Outage.Settle brings the game back, and an Audit makes
 * the final check. Claims at the end of a longer way stand in Others, with a step that earns them
 * and a call that claims them. One test compares these tables with the server's operations, and
 * the last ones deal with logins and reports around an outage.
 */
using System.Reflection;
using Tovik.Samples;
using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests.Game.Online;

/// <summary>Whatever charges, claims or grants is done once when only its answer is lost, and the game then shows it.</summary>
public sealed class LostAnswerTests
{
    /// <summary>They charge, claim and grant nothing, or have a way of their own through an outage.</summary>
    private static readonly Op[] Apart =
    [
        Op.UpdatePing, Op.ResultCheck, Op.RedPointCheck, Op.SendGuideData, Op.VedioSuccessEscalation, Op.CreatePayOrder,
        Op.SubmitStoryRecord, Op.Result, Op.ResultBoxStageFight, Op.SeasonResult, Op.InsideGradeUp, Op.InsidePowerUp,
    ];

    /// <summary>
    /// Takes the server's operations and strikes out those that only load, those in Apart, those in
    /// Others and those in the rows of the big theory. What is left has no test, and the message
    /// names it.
    /// </summary>
    [Fact]
    public void No_operation_of_the_server_is_forgotten_here()
    {
        // One method may answer several operations, so all its marks are read. Those for
        // developers do not count.
        var answered = typeof(OperationAttribute).Assembly.GetTypes().SelectMany(type => type.GetMethods())
            .SelectMany(rule => rule.GetCustomAttributes<OperationAttribute>()).Where(mark => !mark.ForDevelopers).Select(mark => mark.Op);
        var table = typeof(LostAnswerTests).GetMethod(nameof(It_is_paid_once_and_there_once_and_the_next_press_is_another))!;
        // The operation is the third value of a row. If the theory's parameters change their
        // order, this index must follow.
        var pressed = table.GetCustomAttributes<InlineDataAttribute>().SelectMany(row => row.GetData(table)).Select(row => (Op)row[2]);

        // The enum member is looked up by its name, because the Load mark sits on the field and
        // not on the value.
        var forgotten = answered.Where(op => !typeof(Op).GetField($"{op}")!.IsDefined(typeof(LoadAttribute))).Except(Apart).Except(Others.Keys).Except(pressed).ToList();
        Assert.True(forgotten.Count == 0, $"{string.Join(", ", forgotten)}: a line below must name the button that sends it. What only fetches has [Load] in Op.cs.");
    }

    /// <param name="sample">Where its button can be pressed.</param>
    /// <param name="way">The button, after those that lead to it.</param>
    [Theory]
    [InlineData("ActivityGiftScreen", "claimTask3", Op.GetActivityTaskAward)]
    [InlineData("ActivityGiftScreen", "good", Op.BuyActivityExchangeAward)]
    [InlineData("AltarScreen-next", "raiseAltar", Op.AltarLevelUp)]
    [InlineData("BankScreen-due", "claimBank", Op.GetInvestBankReward)]
    [InlineData("BankScreen-due", "safe3", Op.BuyInvestBank_Diamond)]
    [InlineData("BoxStageAwardScreen", "claim", Op.GetBoxStageStarReaward)]
    [InlineData("BoxStageStartScreen-diamonds", "fight", Op.StartBoxStageFight)]
    [InlineData("BoxStageStartScreen-diamonds", "mopUp", Op.BoxStageMopUp)]
    [InlineData("CallBoxScreen", "ten821", Op.OpenCallBox)]
    [InlineData("CallShopScreen", "good2", Op.BuyCallShopGift)]
    [InlineData("CallShopScreen-owned", "claim2", Op.GetCallBoxPrivilegeAward)]
    [InlineData("CardsPanel-claim", "claimCard203", Op.GetMothlyCardAward)]
    [InlineData("ComposeScreen", "quickMerge", Op.Equipment_FastCompose)]
    [InlineData("ComposeScreen-full", "mergePicked", Op.Equipment_Compose)]
    [InlineData("EquipmentPage", "quickWear", Op.Equipment_Wear)]
    [InlineData("EquipmentPage-collection", "claim", Op.GetCollectionReward)]
    [InlineData("EquipmentScreen", "levelUp", Op.Equipment_LevelUpOrDecompose)]
    [InlineData("FirstGiftScreen-claim", "claimFirst", Op.GetFirstRechargeReward)]
    [InlineData("FundPanel", "fundFree", Op.GetFoundationReward_New)]
    [InlineData("GeneralRaffleScreen", "drawOne", Op.GeneralRaffleTicket)]
    [InlineData("GeneralRaffleScreen-shop", "goods", Op.GetGeneralRaffleShopAward)]
    [InlineData("GeneralRaffleScreen-tasks", "claim", Op.GetGeneralRaffleTaskReward)]
    [InlineData("GiftPanel", "gift1", Op.BuyNormalGiftByVedioOrFree)]
    [InlineData("GoldEggScreen-full", "hatch", Op.OpenGoldEgg)]
    [InlineData("HeroLevelUpScreen", "levelUpBtnGo", Op.HeroSkinLevelUp_Small)]
    [InlineData("HeroLevelUpScreen-grades", "gradeUpBtnGo", Op.HeroSkinLevelUp_Grade)]
    [InlineData("HeroPage-locked", "unlockedBtnGo", Op.HeroUnlocked_Normal)]
    [InlineData("HeroPage-lockedSkin", "unlockSkin", Op.HeroUnlocked_Skin)]
    [InlineData("HundredRaffleScreen", "HundredDay", Op.HundredSignInReward)]
    [InlineData("HundredRaffleScreen-machine", "drawOne", Op.HundredRaffleTicket)]
    [InlineData("LoopPassScreen", "claimPass", Op.GetPassReward)]
    [InlineData("LoopPassScreen-gold", "nextLevel", Op.PassLevelUp)]
    [InlineData("MailTipScreen", "claim", Op.ReadRoleMail)]
    [InlineData("MiniGames2048Screen", "tool36", Op.UseSkill2048)]
    [InlineData("MiniGames2048ShopScreen", "buy", Op.BuyAD2048)]
    [InlineData("MiniGames2048TaskScreen", "claim", Op.Task2048)]
    [InlineData("NewDaysGiftScreen-claim", "claimDay2", Op.GetNewRoleDaysReward)]
    [InlineData("NewRaffleScreen", "drawOne", Op.NewRaffleTicketReward)]
    [InlineData("NewRaffleScreen-tasks", "claim", Op.GetNewRaffleTaskReward)]
    [InlineData("NewRaffleScreen-tickets", "buy", Op.BuyNewRaffleTicket)]
    [InlineData("OfflineScreen", "claim", Op.OffLineGet)]
    [InlineData("PaidLeaderboardScreen", "box", Op.GetPaidLeaderboardBox)]
    [InlineData("PetComposeScreen-picked", "mergePicked", Op.PetCompose)]
    [InlineData("PetComposeScreen-picked", "quickMerge", Op.PetFastCompose)]
    [InlineData("PetDecomposeCheckScreen", "resetNow", Op.PetResetting)]
    [InlineData("PetDecomposeScreen", "decomposeNow", Op.PetDecompose)]
    [InlineData("PetLevelUpScreen", "levelUp", Op.PetLevelUp)]
    [InlineData("PetLevelUpScreen", "rest", Op.PetFightChange)]
    [InlineData("PetLevelUpScreen", "unlock", Op.PetLockedChange)]
    [InlineData("PetPrivilegeScreen-box", "claim", Op.PetPrivilege_Reward)]
    [InlineData("PowScreen", "forDiamonds", Op.PowerExchange)]
    [InlineData("PowScreen", "video", Op.PowerExchange)]
    [InlineData("QuestionScreen", "answer", Op.QuestionIntervest)]
    [InlineData("QuickEarningScreen", "forStamina", Op.OffLineFast)]
    [InlineData("QuickEarningScreen", "video", Op.OffLineFast)]
    [InlineData("RaffleScreen", "diamondBtnGo", Op.Raffle_Run)]
    [InlineData("RaffleScreen", "videoBtnGo", Op.Raffle_Run)]
    [InlineData("RefiningScreen", "refineNow", Op.PetSkillRefining)]
    [InlineData("RelicsPage-worn", "Relic_81105", Op.RelicsUnlocked)]
    [InlineData("RelicsShowScreen-owned", "raise", Op.RelicsLevelUp)]
    [InlineData("RelicsShowScreen-owned", "wear", Op.RelicsWear)]
    [InlineData("RoleInfoScreen", "use", Op.ReviseRoleData)]
    [InlineData("RuneComposeScreen", "quickMerge", Op.RuneCompose_Fast)]
    [InlineData("RuneScreen", "putOn", Op.RuneWearUp)]
    [InlineData("SeasonModeScreen", "start", Op.SeasonStartGame)]
    [InlineData("SeasonModeScreen-exchange", "good", Op.SeasonActivityGift)]
    [InlineData("SeasonModeScreen-tasks", "claim", Op.SeasonTaskReward)]
    [InlineData("SecretShopScreen", "buy1", Op.BuySecretShopItem)]
    [InlineData("SevenDayScreen", "claimGoal", Op.GetSevenDayAward)]
    [InlineData("SevenDayScreen-days", "claimTarget", Op.GetSevenDayTargetReward)]
    [InlineData("ShopPage", "ten", Op.OpenChest)]
    [InlineData("ShopPage-deals", "deal2", Op.BuyDailyGoods)]
    [InlineData("ShopPage-diamonds", "pack2", Op.BuyGoldGoods)]
    [InlineData("ShopPage-trial", "try", Op.TryEquipment)]
    [InlineData("SignInScreen", "claim", Op.SignInGetReward)]
    [InlineData("SkillCollectPage", "whole", Op.GetSkillCollectRewarrd)]
    [InlineData("StageAwardScreen", "getBtnGo", Op.GetChapterReward)]
    [InlineData("SurpriseBoxScreen-followed", "next1", Op.BuyBox)]
    [InlineData("SurpriseBoxScreen-missed", "catchUp", Op.GetAdditionsBox)]
    [InlineData("TalentPage-popup", "learn", Op.UnlockedRoleTalent)]
    [InlineData("TaskScreen", "claim", Op.GetDailyTaskAward)]
    [InlineData("TaskScreen-achievements", "claim", Op.GetAchievemeAward)]
    [InlineData("TimeBoxScreen", "openNow", Op.StageBoxOperate)]
    [InlineData("TreeScreen", "pickAll", Op.GetPetTreeExpReward)]
    [InlineData("TreeScreen", "waterSpirit", Op.PetTreeWater)]
    [InlineData("UnlockedPetCellScreen", "openPlace", Op.OpenPetCell)]
    [InlineData("VipScreen", "vipVideo", Op.GetVipAdData)]
    [InlineData("ShopPage", "buyChapter tokens", Op.FinishOrder)]
    [InlineData("RefiningScreen", "refineNow keepOld", Op.PetRefliningResetting)]
    [InlineData("SurpriseBoxScreen", "openDaily", Op.GetEveryDayBoxData)]
    [InlineData("HeroPage", "Hero402 useBtnGo", Op.ChangeHeroId)]
    [InlineData("HeroPage-skins", "Skin40102 useBtnGo", Op.ChangeHeroSkinId)]
    public void It_is_paid_once_and_there_once_and_the_next_press_is_another(string sample, string way, Op op)
    {
        // The last word of the way is the button under test: "Hero402 useBtnGo" gives useBtnGo,
        // and a single word gives itself.
        var button = way.Split(' ')[^1];
        using (var game = Before(sample, way))
        {
            // Takes over the connection when it is made. Coming after Before, it leaves the login
            // and the way to the page undisturbed.
            var line = new FlakyLine { Loses = op };
            game.Tap(Button(game, button)!);
            // Waits for the request and not for its answer, which will not come.
            game.Until(() => line.Heard(op).Count > 0, 3);
            // FlakyLine settles the loss before it notes the request, so clearing this now cannot
            // save the answer. It lets later requests of the same kind through.
            line.Loses = null;
            Outage.Settle(game);
            // A repeated request would be a second entry here, even if the server had refused it.
            // The game has to learn the result in another way.
            Assert.Single(line.Heard(op));

            // Made after the game has settled and before the next press, so that this press falls
            // within the audit.
            var audit = new Audit(game);
            // A video watched for the lost answer must not count as still owed, or the player
            // could claim for it once more.
            Assert.DoesNotContain(Enum.GetValues<AdLocation>(), WindowNodeControl.Instance!.IsVideoOwed);
            // After a claim the button may be gone or unusable, and then there is nothing to
            // press.
            if (Button(game, button) is { } again)
                game.Tap(again);
            game.Live(1);
            audit.Close();
        }

        // Undisturbed, no new login brings what the game forgets to book.
        using (var game = Before(sample, way))
        {
            // Here the audit begins before the press, as there is no outage to wait for and the
            // booking itself is under test.
            var (line, audit) = (new FlakyLine(), new Audit(game));
            game.Tap(Button(game, button)!);
            game.Until(() => line.Heard(op).Count > 0, 3);
            game.Live(1);
            audit.Close(withPage: true);
        }
    }

    /// <summary>The sample's page, with the last button of the way in sight.</summary>
    private static GameWorld Before(string sample, string way)
    {
        var game = GameWorld.Menu(14, has: turn =>
        {
            // Comes before the grants, so that they add to the prepared account.
            Audit.Prepare(turn);
            // He can pay for anything, and videos are over at once.
            foreach (var id in Holdings.Items.Where(id => Tovik.Tables.Items.KindOf(id) is ItemKind.Currency or ItemKind.HeroPiece or ItemKind.SkinPiece or ItemKind.RelicPiece or ItemKind.ActivityScore))
                turn.Ledger.Grant(id, 3000);
            turn.Ledger.Grant(PayInfo.Token, 100_000);
            turn.Of<Cards>().GiveOut(turn, turn.Tables._payConfig[MonthInfo.Royal], []);
        });
        Tour.Find(sample)!.Open();
        game.Live(1.2f);
        // For "buyChapter tokens" the loop taps buyChapter and leaves tokens to the caller.
        var steps = way.Split(' ');
        foreach (var step in steps[..^1])
        {
            // Prefers a usable button that nothing covers. Otherwise the name goes to the game's
            // own Tap, which also serves steps that are no such button.
            if (Button(game, step) is { } button)
                game.Tap(button);
            else
                game.Tap(step);
            game.Live(0.7f);
        }
        // Callers rely on this wait when they take the button without checking for null.
        game.Until(() => Button(game, steps[^1]) != null);
        return game;
    }

    /// <summary>What is claimed at the end of a longer way.</summary>
    private static readonly Dictionary<Op, (Action<Turn> Earn, Func<Call> Claim)> Others = new()
    {
        [Op.BoxScore_Reward] = (turn => turn.Of<Chests>().points = turn.Constants.EqptExchangeValue, ServerSystem.BoxScore_Reward),
        [Op.BuyVipData] = (turn => turn.Of<Vip>().points = 1000, () => ServerSystem.BuyVipData(1, 0)),
        [Op.BuyLuckyTurntable] = (turn => turn.Of<LuckyWheel>().paidTimes = 1, ServerSystem.BuyLuckyTurntable),
        [Op.GetChapterChallengeAward] = (turn => turn.Of<Stages>().RecordOf(9).challenge = 1, () => ServerSystem.GetChapterChallengeAward(9, 1)),
        [Op.RuneCompose_Normal] = (turn => turn.Ledger.Grant(720501, 3), () => ServerSystem.RuneCompose_Normal(1, [2, 3])),
        [Op.RedeemCode] = (_ => { }, () => ServerSystem.RedeemCode("REDMOON")),
        [Op.GetDailyChallengeAward] = (
            turn => turn.Of<DailyChallenge>().isPassed = true,
            () => ServerSystem.GetDailyChallengeAward(ConfigAssetsMgr.Instance._dailyStageRewardConfig.GetInfoList(PlayerDataMgr.Instance.m_DailyData.id)[0].indexId)),
        [Op.GetDailyGiftPayAward] = (turn => turn.Of<GiftPages>().paidDays = 7, () => ServerSystem.GetDailyGiftPayAward(GiftInfo.PresentDays[0])),
        [Op.GetDailyTaskRecordAward] = (turn => turn.Of<DailyTasks>().points = 100, () => ServerSystem.GetDailyTaskRecordAward(1)),
        [Op.GetFreeBoxAward] = (turn => (turn.Of<FreeBoxes>().isWaiting, turn.Of<FreeBoxes>().pause.until) = (true, turn.Now), ServerSystem.GetFreeBoxAward),
        [Op.GetLevelUpDoubleDiamond] = (turn => (turn.Of<Role>().level, turn.Of<Role>().mayDouble) = (2, true), ServerSystem.GetLevelUpDoubleDiamond),
        [Op.GetModuleVedioReward] = (_ => { }, () => ServerSystem.GetModuleVedioReward(2, 10)),
        [Op.GetScoreAward] = (turn => turn.Of<SevenDays>().week!.score = 1000, () => ServerSystem.GetScoreAward(1)),
        [Op.NewSevenTaskReward] = (
            turn =>
            {
                // Opens the run first, so that the 100,000 kills are counted while it lasts.
                Festival(turn);
                turn.Count(Enums.TaskOverAllType.EnemyKill, 100_000);
            },
            () => ServerSystem.NewSevenTaskReward(Round, 12, 1)),
        [Op.NewSevenScoreReward] = (turn => Festival(turn).score = 1000, () => ServerSystem.NewSevenScoreReward(Round, 1)),
        [Op.NewSevenOtherTaskReward] = (turn => Festival(turn).daysPlayed = 7, () => ServerSystem.NewSevenOtherTaskReward(Round, 1, SevenTargetInfo.Days)),
        [Op.GetGeneralRaffleScoreReward] = (
            turn => turn.Of<EventRaffles>().runs.Add(new() { raffleId = 901, index = Round, ends = turn.Now.AddDays(1), score = 1000 }),
            () => ServerSystem.GetGeneralRaffleScoreReward(Round, 1)),
        [Op.HundredBoxReward] = (turn => turn.Of<HundredDraw>().draws = 100, () => ServerSystem.HundredBoxReward(ConfigAssetsMgr.Instance._HundredRewardConfig.GetInfoList(HundredRewardInfo.Milestone)[0].value)),
        [Op.RoleLevelUp] = (turn => turn.Of<Role>().experience = 30, ServerSystem.RoleLevelUp),
        [Op.SpendPropItem] = (turn => turn.Ledger.Grant((int)Enums.CurrencyType.ReviveStone, 3), () => ServerSystem.SpendPropItem((int)Enums.CurrencyType.ReviveStone, 1)),
        [Op.Synthesis2048] = (_ => { }, () => ServerSystem.Synthesis2048(new() { level = [9, 9], nowScore = 16 })),
    };

    /// <summary>
    /// Marks the runs that the earning steps above open, and the claims ask for the same number. If
    /// the two differed, the claims would address a run that does not exist.
    /// </summary>
    private const int Round = 99;

    /// <summary>
    /// Built from the keys, so a new entry in Others becomes a test case without another line.
    /// </summary>
    public static TheoryData<Op> OtherOperations => [.. Others.Keys];

    /// <summary>
    /// Does what the big theory does, but without a page: the account is given what it needs, and a
    /// bare button in the scene sends the claim.
    /// </summary>
    [Theory]
    [MemberData(nameof(OtherOperations))]
    public void So_it_is_with_what_has_a_longer_way(Op op)
    {
        var (earn, claim) = Others[op];
        using var game = GameWorld.Menu(14, has: turn =>
        {
            // The earning step comes last, so that the preparation cannot undo it.
            Audit.Prepare(turn);
            earn(turn);
        });
        var button = game.World.Scene.Add(new Node("Claim")).Add<Button>();
        // The claim is built at the click and not before, so calls that look up an id in the
        // game's data find the world already running.
        button.Clicked += () => claim().Ask();
        var line = new FlakyLine { Loses = op };
        // Taken before the click, to be compared once the game has settled.
        var before = Holdings.All();

        button.Click();
        game.Live(0.1f);
        line.Loses = null;
        Outage.Settle(game);

        Assert.Single(line.Heard(op));
        // Without this, a claim that the server refused would pass too, since it also gives one
        // request and a game that agrees with the server.
        Assert.NotEqual(before, Holdings.All());
        new Audit(game).Close();
    }

    [Fact]
    public void What_was_won_is_there_also_when_the_list_that_tells_of_it_was_lost()
    {
        const int Rune = 720501;
        using var game = GameWorld.Menu(14, has: Audit.Prepare);
        var line = new FlakyLine { Loses = Op.GetRuneData };
        // The rune is granted on the server alone. The game is then told of the prize and asks for
        // its list of runes, and it is that answer which gets lost.
        game.Server.Edit(SampleAccount.Name, turn => turn.Ledger.Grant(Rune, 1));
        ProbabilityDropMgr.Instance.Grant([new(Rune, 1)], "Test");
        game.Live(0.1f);
        line.Loses = null;
        Outage.Settle(game);

        // The list was lost once, so finding the rune here means that the game has fetched it
        // again.
        Assert.Contains(RuneDataMgr.Instance.GetRuneDic().Values, rune => rune.runeIndex == Rune);
        new Audit(game).Close();
    }

    [Fact]
    public void An_outage_that_returns_looks_like_no_other_login_and_leaves_the_gear_as_the_server_has_it()
    {
        // The two steps run in the order of the sum, first the gear and then the preparation. The
        // cast is needed because two bare method names cannot be added.
        using var game = GameWorld.Menu(14, has: Grown.At(14).Equip + (Action<Turn>)Audit.Prepare);
        var line = new FlakyLine { IsCut = true };
        // Any request would do; its failure is what tells the game that the line is down.
        ServerSystem.QuestionIntervest().Ask();
        game.Live(1);
        // Takes off a piece during the outage, so game and server disagree about the gear until
        // the game has come back.
        EquipmentDataMgr.Instance.OnWearDown(EquipmentDataMgr.Instance.GetOnWearEquipmentList()[0].id);
        EquipmentDataMgr.Instance.ReportWorn();
        (line.IsCut, line.Loses) = (false, Op.Game_Register);
        game.Until(() => line.Heard(Op.Game_Register).Count > 0);
        line.Loses = null;
        // Goes out while the game may still hold the old session. The expected SessionUnknown in
        // the log belongs to this state.
        Loads.Instance.Fetch(Op.GetRuneData);
        Outage.Settle(game);

        // The game has shut itself out by its own lost login, and it must not take that for a
        // login from another place.
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.ReLogIn));
        game.Expect($"{(int)Code.SessionUnknown}");
        new Audit(game).Close();
    }

    [Fact]
    public void What_only_the_game_knows_outlasts_the_account_taken_anew()
    {
        const Enums.GuideStep Step = Enums.GuideStep.UnlockedShop;
        // Progress is a list of step numbers, each followed by a comma. With the first step alone,
        // the step under test is still open on the server.
        using var game = GameWorld.Menu(14, has: turn => turn.Of<Guide>().progress = $"{(int)Enums.GuideStep.FirstEnterGame},");
        // The chosen chapter is checked in the game alone, so taking the account anew must not set
        // it back.
        PlayerDataMgr.Instance.SelectChapter(3);
        var line = new FlakyLine { IsCut = true };
        // Happens while the line is cut, so the server cannot hear of it before the game returns.
        NoviceGuideDataMgr.Instance.AddGuideStepNormal(Step);
        ServerSystem.QuestionIntervest().Ask();
        game.Live(1);
        line.IsCut = false;
        Outage.Settle(game);

        Assert.Equal(3, PlayerDataMgr.Instance.SelectChapterId);
        Assert.True(NoviceGuideDataMgr.Instance.IsCheckGuidePassState(Step));
        // Reads the server's side: the step must have been reported after the outage and not just
        // kept in the game.
        Assert.Contains($"{(int)Step}", SampleAccount.Look(turn => turn.Of<Guide>().progress));
    }

    [Fact]
    public void A_lesson_whose_report_was_lost_alone_is_reported_again()
    {
        const Enums.GuideStep Step = Enums.GuideStep.UnlockedShop;
        using var game = GameWorld.Menu(14, has: turn => turn.Of<Guide>().progress = $"{(int)Enums.GuideStep.FirstEnterGame},");
        // Blocks this one operation and lets the others through, so there is no general outage
        // whose end would bring the report along.
        var line = new FlakyLine { Blocks = Op.SendGuideData };
        NoviceGuideDataMgr.Instance.AddGuideStepNormal(Step);
        game.Live(0.5f);
        line.Blocks = null;
        // Gives the game a little over a minute on a working line to send the report again.
        game.Live(61);
        Outage.Settle(game);
        Assert.Contains($"{(int)Step}", SampleAccount.Look(turn => turn.Of<Guide>().progress));
    }

    [Fact]
    public void On_a_slow_line_one_more_login_is_enough()
    {
        using var game = GameWorld.Menu(14);
        var line = new FlakyLine { Loses = Op.QuestionIntervest };
        // Kept, because the test is over when this request has ended, whatever number of answers
        // that takes.
        var request = ServerSystem.QuestionIntervest().Ask();
        game.Until(() => line.Heard(Op.QuestionIntervest).Count > 0);
        line.Loses = null;
        // Each round holds the answers back for 2.5 seconds of game time and then lets them go. A
        // game that lost patience and logged in anew each time would still be waiting after twelve
        // rounds.
        for (var answer = 0; answer < 12 && !request.Ended; answer++)
        {
            // Must be set again in each round, since Release also ends the holding.
            line.HoldAll(game);
            var heard = line.Count;
            // Holding makes sense once something new is on its way; the second condition ends the
            // wait when the request is over and no more will come.
            game.Until(() => line.Count > heard || request.Ended);
            game.Live(2.5f);
            line.Release();
        }

        Assert.True(request.Ended);
        game.Expect(FlakyLine.Down);
    }

    [Fact]
    public void A_game_that_only_comes_back_throws_out_nobody_who_plays_elsewhere_by_now()
    {
        using var game = GameWorld.Menu(14);
        var line = new FlakyLine { IsCut = true };
        ServerSystem.QuestionIntervest().Ask();
        game.Live(1);
        // Somebody enters the same account while the game is cut off, so the game's session is out
        // of date when the line returns.
        var other = game.Server.Visit(SampleAccount.Name);
        line.IsCut = false;
        Outage.Settle(game);

        // A ping that is not refused shows that the visitor still has the session. The returning
        // game must show its login window instead of taking the account back.
        Assert.Null(other.Try(Op.UpdatePing).Refused);
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.ReLogIn));
        game.Expect($"{(int)Code.SessionUnknown}");
    }

    /// <summary>
    /// Opens a seven-day run that lasts until tomorrow and adds it to the account. The run is
    /// returned so that the caller can still set its score or days, as NewSevenScoreReward does
    /// with 1000.
    /// </summary>
    private static SevenDayRun Festival(Turn turn)
    {
        var run = SevenDayRun.Begin(turn, 1001, Round, turn.Today, turn.Now.AddDays(1));
        turn.Of<SevenDays>().runs.Add(run);
        return run;
    }

    /// <summary>One of that name that a finger could press.</summary>
    private static Node? Button(GameWorld game, string name) => game.World.Scene.Components().OfType<Button>()
        .FirstOrDefault(button => button.usable && button.Node.Name == name && World.Current.Pointer.Top(button.Node.Area!.Middle)?.Node == button.Node)?.Node;
}
