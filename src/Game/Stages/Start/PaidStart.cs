namespace Tovik.Game;

/// <summary>A run that costs stamina. It is taken here at once; the server takes its own when the start is reported.</summary>
/// <param name="StageId">Taken at the press, whatever is chosen by the time the run begins.</param>
public readonly record struct PaidStart(int StageId, Enums.StageType Type)
{
    public int Price => IsDaily ? Constants.dailyFirePowNum : Constants.playGamePowPay;

    private bool IsDaily => Type == Enums.StageType.DailyChallenge;

    private static CommonInfo Constants => ConfigAssetsMgr.Instance.GetCommonParam();

    /// <summary>What START does.</summary>
    public void Press()
    {
        if (RunGate.Instance is not { IsBusy: false } gate || !Pay())
            return;
        UIDynamicEffectMgr.Instance.CreatePowerEffect(null, Price);
        gate.Enter(Begin);
    }

    /// <summary>Who has too little is offered more.</summary>
    public bool Pay()
    {
        var isPaid = PowMgr.Instance.expendPow(Price, IsDaily ? "PlayGame_Daily" : "PlayGame");
        if (!isPaid)
            UIMgr.Instance.ShowTip(UITipId.Pow);
        return isPaid;
    }

    public void Begin()
    {
        GameInsideData.Instance.InitData(StageId, Type);
        if (IsDaily)
            PlayerDataMgr.Instance.CutDailyFightNumber();
        WindowNodeControl.Instance!.StartGame(IsDaily ? RunInfo.Daily : RunInfo.Normal);
    }
}
