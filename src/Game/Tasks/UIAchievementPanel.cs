namespace Tovik.Game;

/// <summary>A note for each line of achievements.</summary>
public sealed class UIAchievementPanel : Component
{
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public ScrollView scroll = null!;

    /// <summary>A picture for each line, by its number.</summary>
    public List<Picture> kindList = [];

    private readonly List<UIAchievementItem> itemList = [];

    /// <summary>What can be claimed comes first, finished lines last.</summary>
    public void Refresh()
    {
        var lines = Enumerable.Range(1, ConfigAssetsMgr.Instance._achievementConfig.GetTaskIndexNum()).OrderBy(UIAchievementItem.Order).ToList();
        while (itemList.Count < lines.Count)
            itemList.Add(itemGo.Make(groupTrans).Get<UIAchievementItem>()!);
        foreach (var (cell, line) in itemList.Zip(lines))
            cell.InitData(line, this);
    }

    protected override void OnEnable()
    {
        TaskDataMgr.Instance.OnTasksLoaded += Refresh;
        Refresh();
        scroll.Value = 0;
    }

    protected override void OnDisable() => TaskDataMgr.Instance.OnTasksLoaded -= Refresh;
}
