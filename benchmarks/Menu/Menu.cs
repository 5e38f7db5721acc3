/*
 * Logs in a player at the highest stage, loads the game and measures the menu from several sides:
 * tabs, lists and dialogs as they open, the questions behind the red points, and the garbage of
 * ten seconds in which nobody presses anything. A first opening is measured once with
 * Opening.Time, while the private Time repeats an opening and takes the middle round. The
 * measurements share one world, so each has to bring the menu back before the next, and a first
 * opening must come before anything else opens the same page.
 */
using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>The main menu of a player who has opened everything: how quickly it answers, and what it costs at rest.</summary>
internal static class Menu
{
    private const float Frame = 1 / 60f;
    private const int Rounds = 9;
    private const int RestingFrames = 600;

    public static void Measure(Report report)
    {
        using var world = new World();
        // The login comes before the scene is loaded, so that the game starts with this player's
        // data.
        SampleAccount.LogIn(ConfigAssetsMgr.Instance._stageConfig.MaxStageNum());
        world.Load("Game");
        Frames.Live(world, 30);
        SampleMenu.Open();
        // Three seconds at 60 frames a second, with the server's answers, so that the menu's own
        // opening isn't part of the first figure.
        Frames.Live(world, 180);

        var tabs = Enum.GetValues<UIMenuBar.MenuType>().Where(UIMenuBar.Has).ToList();
        // Each tab gets its middle time, and the slowest of these is held against the limit. The
        // name goes into the line, so that a failure tells which tab to look at.
        var (tab, tabTime) = tabs.Select(tab => (tab, Time(world, () => UIMenuBar.Instance!.OnChangePanel(tab)))).MaxBy(line => line.Item2);
        report.AtMost($"Opening the slowest tab of the menu ({tab})", tabTime, 16, "ms");

        // Its rows are made when it first opens, so the middle round doesn't tell.
        foreach (var (name, list) in new[] { ("reward", UIDlgId.StageAward), ("star", UIDlgId.BoxStageAward) })
        {
            report.AtMost($"The {name} list, opened for the first time", Opening.Time(world, () => UIMgr.Instance.ShowDlg(list)), 16, "ms");
            SampleMenu.Open();
        }

        // The same action is timed twice: once fresh, with a wider limit, and then as the middle
        // of nine rounds, when what the first opening made can be used again.
        foreach (var (name, open) in new (string, Action)[] { ("pass", () => UIMgr.Instance.ShowDlg(UIDlgId.LoopPass)), ("gift shop", () => MainWindow.Instance!.ShowPanel(MenuPanel.NormalGift)) })
        {
            report.AtMost($"The {name}, opened for the first time", Opening.Time(world, open), 25, "ms");
            SampleMenu.Open();
            report.AtMost($"The {name}, opened again", Time(world, open), 8, "ms");
        }

        // Opened once just to find its component, whose methods become actions in the list below.
        UIMgr.Instance.ShowDlg(UIDlgId.SeasonMode);
        var season = UIMgr.Instance.Node.Find<SeasonModeDlg>()!;
        SampleMenu.Open();
        // The ring's shown buttons are pressed as a player would press them; what they don't reach
        // is appended by hand. ToList fixes the list before the first dialog opens and could
        // change which buttons are shown.
        var dialogs = SampleMenu.Ring().Buttons.Where(button => button.isShowButton).Select(button => (Name: $"{button.m_BtnType}", Open: (Action)button.Btn_OnClick))
            .Append((Name: "Stamina", Open: () => UIMgr.Instance.ShowTip(UITipId.Pow)))
            .Append((Name: "Rewards", Open: () => UIMgr.Instance.ShowDlg(UIDlgId.StageAward)))
            // Their buttons fetch a list before they open.
            .Concat(((UIDlgId[])[UIDlgId.Task, UIDlgId.SignIn, UIDlgId.Mail, UIDlgId.Offline, UIDlgId.ActivityGift, UIDlgId.LuckyTurntableDlg, UIDlgId.Raffle, UIDlgId.NewRaffle, UIDlgId.CallBox, UIDlgId.SurpriseBoxDlg]).Select(id => (Name: $"{id}", Open: (Action)(() => UIMgr.Instance.ShowDlg(id)))))
            .Concat(((UIDlgId[])[UIDlgId.BoxStageAward, UIDlgId.GoldEgg, UIDlgId.PetPrivilege]).Select(id => (Name: $"{id}", Open: (Action)(() => UIMgr.Instance.ShowDlg(id)))))
            .Append((Name: "Call shop", Open: () => UIMgr.Instance.ShowTip(UITipId.CallBox, CallBoxInfo.Heroes)))
            .Append((Name: "Box stages", Open: () => EventManager.Instance.OnLevelPanelClickEvent.Raise(Enums.LevelPanelType.BoxStage)))
            .Append((Name: "Diamond board", Open: () => UIMgr.Instance.ShowDlg(UIDlgId.PaidLeaderboardDlg)))
            .Append((Name: "Season", Open: () => UIMgr.Instance.ShowDlg(UIDlgId.SeasonMode)))
            .Append((Name: "Season shop", Open: InSeason(season.Btn_OnGoToShopClick)))
            .Append((Name: "Season tasks", Open: InSeason(season.Btn_OnTaskClick)))
            .Append((Name: "Season rewards", Open: InSeason(season.Btn_OnRankAwardClick)))
            .Append((Name: "Season list", Open: InSeason(season.Btn_OnRankInfoShowClick)))
            .Append((Name: "First week", Open: () => UIMgr.Instance.ShowDlg(UIDlgId.SevenDay, SevenDayDataMgr.FirstWeek))).ToList();
        // Select is lazy: the timing happens while MaxBy walks the list, one dialog after another.
        var (dialog, dialogTime) = dialogs.Select(each => (each.Name, Time(world, each.Open))).MaxBy(line => line.Item2);
        report.AtMost($"Opening its slowest dialog ({dialog})", dialogTime, 16, "ms");

        MeasureQuestions(report);

        // With the stamina's countdown running. The ping, once a minute, is no part of the rest: the better round counts.
        PowMgr.Instance.expendPow(5, "Bench");
        Frames.Live(world, 180);
        // Each call covers 600 frames, or ten seconds. The two follow each other within twenty
        // seconds, so something that comes once a minute can fall into only one of them, and the
        // smaller figure is free of it.
        report.AtMost("Garbage of a menu at rest", Math.Min(Garbage(world), Garbage(world)), 0, "bytes in 10 s");

        // Some buttons belong to the season's dialog, so it is shown first. Both steps run in the
        // same action, so the time includes the dialog as well as what its button opens.
        static Action InSeason(Action press) => () =>
        {
            UIMgr.Instance.ShowDlg(UIDlgId.SeasonMode);
            press();
        };
    }

