namespace Tovik.Game;

// What the start tells the shop: the login, the day, and the tuning file.
public sealed partial class ShopDataMgr : IDayMirror
{
    /// <summary>0 before the first payment, 1 while its gift waits, 2 afterwards.</summary>
    public int firstRechargeState;

    // When the offers pop up, in which order and how often.
    public int Position_OpenGame;
    public int Position_DefeateNum;
    public int Position_Unlocked;
    public List<int> ModeSort = [];
    public int initialSecretShopP = 30;
    public List<int> pLimitList = [5, 5, 5, 5, 5, 5];
    public float piggBankShowPercent;

    /// <summary>The file may come after the login that has begun a day.</summary>
    private bool isNewDay;

    /// <summary>The offer has been looked at since the start of the game.</summary>
    public bool IsFirstGiftSeen { get; set; }

    /// <summary>It is new, or what came with the purchase waits.</summary>
    public bool CheckFirstGiftRedPoint() => firstRechargeState == 1 || firstRechargeState == 0 && !IsFirstGiftSeen;

    public void LoadingFirstRechargeData(int state) => firstRechargeState = state;

    /// <summary>The gift for the first payment was claimed.</summary>
    public void GetFirstRechargeReward()
    {
        if (firstRechargeState == 1)
            firstRechargeState = 2;
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public void LoadingPositionData(TuningFile file)
    {
        (Position_OpenGame, Position_DefeateNum, Position_Unlocked) = (file.Position_OpenGame, file.Position_DefeateNum, file.Position_Unlocked);
        (ModeSort, initialSecretShopP, pLimitList) = (Numbers(file.ModeSort), file.SecretShop_P, Numbers(file.PopupLimit));
        piggBankShowPercent = file.PiggBankShowPercent;
        if (ShowsLeft.Count == 0)
            ClearPopupShowTimes();
        if (isNewDay)
            BeginDay();

        static List<int> Numbers(string text) => [.. text.Split('/', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
    }

    /// <summary>The server's, whatever the date is here.</summary>
    void IDayMirror.NewDay()
    {
        AppData.Instance.newLogInTime = "";
        LoadingLocalPositionData();
    }

    /// <summary>Counts the day's logins. The first one brings the secret shop's chance back.</summary>
    public void LoadingLocalPositionData()
    {
        var (save, now) = (AppData.Instance, TAStatisticsControl.Now);
        (openPopupTimes, M_ContinueTimes) = (0, 0);
        if (Common.TryParseTime(save.newLogInTime, out var last) && now.Date <= last.Date)
        {
            save.dailyLogInTimes++;
            // A clock that was ahead: the next day begins as usual.
            if (now.Date < last.Date)
                save.newLogInTime = Common.TimeFormatConversion(now);
            return;
        }
        (save.dailyLogInTimes, save.newLogInTime) = (1, Common.TimeFormatConversion(now));
        isNewDay = true;
        BeginDay();
        InitPiggBankData();
    }

    private void BeginDay() => SecretShop_ShowPercent(initialSecretShopP);
}
