/*
 * Lists samples of the secret shop, the diamond purchase and the popups with offers. Merchant and
 * Fair prepare what their screens need, while the plain entries show a tip directly with the
 * argument that selects its content.
 */
using Tovik.Server;

namespace Tovik.Samples;

internal sealed class ShopOfferSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("SecretShopScreen", () => Merchant(8), 2),
        new("SecretShopScreen-sold", () => Merchant(20, sold: 2), 2),
        new("DiamondBuyScreen", () => UI.ShowTip(UITipId.DiamondBuy, "Secret")),
        new("DiamondBuyScreen-once", () =>
        {
            // Stored on the server; the login within Change then tells the game, before the tip is
            // shown.
            SampleAccount.Change(turn => turn.Of<Orders>().given[103] = 1);
            UI.ShowTip(UITipId.DiamondBuy, "Rename");
        }),
        new("PopupScreen-card", () => UI.ShowTip(UITipId.Popup, 3)),
        new("PopupScreen-fund", () => UI.ShowTip(UITipId.Popup, 2)),
        new("PopupScreen-gifts", () => UI.ShowTip(UITipId.Popup, 6)),
        new("PopupScreen-thunder", () => Fair(BoxInfo.Fair)),
        new("PopupScreen-abyss", () => Fair(BoxInfo.SecondFair)),
    ];

    private static void Merchant(int stage, int sold = 0)
    {
        SampleAccount.Reach(stage);
        SampleAccount.Give((1, 1360));
        UI.ShowDlg(UIDlgId.SecretShop, stage);
        // His goods are still on their way.
        Delay.DelayInvoke(RoutineHost.Instance, () =>
        {
            // Places count from 1, so sold = 2 buys places 1 and 2, and 0 buys nothing. The
            // purchases come after the dialog has opened, yet within the 2 seconds the sample
            // waits.
            for (var place = 1; place <= sold; place++)
                ShopDataMgr.Instance.BuySecrectShopItem(place);
        }, 1, false);
    }

    private static void Fair(int boxId)
    {
        // Written to the client's record only, not to the account; the box id then also selects
        // the popup.
        ShopDataMgr.Instance.dailyChestDic[boxId] = new() { boxId = boxId, ssMinimumTimes = 97 };
        UI.ShowTip(UITipId.Popup, boxId);
    }
}
