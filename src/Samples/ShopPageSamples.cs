/*
 * Lists samples of the shop page at various stages and scroll positions, and of opening chests.
 * Open gives the account its money and keys and shows the shop tab; ScrollTo, the calendar's Fair
 * and Chest build on it. SetTo needs the shop page to exist, so it comes after the menu has been
 * opened.
 */
namespace Tovik.Samples;

internal sealed class ShopPageSamples : FeatureSamples
{
    private const int Hammer = 1010904;

    public override IEnumerable<Sample> All =>
    [
        new("ShopPage", () => Open(2), 2),
        new("ShopPage-keys", () => Open(14, keys: 12), 2),
        new("ShopPage-deals", () => ScrollTo(14, 0.28f), 2),
        new("ShopPage-points", () =>
        {
            SampleAccount.Change(turn => turn.Of<Server.Chests>().points = 504);
            ScrollTo(14, 0.28f);
        }, 2),
        new("ShopPage-bought", () =>
        {
            SampleAccount.Reach(14);
            // Smaller sums than those of Open, which is not used here.
            SampleAccount.Give((1, 350), (2, 5000));
            SampleAccount.Change(turn =>
            {
                var shop = turn.Of<Server.DailyShop>();
                var deals = shop.List(turn).dailyShopList;
                // Buys the first deal twice, then the second and the fifth, by the index each had
                // in the list fetched beforehand.
                foreach (var place in (ReadOnlySpan<int>)[0, 0, 1, 4])
                    shop.Buy(turn, deals[place].index);
            });
            // No stage is passed, because that would call Reach, which clears the day's deals and
            // with them the purchases just made.
            SampleMenu.Open(UIMenuBar.MenuType.Shop);
            SetTo(0.28f);
        }, 2),
        new("ShopPage-fair", () => Fair(13), 2),
        new("ShopPage-fair2", () => Fair(27), 2),
        new("ShopPage-trial", () => ScrollTo(14, 0.62f), 2),
        new("ShopPage-eggs", () => ScrollTo(14, 0.47f), 2),
        new("ShopPage-guide", () =>
        {
            Open(2, keys: 1);
            NoviceGuideDataMgr.Point(Enums.GuideStepEnum.Shop_OpenSilverBox);
        }, 2),
        new("ShopPage-diamonds", () => ScrollTo(30, 1), 2),
        new("ChestScreen", () => Chest(BoxInfo.Silver, 1010103), 2.4f),
        new("ChestScreen-gold", () => Chest(BoxInfo.Gold, 1030404), 2.4f),
        new("ChestScreen-super", () => Chest(BoxInfo.S, Hammer), 2.4f),
        new("ChestScreen-egg", () => Chest(BoxInfo.Egg, 20103), 2.4f),
        new("ChestScreen-shut", () => Chest(BoxInfo.S, Hammer), 0.25f),
        new("ChestScreen-light", () => Chest(BoxInfo.Fair, 1020204), 0.9f),
        new("ChestScreen-ten", () => Chest(BoxInfo.SecondFair, Ten), 2.4f),
        new("ChestScreen-all", () =>
        {
            // The ten pieces are skipped through at once, where ChestScreen-ten lets them appear
            // one after another.
            Chest(BoxInfo.S, Ten);
            UI.Node.Find<ChestDlg>()!.opening.Btn_OnSkipClick();
        }, 3),
        new("ChestDetailsScreen", () => UI.ShowTip(UITipId.ChestDetails, BoxInfo.Silver)),
        new("ChestDetailsScreen-super", () => UI.ShowTip(UITipId.ChestDetails, BoxInfo.S)),
        new("ProbalityShowScreen", () => UI.ShowTip(UITipId.ProbalityShow, new ProbalityShowMes(BoxInfo.Gold, ["0", "0", "20", "5"], Won((1, 60), (Hammer, 1))))),
    ];

    private static int[] Ten => [1010103, 1020203, 1030304, 1040103, 1050203, 1060304, 1010404, Hammer, 1020103, 1030203];

    /// <summary>
    /// The stage is reached after the gifts, and that login clears the deals drawn for an earlier
    /// stage. Keys of 0 grant none; otherwise items 3, 4 and 10 get the same number.
    /// </summary>
    private static void Open(int stage, int keys = 0)
    {
        SampleAccount.Give((1, 1560), (2, 38_300));
        if (keys > 0)
            SampleAccount.Give((3, keys), (4, keys), (10, keys));
        SampleMenu.Open(UIMenuBar.MenuType.Shop, stage);
    }

    /// <summary>On that day of the calendar.</summary>
    private static void Fair(int day)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Server.Stages>().Reach(turn, 14);
            // Moves the first day back so that today is the wished one: for day 13 it lies 12 days
            // ago, for day 1 it is today.
            turn.Of<Server.Schedule>().firstDays[7] = new(turn.Today.Date.AddDays(1 - day));
            turn.Of<Server.Schedule>().Running(turn);
        });
        ScrollTo(14, 0.4f);
        // Hides a popup that may have opened with the menu and would cover the page.
        UI.HideTip(UITipId.Popup);
    }

    private static void ScrollTo(int stage, float share)
    {
        Open(stage);
        SetTo(share);
    }

    private static void SetTo(float share)
    {
        var page = UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Shop)!.Get<UIShopPanel>()!;
        // The layout is brought up to date first, since the share, from 0 to 1, is applied to the
        // page's scrollable length.
        page.parentRect.Arrange();
        page.scroll.Value = share;
    }

    /// <summary>
    /// Shows a chest with these pieces, one of each id, and passes their count as the number of
    /// openings; Ten makes it ten.
    /// </summary>
    private static void Chest(int box, params int[] pieces)
    {
        Open(14);
        UI.ShowDlg(UIDlgId.Chest, new OpenChestInfo(box, pieces.Length, [.. pieces.Select(id => new PropItem { itemId = id, number = 1 })]));
    }
}
