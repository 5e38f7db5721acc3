using static Tovik.Tables.Enums;

namespace Tovik.Game;

/// <summary>What keeps the player from a talent, and how he gets it.</summary>
public static class TalentLearning
{
    private const int LevelTooLowText = 9010025;
    private const int NotInTurnText = 9010026;
    private const int NoPointsText = 9010027;
    private const int NoGoldText = 9010028;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    public static bool IsTooDear(TalentInfo talent) => talent.HasKnownCurrency && CurrencyMgr.Instance.GetTokensById(talent.itemId) < talent.price;

    /// <summary>The text that says why he can't learn it now; null when he can.</summary>
    public static int? Obstacle(TalentInfo talent) =>
        IsTooDear(talent) ? talent.itemId == (int)CurrencyType.Talent ? NoPointsText : NoGoldText
        : Profile.curRoleLevel < talent.levelLimit ? LevelTooLowText
        : !Profile.IsLockTalent(talent.beforeId) ? NotInTurnText
        : null;

    /// <summary>The button stays free, since it serves all talents.</summary>
    public static Request Learn(TalentInfo talent) => ServerSystem.UnlockedRoleTalent(talent.index).Tell(() =>
    {
        if (talent.HasKnownCurrency)
            CurrencyMgr.Instance.SpendTokens(talent.itemId, talent.price, "UnlockedTalentPay");
        Profile.AddTalent(talent.index);
        foreach (var task in talent.TaskEvents)
            TaskRecordControl.Instance.TaskStatistics(task, 1);
        TAStatisticsControl.Instance.DoStatistics_TalentLevelUp(talent.index.ToString());
        TalentGuide.TalentLearned();
    }).Awaited();
}
