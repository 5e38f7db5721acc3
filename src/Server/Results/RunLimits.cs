namespace Tovik.Server;

/// <summary>
/// A run is played in the game, so its result is the one thing taken from a request: up to what a very good run of that stage
/// could bring. What is above is cut, not refused: a player never loses a whole run to it.
/// </summary>
public sealed class RunLimits(ConfigTables tables, RunInfo claimed)
{
    /// <summary>The run's clock stands still against bosses, and the last wave has them.</summary>
    private const int SecondsAfterLastWave = 60;

    private const int KillsASecond = 40;

    /// <summary>Some split, and each part counts. Who takes up a run again meets them once more.</summary>
    private const int PartsOfBoss = 50;

    /// <summary>Perks and bonuses raise the award's gold and experience.</summary>
    private const int BonusTimes = 3;
    private const int GoldMaxTimes = 5;
    private const int ForThousandKills = 100;

    /// <summary>Eight chests of the wheel.</summary>
    private const int ChestGold = 3200;

    private const int MostBags = 20;
    private const int DeepestBox = 8;
    private static readonly int[] Bags = [2001, 2002];

    private readonly List<string> cuts = [];

    private readonly StageInfo stage = tables.StagesOf(ModeOf(claimed))[claimed.stageId];

    /// <summary>What was cut, for the log; empty after an honest run.</summary>
    public string Cuts => string.Join(", ", cuts);

    /// <summary>The run that counts, with each item once.</summary>
    public RunInfo Cut()
    {
        var waves = tables._waveEnemyConfig.WavesOf(stage);
        var seconds = Least("seconds", claimed.fightSecond, (int)waves[^1].startRunTime + SecondsAfterLastWave);
        var kills = Least("kills", claimed.killCount, seconds * KillsASecond);
        return claimed with
        {
            fightSecond = seconds,
            killCount = kills,
            killBossCount = Least("bosses", claimed.killBossCount, PartsOfBoss * waves.Where(wave => wave.HasBosses).Sum(wave => wave.specialEnemyNumList.Sum())),
            maxWave = Least("as last wave", claimed.maxWave, stage.endWaveId),
            qiDaoCnt = Level(claimed.qiDaoCnt),
            fuShiCnt = Level(claimed.fuShiCnt),
            yinBiShouCnt = Level(claimed.yinBiShouCnt),
            items =
            [
                .. claimed.items
                    .Where(item => item.num > 0)
                    .GroupBy(item => item.id, item => (long)item.num)
                    .Select(same => new Item(same.Key, Least($"of item {same.Key}", same.Sum(), Most(same.Key, kills)))),
            ],
        };
    }

    private static Enums.StageType ModeOf(RunInfo run) => run.fightType switch
    {
        RunInfo.Daily => Enums.StageType.DailyChallenge,
        RunInfo.Box => Enums.StageType.BoxStage,
        RunInfo.Challenge => Enums.StageType.Challenge_One,
        _ => Enums.StageType.Normal,
    };

    private int Level(int level) => Least("as a weapon's level", level, WeaponSkillInfo.RedLevel);

    private int Least(string what, long number, long most)
    {
        if (number > most)
            cuts.Add($"{number} {what} to {most}");
        return Balances.Add(0, Math.Min(number, most));
    }

    private long Most(int id, int kills)
    {
        var award = tables.AwardTimes(ModeOf(claimed)) * stage.passAward.Where(item => item.itemId == id).Sum(item => (long)item.number);
        var earned = BonusTimes * award + kills / 1000L * ForThousandKills;
        if (id == Ledger.Gold)
            return earned + GoldMaxTimes * stage.goldMax + ChestGold;
        return Items.KindOf(id) == ItemKind.Experience ? earned : award + MostBags * Bags.Max(bag => MostOfOneRoll(bag, id, DeepestBox));
    }

    private long MostOfOneRoll(int row, int id, int depth) => (depth == 0 ? [] : tables._probabilityConfig.GetInfo(row)?.content.itemList ?? [])
        .Where(item => item.weight > 0)
        .Select(item => tables._itemConfig.GetInfo(item.itemId)?.useType == Enums.UseType.Employ ? MostOfOneRoll(item.itemId, id, depth - 1) : item.itemId == id ? item.number : 0)
        .DefaultIfEmpty()
        .Max();
}
