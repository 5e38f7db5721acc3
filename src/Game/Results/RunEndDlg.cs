namespace Tovik.Game;

/// <summary>What every result does: it reports the run, shows its summary and leads home.</summary>
public abstract class RunEndDlg : UIScreen<bool>
{
    public RunSummary summary = null!;
    public Clip? m_successClip;
    public Clip? m_failClip;

    protected RunResult Result { get; private set; } = null!;
    protected RunReport Report { get; private set; } = null!;

    /// <summary>For the popups at home; without one there are none.</summary>
    protected abstract PropTriggerType? Occasion { get; }

    private static UIMgr UI => UIMgr.Instance;

    public void Btn_OnReturnClick()
    {
        if (!Report.MayLeave())
            return;
        Result.TellLeaving(Report);
        RunGate.Instance!.Leave(Occasion, ComeHome, Pay);
    }

    public void ShowReturnBtn()
    {
        summary.returnBtnGo.On = true;
        World.Current.Keys.LeadTo(summary.returnBtnGo);
    }

    protected override void SetParams(bool isSuccess)
    {
        StopRoutines();
        CloseWhatTheRunLeft();
        Result = new(isSuccess);
        Report = Result.Report(ShowReport);
        Result.Count();
        Report.Begin();
        SoundSys.Instance?.PlayerSoundEffect(isSuccess ? m_successClip : m_failClip);
        Show();
    }

    /// <summary>Until the way home is free there is nothing for the keys to press.</summary>
    protected override void OnFrame()
    {
        if (!summary.returnBtnGo.On)
            World.Current.Keys.TakeStick();
    }

    protected virtual void Show() => summary.Show(Result);

    protected virtual void ShowReport() => summary.Show(Report);

    protected virtual void ComeHome() => PlayerDataMgr.Instance.UsedTryEquipment();

    /// <summary>What the run has brought flies to its counters.</summary>
    protected virtual void Pay() { }

    private static void CloseWhatTheRunLeft()
    {
        foreach (var dialog in (ReadOnlySpan<UIDlgId>)[UIDlgId.TovikOptions, UIDlgId.RunHorseLamp])
            if (UI.IsShowByDlg(dialog))
                UI.HideDlg(dialog);
        if (UI.IsShowByTip(UITipId.Story))
            UI.HideTip(UITipId.Story);
    }
}
