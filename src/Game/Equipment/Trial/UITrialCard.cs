namespace Tovik.Game;

/// <summary>A weapon of the trial table with its price, as the ring and the offer after a run show and sell it.</summary>
public sealed class UITrialCard : Component
{
    public Image loadImage = null!;
    public Text nameText = null!;
    public UIAwardItem awardItem = null!;
    public Text valueText = null!;

    /// <summary>Whoever shows the card says what a press does.</summary>
    public Button buyButton = null!;
    public Text priceText = null!;
    public Node priceGo = null!;

    /// <summary>The usual price, struck out beside the lower one.</summary>
    public Text normalText = null!;
    public Node discountGo = null!;
    public Node purchasedGo = null!;

    public TryEpqtInfo Offer { get; private set; } = null!;

    public bool IsPurchased => Record.buyList.Contains(Offer.equipId);

    private static TryEquipmentRecord Record => PlayerDataMgr.Instance.tryRecord;

    public void Show(TryEpqtInfo offer)
    {
        Offer = offer;
        var weapon = ConfigAssetsMgr.Instance._equipmentConfig[offer.equipId];
        loadImage.picture = SpriteResoursControl.Instance.GetEquipmentBodySprite_Load(weapon.quality);
        nameText.Show(weapon.m_nameId);
        awardItem.InitDataShow(offer.equipId);
        valueText.text = "+" + Common.ConvertIntToString(weapon.baseValue);
        priceText.text = ShopDataMgr.Instance.GetShopPopupPrice(offer.PayId(Record.equipmentId));
        normalText.text = ShopDataMgr.Instance.GetShopPopupPrice(offer.payId_normal);
        purchasedGo.On = IsPurchased;
        priceGo.On = !IsPurchased;
        discountGo.On = normalText.Node.On = !IsPurchased && Record.equipmentId == offer.equipId;
    }

    /// <param name="bought">Called once it is paid, if the card is still shown.</param>
    public void Buy(string scene_id, Action? bought = null)
    {
        if (IsPurchased)
            return;
        WindowNodeControl.Instance!.Buy(Offer.PayId(Record.equipmentId), scene_id, won =>
        {
            if (Running)
                bought?.Invoke();
            if (Claims.AreKept)
                Claims.Celebrate(won);
            else if (won.Count > 0)
                UIMgr.Instance.ShowTip(UITipId.GoldEquipmentShow, won[0]);
        });
    }
}
