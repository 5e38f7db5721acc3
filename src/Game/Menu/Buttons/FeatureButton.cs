/*
 * Decides for each feature button of the menu whether it is shown and what a click does. The rules
 * sit in one table, keyed by PanelButtonType, and Of hands out a row. IsShown puts together the
 * stage, the screen and the row's own condition, which asks the managers anew each time. Where a
 * click is more than opening a screen, the row has an Open action, often built by Fresh or Turn;
 * these return a delegate, so nothing is fetched or raised until it is invoked.
 */
using static Tovik.Tables.GameParam;

namespace Tovik.Game;

/// <summary>The rules of a feature button.</summary>
/// <param name="LeadsTo">Without that screen there is no button.</param>
/// <param name="After">The stage that must be passed before; 0 for none.</param>
/// <param name="IsAvailable">What else it needs.</param>
/// <param name="Tracked">The name of its click for the analytics.</param>
/// <param name="Open">Where a click is more than opening the screen. It gets the button's object.</param>
internal sealed record FeatureButton(Destination LeadsTo, int After, Func<bool> IsAvailable, string? Tracked = null, Action<Node>? Open = null)
{
    /// <summary>The stage after which events take turns.</summary>
    private const int Events = 6;

    /// <summary>
    /// Must stay above the table. Static fields are initialised in the order they are written, and
    /// below it the rows would take null for their condition.
    /// </summary>
    private static readonly Func<bool> Always = () => true;

    /// <summary>
    /// A row names the screen, the stage, the condition, and where needed the name for the
    /// analytics and the action. Conditions and actions are lambdas, so building the table asks no
    /// manager for its state; a plain value would freeze what was true at that moment. The stages,
    /// in contrast, are fixed when the table is built. Several buttons may lead to one screen, as
    /// the three general raffles do, each with its own index.
    /// </summary>
    private static readonly Dictionary<PanelButtonType, FeatureButton> All = new()
    {
        [PanelButtonType.FirstGift] = new(UIDlgId.FirstGift, 1, () => ShopDataMgr.Instance.firstRechargeState < 2, "FirstGift"),
        [PanelButtonType.MonthlyCard] = new(MenuPanel.MonthCard, UnLockChapter_MonthCard, Always, "MonthlyCard"),
        [PanelButtonType.Foundation] = new(MenuPanel.Foundation, UnLockChapter_Foundation, Always, "Foundation"),
        [PanelButtonType.NormalGift] = new(MenuPanel.NormalGift, UnLockChapter_NormalGift, Always, "NormalGift"),
        [PanelButtonType.BiggBank] = new(UIDlgId.PiggBank, UnLockChapter_PiggBank, () => !ShopDataMgr.Instance.IsBuyPiggBank(), "PiggBank", _ => UI.ShowDlg(UIDlgId.PiggBank, true)),
        [PanelButtonType.Vip] = new(UIDlgId.VipDlg, UnLockChapter_NormalGift, Always),
        [PanelButtonType.Spend] = new(UIDlgId.PaidLeaderboardDlg, 9, () => PaidLeaderboardMgr.Instance.IsOpen, Open: Fresh(UIDlgId.PaidLeaderboardDlg, Op.GetPaidLeaderboardData)),
        [PanelButtonType.SevenDay] = new(UIDlgId.SevenDay, 1, () => SevenDayDataMgr.Instance.GetRemainTime(SevenDayDataMgr.FirstWeek) > 0, "SevenDay", _ => SevenDayDlg.Open(SevenDayDataMgr.FirstWeek)),
        [PanelButtonType.Task] = new(UIDlgId.Task, 3, Always, "Task", Fresh(UIDlgId.Task, Op.DailyTaskData, Op.AchievementData)),
        [PanelButtonType.Activity] = new(UIDlgId.ActivityGift, Events, () => ShopDataMgr.Instance.GetActivitySeconds > 0, "ActivityGift"),
        [PanelButtonType.SurpriseBox] = new(UIDlgId.SurpriseBoxDlg, Events, () => SurpriseBoxDataMgr.Instance.IsOpen, Open: Fresh(UIDlgId.SurpriseBoxDlg, Op.GetSurpriseBoxData)),
        [PanelButtonType.Turntable] = new(UIDlgId.LuckyTurntableDlg, Events, () => LuckyTurntableDataMgr.Instance.IsOpen, Open: Fresh(UIDlgId.LuckyTurntableDlg, Op.GetLuckyTurntableData)),
        [PanelButtonType.Raffle] = new(UIDlgId.Raffle, Events, () => RaffleDataMgr.Instance.IsRaffleOpen, Open: Fresh(UIDlgId.Raffle, Op.Raffle_LoadData)),
        [PanelButtonType.NewDaysGift] = new(UIDlgId.NewDaysGift, UnLockChapter_DaysGift, () => ShopDataMgr.Instance.CheckNewDaysGiftEnter(), "NewDaysGift"),
        [PanelButtonType.Invest] = new(UIDlgId.InvestBank, UnLockChapter_InverstBank, Always, "InvestBank"),
        [PanelButtonType.NewRaffle] = new(UIDlgId.NewRaffle, Events, () => RaffleDataMgr.Instance.IsNewRaffleOpen),
        [PanelButtonType.GeneralRaffle_01] = new(UIDlgId.GeneralRaffle, Events, () => GeneralRaffleDataMgr.Instance.GetActivityRaffleIdById(0) > 0, Open: _ => GeneralRaffleDlg.Open(0)),
        [PanelButtonType.GeneralRaffle_02] = new(UIDlgId.GeneralRaffle, Events, () => GeneralRaffleDataMgr.Instance.GetActivityRaffleIdById(1) > 0, Open: _ => GeneralRaffleDlg.Open(1)),
        [PanelButtonType.GeneralRaffle_03] = new(UIDlgId.GeneralRaffle, Events, () => GeneralRaffleDataMgr.Instance.GetActivityRaffleIdById(2) > 0, Open: _ => GeneralRaffleDlg.Open(2)),
        [PanelButtonType.TimeGift_Total] = new(UITipId.ButtonFolding, 0, () => ShopDataMgr.Instance.CheckAllTimeGiftOpenState(), "TimeGift", button => UI.ShowTip(UITipId.ButtonFolding, button)),
        [PanelButtonType.HundradRaffle] = new(UIDlgId.HundredRaffle, 0, () => HundredRaffleDataMgr.Instance.IsShowEntranceActive(), "HundredRaffle"),
        [PanelButtonType.NewSevenDay] = new(UIDlgId.SevenDay, Events, () => SevenDayDataMgr.Instance.GetSevenActivityId() > 0, "NewSevenDay", _ => SevenDayDlg.Open(SevenDayDataMgr.Instance.GetSevenActivityId())),
        [PanelButtonType.Setting] = new(UITipId.Setting, 0, Always, "Setting"),
        [PanelButtonType.Mail] = new(UIDlgId.Mail, 0, Always, "Mail", _ =>
        {
            // Unlike Fresh, this does not wait for the answer. MailDlg opens with the letters
            // already known, and redraws when the list is replaced.
            Loads.Instance.Fetch(Op.GetRoleMailList);
            UI.ShowDlg(UIDlgId.Mail);
        }),
        [PanelButtonType.SignIn] = new(UIDlgId.SignIn, 2, Always, "SignIn"),
        [PanelButtonType.OffLine] = new(UIDlgId.Offline, 2, Announced(Enums.GuideStep.UnlockedOffLine), "OffLine"),
        [PanelButtonType.Pass] = new(UIDlgId.LoopPass, 4, () => PassDataMgr.Instance.CheckButtonShow(), "Pass"),
        [PanelButtonType.Season] = new(UIDlgId.SeasonMode, UnLockChapter_SeasonRank, Always, "SeasonEnter"),
        [PanelButtonType.CallBox] = new(UIDlgId.CallBox, UnLockChapter_Hero, Always, "CallBox"),
        [PanelButtonType.SpecialMode] = new(UIMenuBar.MenuType.Level, UnLockChapter_Challenge, Announced(Enums.GuideStep.UnlockedChallenge), Open: Turn(Enums.LevelPanelType.SpecialMode)),
        [PanelButtonType.BoxStage] = new(UIDlgId.BoxStageAward, UnLockChapter_Pet, Announced(Enums.GuideStep.UnlockedBoxStage), Open: Turn(Enums.LevelPanelType.BoxStage)),
        [PanelButtonType.Question] = new(UITipId.Question, 0, () => CommonParam.QuestionURL != "", "Question"),
        [PanelButtonType.Test] = new(MenuPanel.Test, 0, () => CommonParam.isOpenTest),
    };

