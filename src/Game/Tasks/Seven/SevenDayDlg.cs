/*
 * Shows one event in four pages: daily goals with a bar of chests, targets for days played, gifts,
 * and targets for payments. Open fetches the data first; SetParams then drops the cells of the
 * event before and starts at the goals. SelectPage fills a page when it is needed, and each change
 * in SevenDayDataMgr comes back through Refresh while the dialog is enabled. Claimed points are
 * held back in flying until their animation reaches the bar.
 */
namespace Tovik.Game;

/// <summary>One seven-day event, the first week or a festival. Its argument is the activity's id.</summary>
public sealed class SevenDayDlg : UIScreen<int>
{
    private const int Goals = 0;
    private const int PlayedDays = 1;
    private const int Gifts = 2;
    private const int WideColumns = 2;
    private const float PaperWidth = 996;
    private const float GoalSpacing = 20;
    private const float GoalHeight = 368;

    /// <summary>The button of each page, in the order of the pages.</summary>
    public List<UISevenPageItem> pageList = [];
    public Node page_NormalTask = null!;
    public Node page_DayReward = null!;
    public Node page_Buy = null!;
    public Node page_Recharge = null!;
    public UICountdown remainTime = null!;

    public UICountingText totalScore = null!;
    public UIMilestones milestones = null!;
    public Node taskGroupTrans = null!;
    public Template taskItem = null!;
    public List<UIDayToggle> dayToggleList = [];

    public Node dailyGroupTrans = null!;
    public Node rechargeGroupTrans = null!;
    public Template targetItem = null!;
    public Node buyGroupTrans = null!;
    public Template giftItem = null!;

    /// <summary>A picture for each mission.</summary>
    public List<MissionPicture> kindList = [];

    private readonly List<UIDayAwardItem> taskList = [];
    private readonly List<UISevenTargetItem> targetList = [];
    private readonly List<UISevenGiftItem> buyList = [];
    /// <summary>
    /// The day whose goals are chosen on the page; the day that the event has reached comes from
    /// Data.GetCurDay.
    /// </summary>
    private int curDay;

    /// <summary>Points on their way to the bar.</summary>
    private int flying;
    private int curPageId;

    /// <summary>What is shown; every cell asks for it.</summary>
    public int curActivityId { get; private set; }

    private static SevenDayDataMgr Data => SevenDayDataMgr.Instance;

    /// <summary>Fetches an event and then shows it, as long as it runs.</summary>
    public static void Open(int activityId)
    {
        // The first week has a load of its own, while a festival is asked for by the index in its
        // record.
        var load = activityId == SevenDayDataMgr.FirstWeek ? Loads.Instance.Fetch(Op.SevenDayData) : Data.Reload(activityId);
        load.Awaited().Finally(MainWindow.UnlessGone(() =>
        {
            // Asked only now because the answer may have changed the time left; an event that is
            // over gives 0 and opens nothing.
            if (Data.GetRemainTime(activityId) > 0)
                UIMgr.Instance.ShowDlg(UIDlgId.SevenDay, activityId);
        }));
    }

    public void SelectPage(int pageId)
    {
        curPageId = pageId;
        foreach (var page in pageList)
            page.Selected(pageId);
        // The place in this array is the page id, so it has to match pageList and the constants.
        // The last, 3, has no constant and is the else case of BuildList.
        Node[] roots = [page_NormalTask, page_DayReward, page_Buy, page_Recharge];
        for (var i = 0; i < roots.Length; i++)
            roots[i].On = i == pageId;
        // Coming back to the goals returns to the event's current day, whichever day was chosen
        // before.
        if (pageId == Goals)
            SelectDay(Data.GetCurDay(curActivityId));
        else
            BuildList(pageId);
    }

    public void SelectDay(int day)
    {
        curDay = day;
        Refresh();
    }

    /// <summary>A goal was claimed: the bar grows when its points arrive.</summary>
    public void Await(int points) => flying += points;

    /// <summary>
    /// Needs an Await with the same points beforehand, else the bar stays off by the difference
    /// until SetParams sets flying to 0.
    /// </summary>
    public IEnumerator<Wait> Claimed(Node from, int points, List<PropItem> won)
    {
        yield return Wait.Until(totalScore.Node.FlyFrom(from, Node));
        // Has to come before Refresh, which subtracts what is still flying from the score.
        flying -= points;
        Refresh();
        Claims.Celebrate(won);
    }

    public void Btn_OnCloseClick()
    {
        WindowNodeControl.Instance?.RefreshState([2]);
        Hide();
    }

    protected override void OnWake()
    {
        foreach (var (id, page) in pageList.Index())
            page.InitData(id, this);
    }

    protected override void OnEnable()
    {
        Data.OnSevenDayRefreshAction += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
    }

