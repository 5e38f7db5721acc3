/*
 * Fills one page of the chapter gifts from its table row and starts the purchase of that gift.
 */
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

    /// <summary>
    /// Starts as an empty row, not null. UIChapterGiftGroup compares these rows with the gifts now
    /// on offer to tell whether its pages must be rebuilt.
    /// </summary>
    public StageGiftInfo m_Info { get; private set; } = new();

    public void InitData(StageGiftInfo gift)
    {
        var (tables, shop) = (ConfigAssetsMgr.Instance, ShopDataMgr.Instance);
        // The gift's chapterLimit is the key of a stage row, and that row gives both the picture
        // and the chapter number.
        var stage = tables._stageConfig[gift.chapterLimit];
        m_Info = gift;
        chapterImage.picture = tables._chapterIconConfig.GetSprite(stage.iconName);
        chapterText.Show(() => StageText.Numbered(stage.chapterId, stage));
        priceText.Show(() => shop.GetShopPopupPrice(gift.id));
        discountText.Show(() => shop.GetShopPopupPrice(gift.id, Compared));
        itemGo.Fill(groupTrans, gift.awardList, cellSize);
    }

    public void Btn_OnBuyClick() => WindowNodeControl.Instance!.Buy(m_Info.id, "ChapterGift");
}
