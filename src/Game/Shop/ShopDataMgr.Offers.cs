namespace Tovik.Game;

// Which offer pops up. The tuning file says when and in which order; each is shown so often, and then all begin anew.
public sealed partial class ShopDataMgr
{
    private const int EachLogin = 2;
    private const int FirstLoginOfDay = 1;

    /// <summary>Decisions since the login.</summary>
    private int openPopupTimes;

    private static List<int> ShowsLeft => AppData.Instance.popupShowList;

    /// <summary>The offer that is due now, or 0. Asking uses up the occasion.</summary>
    public int IsCkeckPopupShow()
    {
        var isLogin = openPopupTimes == 0 && (Position_OpenGame == EachLogin || Position_OpenGame == FirstLoginOfDay && AppData.Instance.dailyLogInTimes <= 1);
        var isDefeat = Position_DefeateNum >= 1 && M_ContinueTimes >= Position_DefeateNum;
        if (!isLogin && !isDefeat)
            return 0;
        openPopupTimes++;
        M_ContinueTimes = 0;
        return CalculatePopupId();
    }

    private int CalculatePopupId()
    {
        var id = ModeSort.Find(id => IsCheckPopupCanBeShow(id) && PopupOffer.IsAvailable(id));
        if (id > 0)
            UpdatePopupShowTimes(id);
        else
            ClearPopupShowTimes();
        return id;
    }

    private static bool IsCheckPopupCanBeShow(int index) => index >= 1 && index <= ShowsLeft.Count && ShowsLeft[index - 1] > 0;

    private static void UpdatePopupShowTimes(int index)
    {
        ShowsLeft[index - 1]--;
        AppData.SaveData();
    }

    private void ClearPopupShowTimes()
    {
        AppData.Instance.popupShowList = [.. pLimitList];
        AppData.SaveData();
    }
}
