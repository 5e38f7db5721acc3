/*
 * Lists today's tasks and shows the day's points with the chests they open. CreateAwardItem
 * redraws everything, on opening and after each load; RefreshSibling redraws just the notes and
 * also runs when the pass changes. RefreshFill redraws the points and chests, after a claimed task
 * only once the flight time has passed.
 */
namespace Tovik.Game;

/// <summary>Today's tasks, and the chests that their points open.</summary>
public sealed class UIDailyTaskPanel : Component
{
    /// <summary>What flies from a task to the day's points.</summary>
    private const int FlyingPoints = 8;
    private const float Flight = 0.9f;

    public UICountingText totalScore = null!;
    public UIMilestones milestones = null!;
    public UICountdown remainTime = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public ScrollView scroll = null!;

    /// <summary>A picture for each kind of task, by its id.</summary>
    public List<Picture> kindList = [];

    private readonly List<UIDailyTaskItem> itemList = [];

    private static TaskDataMgr Tasks => TaskDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>The tasks in their order, as they stand now.</summary>
    public void RefreshSibling()
    {
        // IsShown has to filter first, because Order expects a record for each task. Within a
        // rank, ids ascend, except among golden tasks at Last: there 8 comes before 7.
        var tasks = Tables._dailyTaskConfig.Rows.Where(UIDailyTaskItem.IsShown).OrderBy(UIDailyTaskItem.Order).ThenBy(task => UIDailyTaskItem.Order(task) == UIDailyTaskItem.Last ? -task.id : task.id).ToList();
        // Cells are reused: missing ones are made here, and surplus ones are turned off below.
        while (itemList.Count < tasks.Count)
            itemList.Add(itemGo.Make(groupTrans).Get<UIDailyTaskItem>()!);
        for (var i = 0; i < itemList.Count; i++)
        {
            itemList[i].Node.On = i < tasks.Count;
            if (i < tasks.Count)
                itemList[i].InitData(tasks[i], this);
        }
    }

    public void RefreshFill()
    {
        totalScore.Show(Tasks.GetDailyTaskActivityNum());
        // OpenBox gets the place plus one, so box ids have to run from 1 in the order of the rows.
        milestones.Show(Tasks.GetDailyTaskActivityNum(), [.. Tables._dailyRewardConfig.Rows.Select(box => new Milestone(box.value, box.awardList, Tasks.IsCheckActivityState(box.id)))], place => OpenBox(place + 1));
    }

    /// <summary>The points fly to the bar, which grows when they arrive.</summary>
    public void Claimed(Node from)
    {
        UIDynamicEffectMgr.Instance.CreateCurrencyEffect(FlyingPoints, from);
        Delay.DelayInvoke(this, RefreshFill, Flight, false);
        // The notes change places at once; just the bar waits.
        RefreshSibling();
    }

    protected override void OnEnable()
    {
        Tasks.OnTasksLoaded += CreateAwardItem;
        PassDataMgr.Instance.OnPassRefreshAction += RefreshSibling;
        CreateAwardItem();
        scroll.Value = 0;
        // Leads the keys to the first active claim button in the order of the notes, if there is
        // one.
        if (itemList.Find(item => item.goal.getBtnGo.Active) is { } done)
            World.Current.Keys.LeadTo(done.goal.getBtnGo);
    }

    protected override void OnDisable()
    {
        Tasks.OnTasksLoaded -= CreateAwardItem;
        PassDataMgr.Instance.OnPassRefreshAction -= RefreshSibling;
    }

    public void CreateAwardItem()
    {
        RefreshSibling();
        RefreshFill();
        if (Tasks.DayEnd is { } end)
            remainTime.Until(end);
    }

    private void OpenBox(int id) => Claims.Take(this, ServerSystem.GetDailyTaskRecordAward(id), "Task_ScoreAward", _ => Tasks.GetActivityAward(id), RefreshFill);
}
