/*
 * Holds the table of account lists to fetch from the server, and tracks for each line whether its
 * request is running, was lost or has come. FetchAll picks lines by moment and stage, the other
 * fetching methods by operation or by loss, and all of them end in the private Fetch, which keeps
 * one unfinished request per line. An answer goes through Take, which hands the body to its keeper
 * and then marks the line as come. HasCome and AreReadyForRun read only those marks.
 */
using static Tovik.Game.LoadTime;

namespace Tovik.Game;

/// <summary>What the server is asked for without a press, and what of it has come. All lists of a moment leave in one frame; none waits for another.</summary>
public sealed class Loads
{
    /// <summary>
    /// Load.Of runs the call function once while this table is built, just to read its Op, and
    /// Fetch runs it again for each request. A line written with new names its Op itself, so its
    /// function first runs when it is fetched; the secret shop thus reads Unlocking.Reached at that
    /// moment. Lines made in a Select capture their own round or type: round 2 of the foundation
    /// asks for 2 and fills 2, whatever order the answers come in.
    /// </summary>
    public static readonly IReadOnlyList<Load> All =
    [
        new(Op.GetRoleMailList, UIDlgId.Mail, Start, MailDataMgr.List, body => MailDataMgr.Instance.LoadingData(Wire.Read<MailsReply>(body))),
        Load.Of(UIMenuBar.MenuType.Shop, Start, ServerSystem.ChestList, reply => Shop.LoadingChestData(reply)),
        Load.Of(UIMenuBar.MenuType.Shop, Start, ServerSystem.ShopDailyInfoList, reply => Shop.LoadingDailyData(reply)),
        Load.Of(UIMenuBar.MenuType.Shop, Start | Menu, ServerSystem.GoldDataList, reply => Shop.LoadingShopGoldData(reply)),
        Load.Of(UIMenuBar.MenuType.Shop, Start, ServerSystem.DiamondDataList, reply => Shop.LoadingDiamondData(reply)),
        Load.Of(MenuPanel.MonthCard, Start, ServerSystem.MonthCardStatue, reply => Shop.LoadingMonthData(reply)),
        .. Enumerable.Range(1, FoundationConfig.Rounds)
            .Select(round => Load.Of(MenuPanel.Foundation, Start, () => ServerSystem.GetFoundationData_New(round), reply => Shop.LoadingFoundationData(reply, round))),
        Load.Of(UIDlgId.Task, Start, ServerSystem.AchievementData, reply => TaskDataMgr.Instance.LoadingAchievemtData(reply)),
        Load.Of(UIDlgId.Task, Start | Menu, ServerSystem.DailyTaskData, reply => TaskDataMgr.Instance.LoadingDailyTaskData(reply)),
        Load.Of(MenuPanel.NormalGift, Start, ServerSystem.NormalDailyGiftData, reply => Shop.LoadingNormalGiftData(reply)),
        Load.Of(UIDlgId.ActivityGift, Start, ServerSystem.ActivityGiftData, reply => Shop.LoadingActivityGiftData(reply)),
        Load.Of(UIDlgId.ActivityGift, Start, ServerSystem.ActivityTaskData, reply => Shop.LoadingActivityData(reply)),
        Load.Of(UIDlgId.ActivityGift, Start, ServerSystem.ActivityExchangeData, reply => Shop.LoadingActivitySecoreData(reply)),
        new(Op.GetSecrectShopData, UIMenuBar.MenuType.Shop, Start, () => ServerSystem.GetSecrectShopData(Unlocking.Reached), body => Shop.LoadingSecrectShopData(Wire.Read<SecretShopReply>(body))),
        Load.Of(UIRolePanel.RolePageType.Hero, Start, ServerSystem.GetHeroSkinData, reply => Profile.LoadingHeroData(reply), forRun: true),
        Load.Of(UIMenuBar.MenuType.Level, Start, ServerSystem.GetDailyChallengeData, reply => Profile.LoadingDailyChallengeData(reply)),
        Load.Of(UIMenuBar.MenuType.Shop, Start | Menu, ServerSystem.GetFreeBoxData, reply => OfflineDataMgr.Instance.LoadingFreeBoxData(reply.continueSeconds, reply.totalSeconds)),
        Load.Of(UIDlgId.BoxStageAward, Start, ServerSystem.GetBoxStageStarData, reply => BoxStageDataMgr.Instance.LoadingStarData(reply)),
        Load.Of(UIDlgId.BoxStageAward, OnlyAsked, ServerSystem.GetStageBoxData, reply => BoxStageDataMgr.Instance.LoadingBoxData(reply.boxStage)),
        Load.Of(UIDlgId.BoxStageAward, Start, ServerSystem.GetBoxStageListData, reply => BoxStageDataMgr.Instance.LoadingStageData(reply)),
        Load.Of(UIDlgId.SurpriseBoxDlg, Start, ServerSystem.GetSurpriseBoxData, reply => SurpriseBoxDataMgr.Instance.GetSurpriseBoxDataBack(reply)),
        Load.Of(UIDlgId.LuckyTurntableDlg, Start, ServerSystem.GetLuckyTurntableData, reply => LuckyTurntableDataMgr.Instance.GetLuckyTurntableDataBack(reply)),
        Load.Of(UIDlgId.VipDlg, Start, ServerSystem.GetVipData, reply => VipDataMgr.Instance.GetVipDataBack(reply)),
        Load.Of(UIDlgId.PaidLeaderboardDlg, Start | Menu, ServerSystem.GetPaidLeaderboardData, reply => PaidLeaderboardMgr.Instance.GetPaidLeaderboardDataBack(reply)),
        Load.Of(UIDlgId.SevenDay, Start, ServerSystem.SevenDayData, reply => SevenDayDataMgr.Instance.LoadingData_Server(reply)),
        Load.Of(UIMenuBar.MenuType.Pet, Start, ServerSystem.GetPetData, reply => PetDataMgr.Instance.LoadingPetData(reply), forRun: true),
        Load.Of(UIMenuBar.MenuType.Pet, Start, ServerSystem.GetPetTreeExpData, reply => PetDataMgr.Instance.LoadingTreeData(reply)),
        Load.Of(UIDlgId.Raffle, Start | Menu, ServerSystem.Raffle_LoadData, reply => RaffleDataMgr.Instance.LoadingData(reply)),
        Load.Of(UIDlgId.BoxStageAward, Start, ServerSystem.PetPrivilegeData, reply => BoxStageDataMgr.Instance.LoadingPrivilegeData(reply), forRun: true),
        Load.Of(UIDlgId.NewDaysGift, Start, ServerSystem.GetNewRoleDaysGiftData, reply => Shop.LoadingNewRoleGiftData(reply)),
        Load.Of(UIDlgId.InvestBank, Start, ServerSystem.GetInvestBankData, reply => InvestDataMgr.Instance.LoadingData(reply)),
        Load.Of(UIDlgId.NewRaffle, Start, ServerSystem.GetNewRaffleData, reply => RaffleDataMgr.Instance.LoadingNewRaffleData(reply)),
        Load.Of(UIDlgId.NewRaffle, Start, ServerSystem.GetNewRaffleGiftData, reply => RaffleDataMgr.Instance.LaodingNewRaffleBuyData(reply)),
        Load.Of(UIDlgId.NewRaffle, Start, () => ServerSystem.GetNewRaffleTaskData(1), reply => RaffleDataMgr.Instance.LaodingNewRaffleTaskData(reply)),
        Load.Of(UIDlgId.NewRaffle, Start, () => ServerSystem.GetNewRaffleTaskData(2), reply => RaffleDataMgr.Instance.LaodingNewRaffleTaskData(reply)),
        Load.Of(UIMenuBar.MenuType.Level, Start, ServerSystem.RoleChapterData, reply => Profile.LoadingChapterData(reply)),
        Load.Of(UIRolePanel.RolePageType.Rune, Start, ServerSystem.GetRuneData, reply => RuneDataMgr.Instance.LoadingData(reply), forRun: true),
        Load.Of(UIDlgId.CallBox, Start, ServerSystem.CallBoxShopData, reply => CallShopDataMgr.Instance.LoadingData(reply)),
        Load.Of(UIMenuBar.MenuType.Level, Start | Menu, ServerSystem.GeneralRaffleActivityData, reply => GeneralActivityControl.Instance.LoadingActivityData(reply)),
        Load.Of(UIRolePanel.RolePageType.Relics, Start, ServerSystem.RelicsListData, reply => AltarDataMgr.Instance.LoadingData(reply), forRun: true),
        Load.Of(UIDlgId.HundredRaffle, Start, ServerSystem.HundredRaffleData, reply => HundredRaffleDataMgr.Instance.LoadingData(reply)),
        Load.Of(UITipId.RoleInfo, Start, ServerSystem.GetRoleAvatarList, reply => Profile.LoadingRoleInfoData(reply)),
        Load.Of(UIDlgId.Offline, Menu, ServerSystem.OffLineShow, reply => OfflineDataMgr.Instance.LoadingData(reply)),
        Load.Of(UIDlgId.MiniGames2048Dlg, Menu, ServerSystem.Get2048Data, reply => MiniGames2048DataMgr.Instance.Get2048DataBack(reply)),
        Load.Of(UIDlgId.SeasonMode, Menu, () => ServerSystem.GetSeasonData(0), reply => SeasonDataMgr.Instance.LoadingNormalData(reply)) with { After = GameParam.UnLockChapter_SeasonRank },
        .. ((int[])[SeasonTaskInfo.Daily, SeasonTaskInfo.WholeSeason])
            .Select(type => Load.Of(UIDlgId.SeasonMode, Menu, () => ServerSystem.SeasonTaskData(type), reply => SeasonDataMgr.Instance.LoadingTaskData(reply, type)) with { After = GameParam.UnLockChapter_SeasonRank }),
    ];

