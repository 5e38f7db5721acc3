namespace Tovik.Game;

/// <summary>The end of a run: how long, how many, what it brought, and the way home.</summary>
public sealed partial class ResultDlg : UIScreen<bool>
{
    private const int HomeText = 9513001;
    private const int AgainText = 9513002;

    public Node returnBtnGo = null!;
    public Text returnText = null!;

    /// <summary>Says why the rewards are not his yet.</summary>
    public Text reportText = null!;

    /// <summary>For testers.</summary>
    public Node damageStaBtn = null!;

    public Clip? m_successClip;
    public Clip? m_failClip;

    private RunResult result = null!;
    private RunReport report = null!;

    private static UIMgr UI => UIMgr.Instance;

    public void Btn_OnReturnClick()
    {
        if (!report.MayLeave())
            return;
        result.TellLeaving(report);
        RunGate.Instance!.Leave(result.IsSuccess ? PropTriggerType.Result_Success : PropTriggerType.Result_Default, ComeHome);
    }

    public void Btn_OnShowDamageStatisticsCLick() => UI.ShowTip(UITipId.DamageStatistics);

    protected override void SetParams(bool isSuccess)
    {
        StopRoutines();
        CloseWhatTheRunLeft();
        result = new(isSuccess);
        report = result.Report(ShowReport);
        report.Begin();
        result.Count();
        damageStaBtn.On = CommonParam.isOpenTest;
        SoundSys.Instance?.PlayerSoundEffect(isSuccess ? m_successClip : m_failClip);
        Show();
    }

    private static void CloseWhatTheRunLeft()
    {
        foreach (var dialog in (ReadOnlySpan<UIDlgId>)[UIDlgId.TovikOptions, UIDlgId.RunHorseLamp])
            if (UI.IsShowByDlg(dialog))
                UI.HideDlg(dialog);
        if (UI.IsShowByTip(UITipId.Story))
            UI.HideTip(UITipId.Story);
    }

    private void ShowReport()
    {
        reportText.text = report.Note;
        returnText.text = LanguageMgr.GetMessageByTextId(report.OffersRetry ? AgainText : HomeText);
        rewardGroup.alpha = report.resultState == ReportState.Failed ? 0.45f : 1;
    }

    private void ComeHome()
    {
        PlayerDataMgr.Instance.UsedTryEquipment();
        if (report.resultState != ReportState.Accepted)
            return;
        foreach (var itemId in (ReadOnlySpan<int>)[RunRewards.Gold, RunRewards.Experience])
            if (result.propItemList.Exists(reward => reward.ItemId == itemId))
                UIDynamicEffectMgr.Instance.CreateCurrencyEffect(itemId, enemyNumText.Node);
    }
}
