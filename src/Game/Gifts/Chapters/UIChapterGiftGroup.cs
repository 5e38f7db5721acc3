namespace Tovik.Game;

/// <summary>The gifts of the chapters that are behind the player, a page each. It hides itself without any, and comes back with the next.</summary>
public sealed class UIChapterGiftGroup : Component
{
    public ScrollView rect = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public Node leftBtnGo = null!;
    public Node rightBtnGo = null!;

    private readonly List<UIChapterGiftItem> itemList = [];

    public bool IsEmpty => itemList.Count == 0;

    public void Btn_OnChangePageClick(int addPage) => rect.GoTo(rect.Page + addPage);

    /// <summary>Makes the pages anew if they are not the same as before, and shows the newest, or the one that has come into the place of a bought one.</summary>
    public void CreateItem()
    {
        var profile = PlayerDataMgr.Instance;
        var gifts = ConfigAssetsMgr.Instance._stageGiftConfig.Rows.Where(gift => profile.IsPassed(gift.chapterLimit) && !profile.CheckBuyChapterGift(gift.chapterLimit)).ToList();
        if (gifts.SequenceEqual(itemList.Select(item => item.m_Info)))
            return;
        var page = gifts.Exists(gift => !itemList.Exists(item => item.m_Info == gift)) ? gifts.Count : rect.Page;
        foreach (var item in itemList)
            item.Node.Destroy();
        itemList.Clear();
        var width = rect.Node.Area!.Extent.X;
        groupTrans.Area!.Size = rect.Node.Area.Extent with { X = width * gifts.Count };
        foreach (var gift in gifts)
        {
            var card = itemGo.Make(groupTrans);
            (card.Area!.Anchor, card.Area.Offset) = (new(0, 0.5f, 0, 0.5f), new((itemList.Count + 0.5f) * width, 0));
            itemList.Add(card.Get<UIChapterGiftItem>()!);
            itemList[^1].InitData(gift);
        }
        rect.Value = gifts.Count > 1 ? Math.Min(page, gifts.Count - 1) / (gifts.Count - 1f) : 0;
        rect.GoTo(Math.Min(page, gifts.Count - 1));
        RefreshBtn();
        Node.On = !IsEmpty;
    }

    protected override void OnWake()
    {
        rect.PageChanged += _ => RefreshBtn();
        EventManager.Instance.OnMainRedPointRefreshEvent += CreateItem;
    }

    protected override void OnStart()
    {
        CreateItem();
        Node.On = !IsEmpty;
    }

    protected override void OnDestroy() => EventManager.Instance.OnMainRedPointRefreshEvent -= CreateItem;

    private void RefreshBtn() => (leftBtnGo.On, rightBtnGo.On) = (rect.Page > 0, rect.Page < itemList.Count - 1);
}
