/*
 * Builds one row per stage reward, once, and refreshes them all each time the dialog is enabled.
 * It then scrolls to the row from Target, and ShowAwards fills in the reward cells of rows as they
 * come into view.
 */
namespace Tovik.Game;

/// <summary>The chests of all stages along one path. It opens where the player stands.</summary>
public sealed class StageAwardDlg : Component
{
    private const int RowsAbove = 2;
    private const int GuideAboveStage = 2;

    public Template itemGo = null!;
    public Column groupTrans = null!;
    public ScrollView scroll = null!;

    private readonly List<UIStageRewardItem> itemList = [];

    private float RowHeight => itemGo.Model.Area!.Size.Y;

    protected override void OnWake() => scroll.Changed += ShowAwards;

    protected override void OnEnable() => OnCreateItem();

    public void OnCreateItem()
    {
        var count = ConfigAssetsMgr.Instance._stageRewardConfig.GetMaxNumber();
        while (itemList.Count < count)
        {
            itemList.Add(itemGo.Make(groupTrans.Node).Get<UIStageRewardItem>()!);
            // Count is read after the Add, so rows are numbered from 1 as the reward table is.
            itemList[^1].InitData(itemList.Count, itemList.Count == count);
        }
        foreach (var row in itemList)
            row.Refresh();
        groupTrans.Arrange();
        // Arranged first, as Range depends on the content. Target 10 leaves 7 rows above the view;
        // at a height of 200 and a range of 2800 that is 0.5.
        scroll.Value = (Target() - 1 - RowsAbove) * RowHeight / Math.Max(1, scroll.Range);
        ShowAwards(scroll.Value);
    }

    public void Btn_OnCloseClick()
    {
        UIMgr.Instance.HideDlg(UIDlgId.StageAward);
        if (PlayerDataMgr.Instance.curChapterId > GuideAboveStage)
            UIChapterUnitItem.LeadOn();
    }

    private void ShowAwards(float position)
    {
        var top = position * scroll.Range;
        // With top at 500, rows of 200 and a view of 600, indices 2 to 5 are filled, including
        // those partly seen.
        for (var row = (int)(top / RowHeight); row < itemList.Count && row * RowHeight < top + scroll.Node.Area!.Extent.Y; row++)
            itemList[row].ShowAwards();
    }

    /// <summary>The first chest that waits, else the last one that was opened.</summary>
    private static int Target()
    {
        var profile = PlayerDataMgr.Instance;
        var index = 1;
        // If 1 to 3 are claimed, a claimable 4 gives 4, but an unreached 4 gives 3.
        while (profile.JudgeStageAwardStatue(index) == AwardStatue.Claimed && profile.JudgeStageAwardStatue(index + 1) != AwardStatue.NotReached)
            index++;
        return index;
    }
}
