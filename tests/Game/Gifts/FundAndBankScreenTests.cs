/*
 * Checks that the growth fund and the bank hand out everything due with one press, and that the
 * game's diamonds match the server's ledger afterwards. Each test first shapes the account through
 * the has callback, then opens the screen and works by taps or key commands. Changes made to the
 * account later do not reach the game by themselves, so a test that raises the level does it on
 * both sides. The last tests ask the managers directly, without a screen.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Gifts;

/// <summary>The growth fund and the bank: one press takes all that waits.</summary>
public sealed class FundAndBankScreenTests
{
    private static int Diamonds => ProbabilityDropMgr.Held(1);

    [Fact]
    public void One_press_takes_every_reward_that_is_reached_and_a_bought_track_blooms_at_once()
    {
        using var game = GameWorld.Menu(5, has: turn => turn.Of<Role>().level = 7);
        var shop = ShopDataMgr.Instance;
        Assert.True(shop.CheckFoundationRedPoint());
        MainWindow.Instance!.ShowPanel(MenuPanel.Foundation);
        game.Live(0.5f);
        var before = Diamonds;
        // Levels 2, 4 and 6.
        game.Tap(Waiting().First().Node);
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award));
        // Three rewards of 20 are reached at level 7, and a tap on the first of them takes them
        // all: 3 * 20 = 60.
        Assert.Equal((before + 60, before + 60), (Diamonds, SampleAccount.Look(turn => turn.Ledger.Held(1))));
        Assert.False(shop.CheckFoundationRedPoint());
        game.Dismiss(UITipId.Award);

        game.Tap("buyFundSilver");
        game.Pay();
        // The bought track adds its rewards while the panel stays open, so three more must be
        // waiting without reopening it.
        game.Until(() => Waiting().Count() == 3);
        Assert.Equal("110000000", shop.GetFoundationState());
        // A new level opens its row without a new list.
        SampleAccount.Look(turn => turn.Of<Role>().level = 8);
        PlayerDataMgr.Instance.LevelUp();
        // Refuses and Tap find a button by name, so the first waiting row is given one.
        Waiting().First().Node.Name = "waiting";
        Outage.Refuses(game, "waiting");
        Assert.Equal(before + 60, Diamonds);
        game.Tap("waiting");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award));
        // The second press brings 3 * 130 + 20 = 410 on top of the first 60, which makes 470 more
        // than at the start.
        Assert.Equal(before + 60 + 3 * 130 + 20, Diamonds);
        Assert.False(shop.CheckFoundationRedPoint());

        // The query runs anew each time it is enumerated, so every use sees the rows as they are
        // at that moment.
        static IEnumerable<UIFoundationAwardItem> Waiting() => MainWindow.Instance!.Node.FindAll<UIFoundationAwardItem>().Where(reward => reward.Node.Active && reward.IsWaiting);
    }

    [Fact]
    public void The_bank_pays_all_plans_of_a_page_and_closes_its_books_after_a_while()
    {
        // The account is on day 3 of page 1 and has taken only day 1 of its first plan, so days 2
        // and 3 are still owed.
        using var game = GameWorld.Menu(9, has: turn =>
        {
            turn.Ledger.Grant(1, 400);
            (turn.Of<Bank>().pages[1].days, turn.Of<Bank>().pages[1].plans[1]) = (3, 1);
        });
        var bank = InvestDataMgr.Instance;
        Assert.True(bank.CheckInvestBankPageShow(1));
        UIMgr.Instance.ShowDlg(UIDlgId.InvestBank);
        game.Live(0.5f);
        // Who joins later gets the days that have passed at once.
        Assert.Contains($"{36 + 42 + 51} at once", game.Words);
        var safe = UIMgr.Instance.Node.FindAll<UIInvestBuyItem>()[1];
        var before = Diamonds;
        game.Tap(safe.price.Node);
        game.Live(0.5f);
        Assert.Equal(before - 300, Diamonds);
        // The first plan owes days 2 and 3, 14 + 17 = 31. The new one owes all three days, 36 + 42
        // + 51 = 129. One claim therefore pays 160.
        Assert.Contains($"Claim {14 + 17 + 36 + 42 + 51}", game.Words);

        Outage.Refuses(game, "claimBank");
        Assert.Equal(before - 300, Diamonds);
        game.Tap("claimBank");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award));
        // The purchase cost 300 and the claim brought 160, so 140 less than before remain.
        Assert.Equal((before - 300 + 160, before - 300 + 160), (Diamonds, SampleAccount.Look(turn => turn.Ledger.Held(1))));
        Assert.False(bank.CheckInvestBankPageShow(1));
        game.Dismiss(UITipId.Award);

        // On day 3 it sells for a day more.
        Assert.InRange(bank.GetInvestBlockCDTime(1), 86_300, 86_400);
        // Moving the limit to the present ends the sale without waiting for a day to pass.
        bank.GetInvestBankRecord(1).limitDateTime = TAStatisticsControl.Now;
        bank.BuyInvestItem(2, 1);
        // A sale that has ended answers 0, while a manager that has loaded no records answers -1.
        Assert.Equal((0, -1), (bank.GetInvestBlockCDTime(1), new InvestDataMgr().GetInvestBlockCDTime(1)));
        Assert.Contains("Closed", game.Words);
    }

    [Fact]
    public void Whoever_has_bought_a_safe_with_Enter_pays_with_the_next_one_for_no_other()
    {
        using var game = GameWorld.Menu(9, has: turn => turn.Ledger.Grant(1, 400));
        UIMgr.Instance.ShowDlg(UIDlgId.InvestBank);
        Press(Command.Next);
        // The keys are led to the first safe, so that Confirm buys it without a tap.
        game.World.Keys.LeadTo(UIMgr.Instance.Node.Find("safe1")!);
        var before = Diamonds;
        Press(Command.Confirm);
        Assert.Equal(before - 100, Diamonds);
        // It leads to the first day's drawer.
        Press(Command.Confirm);
        // The second Confirm must claim the first day's 12 instead of spending diamonds on another
        // safe: -100 + 12 = -88.
        Assert.Equal(before - 100 + 12, Diamonds);

        void Press(Command command)
        {
            game.World.Input.Command = command;
            game.Live(2);
        }
    }

    [Fact]
    public void Days_beyond_the_last_are_never_due()
    {
        using var game = GameWorld.Menu(9, has: turn => (turn.Of<Bank>().pages[1].days, turn.Of<Bank>().pages[1].plans[1]) = (12, 7));
        // Twelve days have passed, but the due day stops at 7. Since day 7 is already taken, the
        // page has nothing to show.
        Assert.Equal((false, 7, TaskState.Claimed), (InvestDataMgr.Instance.CheckInvestBankPageShow(1), InvestDataMgr.Instance.GetDueDay(1), InvestDataMgr.Instance.GetInvestAwardItemState(1, 1, 7)));
    }

    [Fact]
    public void Their_markers_leave_no_garbage()
    {
        using var game = GameWorld.Menu(14, has: turn =>
        {
            turn.Of<Modules>().paidToday = [2, 3];
            (turn.Of<Bank>().pages[1].days, turn.Of<Bank>().pages[1].plans[1]) = (3, 3);
            (turn.Of<Vip>().points, turn.Of<Vip>().rewarded) = (60, [1]);
        });
        // Whatever these four checks allocate is counted, so a string, closure or list built
        // inside one of them makes this test fail.
        Assert.Equal(0, Garbage.Of(() =>
        {
            ShopDataMgr.Instance.CheckMonthCardRedPoint();
            ShopDataMgr.Instance.CheckFoundationRedPoint();
            InvestDataMgr.Instance.CheckInvestBankButtonShow();
            VipDataMgr.Instance.IsCheckRedPoint();
        }));
    }
}
