/*
 * Compares the screens that exist with the config tables and with the ids that the game's source
 * leads to. Look goes from a screen to its tables and names the empty ones, Missing goes from the
 * ids in the source to the screens, and Unreached goes the other way. The three share no changing
 * state and can run in any order. Each returns a lazy sequence, so tables, set and source are read
 * when the caller enumerates it. UIMenuBar.MenuType ids take part in Look alone; the other two
 * handle UIDlgId, UITipId and MenuPanel.
 */
namespace Tovik.Bake.Check;

/// <summary>A screen that is there is led to, marked and fetched, and its tables have rows.</summary>
public static class ScreenRules
{
    /// <summary>
    /// Ties a screen to the tables that have to be filled for it. The lambdas pick them from the
    /// ConfigTables given to Look, so this static list holds no rows itself. Boxed enums are equal
    /// only if both type and value agree, so ids of different enums with the same number don't
    /// clash. A screen outside the given set is skipped, and one without an entry here is not
    /// checked for rows. With Shop present and only t._goldBuyConfig empty, Look yields one pair,
    /// for Shop and that table.
    /// </summary>
    private static readonly (Enum Screen, Func<ConfigTables, AbstractConfig[]> Tables)[] Read =
    [
        (UIMenuBar.MenuType.Pet, t => [t._petConfig, t._petSkillConfig, t._petLevelConfig, t._PetAtkSkillConfig, t._TreeConfig]),
        (UIMenuBar.MenuType.Shop, t => [t._shopDailyConfig, t._goldBuyConfig]),
        (MenuPanel.MonthCard, t => [t._monthConfig]),
        (MenuPanel.Foundation, t => [t._foundationConfig]),
        (MenuPanel.NormalGift, t => [t._giftConfig]),
        (UIDlgId.ChapterGift, t => [t._stageGiftConfig]),
        (UIDlgId.PiggBank, t => [t._piggyBankConfig]),
        (UIDlgId.TimeGift, t => [t._timeGiftConfig]),
        (UIDlgId.NewDaysGift, t => [t._DaysGiftConfig]),
        (UIDlgId.InvestBank, t => [t._InvestConfig]),
        (UIDlgId.LoopPass, t => [t._PassConfig, t._PassPayConfig]),
        (UIDlgId.VipDlg, t => [t.vipLevelConfig]),
        (UIDlgId.ActivityGift, t => [t._activityGiftConfig, t._activityExchangeConfig, t._ActivationConfig]),
        (UIDlgId.SevenDay, t => [t._sevenRewardConfig, t._sevenTaskConfig, t._SevenTargetConfig, t._SevenNewPayConfig, t._SevenNewRewardConfig, t._SevenNewTargetConfig, t._SevenNewTaskConfig]),
        (UIDlgId.Offline, t => [t._offlineConfig]),
        (UIDlgId.LuckyTurntableDlg, t => [t._turntableConfig]),
        (UIDlgId.Raffle, t => [t._RaffleConfig]),
        (UIDlgId.NewRaffle, t => [t._NewRaffleConfig, t._NewRaffleTaskConfig]),
        (UIDlgId.GeneralRaffle, t => [t._GeneralRaffleConfig, t._GeneralRaffleRewardConfig, t._GeneralRaffleShopConfig, t._GeneralRaffleTaskConfig]),
        (UIDlgId.HundredRaffle, t => [t._HundredRaffleConfig, t._HundredRewardConfig]),
        (UIDlgId.CallBox, t => [t._CallBoxConfig, t._CallShopConfig, t._CallVipConfig]),
        (UIDlgId.SurpriseBoxDlg, t => [t._surprisedBoxConfig, t._openRewardConfig]),
        (UIDlgId.BoxStageAward, t => [t._petBoxConfig, t._PetPrivilegeConfig, t._boxStageRewardConfig]),
        (UIDlgId.PaidLeaderboardDlg, t => [t.payRankingConfig]),
        (UIDlgId.SeasonMode, t => [t._SeasonTaskConfig, t._SeasonShopConfig, t._SeasonRoundRewardConfig, t._SeasonRewardConfig, t._SeasonBoxConfig]),
        (UIDlgId.MiniGames2048Dlg, t => [t._MergeConfig, t._MergeShopConfig]),
    ];

    /// <summary>Nothing opens it by itself: it lies ready for whoever offers the speed for a video.</summary>
    private const UITipId Ready = UITipId.AddSpeed;

    /// <summary>The tables that each of these screens lacks.</summary>
    public static IEnumerable<(Enum Screen, string Lacks)> Look(ConfigTables tables, IReadOnlySet<Enum> screens) => Read.Where(read => screens.Contains(read.Screen))
        .SelectMany(read => read.Tables(tables).Where(table => table.IsEmpty), (read, table) => (read.Screen, $"{table.Name} has no rows"));

    /// <summary>Ids to which the game leads without a screen.</summary>
    public static IEnumerable<Enum> Missing(IReadOnlySet<Enum> screens, Source source) =>
        Enum.GetValues<UIDlgId>().Cast<Enum>().Concat(Enum.GetValues<UITipId>().Cast<Enum>()).Concat(Enum.GetValues<MenuPanel>().Cast<Enum>())
            .Where(id => source.LeadsTo(id) && !screens.Contains(id));

    /// <summary>Those of them that no code opens.</summary>
    public static IEnumerable<(Enum Screen, string Lacks)> Unreached(IReadOnlySet<Enum> screens, Source source) =>
        screens.Where(screen => screen is UIDlgId or UITipId and not Ready or MenuPanel && !source.LeadsTo(screen)).Select(screen => (screen, "nothing leads to this screen"));
}
