/*
 * Shows the event's tasks, the goods for its points and, behind a button, its gifts.
 * ActivityGiftDlg makes the panel and calls Create, which builds the rows, draws them and has
 * three lists fetched again. Each OnActivityChange then runs Changed, which redraws and closes the
 * dialog if the time is up. While IsEarning is set, the number of points stands still.
 */
namespace Tovik.Game;

/// <summary>The event's market: tasks earn points, points buy goods. Its gifts lie behind a button.</summary>
public sealed class ActivityGiftPanel : Component
{
    private static readonly Op[] Lists = [Op.ActivityTaskData, Op.ActivityExchangeData, Op.ActivityGiftData];

    public UICountdown timeText = null!;
    public UICountingText currencyNumText = null!;

    /// <summary>To which the points of a task fly.</summary>
    public Node currencyImage = null!;

    public List<UIActivityTaskItem> itemList_task = [];

    /// <summary>Shown instead of the tasks on the last day.</summary>
    public Node tasksOverGo = null!;
    public Node groupTrans_exchange = null!;
    public Template itemGo_exchange = null!;
    public Node giftGo = null!;
    public Node groupTrans_gift = null!;
    public Template itemGo_gift = null!;
    public Node giftPointGo = null!;

    private readonly List<UIActivityExchangeItem> itemList_exchange = [];
    private readonly List<UIActivityGiftItem> itemList_gift = [];
    private ActivityGiftDlg aDlg = null!;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>Points are on their way, and don't count before they arrive.</summary>
    public bool IsEarning { get; set; }

    public void Create(ActivityGiftDlg dlg)
    {
        aDlg = dlg;
        foreach (var row in Tables._activityExchangeConfig.Rows)
        {
            itemList_exchange.Add(itemGo_exchange.Make(groupTrans_exchange).Get<UIActivityExchangeItem>()!);
            itemList_exchange[^1].InitData(row);
        }
        foreach (var task in itemList_task)
            task.InitData(this);
        // Draws what ShopDataMgr holds already, before the lists are asked for anew.
        Refresh();
        foreach (var list in Lists)
            Loads.Instance.FetchAgain(list);
    }

    /// <summary>The points of a task fly to the others.</summary>
    public IEnumerator<Wait> Earned(Node from, List<PropItem> won)
    {
        yield return Wait.Until(currencyImage.FlyFrom(from, Node));
        // Has to fall before Refresh, which leaves the points alone while it is set; the other way
        // round, the old number would stay until the next change.
        IsEarning = false;
        Refresh();
        Claims.Celebrate(won);
    }

    public void Btn_OnGiftsClick()
    {
        giftGo.On = true;
        // The gift rows are made at the first look and kept, so later clicks only show them again.
        if (itemList_gift.Count > 0)
            return;
        foreach (var row in Tables._activityGiftConfig.Rows)
        {
            itemList_gift.Add(itemGo_gift.Make(groupTrans_gift).Get<UIActivityGiftItem>()!);
            itemList_gift[^1].InitInfo(row);
        }
    }

    public void Btn_OnGiftsCloseClick() => giftGo.On = false;

    public void Btn_OnCloseClick() => aDlg.Btn_OnCloseClick();

    protected override void OnEnable()
    {
        Shop.OnActivityChange += Changed;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
    }

    protected override void OnDisable()
    {
        // Cleared here as well, so that a flight which doesn't finish can't leave the number of
        // points frozen.
        IsEarning = false;
        Shop.OnActivityChange -= Changed;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    private void Changed()
    {
        Refresh();
        CloseWhenOver();
    }

    /// <summary>
    /// Asks for the seconds anew at each call, so a change that comes while time is left leaves the
    /// dialog open.
    /// </summary>
    private void CloseWhenOver()
    {
        if (Shop.GetActivitySeconds == 0)
            Btn_OnCloseClick();
    }

    private void Refresh()
    {
        // The countdown gets CloseWhenOver only while exchange time is left; at 0 or below it gets
        // null.
        timeText.Until(Shop.ActivityScoreEnd, Shop.GetActivitySecoreExchangeTime() > 0 ? CloseWhenOver : null);
        if (!IsEarning)
            currencyNumText.Show(Shop.GetActivitySecoreNum());
        // The tasks have a time of their own, apart from that of the exchange: at 0 or below the
        // notice shows, while goods can still have time left.
        tasksOverGo.On = Shop.GetActivityTaskTimes() <= 0;
        foreach (var task in itemList_task)
            task.Refresh();
        foreach (var goods in itemList_exchange)
            goods.Refresh();
        // Empty until the gifts have been opened once; the red point below comes from ShopDataMgr
        // and doesn't need the rows.
        foreach (var gift in itemList_gift)
            gift.Refresh();
        giftPointGo.On = Shop.IsActivityGiftRedPoint();
    }
}
