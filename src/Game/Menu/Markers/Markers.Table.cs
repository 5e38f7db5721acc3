/*
 * Lists the red points of the menu, each with the screen it belongs to and the question that
 * decides whether it is lit. The screens are dialogs, tips, tabs or menu panels, which the
 * conversions of Destination bring to one type. The questions go to the managers that hold the
 * account's data, so a line keeps no state and its answer changes with that data. MainWindow
 * gathers the events of a frame and calls Refresh once at its end, and UIFeatureButtons listens to
 * Refreshed to show its buttons anew. Some lines also carry a chapter from GameParam, for features
 * that a stage unlocks.
 */
using static Tovik.Game.UIMenuBar;

namespace Tovik.Game;

// Each marker, the screen in which it is put out, and when it is lit. Where many are lit, the first ones call.
public sealed partial class Markers
{
    /// <summary>
    /// The order of the lines has a meaning, so a new one belongs in the group that fits its
    /// urgency. The general raffles count from 0 in their manager: GeneralRaffle_01 asks for 0 and
    /// GeneralRaffle_03 for 2. NewSevenDay first needs an activity id above 0; with 0 the pattern
    /// fails and the check for that id isn't called. SpecialMode asks IsLit for the four modes
    /// instead of their managers: if only Numbers is lit, the first two say no, the third says yes
    /// and SeasonChallenge isn't asked. A fifth mode must be added to that condition as well as to
    /// the table.
    /// </summary>
    private static readonly Line[] Table =
    [
        // What was just won. A chest shows its point only while it can be opened.
        new(Marker.Chest, MenuType.Level, () => true),
        new(Marker.Rewards, UIDlgId.StageAward, () => Profile.IsCkeckChapterBoxAward()),
        // What only wants to be taken.
        new(Marker.Mail, UIDlgId.Mail, () => MailDataMgr.Instance.CheckMailRedPoint()),
        new(Marker.SignIn, UIDlgId.SignIn, () => TaskDataMgr.Instance.IsCheckTodaySignable()),
        new(Marker.OffLine, UIDlgId.Offline, () => OfflineDataMgr.Instance.CheckOffLineRedPoint()),
        new(Marker.Task, UIDlgId.Task, () => TaskDataMgr.Instance.CheckTaskRedPoint()),
        new(Marker.SevenDay, UIDlgId.SevenDay, () => SevenDayDataMgr.Instance.CheckSevenDayAllStateRedPoint(SevenDayDataMgr.FirstWeek)),
        new(Marker.NewSevenDay, UIDlgId.SevenDay, () => SevenDayDataMgr.Instance.GetSevenActivityId() is > 0 and var id && SevenDayDataMgr.Instance.CheckSevenDayAllStateRedPoint(id)),
        new(Marker.Pass, UIDlgId.LoopPass, () => PassDataMgr.Instance.CheckPassRedPoint()),
        new(Marker.Foundation, MenuPanel.Foundation, () => ShopDataMgr.Instance.CheckFoundationRedPoint()),
        new(Marker.NewDaysGift, UIDlgId.NewDaysGift, () => ShopDataMgr.Instance.CheckNewDaysGiftRedPoint()),
        new(Marker.Vip, UIDlgId.VipDlg, () => VipDataMgr.Instance.IsCheckRedPoint()),
        new(Marker.HundredRaffle, UIDlgId.HundredRaffle, () => HundredRaffleDataMgr.Instance.RedPoint_EntranceBtn()),
        new(Marker.Spend, UIDlgId.PaidLeaderboardDlg, () => PaidLeaderboardMgr.Instance.IsCheckRedPoint()),
        // Something to open or to draw.
        new(Marker.FreeBox, MenuType.Level, () => OfflineDataMgr.Instance.IsFreeBoxReady),
        new(Marker.SurpriseBox, UIDlgId.SurpriseBoxDlg, () => SurpriseBoxDataMgr.Instance.IsCheckRedPoint()),
        new(Marker.ActivityGift, UIDlgId.ActivityGift, () => ShopDataMgr.Instance.IsActivityRedPoint()),
        new(Marker.Turntable, UIDlgId.LuckyTurntableDlg, () => LuckyTurntableDataMgr.Instance.IsCheckRedPoint()),
        new(Marker.Raffle, UIDlgId.Raffle, () => RaffleDataMgr.Instance.CheckDailyRaffleRedPoint()),
        new(Marker.RaffleNew, UIDlgId.NewRaffle, () => RaffleDataMgr.Instance.CheckRaffleRedPoint()),
        new(Marker.GeneralRaffle_01, UIDlgId.GeneralRaffle, () => GeneralRaffleDataMgr.Instance.CheckEnterButtonRedPointById(0)),
        new(Marker.GeneralRaffle_02, UIDlgId.GeneralRaffle, () => GeneralRaffleDataMgr.Instance.CheckEnterButtonRedPointById(1)),
        new(Marker.GeneralRaffle_03, UIDlgId.GeneralRaffle, () => GeneralRaffleDataMgr.Instance.CheckEnterButtonRedPointById(2)),
        new(Marker.CallBox, UIDlgId.CallBox, () => CallShopDataMgr.Instance.CheckAllRedPoint()),
        new(Marker.BoxStage, UIDlgId.BoxStageAward, () => BoxStageDataMgr.Instance.IsMarked(), GameParam.UnLockChapter_Pet),
        // What costs a video or money.
        new(Marker.MonthCard, MenuPanel.MonthCard, () => ShopDataMgr.Instance.CheckMonthCardRedPoint()),
        new(Marker.NormalGift, MenuPanel.NormalGift, () => ShopDataMgr.Instance.CheckNormalGiftRedPoint()),
        new(Marker.Invest, UIDlgId.InvestBank, () => InvestDataMgr.Instance.CheckInvestBankButtonShow()),
        new(Marker.PiggBank, UIDlgId.PiggBank, () => ShopDataMgr.Instance.IsCheckPiggBankRedPoint()),
        new(Marker.TimeGift, UITipId.ButtonFolding, () => ShopDataMgr.Instance.IsTimeGiftNew),
        new(Marker.FirstGift, UIDlgId.FirstGift, () => ShopDataMgr.Instance.CheckFirstGiftRedPoint()),
        // The tabs.
        new(Marker.Shop, MenuType.Shop, () => ShopDataMgr.Instance.CheckShopPanelRedPoint() || HaveKey()),
        new(Marker.Equipment, MenuType.Equipment, RoleTab.IsAnyLit),
        new(Marker.Talent, MenuType.Talent, () => Profile.CheckTalentPanelRedPoint()),
        new(Marker.Pet, MenuType.Pet, () => PetDataMgr.Instance.CheckPetRedPoint(), GameParam.UnLockChapter_Pet),
        new(Marker.RoleIcon, UITipId.RoleInfo, () => Profile.CheckAvatarRedPoint()),
        // The modes.
        new(Marker.Challenge, MenuType.Level, () => Profile.IsCheckChallengeRedPoint(), GameParam.UnLockChapter_Challenge),
        new(Marker.DailyChallenge, MenuType.Level, () => Profile.IsDailyChallengeRedPoint(), GameParam.UnLockChapter_DailyStage),
        new(Marker.Numbers, UIDlgId.MiniGames2048Dlg, () => MiniGames2048DataMgr.Instance.IsCheck2048RedPoint(), GameParam.UnLockChapter_2048Game),
        new(Marker.SeasonChallenge, UIDlgId.SeasonMode, () => SeasonDataMgr.Instance.CheckAllSeasonRedPoint(), GameParam.UnLockChapter_SeasonRank),
        // Below the four modes, whose sum it is.
        new(Marker.SpecialMode, MenuType.Level, () => Instance.IsLit(Marker.Challenge) || Instance.IsLit(Marker.DailyChallenge) || Instance.IsLit(Marker.Numbers) || Instance.IsLit(Marker.SeasonChallenge)),
    ];

    /// <summary>
    /// Read inside the questions each time one is asked, not when the table is built, so building
    /// the table doesn't need the player's data to be there yet.
    /// </summary>
    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;
}