    /// <summary>
    /// Pairs each button with the id of its screen. The second half can repeat, since SevenDay and
    /// NewSevenDay share a dialog, so it is no key to a single button.
    /// </summary>
    public static IEnumerable<(Enum, Enum)> Signs => All.Select(line => ((Enum)line.Key, line.Value.LeadsTo.Id));

    /// <summary>
    /// Checked from left to right, and the first failure ends it: the row's condition is not asked
    /// before the stage is passed and the screen exists.
    /// </summary>
    public bool IsShown => Unlocking.Passed(After) && LeadsTo.Exists && IsAvailable();

    private static UIMgr UI => UIMgr.Instance;

    /// <summary>
    /// Throws for a type that has no row, so a new button needs one before it is asked for.
    /// </summary>
    public static FeatureButton Of(PanelButtonType type) => All[type];

    /// <summary>
    /// Wrapped in a lambda so that the guide step is looked up at each question, not once when the
    /// table is built.
    /// </summary>
    private static Func<bool> Announced(Enums.GuideStep step) => () => UIMenuBar.IsCheckGuide(step);

    /// <summary>Fetches its lists first, and opens when the first has come. Without a server it shows what it had.</summary>
    private static Action<Node> Fresh(UIDlgId dialog, params Op[] lists) => _ =>
    {
        // At least one list is required, as the first decides when the dialog opens. The others
        // are asked for in the loop below, and the opening does not wait for them: Task opens on
        // DailyTaskData, while AchievementData may come later. With a single list the loop has
        // nothing to do.
        Loads.Instance.Fetch(lists[0]).Awaited().Finally(MainWindow.UnlessGone(() => UI.ShowDlg(dialog)));
        foreach (var list in lists[1..])
            Loads.Instance.Fetch(list);
    };

    /// <summary>
    /// Raises an event with the page to turn to, where other rows show a dialog. The button's
    /// object is not used.
    /// </summary>
    private static Action<Node> Turn(Enums.LevelPanelType page) => _ => EventManager.Instance.OnLevelPanelClickEvent.Raise(page);
}
