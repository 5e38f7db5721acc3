using static Tovik.Game.UIMenuBar;

namespace Tovik.Game;

// Each marker, the screen in which it is put out, and when it is lit.
public sealed partial class Markers
{
    private static readonly Line[] Table =
    [
        new(Marker.Mail, UIDlgId.Mail, () => NotYet.Known),
        new(Marker.MonthCard, MenuPanel.MonthCard, () => NotYet.Known),
        new(Marker.Shop, MenuType.Shop, () => NotYet.Known || HaveKey()),
        new(Marker.SevenDay, UIDlgId.SevenDay, () => NotYet.Known),
        new(Marker.Foundation, MenuPanel.Foundation, () => NotYet.Known),
        new(Marker.FirstGift, UIDlgId.FirstGift, () => ShopDataMgr.Instance.firstRechargeState < 2),
        new(Marker.OffLine, UIDlgId.Offline, () => NotYet.Known),
        new(Marker.Equipment, MenuType.Equipment, RoleTab.IsAnyLit),
        new(Marker.Talent, MenuType.Talent, () => Profile.CheckTalentPanelRedPoint()),
        new(Marker.NormalGift, MenuPanel.NormalGift, () => NotYet.Known),
        new(Marker.Task, UIDlgId.Task, () => NotYet.Known),
        new(Marker.SignIn, UIDlgId.SignIn, () => NotYet.Known),
        new(Marker.PiggBank, UIDlgId.PiggBank, () => NotYet.Known),
        new(Marker.ActivityGift, UIDlgId.ActivityGift, () => NotYet.Known),
        new(Marker.SurpriseBox, UIDlgId.SurpriseBoxDlg, () => NotYet.Known),
        new(Marker.Turntable, UIDlgId.LuckyTurntableDlg, () => NotYet.Known),
        new(Marker.Spend, UIDlgId.PaidLeaderboardDlg, () => NotYet.Known),
        new(Marker.Vip, UIDlgId.VipDlg, () => NotYet.Known),
        new(Marker.Raffle, UIDlgId.Raffle, () => NotYet.Known),
        new(Marker.RaffleNew, UIDlgId.NewRaffle, () => NotYet.Known),
        new(Marker.Challenge, MenuType.Level, () => Unlocking.Passed(GameParam.UnLockChapter_Challenge) && Profile.IsCheckChallengeRedPoint()),
        new(Marker.DailyChallenge, MenuType.Level, () => Unlocking.Passed(GameParam.UnLockChapter_DailyStage) && Profile.IsDailyChallengeRedPoint()),
        new(Marker.Numbers, UIDlgId.MiniGames2048Dlg, () => Unlocking.Passed(GameParam.UnLockChapter_2048Game) && NotYet.Known),
        new(Marker.Pet, MenuType.Pet, () => NotYet.Known),
        new(Marker.NewDaysGift, UIDlgId.NewDaysGift, () => NotYet.Known),
        new(Marker.Invest, UIDlgId.InvestBank, () => NotYet.Known),
        new(Marker.Pass, UIDlgId.LoopPass, () => NotYet.Known),
        new(Marker.RoleIcon, UITipId.RoleInfo, () => Profile.CheckAvatarRedPoint()),
        new(Marker.CallBox, UIDlgId.CallBox, () => NotYet.Known),
        new(Marker.GeneralRaffle_01, UIDlgId.GeneralRaffle, () => NotYet.Known),
        new(Marker.GeneralRaffle_02, UIDlgId.GeneralRaffle, () => NotYet.Known),
        new(Marker.GeneralRaffle_03, UIDlgId.GeneralRaffle, () => NotYet.Known),
        new(Marker.HundredRaffle, UIDlgId.HundredRaffle, () => NotYet.Known),
        new(Marker.NewSevenDay, UIDlgId.SevenDay, () => NotYet.Known),
        new(Marker.SeasonChallenge, UIDlgId.SeasonMode, () => Unlocking.Passed(GameParam.UnLockChapter_SeasonRank) && NotYet.Known),
        // Below the four modes, whose sum it is.
        new(Marker.SpecialMode, MenuType.Level, () => Instance.IsLit(Marker.Challenge) || Instance.IsLit(Marker.DailyChallenge) || Instance.IsLit(Marker.Numbers) || Instance.IsLit(Marker.SeasonChallenge)),
        new(Marker.BoxStage, UIDlgId.BoxStageAward, () => NotYet.Known),
    ];

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;
}
