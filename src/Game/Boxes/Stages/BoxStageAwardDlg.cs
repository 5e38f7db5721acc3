/*
 * Lists one row per chapter and scrolls to the one that matters when it is enabled. Later star
 * changes refill the rows but leave the scroll where the player put it.
 */
namespace Tovik.Game;

/// <summary>The stars of all box stages. It opens where one waits to be claimed, else where the player stands.</summary>
public sealed class BoxStageAwardDlg : Component
{
    public CellList itemList = null!;

    private static BoxStageRewardConfig Stars => ConfigAssetsMgr.Instance._boxStageRewardConfig;

    public void Btn_OnCloseClick() => UIMgr.Instance.HideDlg(UIDlgId.BoxStageAward);

    protected override void OnEnable()
    {
        BoxStageDataMgr.Instance.OnStarDataRefreshAction += Refresh;
        Refresh();
        // The scroll takes a share of its range: chapter 5 with steps of 200 and a range of 1000
        // gives 0.8. Max keeps a range of zero from dividing.
        itemList.scroll.Value = (Target() - 1) * itemList.step.Y / Math.Max(1, itemList.scroll.Range);
    }

    protected override void OnDisable() => BoxStageDataMgr.Instance.OnStarDataRefreshAction -= Refresh;

    private void Refresh() => itemList.Show(Stars.GetMaxChapter(), static (row, place) => row.Get<UIBoxStageAwardItem>()!.InitData(place + 1));

    private static int Target()
    {
        var boxes = BoxStageDataMgr.Instance;
        var waiting = Stars.Rows.Where(star => boxes.GetBoxStageStarRecord(star.indexId).state == TaskState.Done).MinBy(star => star.chapterId);
        // Past the last chapter the current stage is held to that chapter.
        return waiting?.chapterId ?? Math.Min(boxes.curStageId, Stars.GetMaxChapter());
    }
}
