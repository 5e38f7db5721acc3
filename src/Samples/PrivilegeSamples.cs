/*
 * Prepares an account for each stop of the paid privileges and opens the matching page. Screen is
 * for those that are dialogs, Panel for those that lie inside the main window; both reach stage 14
 * first and then make the sample's own changes in the same turn. Own hands out products through
 * the sellers, so the records that later lines alter, such as an owned card, exist only after it
 * has run.
 */
using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

/// <summary>Cards, growth fund, bank and VIP: before the purchase, with something to claim, and with all taken.</summary>
internal sealed class PrivilegeSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("CardsPanel", () => Panel(MenuPanel.MonthCard)),
        new("CardsPanel-claim", () => Panel(MenuPanel.MonthCard, turn => Own(turn, MonthInfo.Month, MonthInfo.Week))),
        new("CardsPanel-taken", () => Panel(MenuPanel.MonthCard, turn =>
        {
            Own(turn, MonthInfo.Month, MonthInfo.Royal);
            // Today's reward counts as taken on both cards, and the month card is then left with
            // an end date of tomorrow.
            foreach (var card in turn.Of<Cards>().owned.Values)
                card.taken = turn.Today;
            turn.Of<Cards>().owned[MonthInfo.Month].ends = new(turn.Today.Date.AddDays(1));
            turn.Of<Modules>().paidToday = [2, 3];
        })),
        new("CardTipScreen", () => UI.ShowTip(UITipId.HighMonthCard, "false,freeAd")),
        new("CardTipScreen-speed", () => UI.ShowTip(UITipId.HighMonthCard, "false,addSpeed")),
        new("FundPanel", () => Panel(MenuPanel.Foundation, turn => turn.Of<Role>().level = 12)),
        new("FundPanel-silver", () => Panel(MenuPanel.Foundation, turn =>
        {
            turn.Of<Role>().level = 12;
            // Product 211 goes out before the claims are entered. A row is open when its level is
            // reached and not yet in the claimed list, so at level 12 with 2 to 8 taken, a row for
            // level 10 could still be claimed.
            Own(turn, 211);
            foreach (var track in (ReadOnlySpan<int>)[FoundationInfo.Free, FoundationInfo.Silver])
                turn.Of<GrowthFund>().rounds[1].claimed[track].AddRange([2, 4, 6, 8]);
        })),
        new("FundPanel-taken", () => Panel(MenuPanel.Foundation, turn =>
        {
            turn.Of<Role>().level = 17;
            Own(turn, 211, 212);
            // All tracks of the first round are marked up to 16, which leaves nothing open at
            // level 17.
            foreach (var claimed in turn.Of<GrowthFund>().rounds[1].claimed.Values)
                claimed.AddRange([2, 4, 6, 8, 10, 12, 14, 16]);
        })),
        new("BankScreen", () => Screen(UIDlgId.InvestBank)),
        new("BankScreen-due", () => Screen(UIDlgId.InvestBank, turn =>
        {
            turn.Ledger.Grant(1, 700);
            // Four days have passed and plans 1 and 2 have been claimed up to day 2, so days 3 and
            // 4 are due.
            var page = turn.Of<Bank>().pages[1];
            (page.days, page.plans[1], page.plans[2]) = (4, 2, 2);
        })),
        new("BankScreen-taken", () => Screen(UIDlgId.InvestBank, turn =>
        {
            var page = turn.Of<Bank>().pages[1];
            // More days have passed than were claimed, 9 against 7. The days that count are capped
            // by the plan's maximum, as in SaveUp, so the surplus brings nothing more.
            page.days = 9;
            page.plans[1] = 7;
            page.plans[2] = 7;
            page.plans[3] = 7;
            turn.Of<Modules>().paidToday = [3];
        })),
        new("VipScreen", () => Screen(UIDlgId.VipDlg), 2.5f),
        new("VipScreen-claim", () => Screen(UIDlgId.VipDlg, turn => Points(turn, 1000)), 2.5f),
        new("VipScreen-taken", () => Screen(UIDlgId.VipDlg, turn =>
        {
            Points(turn, 9000);
            (turn.Of<Vip>().rewarded, turn.Of<Vip>().gifted, turn.Of<Vip>().videosToday) = ([1, 2, 3, 4, 5], [1, 2, 3, 4, 5], 5);
        }), 2.5f),
        new("VipUpScreen", () => UI.ShowTip(UITipId.VipUpTip, 3), 2.5f),
    ];

    /// <summary>So many VIP points, whose celebrations are over.</summary>
    private static void Points(Turn turn, int points) => (turn.Of<Vip>().points, turn.Of<Vip>().told) = (points, [1, 2, 3, 4, 5]);

    /// <summary>
    /// The stage comes first, so the sample's changes meet an account that has already reached it,
    /// and the dialog opens on the finished state.
    /// </summary>
    private static void Screen(UIDlgId dialog, Action<Turn>? has = null)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, 14);
            has?.Invoke(turn);
        });
        UI.ShowDlg(dialog);
    }

    /// <summary>
    /// The panel belongs to the main window, so the menu has to be open before it can be shown.
    /// </summary>
    private static void Panel(MenuPanel panel, Action<Turn>? has = null)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, 14);
            has?.Invoke(turn);
        });
        SampleMenu.Open();
        MainWindow.Instance!.ShowPanel(panel);
    }

    /// <summary>These products are paid and given out.</summary>
    private static void Own(Turn turn, params int[] products)
    {
        // Each product is offered to all sellers, so this code needn't know which of them handles
        // it. The empty list goes along as the last argument.
        foreach (var id in products)
            foreach (var seller in turn.All<ISeller>())
                seller.GiveOut(turn, turn.Tables._payConfig[id], []);
    }
}
