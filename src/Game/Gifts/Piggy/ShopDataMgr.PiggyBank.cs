namespace Tovik.Game;

// The piggy bank: battles feed him, and who buys him gets a bigger one on the next day. He lies in the save.
public sealed partial class ShopDataMgr
{
    private const int FromChest = 3;

    /// <summary>How often he has shown himself since the program or the day began.</summary>
    private int piggDlgOpenTimes;

    /// <summary>The product that he is today; the smallest for a new player.</summary>
    public int GetPaggPayId => Bank.id;

    /// <summary>He is full, with what the last runs have brought.</summary>
    public bool IsPiggyBankFull => AppData.Instance.piggBankDiamondNum + AppData.Instance.piggBankAddNum >= Bank.targetValue;

    /// <summary>He is there, and was not bought today.</summary>
    public bool IsPiggyBankFed => !IsBuyPiggBank() && PlayerDataMgr.Instance.JudgeStageAwardStatue(FromChest) != AwardStatue.NotReached;

    private PiggyBankInfo Bank => Tables._piggyBankConfig[AppData.Instance.piggBankPayId];

    /// <summary>A new day: he is hungry again, and as big as the player's purchases make him.</summary>
    public void InitPiggBankData()
    {
        PiggPayIdChange();
        piggDlgOpenTimes = 0;
        (AppData.Instance.isBuyPiggBank, AppData.Instance.piggBankDiamondNum, AppData.Instance.piggBankAddNum) = (false, Bank.initialValue, 0);
        AppData.SaveData();
    }

    public void PiggPayIdChange()
    {
        var days = Common.TryParseTime(AppData.Instance.buyPiggBankDateTime, out var last) ? (TAStatisticsControl.Now.Date - last.Date).Days : 0;
        var step = days switch { <= 0 => 0, 1 => 1, _ => -1 };
        AppData.Instance.piggBankPayId = Math.Clamp(GetPaggPayId + step, Tables._piggyBankConfig.MinPayId(), Tables._piggyBankConfig.MaxPayId());
    }

    public void CalculatePiggBankAdd(int minate)
    {
        if (minate <= 0 || !IsPiggyBankFed)
            return;
        AppData.Instance.piggBankAddNum += minate * Bank.addValue;
        AppData.SaveData();
    }

    /// <summary>What the runs have brought drops into him.</summary>
    public void AddPiggBank()
    {
        var (save, target) = (AppData.Instance, Bank.targetValue);
        if (save.piggBankDiamondNum < target && IsPiggyBankFull)
            TAStatisticsControl.Instance.DoStatistics_PiggyBankFull($"{GetPaggPayId}");
        (save.piggBankDiamondNum, save.piggBankAddNum) = (Math.Min(save.piggBankDiamondNum + save.piggBankAddNum, target), 0);
        AppData.SaveData();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public void BuyBiggBank()
    {
        var save = AppData.Instance;
        (save.isBuyPiggBank, save.piggBankPayId, save.buyPiggBankDateTime) = (true, GetPaggPayId, Common.TimeFormatConversion(TAStatisticsControl.Now));
        save.buyPiggBankTimes++;
        // Only the save knows that he is sold.
        AppData.WriteSoon();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        TAStatisticsControl.Instance.UserSet(TAStatisticsControl.UserSetType.UserSet, "total_piggybank_num", save.buyPiggBankTimes);
    }

    public void GetPiggBankInfo(out bool isBuy, out int curValue, out int addValue, out int payId)
    {
        isBuy = IsBuyPiggBank();
        curValue = AppData.Instance.piggBankDiamondNum;
        addValue = AppData.Instance.piggBankAddNum;
        payId = GetPaggPayId;
    }

    public bool IsBuyPiggBank() => AppData.Instance.isBuyPiggBank;

    public bool IsCheckPiggBankRedPoint() => !IsBuyPiggBank() && IsPiggyBankFull;

    public bool IsAutoShow() => IsCheckPiggBankRedPoint() && piggDlgOpenTimes == 0 && piggBankShowPercent > Rand.Int(0, 100);

    public void AddPiggDlgOpenTime() => piggDlgOpenTimes++;

    private void BoughtPiggyBank(PayInfo product)
    {
        if (!Tables._piggyBankConfig.Keys.Contains(product.id))
            return;
        BuyBiggBank();
        TAStatisticsControl.Instance.DoStatistics_BuyPiggyBank($"{product.id}");
    }
}
