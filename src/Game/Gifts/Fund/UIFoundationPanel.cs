/*
 * Shows one round of the fund at a time as a ladder of reused cells, with the tracks on sale and
 * the round buttons beside it. Opening picks a round and SelectRoundId fills it, then scrolls to
 * the rung that matters. Purchases and loads come back through OnFoundationChange and redraw what
 * is shown, without scrolling. Claims go through TakeAll, after which each cell updates itself.
 */
namespace Tovik.Game;

/// <summary>The growth fund: a trellis of role levels with three plants, in blossom up to the player's level.</summary>
public sealed class UIFoundationPanel : Component
{
    private const int RedPointModule = 4;

    public List<UIFoundationBuyItem> buyItemList = [];
    public List<UIFoundationRoundItem> roundItemList = [];
    public ScrollView scroll = null!;
    public Column groupTrans = null!;
    public Template itemGo = null!;

    /// <summary>The highest level first, so each plant grows behind the blossom below it.</summary>
    private readonly List<UIFoundationItem> itemList = [];
    private int curRoundId = 1;
    private bool isTaking;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    private static FoundationConfig Rows => ConfigAssetsMgr.Instance._foundationConfig;

    private IEnumerable<UIFoundationItem> Shown => itemList.Where(item => item.Node.On);

    public void SelectRoundId(int roundId)
    {
        curRoundId = roundId;
        CreateItem();
        foreach (var round in roundItemList)
            round.RefreshShow(roundId);
    }

    public void BuyRefresh()
    {
        foreach (var item in Shown)
            item.RefreshState();
        foreach (var track in buyItemList)
            track.RefreshData();
    }

    /// <summary>One press takes all that waits in this round, from the lowest level up.</summary>
    public void TakeAll()
    {
        if (isTaking)
            return;
        isTaking = true;
        // The list is made at once, so the set of claims is fixed before an answer changes what is
        // waiting. Until the end callback, isTaking blocks a second press from claiming the same
        // rewards.
        Claims.TakeAll(this, Shown.Reverse().SelectMany(item => item.Rewards).Where(reward => reward.IsWaiting).Select(reward => reward.ToClaim()).ToList(), "FoundatinGet", () => isTaking = false);
    }

    public void Btn_OnCloseClick()
    {
        Node.On = false;
        WindowNodeControl.Instance?.RefreshState([RedPointModule]);
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    protected override void OnWake()
    {
        foreach (var (at, round) in roundItemList.Index())
            round.InitData(this, at + 1);
    }

    protected override void OnEnable()
    {
        // A batch from an earlier opening must not keep the button blocked.
        isTaking = false;
        Shop.OnFoundationChange += BuyRefresh;
        // Where something waits, or else where he stands.
        var rounds = Enumerable.Range(1, FoundationConfig.Rounds).Where(Shop.CheckFoundationRoundActive).DefaultIfEmpty(1).ToList();
        // Find gives 0 when nothing waits, which can't be a round as they count from 1. The last
        // active round is then taken, or round 1 if none is active.
        SelectRoundId(rounds.Find(Shop.CheckFoundationRedPoint) is > 0 and var waiting ? waiting : rounds[^1]);
    }

    protected override void OnDisable() => Shop.OnFoundationChange -= BuyRefresh;

    private void CreateItem()
    {
        var indexes = Rows.GetIdList(curRoundId);
        // Cells are added but not removed, and a shorter round switches the spare ones off.
        while (itemList.Count < indexes.Count)
            itemList.Add(itemGo.Make(groupTrans.Node).Get<UIFoundationItem>()!);
        for (var place = 0; place < itemList.Count; place++)
        {
            // Filled from the end, as the indexes run from the lowest level up. With ten cells and
            // eight rows, row 0 goes to cell 9 and row 7 to cell 2, while cells 1 and 0 go off.
            var item = itemList[itemList.Count - 1 - place];
            item.Node.On = place < indexes.Count;
            if (item.Node.On)
                item.InitData(this, indexes[place]);
        }
        foreach (var (at, track) in buyItemList.Index())
            track.InitData(curRoundId, at + 1);
        GoToLevel(indexes);
    }

    /// <summary>The lowest rung with something to take, or else the player's own, stands in the middle.</summary>
    private void GoToLevel(List<int> indexes)
    {
        // The positions read below are right only after the column has been arranged for the cells
        // now switched on.
        groupTrans.Arrange();
        var rungs = indexes.ConvertAll(index => itemList.Find(item => item.Node.On && item.Index == index)!);
        // If nothing waits and no level is reached, the first rung is taken, so the round must
        // have at least one row.
        var rung = rungs.Find(item => item.Rewards.Any(reward => reward.IsWaiting)) ?? rungs.FindLast(item => Shop.CheckFoundationItemActive(item.Index)) ?? rungs[0];
        var (page, own) = (groupTrans.Node.Area!, rung.Node.Area!);
        // Measures from the page's top down to the rung's middle. With the top at 1000 and the
        // rung at 200 that is 800; a view 600 high leaves 500, and a Range of 1400 gives about
        // 0.36. Max avoids a division by zero when there is nothing to scroll.
        var above = page.Middle.Y + page.Extent.Y / 2 - own.Middle.Y;
        scroll.Value = (above - scroll.Node.Area!.Extent.Y / 2) / Math.Max(1, scroll.Range);
    }
}
