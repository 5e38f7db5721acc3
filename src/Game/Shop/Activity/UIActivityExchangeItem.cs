/*
 * Shows goods with their price, what is left and a light for their quality, and buys them for
 * points. InitData sets the goods and the light; the numbers appear only with Refresh, which the
 * panel calls after each change. A click goes through the card's Buy, and the claim's callback
 * books the exchange in ShopDataMgr.
 */
namespace Tovik.Game;

/// <summary>Goods that the event sells for its points.</summary>
public sealed class UIActivityExchangeItem : Component
{
    /// <summary>How many are left.</summary>
    public Text numberText = null!;
    public Node exchangedGo = null!;

    /// <summary>A light in the colour of its quality.</summary>
    public Image lightImage = null!;
    public List<Color> lightList = [];

    private ActivityExchangeInfo m_Info = new();

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    private UIGood Card => Get<UIGood>()!;

    public void InitData(ActivityExchangeInfo goods)
    {
        m_Info = goods;
        // Quality counts from 1, the list from 0: with five colours, quality 3 takes entry 2, and
        // 7 is held to 5 and takes entry 4. The list must not be empty, as Clamp throws if its
        // upper bound is below 1.
        lightImage.color = lightList[Math.Clamp((int)ConfigAssetsMgr.Instance._itemConfig[goods.targetItemId].quality, 1, lightList.Count) - 1];
    }

    public void Refresh()
    {
        var left = Shop.LeftOf(m_Info);
        numberText.text = $"{left}/{m_Info.exchangeLimit}";
        exchangedGo.On = left == 0;
        Card.Show(new(Price.Of(m_Info.payItemId, m_Info.payItemNum)) { Item = new() { itemId = m_Info.targetItemId, number = m_Info.targetItemNum }, IsSold = left == 0 });
    }

    public void Btn_OnExchangClick()
    {
        // Taken once, so that the request and the booking in its callback name the same goods.
        var id = m_Info.id;
        Card.Buy(() => Claims.Take(this, ServerSystem.BuyActivityExchangeAward(id), "ActivityEchange", _ => Shop.ToActivitySecoreExchange(id)));
    }
}
