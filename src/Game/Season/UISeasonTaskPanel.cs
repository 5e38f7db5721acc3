/*
 * Lists the tasks of the open tab in rows that are reused, with a countdown to the end of the day
 * or of the season. OnEnable subscribes Refresh and opens today's tab; SelectPanel, season changes
 * and language changes all lead to Refresh. A claim changes the season's data, which calls Refresh
 * again and so sorts the claimed task to the end.
 */
namespace Tovik.Game;

/// <summary>The season's tasks: those of the day, and those of all its days.</summary>
public sealed class UISeasonTaskPanel : Component
{
    private const int Today = 0;

    /// <summary>Shown on the open tab.</summary>
    public List<Node> selectList = [];
    public List<Node> redPointList = [];
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public ScrollView scroll = null!;
    public UICountdown cdText = null!;

    /// <summary>A picture for each mission.</summary>
    public List<Picture> kindList = [];

    private readonly List<UISeasonTaskItem> itemList = [];
    private int curSelectId;

    private static SeasonDataMgr Data => SeasonDataMgr.Instance;

    public void SelectPanel(int page)
    {
        curSelectId = page;
        scroll.Value = 0;
        Refresh();
    }

    public void Btn_OnCloseClick() => Node.On = false;

    protected override void OnEnable()
    {
        Data.OnSeasonChange += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        SelectPanel(Today);
    }

    protected override void OnDisable()
    {
        Data.OnSeasonChange -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    /// <summary>What can be claimed comes first, what was claimed last.</summary>
    private void Refresh()
    {
        cdText.Until(curSelectId == Today ? Data.snRecord.dayEndTime : Data.snRecord.endTime);
        // Tabs count from 0 and task types from 1, so tab 0 asks for type 1. redPointList needs an
        // entry for each tab.
        for (var i = 0; i < selectList.Count; i++)
            (selectList[i].On, redPointList[i].On) = (i == curSelectId, Data.CheckTaskRedPoint(i + 1));
        // OrderBy is stable: tasks in the same state keep the order in which GetInfoList gave
        // them.
        var tasks = ConfigAssetsMgr.Instance._SeasonTaskConfig.GetInfoList(curSelectId + 1)
            .OrderBy(task => Data.StateOf(task) switch { TaskState.Done => 0, TaskState.Running => 1, _ => 2 }).ToList();
        // Rows are added but never removed: after 7 tasks, a tab with 5 reuses the first five and
        // switches two off.
        while (itemList.Count < tasks.Count)
            itemList.Add(itemGo.Make(groupTrans).Get<UISeasonTaskItem>()!);
        // Missions count from 1, so mission 3 takes kindList[2]; a new mission needs its picture
        // there, or the index fails.
        for (var i = 0; i < itemList.Count; i++)
            if (itemList[i].Node.On = i < tasks.Count)
                itemList[i].InitData(tasks[i], kindList[tasks[i].missionId - 1]);
    }
}
