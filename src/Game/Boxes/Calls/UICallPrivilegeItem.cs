/*
 * Shows one card of a call box shop: what it pays at once and daily, and whether it can be bought
 * or claimed. InitData sets the card, and RefresBtnAtive redraws the buttons on enabling and on
 * each red point event. Buying goes through WindowNodeControl, claiming through the server and
 * then GetPrivilegeAward, whose event redraws the card.
 */
namespace Tovik.Game;

/// <summary>A card that brings calls at once and every day.</summary>
public sealed class UICallPrivilegeItem : Component
{
    public Text nameText = null!;
    public Text mesText = null!;
    public UIAwardItem buyAwardItem = null!;
    public UIAwardItem dailyAwardItem = null!;
    public UIPriceButton buyBtnGo = null!;
    public Node getAwardBtnGo = null!;

    /// <summary>Today's award was taken.</summary>
    public Node purchasedGo = null!;
    public Node hintGo = null!;
    public Text hintText = null!;

    private CallVipInfo m_Info = new();

    private static CallShopDataMgr Data => CallShopDataMgr.Instance;

    public void InitData(CallVipInfo card)
    {
        m_Info = card;
        buyAwardItem.InitData(new() { itemId = card.awardNow.itemId, number = card.awardNow.number });
        dailyAwardItem.InitData(new() { itemId = card.awardDay.itemId, number = card.awardDay.number });
        nameText.Show(card.nameId);
        mesText.Show(card.mesId);
        RefresBtnAtive();
    }

    public void Btn_OnBuyClick() => WindowNodeControl.Instance!.Buy(m_Info.payId, "BuyCallBoxPrivilege");

    public void Btn_OnGetClick()
    {
        // Kept aside so that the claim is booked on the card that was clicked, even if InitData
        // sets another meanwhile.
        var payId = m_Info.payId;
        Claims.Take(this, ServerSystem.GetCallBoxPrivilegeAward(payId), "GetCallBoxPrivilegeAward", _ => Data.GetPrivilegeAward(payId));
    }

    protected override void OnEnable()
    {
        EventManager.Instance.OnMainRedPointRefreshEvent += RefresBtnAtive;
        RefresBtnAtive();
    }

    protected override void OnDisable() => EventManager.Instance.OnMainRedPointRefreshEvent -= RefresBtnAtive;

    private void RefresBtnAtive()
    {
        // Enabling can come before InitData, when the card's payId is still 0 and there is nothing
        // to look up.
        if (m_Info.payId == 0 || !Running)
            return;
        buyBtnGo.Show(Price.Money(m_Info.payId));
        // A card that is not held shows only the buy button. A held one shows the hint, with
        // either the claim button or the mark that today's award was taken.
        var card = Data.GetPrivilegeData(m_Info.payId);
        (buyBtnGo.Node.On, hintGo.On) = (!card.isOpen, card.isOpen);
        getAwardBtnGo.On = card is { isOpen: true, isGetAward: false };
        purchasedGo.On = card is { isOpen: true, isGetAward: true };
        if (card.isOpen)
            hintText.text = StageText.DaysLeft(card.dayNum);
    }
}