    /// <summary>
    /// Nothing is taken out again, so a list that came once still counts as come while it is
    /// fetched anew or after a later request is lost. Load is a record compared by its values, but
    /// lines that share an Op stay distinct because their delegates differ.
    /// </summary>
    private readonly HashSet<Load> come = [];
    /// <summary>
    /// The latest request of each line. An ended one stays here until the next Fetch of that line
    /// replaces it.
    /// </summary>
    private readonly Dictionary<Load, Request> running = [];

    /// <summary>Their last request got no answer.</summary>
    private readonly HashSet<Load> lost = [];

    public static Loads Instance => Mirror.Of<Loads>();

    /// <summary>Whom he plays is known, and all that he brings into a run.</summary>
    public bool AreReadyForRun => All.All(load => !load.ForRun || come.Contains(load));

    /// <summary>
    /// Looked up each time an answer is filled in, so the static table holds no manager of its own.
    /// </summary>
    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    public bool HasCome(Op op) => come.Contains(Of(op));

    public void FetchAll(LoadTime when)
    {
        // The line must carry the whole flag that is asked for: Start | Menu is 3 and is fetched
        // at both moments, while Menu alone is 2 and is passed over at Start. OnlyAsked is 0 and
        // matches neither. Don't pass OnlyAsked as the moment, because HasFlag with 0 is true for
        // every line. The stage in After is tested only here; fetching by operation goes past it.
        foreach (var load in All)
            if (load.When.HasFlag(when) && Unlocking.Passed(load.After))
                Fetch(load);
    }

