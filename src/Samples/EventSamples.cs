/*
 * Prepares accounts at chosen moments of timed events and opens their screens. Week writes the
 * state of the first week by hand, while Festival, Event and Wheel go through OnDay, which moves
 * the start of the schedule back and opens the menu. Progress is written to the account before a
 * screen opens. Event and Wheel also give access to the opened screen, so that a sample can press
 * its buttons.
 */
using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

/// <summary>What comes and goes: the first week, festivals, the limited event and the lucky wheel.</summary>
internal sealed class EventSamples : FeatureSamples
{
    /// <summary>
    /// These ids pick the festival twice: for reloading its data and for opening the dialog.
    /// </summary>
    private const int Harvest = 1001;
    private const int Forge = 1002;

    public override IEnumerable<Sample> All =>
    [
        new("SevenDayScreen", () => Week(0), 1),
        new("SevenDayScreen-days", () => Week(1), 1),
        new("SevenDayScreen-gifts", () => Week(2), 1),
        new("SevenDayScreen-paid", () => Week(3), 1),
        new("SevenDayScreen-harvest", () => Festival(Harvest, 12), 1),
        new("SevenDayScreen-forge", () => Festival(Forge, 26), 1),
        new("ActivityGiftScreen", () => Event(20), 1),
        new("ActivityGiftScreen-gifts", () => Event(20, panel => panel.Btn_OnGiftsClick()), 1),
        new("ActivityGiftScreen-last", () => Event(23), 1),
        new("LuckyTurntableScreen", () => Wheel(10), 1),
        new("LuckyTurntableScreen-gold", () => Wheel(20, turn => turn.Of<LuckyWheel>().openings = 2), 1),
        new("LuckyTurntableScreen-odds", () => Wheel(10).Btn_OnTipClick(), 1),
        new("LuckyTurntableScreen-sold", () => Wheel(10, turn => turn.Of<LuckyWheel>().bought = 1), 1),
        new("LuckyTurntableScreen-won", () =>
        {
            // The paid spin has to be on the account before the click. The click only starts the
            // wheel, hence an After of 13 where the others have 1.
            var wheel = Wheel(10, turn => turn.Of<LuckyWheel>().paidTimes = 1);
            wheel.Btn_OnSpinClick();
        }, 13),
    ];

    /// <summary>The fourth day of a player who has done a good part of it.</summary>
    private static void Week(int page)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, 9);
            // Before counts backwards, so -5 means five days ahead. The week began three days ago
            // and ends at the start of the day five days from now; today is counted too, which
            // makes four days played.
            var week = turn.Of<SevenDays>().week!;
            (week.first, week.ends, week.daysPlayed) = (Before(turn, 3), turn.StartOf(Before(turn, -5)), 4);
            // Goals, score and boxes are assigned after these six counts, so they replace whatever
            // the counts may have done to them: goals 1 to 18, a score of 180 and box 1.
            turn.Count(Enums.TaskOverAllType.MainLevel_Start, 20);
            turn.Count(Enums.TaskOverAllType.EnemyKill, 36_000);
            turn.Count(Enums.TaskOverAllType.LevelPass_Main, 9);
            turn.Count(Enums.TaskOverAllType.Equipment_LvMax, 8);
            turn.Count(Enums.TaskOverAllType.DiamondCut, 40);
            turn.Count(Enums.TaskOverAllType.HeroLevelUp);
            (week.goals, week.score, week.boxes) = ([.. Enumerable.Range(1, 18)], 180, [1]);
            week.targets[SevenTargetInfo.Days] = [1];
            turn.Count(Enums.TaskOverAllType.PayAmount, 6);
            week.gifts[622] = 1;
        });
        SampleMenu.Open(stage: 9);
        // The page can be chosen only once the dialog is in the UI tree.
        UI.ShowDlg(UIDlgId.SevenDay, SevenDayDataMgr.FirstWeek);
        UI.Node.Find<SevenDayDlg>()!.SelectPage(page);
    }

    private static void Festival(int activity, int day)
    {
        // The day counts from 1: day 12 puts the first day 11 days back, and day 26 puts it 25
        // days back.
        OnDay(day, turn =>
        {
            turn.Count(Enums.TaskOverAllType.EnemyKill, 21_000);
            turn.Count(Enums.TaskOverAllType.MainLevel_Start, 11);
            turn.Count(Enums.TaskOverAllType.Equipment_LvUp, 12);
        });
        // The dialog opens in the callback, once the reload has finished, and not when this method
        // returns.
        SevenDayDataMgr.Instance.Reload(activity).Then(WindowNodeControl.Instance!, () => UI.ShowDlg(UIDlgId.SevenDay, activity));
    }

    private static void Event(int day, Action<ActivityGiftPanel>? then = null)
    {
        OnDay(day, turn =>
        {
            turn.Count(Enums.TaskOverAllType.EnemyKill, 15_000);
            turn.Count(Enums.TaskOverAllType.PowCut, 95);
            turn.Count(Enums.TaskOverAllType.OpenBox, 4);
            // These three lists are replaced as a whole, so the claims and purchases are exactly
            // the ones given here, whatever the counts above did.
            turn.Of<LimitedEvent>().claimed = [1, 2, 6, 11, 12];
            turn.Of<LimitedEvent>().goods = new() { [2] = 1, [4] = 3, [5] = 2 };
            turn.Of<LimitedEvent>().gifts = [2102];
            turn.Ledger.Grant(11, 86);
        });
        UI.ShowDlg(UIDlgId.ActivityGift);
        // The panel is looked up only when there is a further step, and after the dialog has
        // opened.
        then?.Invoke(UI.Node.Find<ActivityGiftPanel>()!);
    }

    private static LuckyTurntableDlg Wheel(int day, Action<Turn>? has = null)
    {
        // What the sample passes in runs last within the change, after the stage and the schedule
        // are set. Without it the wheel keeps the state the account gives it.
        OnDay(day, has);
        UI.ShowDlg(UIDlgId.LuckyTurntableDlg);
        return UI.Node.Find<LuckyTurntableDlg>()!;
    }
}
