/*
 * Tracks presence in two ways: sessions, which begin and end with the app's focus, and calendar
 * days, counted when the loading screen opens. LogOut stores the time of leaving, and the next
 * LogIn reads it back to report how long the player was away. LogIn has to run before LogOut,
 * because it sets the start from which the session's length is measured.
 */
using UserSetType = Tovik.Game.TAStatisticsControl.UserSetType;

namespace Tovik.Game;

/// <summary>Counts the days and the time that the player spends in the game, and reports his coming and going.</summary>
public sealed class LogInControl : Component
{
    private const string LogOutKey = "Key_Saltmarsh_LogOutTime";

    /// <summary>
    /// Set anew by each LogIn, so a session's length leaves out the time in the background.
    /// </summary>
    private double began;

    public static LogInControl Instance => Global.Lasting<LogInControl>("LogInControl");

    private static TAStatisticsControl Analytics => TAStatisticsControl.Instance;

    private static DateTime Now => TAStatisticsControl.Now;

    /// <summary>The loading screen has begun.</summary>
    public void OpenApp()
    {
        Analytics.UserSet(UserSetType.UserSetOnce, "platform_channels", $"{CommonParam.m_ChannelType}");
        Analytics.DoStatistics_OpenApp();
        LogIn();
        CountDay(AppData.Instance);
    }

    /// <summary>The login has succeeded.</summary>
    public void EnterGame()
    {
        Analytics.SetSuperProperties();
        // The test sees the count before it is raised, so it is true only at 0, while 1 is what
        // gets saved.
        var isFirst = AppData.Instance.enterGameTimes++ == 0;
        AppData.SaveData();
        if (isFirst)
        {
            Analytics.DoStatistics_FirstActiviate();
            Analytics.DoStatistics_Register(AppData.Instance.roleID);
        }
        Analytics.UserSet(UserSetType.UserSet, "last_login_time", Common.TimeFormatConversion(Now));
        Analytics.UserSet(UserSetType.UserSet, "client_version", Release.AppVersion);
        Analytics.UserSet(UserSetType.UserSet, "network_type", ServerSystem.NetworkType);
        Analytics.UserSet(UserSetType.UserSet, "platform", "Android");
        FireBaseTrigger.Instance.Trigger_LogIn();
        if (isFirst)
            FireBaseTrigger.Instance.Trigger_FirstOpen();
    }

    public void LogIn()
    {
        // Without a readable stored time the present stands in, and the reported absence is about
        // 0 seconds.
        var lastLogTime = Common.TryParseTime(World.Current.Storage.Text(LogOutKey) ?? "", out var stored) ? stored : Now;
        began = RealTime.Now;
        Analytics.DoStatistics_LogIn(lastLogTime, (int)(Now - lastLogTime).TotalSeconds);
    }

    public void LogOut()
    {
        var scene = UIMgr.Instance?.ReturnWindowsShowInfo() ?? "None";
        Analytics.UserSetAll();
        Analytics.UserSet(UserSetType.UserSet, "last_logout_scene", scene);
        Analytics.DoStatistics_LogOut((int)Math.Round(RealTime.Now - began), scene, SDKControl.Instance.isPlayAd);
        World.Current.Storage.Set(LogOutKey, Common.TimeFormatConversion(Now));
    }

    protected override void OnAppFocus(bool focused)
    {
        if (focused)
            LogIn();
        else
            LogOut();
    }

    protected override void OnAppQuit() => LogOut();

    private static void CountDay(AppData save)
    {
        // Dates are compared, not hours: from 23:50 to 00:10 the gap is 1. An unreadable time
        // counts as DateTime.MinValue, so the gap is huge and the streak starts at 1.
        var gap = (Now.Date - (Common.TryParseTime(save.logInTime, out var last) ? last : DateTime.MinValue).Date).Days;
        if (gap >= 1)
        {
            // With a streak of 4, a gap of 1 gives 5 and a gap of 3 gives 1. The total rises by
            // one in both cases.
            save.lognInDays = gap == 1 ? save.lognInDays + 1 : 1;
            save.allLognInDays++;
            Analytics.UserSet(UserSetType.UserSet, "continuous_login_day", save.lognInDays);
            Analytics.UserSet(UserSetType.UserSet, "total_login_day", save.allLognInDays);
        }
        if (gap == 1)
            save.errorCodeList = [];
        // Written even when no day was counted, so the next gap is measured from this opening.
        save.logInTime = Common.TimeFormatConversion(Now);
        AppData.SaveData();
    }
}
