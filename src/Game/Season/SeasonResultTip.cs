namespace Tovik.Game;

/// <summary>The end of a season's run: how long he has lasted, what he has dealt, and what was in the boxes that he has reached.</summary>
public sealed class SeasonResultTip : RunEndDlg
{
    private const float ButtonAfter = 1.5f;

    public List<UISeasonBox> boxList = [];
    public Node groupTrans = null!;
    public Template itemGo = null!;

    /// <summary>Stands in for the rewards of a run that has reached no box.</summary>
    public Node nothingGo = null!;

    private CellRow itemList = null!;
    private bool isShown;

    /// <summary>At home the arena opens again, and nothing may cover it.</summary>
    protected override PropTriggerType? Occasion => null;

    private static SeasonBoxConfig Boxes => ConfigAssetsMgr.Instance._SeasonBoxConfig;

    protected override void OnWake() => itemList = new(this, groupTrans);

    protected override void SetNoParams() => SetParams(Boxes.IsPassedAt((int)MathF.Round(EnemySpawnerMgr.Instance.timer)));

    protected override void Show()
    {
        base.Show();
        isShown = nothingGo.On = false;
        itemList.Clear();
        for (var i = 0; i < boxList.Count; i++)
            if (boxList[i].Node.On = i < Boxes.lists.Count)
                boxList[i].Show(Boxes.lists[i].time, Boxes.lists[i].time <= Result.curSeconds, false);
        Delay.DelayInvoke(this, ShowReturnBtn, ButtonAfter, false);
    }

    protected override void ShowReport()
    {
        base.ShowReport();
        if (isShown || Report.resultState != ReportState.Accepted)
            return;
        isShown = true;
        nothingGo.On = Report.Won.Count == 0;
        foreach (var item in UISeasonReward.Merged(Claims.Listed(Report.Won)))
            itemList.Add(itemGo).Get<UIAwardItem>()!.InitData(item);
        itemList.Show();
        KeptReport.ItemsSeen();
    }

    protected override void ComeHome()
    {
        base.ComeHome();
        UIMgr.Instance.ShowDlg(UIDlgId.SeasonMode);
    }
}
