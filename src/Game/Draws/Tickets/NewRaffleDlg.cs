/*
 * Holds the four pages of the ticket raffle and keeps the open one up to date. SelectPage records
 * the page and Refresh fills only that one, so a change of page, data or language takes the same
 * path. While enabled, the window listens to RaffleDataMgr, whose event follows loads, draws,
 * claims and purchases; a change of currency renews only tickets and prices. While isStartRaffle
 * is set, the close button does nothing and the end of the time is put off until EndDraw.
 */
namespace Tovik.Game;

/// <summary>The ticket raffle: a train whose wagons are the prizes, five stations with the jackpots, two pages of tasks and one of packs.</summary>
public sealed partial class NewRaffleDlg : Component
{
    private const int DrawPage = 0;
    private const int SinglePage = 2;

    public List<UIRafflePageItem> pageList = [];
    public Node page_NormalRaffle = null!;
    public Node page_Task_01 = null!;
    public Node page_Task_02 = null!;
    public Node page_Buy = null!;
    public UICountdown remainTimeText = null!;
    public Node taskGroupTrans_01 = null!;
    public Node taskGroupTrans_02 = null!;
    public Template taskItemGo = null!;
    public Node buyGroupTrans = null!;
    public Template buyItemGo = null!;

    private readonly Dictionary<int, List<UIRaffleTaskItem>> taskList = [];
    private readonly List<UIRaffleBuyItem> buyList = [];
    private int curPageId;

    private static RaffleDataMgr Data => RaffleDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    private static NewRaffleRecord m_Record => Data.newRafRecord;

    public void SelectPage(int pageId)
    {
        // Set first, because Refresh reads it to pick the page to fill.
        curPageId = pageId;
        foreach (var page in pageList)
            page.Selected(pageId);
        Node[] roots = [page_NormalRaffle, page_Task_01, page_Task_02, page_Buy];
        for (var i = 0; i < roots.Length; i++)
            roots[i].On = i == pageId;
        Refresh();
        // The page first shows what is already known; the answer goes to the data manager, whose
        // event then refreshes the rows.
        if (pageId is 1 or SinglePage)
            ServerSystem.GetNewRaffleTaskData(pageId).Load(Data.LaodingNewRaffleTaskData);
    }

    /// <summary>Keys begin there with what his tickets pay, and with no price in diamonds.</summary>
    internal void GoToDraw()
    {
        SelectPage(DrawPage);
        World.Current.Keys.LeadTo(m_Record.ticketNum switch { 0 => maxItem.Node, < 5 => drawBtnGo[0].Node, _ => drawBtnGo[1].Node });
    }

    public void Btn_OnCloseClick()
    {
        if (!isStartRaffle)
            Get<NewUIDlg>()!.Hide();
    }

    protected override void OnWake()
    {
        WakeDraw();
        foreach (var (id, page) in pageList.Index())
            page.InitData(id, this);
    }

    protected override void OnEnable()
    {
        Data.OnNewRaffleRefreshAction += Refresh;
        CurrencyMgr.Instance.OnRefreshCurrencyAction += TicketRefresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        // A draw cut off by closing could leave the flag set, and NewRaffle would then not fill
        // the cells; so it is cleared before GoToDraw.
        isStartRaffle = buyTicketPanel.On = flash.Node.On = false;
        remainTimeText.Until(m_Record.endTime, Over);
        GoToDraw();
    }

    protected override void OnDisable()
    {
        Data.OnNewRaffleRefreshAction -= Refresh;
        CurrencyMgr.Instance.OnRefreshCurrencyAction -= TicketRefresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    private void Refresh()
    {
        if (curPageId == DrawPage)
            NewRaffle();
        else if (curPageId <= SinglePage)
            Tasks(curPageId);
        else
            BuyPanel();
    }

    private void Tasks(int page)
    {
        // Rows are made on the first visit to a page and kept; later visits only refresh and sort
        // them.
        if (!taskList.TryGetValue(page, out var tasks))
        {
            var rows = Tables._NewRaffleTaskConfig;
            // Page 2 makes a list of one step from each table row; page 1 gathers the rows of a
            // task id into one chain, so three steps of a task share a single entry.
            var chains = page == SinglePage ? rows.GetInfoListByType(page).Select(row => new List<NewRaffleTaskInfo> { row }) : rows.GetTaskIdList(page).Select(rows.GetInfoList);
            taskList[page] = tasks = [];
            foreach (var chain in chains)
            {
                tasks.Add(taskItemGo.Make(page == SinglePage ? taskGroupTrans_02 : taskGroupTrans_01).Get<UIRaffleTaskItem>()!);
                tasks[^1].InitData(chain, this);
            }
        }
        foreach (var task in tasks)
            task.Refresh();
        UIGoal.Sort(tasks, task => task.goal);
    }

    private void BuyPanel()
    {
        // Made once, one for each id from FirstPack to LastPack, both included.
        if (buyList.Count == 0)
            for (var payId = RaffleDataMgr.FirstPack; payId <= RaffleDataMgr.LastPack; payId++)
            {
                buyList.Add(buyItemGo.Make(buyGroupTrans).Get<UIRaffleBuyItem>()!);
                buyList[^1].InitData(payId);
            }
        foreach (var pack in buyList)
            pack.Refresh();
    }

    /// <summary>Its time has run out: while a draw is shown, the end waits for it.</summary>
    private void Over()
    {
        if (isStartRaffle)
            return;
        // The countdown alone does not close the window: the data is fetched again, and it hides
        // only if the fresh record has ended too.
        Loads.Instance.Fetch(Op.GetNewRaffleData).Then(this, () =>
        {
            if (!Data.IsNewRaffleOpen)
                Get<NewUIDlg>()!.Hide();
        });
    }
}
