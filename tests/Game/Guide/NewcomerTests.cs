/*
 * Plays whole stretches of the game against a test server, from the intro through several runs and
 * the menus between them. FirstCard gets the player through the tale to his first weapon, End
 * finishes a run, and FollowIntoARun presses what Press finds until the next run begins. Two tests
 * use the keyboard alone instead, through Enter and LeaveOffers. The steps that were followed are
 * collected in one list for the checks at the end.
 */
using System.Numerics;
using Tovik.Samples;
using Tovik.Tests.Server;
using static Tovik.Tables.Enums;

namespace Tovik.Tests.Game.Guiding;

/// <summary>From an empty save, with a player who presses only what shines or is pointed at.</summary>
public sealed class NewcomerTests : IDisposable
{
    private const int Stamina = 6;

    /// <summary>
    /// Press takes the first of these that is in sight, so their order is an order of preference.
    /// </summary>
    private static readonly string[] GoldButtons = ["colseBtnGo", "collect", "close"];

    private static readonly PanelButtonType[] Offers =
    [
        PanelButtonType.FirstGift, PanelButtonType.MonthlyCard, PanelButtonType.Foundation, PanelButtonType.NormalGift, PanelButtonType.BiggBank,
        PanelButtonType.Vip, PanelButtonType.NewDaysGift, PanelButtonType.Invest, PanelButtonType.Pass, PanelButtonType.Spend,
    ];

    private readonly TestServer server = TestServer.Open(developer: true);
    private readonly GameWorld game;
    /// <summary>
    /// Filled by Press, one entry for each tap on the finger's hand. FollowIntoARun also uses its
    /// length as a limit.
    /// </summary>
    private readonly List<GuideStepEnum> followed = [];

    public NewcomerTests() => game = GameWorld.Boot(server, withIntro: true);

    private static UIMgr UI => UIMgr.Instance;

    private static NoviceGuideDataMgr Guide => NoviceGuideDataMgr.Instance;

    private static bool IsPageOpen => UI.IsHaveDlgOrTip() || MainWindow.Instance!.Node.FindAll<UIMenuPanel>().Any(panel => panel.Running);

    public void Dispose()
    {
        server.Dispose();
        game.Dispose();
    }

    [Fact]
    public void A_lost_first_run_leads_to_the_first_talents_and_into_the_second()
    {
        FirstCard();
        End(isWon: false);
        FollowIntoARun();
        // The order matters as much as the numbers, since this is the way from the lost run
        // through the talents to START.
        Assert.Equal([888001, 889002, 889001, 888004, 888005, 888006, 888007, 888008, 888009, 888025, 888026], followed.Cast<int>());
        Assert.All((int[])[1001, 1002, 1003], talent => Assert.True(PlayerDataMgr.Instance.IsLockTalent(talent)));
        // A lost run does not move him on, so the second one is on stage 1 again.
        Assert.Equal(1, BattleStage);
    }

    [Fact]
    public void Victories_lead_on_to_a_chest_and_to_gear_that_is_put_on()
    {
        FirstCard();
        // Starts at 2 because each round wins the stage before: the first victory leads to stage
        // 2, the second to stage 3.
        for (var stage = 2; stage <= 3; stage++)
        {
            End(isWon: true);
            FollowIntoARun();
            Assert.Equal(stage, BattleStage);
        }
        Assert.Contains(GuideStepEnum.Talent_UnlockButton_03, followed);
        Assert.Contains(GuideStepEnum.ChapterBox_GetAward, followed);
        Assert.Contains(EquipmentDataMgr.Instance.Pieces, piece => piece.isWear);
        Assert.Contains("888022,", server.Look(SampleAccount.Name, turn => turn.Of<Tovik.Server.Guide>().progress));
    }

    [Fact]
    public void By_Enter_and_arrows_alone_he_comes_from_the_tale_into_his_second_run()
    {
        // The first card comes while he still reads how to steer.
        Enter(() => GameManager.Instance.IsPlaying, 40);
        // Gives exactly what is missing for the next level, which brings up the choice of cards.
        Player.Instance.AddExperienceValue(Player.Instance.nextLevelUpExperienceValue);
        Enter(() => TovikOptionsMgr.Instance.GetSkillNumByType((int)WeaponType.Region) == 1, 30);
        game.Live(1);
        EnemySpawnerMgr.Instance.ResultClick(false);
        game.Until(() => !GameManager.Instance.IsPlaying);
        Enter(() => MainWindow.IsShown, 20);
        // The menu disappears only when a run starts, so Enter alone has to get through the
        // lessons within 60 seconds.
        Enter(() => !MainWindow.IsShown, 60);
        Assert.All((int[])[1001, 1002, 1003], talent => Assert.True(PlayerDataMgr.Instance.IsLockTalent(talent)));
    }

