namespace Tovik.Game;

/// <summary>The gift for a chapter, on its island.</summary>
public sealed class UIChapterGiftItem : Component
{
    /// <summary>How many times its price it is worth, as the struck-out one says.</summary>
    private const int Compared = 4;

    public Text chapterText = null!;
    public Text priceText = null!;
    public Text discountText = null!;
    public Image chapterImage = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public float cellSize = 150;

    public StageGiftInfo m_Info { get; private set; } = new();

    public void InitData(StageGiftInfo gift)
    {
        var (tables, shop) = (ConfigAssetsMgr.Instance, ShopDataMgr.Instance);
        m_Info = gift;
        chapterImage.picture = tables._chapterIconConfig.GetSprite(tables._stageConfig[gift.chapterLimit].iconName);
        ShowName();
        (priceText.text, discountText.text) = (shop.GetShopPopupPrice(gift.id), shop.GetShopPopupPrice(gift.id, Compared));
        itemGo.Fill(groupTrans, gift.awardList, cellSize);
    }

    public void Btn_OnBuyClick() => WindowNodeControl.Instance!.Buy(m_Info.id, "ChapterGift", Claims.Celebrate);

    protected override void OnWake() => LanguageMgr.Instance.RefreshTextEvent += ShowName;

    protected override void OnDestroy() => LanguageMgr.Instance.RefreshTextEvent -= ShowName;

    private void ShowName()
    {
        var stage = ConfigAssetsMgr.Instance._stageConfig[m_Info.chapterLimit];
        chapterText.text = StageText.Numbered(stage.chapterId, stage);
    }
}
