using static Tovik.Game.Unlocking;

namespace Tovik.Game;

/// <summary>The rules of a feature button.</summary>
/// <param name="LeadsTo">Without that screen there is no button.</param>
/// <param name="Tracked">The name of its click for the analytics.</param>
/// <param name="Open">Where a click is more than opening the screen. It gets the button's object.</param>
internal sealed record FeatureButton(Destination LeadsTo, Func<bool> IsAvailable, string? Tracked = null, Action<Node>? Open = null)
{
    private static readonly Dictionary<PanelButtonType, FeatureButton> All = new()
    {
        [PanelButtonType.FirstGift] = new(UIDlgId.FirstGift, () => Passed(1) && ShopDataMgr.Instance.firstRechargeState < 2, "FirstGift"),
        [PanelButtonType.MonthlyCard] = new(MenuPanel.MonthCard, () => Passed(GameParam.UnLockChapter_MonthCard), "MonthlyCard"),
        [PanelButtonType.Foundation] = new(MenuPanel.Foundation, () => Passed(GameParam.UnLockChapter_Foundation), "Foundation"),
        [PanelButtonType.NormalGift] = new(MenuPanel.NormalGift, () => Passed(GameParam.UnLockChapter_NormalGift), "NormalGift"),
        [PanelButtonType.BiggBank] = new(UIDlgId.PiggBank, () => Passed(GameParam.UnLockChapter_PiggBank) && NotYet.Known, "PiggBank", _ => UI.ShowDlg(UIDlgId.PiggBank, Params.Factory.Create(true))),
        [PanelButtonType.Vip] = new(UIDlgId.VipDlg, () => true),
        [PanelButtonType.Spend] = new(UIDlgId.PaidLeaderboardDlg, () => NotYet.Known),
        [PanelButtonType.SevenDay] = new(UIDlgId.SevenDay, () => NotYet.Known, "SevenDay"),
        [PanelButtonType.Task] = new(UIDlgId.Task, () => Passed(3), "Task"),
        [PanelButtonType.Activity] = new(UIDlgId.ActivityGift, () => AreEventsOpen && NotYet.Known, "ActivityGift"),
        [PanelButtonType.SurpriseBox] = new(UIDlgId.SurpriseBoxDlg, () => AreEventsOpen && NotYet.Known),
        [PanelButtonType.Turntable] = new(UIDlgId.LuckyTurntableDlg, () => AreEventsOpen && NotYet.Known),
        [PanelButtonType.Raffle] = new(UIDlgId.Raffle, () => AreEventsOpen && NotYet.Known),
        [PanelButtonType.NewDaysGift] = new(UIDlgId.NewDaysGift, () => Passed(GameParam.UnLockChapter_DaysGift) && NotYet.Known, "NewDaysGift"),
        [PanelButtonType.Invest] = new(UIDlgId.InvestBank, () => Passed(GameParam.UnLockChapter_InverstBank), "InvestBank"),
        [PanelButtonType.NewRaffle] = new(UIDlgId.NewRaffle, () => AreEventsOpen && NotYet.Known),
        [PanelButtonType.GeneralRaffle_01] = new(UIDlgId.GeneralRaffle, () => NotYet.Known),
        [PanelButtonType.GeneralRaffle_02] = new(UIDlgId.GeneralRaffle, () => NotYet.Known),
        [PanelButtonType.GeneralRaffle_03] = new(UIDlgId.GeneralRaffle, () => NotYet.Known),
        [PanelButtonType.TimeGift_Total] = new(UITipId.ButtonFolding, () => NotYet.Known, "TimeGift", button => UI.ShowTip(UITipId.ButtonFolding, Params.Factory.Create(button))),
        [PanelButtonType.HundradRaffle] = new(UIDlgId.HundredRaffle, () => NotYet.Known, "HundredRaffle"),
        [PanelButtonType.NewSevenDay] = new(UIDlgId.SevenDay, () => NotYet.Known, "NewSevenDay"),
        [PanelButtonType.Setting] = new(UITipId.Setting, () => true, "Setting"),
        [PanelButtonType.Mail] = new(UIDlgId.Mail, () => true, "Mail"),
        [PanelButtonType.SignIn] = new(UIDlgId.SignIn, () => Passed(2), "SignIn"),
        [PanelButtonType.OffLine] = new(UIDlgId.Offline, () => Passed(2) && UIMenuBar.IsCheckGuide(Enums.GuideStep.UnlockedOffLine), "OffLine"),
        [PanelButtonType.Pass] = new(UIDlgId.LoopPass, () => NotYet.Known, "Pass"),
        [PanelButtonType.Season] = new(UIDlgId.SeasonMode, () => Passed(GameParam.UnLockChapter_SeasonRank), "SeasonEnter"),
        [PanelButtonType.CallBox] = new(UIDlgId.CallBox, () => Passed(GameParam.UnLockChapter_Hero), "CallBox"),
        [PanelButtonType.SpecialMode] = new(UIMenuBar.MenuType.Level, () => Passed(GameParam.UnLockChapter_Challenge) && UIMenuBar.IsCheckGuide(Enums.GuideStep.UnlockedChallenge), Open: _ => Turn(Enums.LevelPanelType.SpecialMode)),
        [PanelButtonType.BoxStage] = new(UIDlgId.BoxStageAward, () => UIMenuBar.IsCheckGuide(Enums.GuideStep.UnlockedBoxStage), Open: _ => Turn(Enums.LevelPanelType.BoxStage)),
        [PanelButtonType.Test] = new(MenuPanel.Test, () => CommonParam.isOpenTest),
    };

    private static UIMgr UI => UIMgr.Instance;

    private static bool AreEventsOpen => PlayerDataMgr.Instance.CheckNormalActivity();

    public static FeatureButton Of(PanelButtonType type) => All[type];

    private static void Turn(Enums.LevelPanelType page) => EventManager.Instance.OnLevelPanelClickEvent.Raise(page);
}