    protected override void OnDisable()
    {
        Data.OnSevenDayRefreshAction -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    protected override void SetParams(int activityId)
    {
        (curActivityId, flying) = (activityId, 0);
        Get<UIActivityObjectShowItem>()?.ChangeActivityBehaviour(activityId);
        remainTime.Until(Data.GetSevenNormalRecord(activityId).endTime, Hide);
        // These cells were made from the rows of the event shown before. The lists must be emptied
        // as well, since BuildTargets and BuildGifts take a cell in them as a sign that the page
        // is built.
        foreach (var cell in targetList)
            cell.Node.Destroy();
        foreach (var cell in buyList)
            cell.Node.Destroy();
        targetList.Clear();
        buyList.Clear();
        // Comes last, as it draws the goals for curActivityId with the flying points already
        // reset.
        SelectPage(Goals);
    }

    /// <summary>A page's cells are made when it is first shown.</summary>
    private void BuildList(int pageId)
    {
        if (pageId == Gifts)
            BuildGifts();
        else if (pageId == PlayedDays)
            BuildTargets(SevenTargetInfo.Days, dailyGroupTrans);
        else
            BuildTargets(SevenTargetInfo.Payments, rechargeGroupTrans);
    }

    private void BuildTargets(int type, Node group)
    {
        // Both kinds of targets share one list, so the parent tells whether this kind was built.
        if (targetList.Exists(cell => cell.Node.Parent == group))
            return;
        foreach (var row in SevenDayDataMgr.TargetsOf(curActivityId).GetInfoList(type, curActivityId))
        {
            targetList.Add(targetItem.Make(group).Get<UISevenTargetItem>()!);
            targetList[^1].InitData(row, this);
        }
    }

    private void BuildGifts()
    {
        if (buyList.Count > 0)
            return;
        foreach (var payId in SevenDayDataMgr.GiftsOf(curActivityId))
        {
            buyList.Add(giftItem.Make(buyGroupTrans).Get<UISevenGiftItem>()!);
            buyList[^1].InitData(payId, this);
        }
    }

    private void Refresh()
    {
        // The goals are redrawn only while their page is open, since SelectPage draws them anew.
        // The other cells are refreshed even when hidden, so their pages can be shown again
        // without a rebuild.
        if (curPageId == Goals)
            RefreshGoals();
        foreach (var cell in targetList)
            cell.Refresh();
        foreach (var cell in buyList)
            cell.Refresh();
    }

    private void RefreshGoals()
    {
        // With 120 points in the record and 20 on their way, the bar shows 100 and reaches 120
        // when Claimed lands them.
        var score = Data.GetCurScore(curActivityId) - flying;
        totalScore.Show(score);
        var boxes = SevenDayDataMgr.RewardsOf(curActivityId).GetInfoList(curActivityId);
        // The milestones are in the order of boxes, so the place that is pressed finds its box
        // again.
        milestones.Show(score, [.. boxes.Select(box => new Milestone(box.scoreNum, box.awardList, Data.GetScoreAwardState(box.level, curActivityId)))], place => OpenBox(boxes[place]));
        foreach (var day in dayToggleList)
            day.Refresh(Data.GetCurDay(curActivityId), curDay, this);
        CreateItem();
    }

    /// <summary>What can be claimed comes first, what was claimed last.</summary>
    private void CreateItem()
    {
        var goals = SevenDayDataMgr.TasksOf(curActivityId).GetInfoList(curDay, curActivityId);
        // OrderBy is stable, so goals of the same state keep the table's order. The result is a
        // new list, which leaves the one from the table unsorted.
        goals = [.. goals.OrderBy(goal => StateOf(goal) switch { TaskState.Done => 0, TaskState.Running => 1, _ => 2 })];
        // Few goals have wide cards.
        var columns = goals.Count > 2 * WideColumns ? 3 : WideColumns;
        // Four goals make 2 columns of 498, five make 3 columns of 332.
        var width = PaperWidth / columns;
        // Cells are reused and their number only grows; those beyond the day's goals are switched
        // off below.
        while (taskList.Count < goals.Count)
            taskList.Add(taskItem.Make(taskGroupTrans).Get<UIDayAwardItem>()!);
        for (var i = 0; i < taskList.Count; i++)
        {
            taskList[i].Node.On = i < goals.Count;
            if (i >= goals.Count)
                continue;
            taskList[i].Node.Area!.Size = taskList[i].Node.Area!.Size with { X = width - GoalSpacing };
            // Offsets are centred across the columns. With 3 columns the first row has X at -332,
            // 0 and 332 and Y at 184; the fourth goal starts the second row at Y -184, as i /
            // columns is a whole division.
            taskList[i].Node.Area!.Offset = new((i % columns - (columns - 1) / 2f) * width, (0.5f - i / columns) * GoalHeight);
            taskList[i].InitData(goals[i], kindList.Find(kind => kind.mission == goals[i].missionId)?.picture, this);
        }
    }

    private int StateOf(SevenTaskInfo goal) => Data.GetTaskRecord(goal.day, goal.missionId, curActivityId).stateId;

    private void OpenBox(SevenRewardInfo box)
    {
        // Kept in locals because the dialog may show another event by the time the answer comes.
        var (activity, index) = (curActivityId, Data.GetSevenNormalRecord(curActivityId).index);
        var call = activity == SevenDayDataMgr.FirstWeek ? ServerSystem.GetScoreAward(box.level) : ServerSystem.NewSevenScoreReward(index, box.level);
        Claims.Take(this, call, "SevenDay_ScoreAward", _ =>
        {
            // Raises OnSevenDayRefreshAction, which redraws the chests through Refresh.
            Data.AddScoreAwardState(box.level, activity);
            TAStatisticsControl.Instance.DoStatistics_SevenDayAward_Score($"{box.level}", Data.GetCurScore(activity));
        });
    }

    /// <summary>What a mission is shown by.</summary>
    public sealed class MissionPicture
    {
        public int mission;
        public Picture picture = null!;
    }
}
