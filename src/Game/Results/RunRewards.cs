namespace Tovik.Game;

/// <summary>What the run that has just ended has brought, in the order in which it is shown.</summary>
public static class RunRewards
{
    public const int Gold = (int)Enums.CurrencyType.Gold;
    public const int Experience = 7;

    /// <summary>The stage's award, half of it after a defeat; then the run's own gold, its loot and its chests.</summary>
    public static List<Reward> Of(StageInfo stage, bool isSuccess)
    {
        var run = GameInsideData.Instance;
        var times = ConfigAssetsMgr.Instance.AwardTimes(run.GetCurStageType);
        var rewards = new List<Reward>();
        foreach (var award in stage.passAward)
            if (times * (award.number / (isSuccess ? 1 : 2)) is > 0 and var number)
                rewards.Add(new(award.itemId, number, Bonus(award.itemId, number, run.KillEnemyNumber), IsPassAward: true));
        if (run.GameGold > 0)
            rewards.Add(new(Gold, run.GameGold));
        rewards.AddRange(run.GetResultPropList().Select(item => new Reward(item.itemId, item.number)));
        return rewards;
    }

    /// <summary>Each share is rounded by itself.</summary>
    private static int Bonus(int itemId, int number, int kills)
    {
        var hero = Player.Instance;
        return itemId switch
        {
            Gold => hero.GetBountyHunter_Gold(kills) + Round(hero.m_Struct.goldUp_Reault * number) + Bought(VIPLevelInfo.BattleGold),
            Experience => hero.GetBountyHunter_Exp(kills) + Bought(VIPLevelInfo.BattleExperience),
            _ => 0,
        };

        int Bought(int privilege) =>
            Round(number * VipDataMgr.Instance.GetVIPAddValue(privilege) / 100f) + Round(ShopDataMgr.Instance.GetAllMothyCardSkill(MonthInfo.BattlePerk) / 100f * number);
    }

    private static int Round(float share) => (int)MathF.Round(share);
}
