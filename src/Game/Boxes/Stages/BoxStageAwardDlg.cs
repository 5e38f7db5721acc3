namespace Tovik.Game;

/// <summary>The stars of all box stages. It opens where one waits to be claimed, else where the player stands.</summary>
public sealed class BoxStageAwardDlg : Component
{
    public Column parentGroup = null!;
    public Template itemGo = null!;
    public ScrollView scroll = null!;

    private readonly List<UIBoxStageAwardItem> itemList = [];

    private static BoxStageRewardConfig Stars => ConfigAssetsMgr.Instance._boxStageRewardConfig;

    public void Btn_OnCloseClick() => UIMgr.Instance.HideDlg(UIDlgId.BoxStageAward);

    protected override void OnEnable()
    {
        while (itemList.Count < Stars.GetMaxChapter())
            itemList.Add(itemGo.Make(parentGroup.Node).Get<UIBoxStageAwardItem>()!);
        for (var i = 0; i < itemList.Count; i++)
            itemList[i].InitData(i + 1);
        parentGroup.Arrange();
        scroll.Value = (Target() - 1) * itemGo.Model.Area!.Size.Y / Math.Max(1, scroll.Range);
    }

    private static int Target()
    {
        var boxes = BoxStageDataMgr.Instance;
        return Stars.Rows.Where(star => boxes.GetBoxStageStarRecord(star.indexId).state == TaskState.Done).Select(star => star.chapterId)
            .DefaultIfEmpty(Math.Min(boxes.curStageId, Stars.GetMaxChapter())).Min();
    }
}
