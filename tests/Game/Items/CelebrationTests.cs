/*
 * Plays every pairing of a way to win something with a moment that may disturb it, and checks that
 * the player still gets to see his prize. Prepare sets up one account in which the buttons of all
 * ways are ready, Ways says where a button is and what counts as a celebration there, and Moments
 * holds what happens right after the tap. He_sees_what_he_has_won brings the three together. Two
 * further tests cover purchases that bring nothing at once and a skin drawn twice.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests.Game.Items;

/// <summary>Each way of celebrating, met by whatever may come in between. He has won something: was he shown anything?</summary>
public sealed class CelebrationTests
{
    private const int Experience = 7;
    private const int ScarletShadow = 40102;
    private const int HeroKey = (int)Enums.CurrencyType.CallKey_Hero;

    /// <summary>
    /// The key names the test case. Where IsShown is not given, only the award tip counts as a
    /// celebration; the ways that end in something else have to name it.
    /// </summary>
    private static readonly Dictionary<string, Way> Ways = new()
    {
        ["claimed"] = new(UIDlgId.FirstGift, "claimFirst"),
        ["all at once"] = new(UIDlgId.InvestBank, "claimBank"),
        ["a slide first"] = new(UIDlgId.Task, "claim", _ => UI.Node.Find<TaskDlg>()!.SelectBtn(UITaskBtn.Achievements)),
        ["a wave first"] = new(UIDlgId.LoopPass, "claimPass"),
        ["a heap that pours"] = new(UIDlgId.Offline, "claim"),
        ["a box that bursts"] = new(UIDlgId.CallBox, "one811"),
        ["a spin"] = new(UIDlgId.NewRaffle, "drawOne"),
        ["an egg"] = new(UIDlgId.GoldEgg, "hatch", IsShown: game => game.Sees("openEggPanel")),
        ["a reveal"] = new(UIDlgId.PetPrivilege, "claim", IsShown: _ => UI.IsShowByDlg(UIDlgId.OpenTimeBox)),
        ["only flying icons"] = new(null, "claimCard203", _ => MainWindow.Instance!.ShowPanel(MenuPanel.MonthCard), _ => UIDynamicEffectMgr.Instance.AreIconsFlying),
        ["bought"] = new(UIDlgId.VipDlg, "vipGift", game => game.Tap("vipLevel1"), Credit: true),
    };

    private static readonly Dictionary<string, Action<GameWorld>> Moments = new()
    {
        ["he leaves"] = Leave,
        ["he leaves before the answer"] = Leave,
        ["he opens a further page"] = _ =>
        {
            UI.ShowTip(UITipId.PetRule, PetRuleTip.LevelUp);
            UI.ShowTip(UITipId.Pow);
        },
        ["VIP and level rise"] = _ =>
        {
            // The server's account is raised first and the client is then given the same 50
            // points, so both sides agree when the level is looked for.
            SampleAccount.Look(turn =>
            {
                turn.Of<Vip>().points = 500;
                return turn.Ledger.Grant(Experience, 50);
            });
            ProbabilityDropMgr.Instance.Grant([new(Experience, 50)], "Test");
            VipDataMgr.Instance.LookForLevel();
            WindowNodeControl.Instance!.CheckLevelUpClick();
        },
        ["midnight"] = game => game.Server.Clock.Move(TimeSpan.FromDays(1)),
    };

    /// <summary>
    /// Pairs each way with each moment, 11 * 5 = 55 cases. A new entry in either table is tested
    /// against the whole other one without further work.
    /// </summary>
    public static IEnumerable<object[]> All => Ways.Keys.SelectMany(_ => Moments.Keys, (way, moment) => (object[])[way, moment]);

    private static UIMgr UI => UIMgr.Instance;

    /// <summary>For money, or for diamonds.</summary>
    [Theory]
    [InlineData("FundPanel", "buyFundSilver")]
    [InlineData("LoopPassScreen-offers", "buyPass1")]
    [InlineData("PetPrivilegeScreen", "buy")]
    [InlineData("BankScreen-due", "safe3")]
    [InlineData("LoopPassScreen-gold", "nextLevel")]
    [InlineData("UnlockedPetCellScreen", "openPlace")]
    public void He_hears_what_he_has_bought_when_it_brings_nothing_at_once(string sample, string button)
    {
        using var game = GameWorld.Menu(14, has: turn =>
        {
            turn.Ledger.Grant(PayInfo.Token, 10_000);
            turn.Ledger.Grant(Ledger.Diamond, 5000);
        });
        Tour.Find(sample)!.Open();
        game.Live(1.2f);
        game.Tap(button);
        // What costs money asks first how to pay and needs a second tap; what costs diamonds is
        // bought by the first one and skips this.
        if (UI.IsShowByTip(UITipId.TokensBuy))
        {
            game.Notice();
            game.Tap("tokens");
        }
        // Nothing lands in the bag at once, so the sound is the sign to wait for, and it has to
        // come within a second.
        game.Until(() => game.World.Mixer.Channels.Any(channel => channel is { Playing: true, clip.Name: "Purchase" }), 1);
    }

    [Theory]
    [MemberData(nameof(All))]
    public void He_sees_what_he_has_won(string way, string moment)
    {
        using var game = GameWorld.Menu(14, has: Prepare);
        // Ties the client's clock to the server's, so that moving the server to the next day
        // brings midnight to both.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.FetchAll(LoadTime.Start);
        Loads.Instance.FetchAll(LoadTime.Menu);
        game.Live(0.3f);
        var (dialog, button, prepare, isShown, isCredit) = Ways[way];
        if (dialog is { } id)
            UI.ShowDlg(id);
        game.Live(0.5f);
        prepare?.Invoke(game);
        game.Live(0.5f);
        // The holdings are noted after the way has been prepared, so opening the dialog cannot
        // pass for a prize.
        var (line, before, wasSeen) = (new FlakyLine(), Holdings.All(), false);
        // A way with Credit has the payment tip in between. Its first tap is made here, and the
        // tap under test becomes the one that pays with tokens.
        if (isCredit)
        {
            game.Tap(button);
            game.Until(() => game.Sees("tokens"));
            game.Live(0.3f);
            button = "tokens";
        }
        // The hold has to be in place before the tap, or the answer could arrive before he has
        // left.
        if (moment == "he leaves before the answer")
            line.HoldAll(game);

        game.Tap(button);
        game.Live(0.15f, Look);
        Moments[moment](game);
        game.Live(0.5f, Look);
        // Held answers are let go only now, after the moment has passed.
        if (!game.WaitsForAnswers)
            line.Release();
        game.Until(() => wasSeen, 12, Look);

        Assert.NotEqual(before, Holdings.All());

        // Remembers a celebration once seen. It runs while time passes, because a celebration may
        // be over before the wait ends and a single look at the end would miss it.
        void Look() => wasSeen |= UI.IsShowByTip(UITipId.Award) || isShown?.Invoke(game) == true;
    }

    [Fact]
    public void Of_two_skins_he_sees_one_and_the_diamonds_that_the_other_has_become()
    {
        using var game = GameWorld.Menu(6);
        // The first of the two skins is kept and the second, a duplicate, is turned into 200
        // diamonds, so one award gives two different cells.
        Claims.Celebrate(ProbabilityDropMgr.Instance.Grant([new(ScarletShadow, 2)], "Test"));
        game.Live(1);
        Assert.Equal(["Diamond x200", "Skin_40102 x1"], UI.Node.Find<AwardTip>()!.groupTrans.Children.Select(cell => cell.Get<UIAwardItem>()!).Select(item => $"{item.iconImage.picture!.Name.Split('/')[1]} {item.numberText}"));
    }

    private static void Leave(GameWorld game)
    {
        for (var i = 0; i < 3; i++)
        {
            // Command holds a single value, so time must run before the next Back is set, or the
            // three would count as one.
            game.World.Input.Command = Command.Back;
            game.Live(0.03f);
        }
    }

    /// <summary>
    /// Runs on the server's side before the game opens. It brings the account to the point where
    /// each button can be pressed at once, so a way that asks for new conditions needs them added
    /// here.
    /// </summary>
    private static void Prepare(Turn turn)
    {
        Audit.Prepare(turn);
        turn.Of<Schedule>().firstDays[7] = new(turn.Today.Date.AddDays(-3));
        turn.Of<Schedule>().Running(turn);
        turn.Count(Enums.TaskOverAllType.PayTimes);
        turn.Count(Enums.TaskOverAllType.EnemyKill, 3000);
        turn.Count(Enums.TaskOverAllType.DailyTaskScore, 290);
        foreach (var (item, number) in (ReadOnlySpan<(int, int)>)[(1, 1000), (HeroKey, 1), (PayInfo.Token, 10_000)])
            turn.Ledger.Grant(item, number);
        (turn.Of<Bank>().pages[1].days, turn.Of<Bank>().pages[1].plans[1]) = (3, 1);
        (turn.Of<Vip>().points, turn.Of<Vip>().told) = (55, [1]);
        // Two hours away give the offline heap something to pour.
        turn.Of<Earnings>().since = turn.Now.AddHours(-2);
        // The score stands at the maximum from the constants, so the egg is ready to hatch.
        turn.Of<GoldEgg>().score = turn.Constants.PetEggMax;
        turn.Of<BoxPrivilege>().paid = turn.Now;
        turn.Of<Cards>().owned[MonthInfo.Month] = new() { ends = new(turn.Today.Date.AddDays(9)) };
    }

    /// <param name="Dialog">Where it stands.</param>
    /// <param name="Button">What he presses there.</param>
    /// <param name="Open">Leads to the button.</param>
    /// <param name="IsShown">What is a celebration besides the reward tip.</param>
    private sealed record Way(UIDlgId? Dialog, string Button, Action<GameWorld>? Open = null, Func<GameWorld, bool>? IsShown = null, bool Credit = false);
}
