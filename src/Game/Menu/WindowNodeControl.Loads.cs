namespace Tovik.Game;

// What the server is asked for without a press. All lists of a table leave in one frame; none waits for another.
public sealed partial class WindowNodeControl
{
    /// <summary>When the scene starts: what the login doesn't tell.</summary>
    private static readonly Action[] StartLoads =
    [
        NotYet.Sent(Op.GetRoleMailList),
        NotYet.Sent(Op.ChestList),
        NotYet.Sent(Op.ShopDailyInfoList),
        NotYet.Sent(Op.MonthCardStatue),
        NotYet.Sent(Op.GetFoundationData_New),
        NotYet.Sent(Op.AchievementData),
        NotYet.Sent(Op.DailyTaskData),
        NotYet.Sent(Op.NormalDailyGiftData),
        NotYet.Sent(Op.ActivityGiftData),
        NotYet.Sent(Op.ActivityTaskData),
        NotYet.Sent(Op.ActivityExchangeData),
        NotYet.Sent(Op.GetSecrectShopData),
        () => ServerSystem.GetHeroSkinData().Load(Profile.LoadingHeroData),
        () => ServerSystem.GetDailyChallengeData().Load(Profile.LoadingDailyChallengeData),
        NotYet.Sent(Op.GetFreeBoxData),
        NotYet.Sent(Op.GetBoxStageStarData),
        NotYet.Sent(Op.GetBoxStageListData),
        NotYet.Sent(Op.GetSurpriseBoxData),
        NotYet.Sent(Op.GetLuckyTurntableData),
        NotYet.Sent(Op.GetVipData),
        NotYet.Sent(Op.GetPaidLeaderboardData),
        NotYet.Sent(Op.SevenDayData),
        NotYet.Sent(Op.GetPetData),
        NotYet.Sent(Op.GetPetTreeExpData),
        NotYet.Sent(Op.Raffle_LoadData),
        NotYet.Sent(Op.PetPrivilegeData),
        NotYet.Sent(Op.GetNewRoleDaysGiftData),
        NotYet.Sent(Op.GetInvestBankData),
        NotYet.Sent(Op.GetNewRaffleData),
        NotYet.Sent(Op.GetNewRaffleGiftData),
        NotYet.Sent(Op.GetNewRaffleTaskData),
        () => ServerSystem.RoleChapterData().Load(Profile.LoadingChapterData),
        () => Instance!.LoadRunes(),
        NotYet.Sent(Op.CallBoxShopData),
        NotYet.Sent(Op.GeneralRaffleActivityData),
        () => AltarRequests.Load(),
        NotYet.Sent(Op.HundredRaffleData),
        () => ServerSystem.GetRoleAvatarList().Load(Profile.LoadingRoleInfoData),
        () => Instance!.RefreshState([1, 2, 3, 4, 5, 6, 7]),
    ];

    /// <summary>Each time that the menu is shown: what may have changed during a run.</summary>
    private static readonly Action[] MenuLoads =
    [
        NotYet.Sent(Op.GeneralRaffleActivityData),
        () => Instance!.RefreshState([1, 2, 3, 4, 5, 6, 7, 8, 9]),
        NotYet.Sent(Op.OffLineShow),
        NotYet.Sent(Op.GetFreeBoxData),
        NotYet.Sent(Op.GetSeasonData),
        NotYet.Sent(Op.Get2048Data),
    ];

    /// <summary>Sets the stamina to what the server has, and has the markers looked at again.</summary>
    public Request RefreshState(IEnumerable<int> modules) => ServerSystem.RedPointCheck(modules).Load(state =>
    {
        PowMgr.Instance.CheckServerPowerInfo(state.strength, state.strengthSeconds, state.maxStrength);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    });

    /// <summary>Also after a new login: the account may have been played elsewhere meanwhile.</summary>
    internal void LoadLists() => Send(StartLoads);

    internal void LoadForMenu() => Send(MenuLoads);

    private static void Send(Action[] loads)
    {
        foreach (var load in loads)
            load.Raise();
    }
}