    [Fact]
    public void By_Enter_arrows_and_Escape_he_comes_from_victories_through_his_first_chest_into_the_third_run()
    {
        FirstCard();
        for (var stage = 2; stage <= 3; stage++)
        {
            game.Live(1);
            EnemySpawnerMgr.Instance.FastPass();
            game.Until(() => UI.IsShowByDlg(UIDlgId.Result));
            Enter(() => MainWindow.IsShown, 30);
            Enter(() => !MainWindow.IsShown, 150, LeaveOffers);
            game.Until(() => GameManager.Instance.IsPlaying);
            Assert.Equal(stage, BattleStage);
        }
        Assert.True(AppData.Instance.silverBoxOpenTimes > 0);
    }

    [Fact]
    public void Each_victory_brings_the_offers_of_its_stage_and_each_opens_its_page()
    {
        // The game reads the server's clock, so both judge the offers by the same time.
        game.World.Clock.Utc = () => server.Clock.GetUtcNow().UtcDateTime;
        FirstCard();
        End(isWon: true);
        FollowIntoARun();
        var known = new HashSet<PanelButtonType>();
        // One row for each victory after the one above, with only the offers that are new. An
        // offer that has been seen stays in known, so an empty row means that nothing was added.
        foreach (var expected in (PanelButtonType[][])
        [
            [PanelButtonType.FirstGift, PanelButtonType.MonthlyCard, PanelButtonType.NewDaysGift],
            [PanelButtonType.Foundation],
            [PanelButtonType.BiggBank, PanelButtonType.Pass],
            [PanelButtonType.NormalGift, PanelButtonType.Vip],
            [],
            [PanelButtonType.Invest],
            [],
            [PanelButtonType.Spend],
        ])
        {
            UI.HideTip(UITipId.PowerUpTemp);
            End(isWon: true);
            ComeToRest();
            var ring = SampleMenu.Ring();
            // The list has to be made at once. The filter changes known, so a second pass over a
            // lazy query would find no new button, and the checks below would see nothing.
            var added = ring.Buttons.Where(button => button.Node.Active && Offers.Contains(button.m_BtnType) && known.Add(button.m_BtnType)).ToList();
            // Order sorts by the values of the enum, so the rows above have to be written in that
            // order, not as the buttons stand in the ring.
            Assert.Equal(expected, added.Select(button => button.m_BtnType).Order());
            Assert.All(added, Opens);
            // The stamina for the next run is granted on the server, past the game, so the window
            // has to be refreshed afterwards.
            server.Edit(SampleAccount.Name, turn => turn.Ledger.Grant(Stamina, 30));
            WindowNodeControl.Instance!.RefreshState([1]);
            FollowIntoARun();
        }
    }

    /// <summary>Follows everything until nothing wants the player any more.</summary>
    private void ComeToRest()
    {
        // Ends after 2 seconds in which nothing was pressed, that is four idle rounds of 0.5 in a
        // row. One press sets the count back to 0.
        for (var rest = 0f; rest < 2; game.Live(0.5f))
            rest = Press() ? 0 : rest + 0.5f;
    }

    private void Opens(UIButtonStorageItem button)
    {
        game.Tap(button.Node);
        game.Live(1);
        Assert.True(IsPageOpen, $"{button.m_BtnType} opens nothing");
        game.World.Input.Command = Tovik.Runtime.Device.Command.Back;
        game.Live(1);
        Assert.False(IsPageOpen, $"{button.m_BtnType} stays open");
    }

