namespace Tovik.Game;

/// <summary>The moment for which a player comes to the shop: a chest bursts open, and the next one waits.</summary>
public sealed class ChestDlg : UIScreen<OpenChestInfo>
{
    private const int PointsText = 3010055;
    private const int Points = 998;

    public Unboxing opening = null!;

    /// <summary>The next chest, if he can pay for it, and the way out beside it.</summary>
    public Node againGo = null!;
    public UIPriceButton againBtn = null!;
    public Text againText = null!;
    public Node closeBackGo = null!;

    /// <summary>The points that it has brought: beside a single piece, and below the list.</summary>
    public List<Text> scoreTexts = [];

    private OpenChestInfo chestInfo = null!;
    private ChestWay next;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    private bool IsList => chestInfo.num > 1;

    public void Btn_OnBuyClick() => ChestOpener.Instance.Press(againBtn, next);

    public void Btn_OnCloseClick()
    {
        if (next.Box.integral > 0)
            UIDynamicEffectMgr.Instance.CreateCurrencyEffect(Points, closeBackGo);
        Hide();
        NoviceGuideDataMgr.Instance.GoOn();
    }

    protected override void SetParams(OpenChestInfo info)
    {
        chestInfo = info;
        againGo.On = closeBackGo.On = false;
        foreach (var text in scoreTexts)
            text.text = "";
        opening.Begin(info.boxId, info.propList, IsList, OfferNext);
    }

    protected override void OnEnable() => Shop.OnShopChange += RefreshOffer;

    protected override void OnDisable() => Shop.OnShopChange -= RefreshOffer;

    private void OfferNext()
    {
        closeBackGo.On = true;
        RefreshOffer();
        World.Current.Keys.LeadTo(closeBackGo);
        if (next.Box.integral > 0)
            scoreTexts[IsList ? 1 : 0].text = $"{LanguageMgr.GetMessageByTextId(PointsText)} +{next.Box.integral * chestInfo.num}";
    }

    private void RefreshOffer()
    {
        if (!closeBackGo.On)
            return;
        var chest = Shop.GetChestInfo(chestInfo.boxId);
        next = IsList ? ChestWay.Ten(chest) : ChestWay.One(chest);
        againGo.On = next.Price.IsMet && Shop.dailyChestDic.ContainsKey(chestInfo.boxId);
        againBtn.Show(next.Price, usesKey: next.UsesKey);
        againText.text = $"x{next.Count}";
    }
}
