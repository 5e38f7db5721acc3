/*
 * Fills one shop window for the call box whose id it is opened with. SetParams reads the box's
 * row, hands the tabs, gift cells and card cells their data and ends on the goods page. The tabs
 * get a reference to this window there and call PageSelect back when they are clicked. While the
 * window is enabled, the number of keys follows the currency event.
 */
namespace Tovik.Game;

/// <summary>The shop of a call box: goods on one page, cards on the other, and diamonds for the day's video.</summary>
public sealed class CallBoxTip : UIScreen<int>
{
    public Text titleText = null!;

    /// <summary>The keys that he has.</summary>
    public Image keyImage = null!;
    public Text keyText = null!;

    /// <summary>In the order of their pages: goods, cards.</summary>
    public List<UICallPageItem> pageList = [];
    public Node pagePanel_Buy = null!;
    public Node pagePanel_Privilege = null!;
    public List<UICallGiftItem> giftItemList = [];
    public List<UICallPrivilegeItem> priItemList = [];
    public UIModuleControl m_UIModuleControl = null!;

    /// <summary>The ground of each box, in the order of the table.</summary>
    public Image groundImage = null!;
    public List<Picture> groundList = [];

    /// <summary>
    /// It is 0 until SetParams has run, and ShowKeys leaves the text alone as long as that is so.
    /// </summary>
    private int keyId;

    public void PageSelect(int pageId)
    {
        foreach (var page in pageList)
            page.Selected(pageId);
        (pagePanel_Buy.On, pagePanel_Privilege.On) = (pageId == UICallPageItem.Goods, pageId == UICallPageItem.Cards);
    }

    protected override void SetParams(int callBoxId)
    {
        var tables = ConfigAssetsMgr.Instance;
        titleText.Show(tables._CallBoxConfig[callBoxId].childTitleId);
        // This has to be set before ShowKeys, which counts the keys of this id.
        keyId = tables._CallBoxConfig[callBoxId].keyId;
        keyImage.picture = ItemFace.IconOf(keyId);
        ShowKeys();
        // A box that is not found gives -1 and takes the first picture, and one past the end takes
        // the last: with three pictures, index 4 becomes 2. The list needs at least one picture,
        // because Clamp throws when its upper bound is below its lower.
        groundImage.picture = groundList[Math.Clamp(tables._CallBoxConfig.GetAllInfoList().FindIndex(box => box.callBoxId == callBoxId), 0, groundList.Count - 1)];
        foreach (var page in pageList)
            page.SetCallBoxId(callBoxId, this);
        m_UIModuleControl.m_Type = CallShopDataMgr.ModuleOf(callBoxId);
        m_UIModuleControl.RefreshShow();
        var goods = tables._CallShopConfig.GetInfoList(callBoxId);
        // The cells are fixed, so spare ones are turned off: with four cells and three goods the
        // fourth goes dark. Goods beyond the last cell are not shown.
        for (var i = 0; i < giftItemList.Count; i++)
        {
            giftItemList[i].Node.On = i < goods.Count;
            if (i < goods.Count)
                giftItemList[i].InitData(goods[i]);
        }
        var cards = tables._CallVipConfig.GetInfoList(callBoxId);
        for (var i = 0; i < priItemList.Count; i++)
        {
            priItemList[i].Node.On = i < cards.Count;
            if (i < cards.Count)
                priItemList[i].InitData(cards[i]);
        }
        PageSelect(UICallPageItem.Goods);
    }

    protected override void OnEnable() => CurrencyMgr.Instance.OnRefreshCurrencyAction += ShowKeys;

    protected override void OnDisable() => CurrencyMgr.Instance.OnRefreshCurrencyAction -= ShowKeys;

    private void ShowKeys()
    {
        if (keyId != 0)
            keyText.text = Common.ConvertIntToString(ProbabilityDropMgr.Held(keyId));
    }
}
