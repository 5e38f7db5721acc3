/*
 * Shows one pack as a choice inside NewDaysGiftDlg. InitData stores the pack's id and the dialog,
 * which Refresh, Selected and the button then rely on. A press marks nothing here: it only hands
 * the id to the dialog.
 */
namespace Tovik.Game;

/// <summary>One of the packs, to look into.</summary>
public sealed class UINewDaysGiftPage : Component
{
    private const int GearText = 7200001;
    private const int TreasureText = 7200002;
    private const float Large = 1.14f;

    public Node redPointGo = null!;
    public Text priceText = null!;
    public Text mesText = null!;
    public Node selectGo = null!;
    public Node boxGo = null!;

    private int payGiftId;
    private NewDaysGiftDlg m_Dlg = null!;

    public void InitData(int payId, NewDaysGiftDlg dlg)
    {
        (payGiftId, m_Dlg) = (payId, dlg);
        mesText.Show(payId == DaysGiftInfo.First ? GearText : TreasureText);
        priceText.Show(() => ShopDataMgr.Instance.GetShopPopupPrice(payId));
    }

    public void Refresh()
    {
        redPointGo.On = ShopDataMgr.Instance.CheckNewDaysGiftRedPoint(payGiftId);
        priceText.Node.On = NewDaysGiftDlg.IsSold && !ShopDataMgr.Instance.CheckNewGiftBuy(payGiftId);
    }

    public void Selected(int payId)
    {
        // Takes the chosen pack's id, whichever it is, so a page that loses the choice needs the
        // call too, to shrink back to 1.
        selectGo.On = payId == payGiftId;
        boxGo.Motion().Real().ScaleTo(selectGo.On ? Large : 1, 0.15f).Ease(Ease.OutBack);
    }

    public void Btn_OnSelectClick() => m_Dlg.SelectGiftType(payGiftId);
}