    /// <summary>True when he presses another key than Enter: out of an offer that stays open, and from wherever he was to START.</summary>
    private bool LeaveOffers(int presses)
    {
        // False lets Enter be pressed instead, which is what a lesson asks for. Back would skip
        // it.
        if (Guide.FingerTrans != null)
            return false;
        if (UI.IsHaveDlgOrTip())
        {
            // Presses are counted from 1, so Enter gets eight tries and the ninth press is Back,
            // for an offer that Enter does not close.
            if (presses % 9 > 0)
                return false;
            game.World.Input.Command = Tovik.Runtime.Device.Command.Back;
            return true;
        }
        if (game.World.Keys.Highlighted is not { Name: not "start" } here || MainWindow.Instance!.Node.Find("start") is not { Active: true } start)
            return false;
        var way = start.Area!.Place - here.Area!.Place;
        // Pushes along the longer side of the way only: 300 to the left and 120 down becomes a
        // push to the left. Later calls correct the rest.
        game.World.Input.Stick = MathF.Abs(way.X) > MathF.Abs(way.Y) ? new(MathF.Sign(way.X), 0) : new(0, MathF.Sign(way.Y));
        game.Live(0.1f);
        game.World.Input.Stick = Vector2.Zero;
        return true;
    }

    private void Enter(Func<bool> until, float seconds, Func<int, bool>? pressesOther = null)
    {
        var (wait, presses) = (0f, 0);
        game.Until(until, seconds, () =>
        {
            // Counts down one frame per call, so a key is pressed at once and then every 0.4
            // seconds.
            if ((wait -= GameWorld.Frame) > 0)
                return;
            wait = 0.4f;
            if (pressesOther?.Invoke(++presses) != true)
                game.World.Input.Command = Tovik.Runtime.Device.Command.Confirm;
        });
    }

    private static int BattleStage => GameInsideData.Instance.GetCurChapterId;

    private void FirstCard()
    {
        game.Until(() => game.Sees("nextBtnGo"), 60);
        game.Tap("nextBtnGo");
        game.Live(3);
        // The level-up brings the story first, which is tapped away before the cards can be
        // chosen.
        Player.Instance.AddExperienceValue(Player.Instance.nextLevelUpExperienceValue);
        game.Until(() => UI.IsShowByTip(UITipId.Story));
        game.Until(() => !UI.IsShowByTip(UITipId.Story), 20, () => game.Tap(Vector2.Zero));
        // Just one card may shine; Single fails when none or several do.
        game.Tap(UI.Node.FindAll<TovikOptionsItem>().Single(card => card.effectGo.Active).Node);
        game.Until(() => GameManager.Instance.IsPlaying);
        Assert.Equal(1, TovikOptionsMgr.Instance.GetSkillNumByType((int)WeaponType.Region));
    }

    private void End(bool isWon)
    {
        game.Live(1);
        if (isWon)
            EnemySpawnerMgr.Instance.FastPass();
        else
            EnemySpawnerMgr.Instance.ResultClick(false);
        game.Until(() => game.Sees("return"));
        game.Live(4);
        game.Through("return");
    }

    private void FollowIntoARun()
    {
        // The time without a press grows by 0.5 a round and falls to 0 with each press. The check
        // inside stops a menu that leads nowhere after 4 seconds, or a circle of lessons after 40
        // steps.
        for (var waited = 0f; MainWindow.IsShown; waited = Press() ? 0 : waited + 0.5f)
        {
            Assert.True(waited < 4 && followed.Count < 40, $"nothing leads on in {UI.ReturnWindowsShowInfo()} after {string.Join(", ", followed)} {string.Join("\n", game.Errors)}");
            // Nobody has to be told twice how a run begins.
            if (waited >= 2 && game.Sees("start"))
                game.Tap("start");
            game.Live(0.5f);
        }
    }

    private bool Press()
    {
        // The order of the cases matters. Flying icons are cut short first, and the finger comes
        // before ordinary buttons because a lesson lets only its own control be pressed. Back is
        // the last resort, since it would skip a lesson.
        if (UIDynamicEffectMgr.Instance.AreIconsWatched)
            game.Tap(Vector2.Zero);
        else if (Guide.FingerTrans != null)
        {
            // Noted before the tap, because the tap can move the guide on to another step.
            followed.Add(Guide.CurGuideStep);
            game.Tap(UI.Node.Find<GuideFinger>()!.hand.Area!.Place);
        }
        else if (Array.Find(GoldButtons, game.Sees) is { } button)
            game.Tap(button);
        else if (game.Words.Exists(word => word == LanguageMgr.GetMessageByTextId(7800002)))
            game.Tap(new Vector2(0, -800));
        else if (UI.IsHaveDlgOrTip())
            // An offer: not now.
            game.World.Input.Command = Tovik.Runtime.Device.Command.Back;
        else
            return false;
        return true;
    }
}
