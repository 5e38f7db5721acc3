namespace Tovik.Game;

/// <summary>Stamina. The server keeps the true value; between its answers the points come back by the game's own real time.</summary>
public sealed class PowMgr : IUpdate, IDisposable, IDayMirror
{
    private int allPow = Constants.maxStrength;
    private double countDown;

    public static PowMgr Instance => Mirror.Of<PowMgr>();

    public event Action? refreshEvent;

    /// <summary>Grants take it beyond the maximum.</summary>
    public int curPow { get; private set; }

    /// <summary>The purchases that are left today.</summary>
    public int m_SurplusExchangeNum_Ad { get; set; } = Constants.strengthAdBuyNum;

    public int m_SurplusExchangeNum_Diamond { get; set; } = Constants.strengthBuyNum;

    public bool IsCountDown => !IsFullPower();

    /// <summary>The seconds to the next point.</summary>
    public float GetPowNumTime => (float)countDown;

    private static CommonInfo Constants => ConfigAssetsMgr.Instance.GetCommonParam();

    private static int EnergyRecoveryStep => Constants.strengthRecoverTime;

    public static StaminaOffer Offer(int type) => StaminaOffer.Of(Constants, type)!.Value;

    public void LoadingData(LoginReply login)
    {
        (m_SurplusExchangeNum_Ad, m_SurplusExchangeNum_Diamond) = (login.buyStrengthAdCnt, login.buyDiamondCnt);
        // A second login must not make it grow twice as fast.
        UpdateMgr.Remove(this);
        UpdateMgr.Rigist(this);
        CheckServerPowerInfo(login.strength, login.strengthSeconds, login.maxStrength);
    }

    void IDayMirror.NewDay()
    {
        (m_SurplusExchangeNum_Ad, m_SurplusExchangeNum_Diamond) = (Constants.strengthAdBuyNum, Constants.strengthBuyNum);
        refreshEvent.Raise();
    }

    public void CheckServerPowerInfo(int power, int seconds, int maxPow)
    {
        (curPow, countDown, allPow) = (power, seconds, maxPow);
        refreshEvent.Raise();
    }

    public int GetNowPow() => curPow;

    public int GetAllPower() => allPow;

    public bool IsFullPower() => curPow >= allPow;

    public bool hasEnoughPow(int pow) => curPow >= pow;

    /// <param name="isProp">A grant or a purchase: the maximum is no limit.</param>
    public void AddPow(int pow, bool isProp, string scene_id)
    {
        Change(isProp ? pow : Math.Min(pow, Math.Max(allPow - curPow, 0)));
        // What an answer has charged.
        if (pow < 0)
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.PowCut, -pow);
        refreshEvent.Raise();
        TAStatisticsControl.Instance.DoStatistics_PowChange(pow, curPow, scene_id);
    }

    /// <summary>False, and nothing is taken, when there is too little.</summary>
    public bool expendPow(int pow, string scene_id)
    {
        if (!hasEnoughPow(pow))
            return false;
        if (pow == 0)
            return true;
        Change(-pow);
        TAStatisticsControl.Instance.DoStatistics_PowChange(pow, curPow, scene_id);
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.PowCut, pow);
        refreshEvent.Raise();
        return true;
    }

    public void Buy(int num, Action<bool> cb, string scene_id) => cb(expendPow(num, scene_id));

    /// <summary>The server has accepted the purchase of a <see cref="StaminaOffer"/>.</summary>
    public void Purchased(int type, StaminaPurchasesReply left)
    {
        (m_SurplusExchangeNum_Ad, m_SurplusExchangeNum_Diamond) = (left.buyStrengthAdCnt, left.buyDiamondCnt);
        var offer = Offer(type);
        if (type != StaminaOffer.Video)
            CurrencyMgr.Instance.AddCurrency(Enums.CurrencyType.Diamond, -offer.Diamonds, "PowPay");
        AddPow(offer.Amount, true, type == StaminaOffer.Video ? "PowAD" : "Pow100Diamond");
    }

    public void Update()
    {
        if (!IsCountDown || (countDown -= RealTime.Delta) >= 0)
            return;
        countDown = EnergyRecoveryStep;
        AddPow(1, false, "NaturalAdd");
    }

    public void Dispose() => UpdateMgr.Remove(this);

    private void Change(int by)
    {
        // The countdown has rested, and begins anew if the value now falls below the maximum.
        if (!IsCountDown)
            countDown = EnergyRecoveryStep;
        curPow = Balances.Add(curPow, by);
        TAStatisticsControl.Instance.SetSuperProperties();
    }
}
