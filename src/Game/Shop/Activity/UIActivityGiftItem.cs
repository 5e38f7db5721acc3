/*
 * Binds one event gift to its card: InitInfo keeps the gift, fills the award cells and calls
 * Refresh, which redraws only the name and the card and so can be called again without refilling
 * the cells.
 */
namespace Tovik.Game;

/// <summary>A gift of the event, sold once.</summary>
public sealed class UIActivityGiftItem : Component
{
    private const float CellSize = 150;

    public Text nameText = null!;
    public Node awardGroup = null!;
    public Template awardItem = null!;

    private ActivityGiftInfo m_Info = new();

    private UIGood Card => Get<UIGood>()!;

    public void InitInfo(ActivityGiftInfo gift)
    {
        m_Info = gift;
        awardItem.Fill(awardGroup, gift.awardList, CellSize);
        Refresh();
    }

    public void Refresh()
    {
        nameText.Show(ConfigAssetsMgr.Instance._payConfig[m_Info.id].desLanguageId);
        // The sold state is read anew from the shop data here; once it is set, Card.Buy does
        // nothing.
        Card.Show(new(Price.Money(m_Info.id)) { IsSold = ShopDataMgr.Instance.IsCheckActivityGiftBuy(m_Info.id), Tag = "ActivityGift" });
    }

    public void Btn_OnBuyClick() => Card.Buy();
}
