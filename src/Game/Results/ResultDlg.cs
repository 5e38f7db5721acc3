namespace Tovik.Game;

/// <summary>The end of a run that brings rewards.</summary>
public sealed class ResultDlg : RunEndDlg
{
    private const float RewardsAfter = 0.55f;

    /// <summary>The fanfare has its first bar for itself.</summary>
    private const float RewardsAfterFanfare = 1.7f;
    private const float ChestSize = 108;
    private const float Margin = 23;

    public Group rewardGroup = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;

    /// <summary>Stands in for the rewards of a run that has brought none.</summary>
    public Node nothingGo = null!;

    /// <summary>For testers.</summary>
    public Node damageStaBtn = null!;

    public PiggBankSlider piggBank = null!;

    private CellRow itemList = null!;
    private bool areItemsShown;

    protected override PropTriggerType? Occasion => Result.IsSuccess ? PropTriggerType.Result_Success : PropTriggerType.Result_Default;

    public void Btn_OnShowDamageStatisticsCLick() => UIMgr.Instance.ShowTip(UITipId.DamageStatistics);

    public void OnShowAwardTween()
    {
        areItemsShown = true;
        NoteSeen();
        itemList.Show(i =>
        {
            if (i == itemList.Cells.Count - 1)
                OnShowPiggBank();
        });
    }

    /// <summary>What the run has brought drops into the piggy bank, as long as he is for sale. Then the way home is free.</summary>
    public void OnShowPiggBank()
    {
        if (ShopDataMgr.Instance.IsPiggyBankFed)
            piggBank.StartMove(ShowReturnBtn);
        else
            ShowReturnBtn();
    }

    protected override void OnWake() => itemList = new(this, groupTrans);

    protected override void Show()
    {
        base.Show();
        damageStaBtn.On = CommonParam.isOpenTest;
        itemList.Clear();
        areItemsShown = false;
        piggBank.Node.On = false;
        foreach (var reward in Result.propItemList)
            AddCell(reward);
        Center(groupTrans.Get<Grid>()!, Result.propItemList.Count);
        nothingGo.On = Result.propItemList.Count == 0;
        Delay.DelayInvoke(this, nothingGo.On ? OnShowPiggBank : OnShowAwardTween, Result.IsSuccess ? RewardsAfterFanfare : RewardsAfter, false);
    }

    protected override void ShowReport()
    {
        base.ShowReport();
        rewardGroup.alpha = Report.resultState == ReportState.Failed ? 0.45f : 1;
        NoteSeen();
    }

    protected override void Pay()
    {
        if (Report.resultState != ReportState.Accepted)
            return;
        foreach (var itemId in (ReadOnlySpan<int>)[RunRewards.Gold, RunRewards.Experience])
            if (Result.propItemList.Exists(reward => reward.ItemId == itemId))
                UIDynamicEffectMgr.Instance.CreateCurrencyEffect(itemId, RunGate.Instance!.iris);
    }

    /// <summary>What is not his yet he has not seen: whoever closes the game over it is shown it at the next start.</summary>
    private void NoteSeen()
    {
        if (areItemsShown && Report.resultState == ReportState.Accepted)
            KeptReport.ItemsSeen();
    }

    /// <summary>The band holds two rows; a single one stands in its middle.</summary>
    private static void Center(Grid grid, int cells)
    {
        var margin = cells > grid.columns ? Margin : Margin + (grid.cell.Y + grid.spacing.Y) / 2;
        grid.padding = new(0, margin, 0, margin);
    }

    private void AddCell(Reward reward)
    {
        var cell = itemList.Add(itemGo).Get<UIAwardItem>()!;
        cell.ResultInitData(reward.Item, reward.IsPassAward, reward.CountText);
        if (Items.KindOf(reward.ItemId) == ItemKind.TimeBox)
            cell.SetIconDelta(SpriteResoursControl.Instance.GetForwardBoxIcon(reward.ItemId), new(ChestSize));
    }
}