    /// <summary>What the markers ask of the tasks, the days, the letters, the earnings, the event, the wheel, the boxes, the raffles, the season, the gifts and the pass: after every grant, and once a frame at most.</summary>
    private static void MeasureQuestions(Report report)
    {
        // One round asks all the questions, so the limits hold for their sum and not for each.
        var (time, garbage) = Frames.Time(Ask);
        report.AtMost("The red points of tasks, days, mail, earnings, event, wheel, boxes, raffles, season, gifts and pass", time, 0.1, "ms");
        report.AtMost("Their garbage", garbage, 0, "bytes");

        // The answers are ignored and each call stands alone, so a true one doesn't keep the rest
        // from being asked, as it would in a chain of conditions.
        static void Ask()
        {
            TaskDataMgr.Instance.CheckRedPoint_Achievement();
            TaskDataMgr.Instance.CheckRedPoint_DialyTask();
            TaskDataMgr.Instance.IsCheckTodaySignable();
            MailDataMgr.Instance.CheckMailRedPoint();
            CallShopDataMgr.Instance.CheckAllRedPoint();
            SurpriseBoxDataMgr.Instance.IsCheckRedPoint();
            OfflineDataMgr.Instance.CheckOffLineRedPoint();
            SevenDayDataMgr.Instance.CheckSevenDayAllStateRedPoint(SevenDayDataMgr.FirstWeek);
            SevenDayDataMgr.Instance.GetSevenActivityId();
            ShopDataMgr.Instance.IsActivityRedPoint();
            LuckyTurntableDataMgr.Instance.IsCheckRedPoint();
            BoxStageDataMgr.Instance.IsMarked();
            RaffleDataMgr.Instance.CheckDailyRaffleRedPoint();
            RaffleDataMgr.Instance.CheckRaffleRedPoint();
            GeneralRaffleDataMgr.Instance.CheckEnterButtonRedPointById(0);
            HundredRaffleDataMgr.Instance.RedPoint_EntranceBtn();
            SeasonDataMgr.Instance.CheckAllSeasonRedPoint();
            PaidLeaderboardMgr.Instance.IsCheckRedPoint();
            ShopDataMgr.Instance.CheckNormalGiftRedPoint();
            ShopDataMgr.Instance.IsCheckPiggBankRedPoint();
            ShopDataMgr.Instance.CheckNewDaysGiftRedPoint();
            ShopDataMgr.Instance.CheckAllTimeGiftOpenState();
            PassDataMgr.Instance.CheckPassRedPoint();
        }
    }

    /// <summary>In the middle round.</summary>
    private static double Time(World world, Action open)
    {
        var times = new double[Rounds];
        for (var i = 0; i < Rounds; i++)
        {
            times[i] = Opening.Time(world, open);
            // The opened page gets half a second to finish before the menu is brought back, and
            // the menu gets as long again. Without these frames, leftovers of one round would be
            // timed in the next.
            Frames.Live(world, 30);
            SampleMenu.Open();
            Frames.Live(world, 30);
        }
        // The fifth of nine sorted times, so up to four slow rounds don't count.
        return times.Order().ElementAt(Rounds / 2);
    }

    private static long Garbage(World world)
    {
        // Counts what this thread allocates, whether or not it has been collected since.
        var before = GC.GetAllocatedBytesForCurrentThread();
        // Ticks directly instead of through Frames.Live, so that settling the server's answers
        // isn't counted as the menu's garbage.
        for (var i = 0; i < RestingFrames; i++)
            world.Tick(Frame);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
