/*
 * Lists the day's score and tile goals on two tabs and marks the tabs where a reward can be
 * claimed. The goal cards are made once, in OnWake, while the red points follow the data manager's
 * change event as long as the dialog is enabled.
 */
namespace Tovik.Game;

/// <summary>What a day on the number board can bring: by its score, and by its best creature.</summary>
public sealed class MiniGames2048TaskDlg : Component
{
    public Template item = null!;

    /// <summary>A list for each tab.</summary>
    public List<Node> itemParentList = [];
    public List<Node> typeList = [];
    public List<Node> typeOffList = [];
    public Node redPoint_type0 = null!;
    public Node redPoint_type1 = null!;

    /// <summary>
    /// The position here is the tab number: it picks the parent in itemParentList, the red point
    /// and the type given to Btn_OnTypeClick, so all must keep this order.
    /// </summary>
    private static readonly BoardMission[] Tabs = [BoardMission.Score, BoardMission.Tile];

    private static MiniGames2048DataMgr Data => MiniGames2048DataMgr.Instance;

    public void Btn_OnTypeClick(int type)
    {
        for (var i = 0; i < typeList.Count; i++)
            (typeList[i].On, typeOffList[i].On) = (i == type, i == type);
    }

    public void Btn_OnCloseClick() => Get<AbstractUIPopup>()!.Hide();

    protected override void OnWake()
    {
        for (var i = 0; i < Tabs.Length; i++)
            foreach (var goal in ConfigAssetsMgr.Instance._MergeConfig.GeteInfoList((int)Tabs[i]))
                item.Make(itemParentList[i]).Get<MiniGames2048TaskItem>()!.Init(goal);
    }

    protected override void OnEnable()
    {
        Data.OnGetRewardRefreshAction += RefreshRedPoint;
        // Has to run before the tab is picked, which reads both points: tab 1 opens only if it
        // alone is lit, otherwise tab 0.
        RefreshRedPoint();
        // The page on which something waits.
        Btn_OnTypeClick(!redPoint_type0.On && redPoint_type1.On ? 1 : 0);
    }

    protected override void OnDisable() => Data.OnGetRewardRefreshAction -= RefreshRedPoint;

    private void RefreshRedPoint()
    {
        redPoint_type0.On = Data.IsCheck2048RedPoint_Task(Tabs[0]);
        redPoint_type1.On = Data.IsCheck2048RedPoint_Task(Tabs[1]);
    }
}
