/*
 * Marks one gift page with its red point, its selection and a countdown, and sends a click to the
 * panel, which InitData must have set before.
 */
namespace Tovik.Game;

/// <summary>The sign of a gift page, with the time until its gifts come back.</summary>
public sealed class UIGiftBtnItem : Component
{
    public int pageId = GiftInfo.Day;
    public Node selectGo = null!;
    public Node redPointGo = null!;
    public UICountdown timeText = null!;

    private UINormalGiftPanel giftPanel = null!;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    public void InitData(UINormalGiftPanel panel) => giftPanel = panel;

    public void Refresh()
    {
        redPointGo.On = Shop.IsCheckNormalGiftVideo(pageId);
        // A countdown starts only while time is left, and at its end it fetches the gift data
        // anew.
        if (Shop.GetGiftCdTime(pageId) > 0)
            timeText.Until(Shop.GetGiftEnd(pageId), () => Loads.Instance.Fetch(Op.NormalDailyGiftData));
    }

    public void Select(int page) => selectGo.On = page == pageId;

    public void Btn_OnSelectClick() => giftPanel.SelectGiftPage(pageId);
}
