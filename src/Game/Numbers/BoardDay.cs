namespace Tovik.Game;

/// <summary>The number board begins anew each day.</summary>
public static class BoardDay
{
    /// <summary>True when it has done so now.</summary>
    public static bool TheNextDay()
    {
        var today = TAStatisticsControl.Now.ToString("yyyyMMdd");
        if (today == AppData.Instance.saveNowTime)
            return false;
        AppData.Instance.saveNowTime = today;
        Init2048Data();
        return true;
    }

    public static void Init2048Data()
    {
        var save = AppData.Instance;
        (save.miniGames2048_PointStrList, save.miniGames2048_NumList) = ([], []);
        (save.onTheSpotScore_2048, save.maxLv2048, save.f_timeList) = (0, 1, [0, 0, 0, 0, 0, 0]);
        AppData.OnQuitSave();
    }
}
