/*
 * Shows the gift pages, the single offers and the pass, each in several states of purchase. The
 * helpers mostly write a state and then open the screen that reads it. That state lives in
 * different places: much of it is on the account, but the piggy bank is set in AppData and timed
 * gifts are opened through ShopDataMgr. Pass has a step more, since its data must be loaded into
 * the client's manager before the dialog opens.
 */
using Tovik.Server;

namespace Tovik.Samples;

internal sealed class GiftsSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("GiftPanel", () => Gifts(1)),
        new("GiftPanel-month", () => Gifts(3)),
        new("GiftPanel-taken", () => Gifts(1, turn =>
        {
            // This runs after the defaults in Gifts, so the 5 paid days and the presents 1, 3 and
            // 5 replace the 3 days and the single present set there. The taken gifts are 1001 to
            // 1006.
            turn.Of<GiftPages>().taken = [.. Enumerable.Range(1001, 6)];
            (turn.Of<GiftPages>().paidDays, turn.Of<GiftPages>().presents) = (5, [1, 3, 5]);
        })),
        new("FirstGiftScreen", () => First(hasPaid: false)),
        new("FirstGiftScreen-claim", () => First(hasPaid: true)),
        new("FirstGiftScreen-taken", () => First(hasPaid: true, isTaken: true)),
        new("PiggyBankScreen", () => Piggy(300), 1.5f),
        new("PiggyBankScreen-full", () => Piggy(630), 1.5f),
        new("PiggyBankScreen-sold", () => Piggy(630, isSold: true), 1.5f),
        new("TimeGiftScreen", () => Timed(3, 10)),
        new("TimeGiftScreen-defeats", () => Timed(1, 0)),
        new("TimeGiftScreen-piece", () => Timed(2, 1010104)),
        new("TimeGiftScreen-hero", () => Timed(4, 402)),
        new("TimeGiftScreen-relic", () => Timed(5, 81101)),
        new("TimeGiftScreen-land", () => Timed(6, 13)),
        new("ButtonFoldingScreen", () =>
        {
            // The gifts are opened after the menu, so its ring of buttons has to be refreshed
            // before the button for them can be relied on.
            SampleMenu.Open(stage: 13);
            foreach (var (type, cause) in ((int, int)[])[(2, 1010104), (3, 10), (4, 402), (5, 81101), (6, 13)])
                ShopDataMgr.Instance.OpensTimeGift(type, cause);
            SampleMenu.Ring().RefreshBtnActive();
            // The click waits 0.5 after the refresh, and the After of 2 leaves 1.5 for the buttons
            // to unfold. First throws if the ring has no such button.
            Delay.DelayInvoke(RoutineHost.Instance, () => SampleMenu.Ring().Buttons.First(button => button.m_BtnType == PanelButtonType.TimeGift_Total).Btn_OnClick(), 0.5f, false);
        }, 2),
        new("ChapterGiftScreen", () => Chapters(10)),
        new("ChapterGiftScreen-one", () => Chapters(4)),
        new("NewDaysGiftScreen", () => Welcome([])),
        new("NewDaysGiftScreen-claim", () => Welcome(new() { [1401] = new() { claimed = 1, open = 2 } })),
        new("NewDaysGiftScreen-taken", () => Welcome(new() { [1401] = new() { claimed = 3, open = 3 }, [1402] = new() { claimed = 3, open = 3 } })),
        new("LoopPassScreen", () => Pass(12, 30)),
        new("LoopPassScreen-new", () => Pass(1, 0)),
        new("LoopPassScreen-offers", () => Pass(12, 30).Btn_OnShowBuyPanelClick()),
        new("LoopPassScreen-gold", () => Pass(23, 60, isGold: true, taken: 23)),
        new("LoopPassScreen-top", () => Pass(43, 10, isGold: true, taken: 38)),
    ];

    /// <summary>
    /// Leaving taken at 0 means that nothing is claimed on the gold side, while the free side gets
    /// a level of its own. A positive value is used for both sides.
    /// </summary>
    private static LoopPassDlg Pass(int level, int points, bool isGold = false, int taken = 0)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, 8);
            turn.Of<Schedule>().Running(turn);
            // The schedule must be running first, as the first run is expected to exist here.
            // Without taken, the free side is claimed up to two levels below the current one:
            // level 12 gives 10, and level 1 gives 0 instead of -1.
            var run = turn.Of<Passes>().runs[0];
            (run.level, run.points, run.isGold, run.freeLevel, run.goldLevel) = (level, points, isGold, taken > 0 ? taken : Math.Max(0, level - 2), taken);
        });
        SampleMenu.Open();
        // The schedule comes first, and then each pass.
        foreach (var run in GeneralActivityControl.Instance.GetActivityIdListByType((int)ActivityKind.Pass))
            PassDataMgr.Instance.LoadingData(SampleAccount.Look(turn => turn.Of<Passes>().Tell(turn, run.index)), run.activeId, run.index);
        // By now each pass has been loaded from the changed account, so the dialog finds the new
        // level and points.
        UI.ShowDlg(UIDlgId.LoopPass);
        return UI.Node.Find<LoopPassDlg>()!;
    }

    private static void Chapters(int stage)
    {
        // Only the stage reached differs between the samples of this screen.
        SampleAccount.Reach(stage);
        UI.ShowDlg(UIDlgId.ChapterGift);
    }

    private static void Welcome(Dictionary<int, WelcomePack> packs)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, 4);
            // The dictionary replaces the one on the account. An empty one therefore stands for a
            // player with no pack opened or claimed, and it is set after Reach so that reaching
            // the stage cannot alter it.
            turn.Of<WelcomePacks>().packs = packs;
        });
        UI.ShowDlg(UIDlgId.NewDaysGift);
    }

    private static void Timed(int type, int cause)
    {
        // Stage 13 is reached before the gift is asked for. The cause goes to the shop alone; the
        // dialog is told only the type.
        SampleAccount.Reach(13);
        // Gifts after defeats take two.
        if (!ShopDataMgr.Instance.OpensTimeGift(type, cause))
            ShopDataMgr.Instance.OpensTimeGift(type, cause);
        UI.ShowDlg(UIDlgId.TimeGift, type);
    }

    private static void First(bool hasPaid, bool isTaken = false)
    {
        SampleAccount.Change(turn =>
        {
            // Paying is only ever added: with hasPaid false the count stays as the account has it.
            // The taken mark, in contrast, is written either way.
            if (hasPaid)
                turn.Count(Enums.TaskOverAllType.PayTimes);
            turn.Of<FirstPurchase>().isTaken = isTaken;
        });
        UI.ShowDlg(UIDlgId.FirstGift);
    }

    private static void Piggy(int diamonds, bool isSold = false)
    {
        // The initialising call comes first, so that it cannot overwrite the two values set after
        // it. They go straight into AppData, without a change to the account.
        ShopDataMgr.Instance.InitPiggBankData();
        (AppData.Instance.piggBankDiamondNum, AppData.Instance.isBuyPiggBank) = (diamonds, isSold);
        UI.ShowDlg(UIDlgId.PiggBank, true);
    }

    private static void Gifts(int page, Action<Tovik.Server.Turn>? has = null)
    {
        SampleAccount.Change(turn =>
        {
            // Common ground for the gift pages: stage 8, 3 paid days and present 1 taken. The
            // caller's own changes come after it and win.
            turn.Of<Stages>().Reach(turn, 8);
            (turn.Of<GiftPages>().paidDays, turn.Of<GiftPages>().presents) = (3, [1]);
            has?.Invoke(turn);
        });
        SampleMenu.Open();
        // ShowPanel gives back the panel's node, and the page is picked on the component found
        // there.
        MainWindow.Instance!.ShowPanel(MenuPanel.NormalGift).Get<UINormalGiftPanel>()!.SelectGiftPage(page);
    }
}