    /// <summary>Fetches a list, unless it is on its way.</summary>
    public Request Fetch(Op op) => Fetch(Of(op));

    /// <summary>The same after a reward of which only the list tells all. Without a main scene nobody needs it.</summary>
    public void FetchAgain(Op op)
    {
        // The handler is added to whatever request Fetch returns, which may be one already under
        // way, and it comes on top of the note that Fetch itself makes of a loss.
        if (WindowNodeControl.Instance != null)
            Fetch(op).Else(Requests.Instance.RenewWithout);
    }

    /// <summary>Fetches every list of that operation again.</summary>
    public void FetchAllAgain(Op op)
    {
        // Goes through the whole table instead of using Of, which would stop at the first line.
        // Lines with the same Op but other arguments each have a request of their own.
        foreach (var load in All)
            if (load.Op == op && WindowNodeControl.Instance != null)
                Fetch(load);
    }

    /// <summary>Asks once more for whatever got no answer.</summary>
    public void FetchLost()
    {
        // Copied and emptied before anything is sent, because a request that fails again puts its
        // line back into lost. Adding to the set during the loop over it would throw, and clearing
        // it afterwards would forget the new loss.
        Load[] again = [.. lost];
        lost.Clear();
        foreach (var load in again)
            Fetch(load);
    }

    /// <summary>Gives an answer to whoever keeps it.</summary>
    public void Take(Load load, string body)
    {
        // The mark comes after Fill, so on a first answer HasCome turns true only when the keeper
        // already has the data. A Fill that throws leaves the line unmarked.
        lost.Remove(load);
        load.Fill(body);
        come.Add(load);
    }

    /// <summary>
    /// Finds the first line with that Op, so HasCome and Fetch by operation speak for that one
    /// alone where several share it. An Op without a line throws.
    /// </summary>
    private static Load Of(Op op) => All.First(load => load.Op == op);

    /// <summary>
    /// A request that hasn't ended is handed back as it is, so two callers share one answer and can
    /// each add their own handler. Otherwise the call is built anew, with the arguments of this
    /// moment, and replaces the ended request.
    /// </summary>
    private Request Fetch(Load load) => running.GetValueOrDefault(load) is { Ended: false } same ? same
        : running[load] = Requests.Instance.Load(load.Call(), body => Take(load, body)).Else(outcome =>
        {
            // Only a failure without a refusal counts as lost. A refusal is an answer too, and
            // FetchLost won't repeat it.
            if (outcome.Refusal == null)
                lost.Add(load);
        });
}
