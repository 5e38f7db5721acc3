namespace Tovik.Server;

/// <summary>
/// A run is played in the game, so its result is the one thing taken from a request: up to what a very good run of that stage
/// could bring. What is above is cut, not refused: a player never loses a whole run to it.
/// </summary>
/// <param name="time">The seconds that it can have lasted.</param>
public sealed class RunLimits(ConfigTables tables, RunInfo claimed, int time = int.MaxValue)
{
    /// <summary>The run's clock stands still against bosses, and the last wave has them.</summary>
    private const int SecondsAfterLastWave = 60;

    private const int KillsASecond = 60;

    /// <summary>Weapons' levels that he begins with or can buy; after that nobody rises faster, whatever a level brings.</summary>
    private const int FirstLevels = 7;
    private const int SecondsForLevel = 2;

    /// <summary>Some split, and each part counts. Who takes up a run again meets them once more.</summary>
    private const int PartsOfBoss = 50;

    private const int GoldMaxTimes = 5;
    private const int ForThousandKills = 100;

    /// <summary>A relic pays for critical kills, and a pet finds coins.</summary>
    private const int GoldForKill = 3;

    /// <summary>Eight chests of the wheel.</summary>
    private const int ChestGold = 3200;

    private const int MostBags = 20;
    private const int DeepestBox = 8;
    private static readonly int[] Bags = [2001, 2002];

    private readonly List<string> cuts = [];

    private readonly StageInfo stage = tables.StagesOf(ModeOf(claimed))[claimed.stageId];

    /// <summary>The most of each item that is in one bag.</summary>
    private readonly Dictionary<int, int> loot = [];

    /// <summary>The seconds that any run can last.</summary>
    public static int LongestRun(ConfigTables tables) => (int)tables._waveEnemyConfig.Rows.Max(wave => wave.startRunTime) + SecondsAfterLastWave;

    /// <summary>What was cut, for the log; empty after an honest run.</summary>
    public string Cuts => string.Join(", ", cuts);

    /// <summary>The run that counts, with each item once, and the seconds that it has taken.</summary>
    public (RunInfo Run, int Seconds) Cut()
    {
        var waves = tables._waveEnemyConfig.WavesOf(stage);
        // Nobody wins before the last wave comes.
        var whole = (int)waves[^1].startRunTime;
        var isWon = claimed.IsPassed && time >= whole;
        if (isWon != claimed.IsPassed)
            cuts.Add($"a victory after {time} seconds");
        var seconds = Least("seconds", claimed.fightSecond, Math.Min(whole + SecondsAfterLastWave, time));
        var kills = Least("kills", claimed.killCount, seconds * KillsASecond);
        var taken = isWon ? Math.Max(seconds, whole) : seconds;
        var run = claimed with
        {
            isPass = isWon ? 1 : 0,
            fightSecond = seconds,
            killCount = kills,
            killBossCount = Least("bosses", claimed.killBossCount, PartsOfBoss * waves.Where(wave => wave.HasBosses && wave.startRunTime <= taken).Sum(wave => wave.specialEnemyNumList.Sum())),
            maxWave = Least("as last wave", claimed.maxWave, stage.endWaveId),
            qiDaoCnt = Level(claimed.qiDaoCnt),
            fuShiCnt = Level(claimed.fuShiCnt),
            yinBiShouCnt = Level(claimed.yinBiShouCnt),
            useSkill = Cut(claimed.useSkill, taken),
            items = Cut(claimed.items, kills, isWon, Math.Min(1, (double)taken / whole)),
        };
        return (run, taken);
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

    /// <summary>As many options as there was time to choose.</summary>
    private Dictionary<int, int> Cut(Dictionary<int, int> options, int seconds)
    {
        var (gifts, picks) = claimed.fightType == RunInfo.Daily ? (tables._entryConfig[EntryInfo.RedWeapons].value, tables._entryConfig[EntryInfo.TwoPicks].value) : (0, 1);
        var levels = FirstLevels + gifts * WeaponSkillInfo.RedLevel + (long)picks * seconds / SecondsForLevel;
        var kept = options.Where(option => (levels -= Math.Max(0, option.Value)) >= 0).ToDictionary();
        if (kept.Count < options.Count)
            cuts.Add($"{options.Count - kept.Count} options");
        return kept;
    }

    /// <param name="share">How much of the whole way he has come.</param>
    private List<Item> Cut(List<Item> items, int kills, bool isWon, double share)
    {
        foreach (var bag in Bags)
            Unpack(bag, DeepestBox);
        var kinds = items.Where(item => item.num > 0).GroupBy(item => item.id, item => (long)item.num).ToList();
        // First, since a forged list has no end.
        if (kinds.RemoveAll(same => !CanBring(same.Key)) is > 0 and var dropped)
            cuts.Add($"{dropped} items that no run brings");
        return kinds.ConvertAll(same => new Item(same.Key, Least($"of item {same.Key}", same.Sum(), Most(same.Key, kills, isWon, share))));
    }

    private bool CanBring(int id) => id == Ledger.Gold || Items.KindOf(id) == ItemKind.Experience || loot.ContainsKey(id) || stage.passAward.Exists(item => item.itemId == id);

    private long Most(int id, int kills, bool isWon, double share)
    {
        var award = tables.AwardTimes(ModeOf(claimed)) * stage.passAward.Where(item => item.itemId == id).Sum(item => (long)item.number) / (isWon ? 1 : 2);
        var bounty = kills / 1000L * ForThousandKills;
        if (id == Ledger.Gold)
        {
            var found = (long)GoldForKill * kills + (long)(share * (GoldMaxTimes * stage.goldMax + ChestGold));
            return Raised(award, tables._entryConfig[EntryInfo.VictoryGold].value, VIPLevelInfo.BattleGold) + bounty + found;
        }
        return Items.KindOf(id) == ItemKind.Experience ? Raised(award, 0, VIPLevelInfo.BattleExperience) + bounty : award + (long)Math.Ceiling(share * MostBags) * loot.GetValueOrDefault(id);
    }

    /// <summary>With the highest bonus that there is, each rounded by itself: when a kept result comes, his own card may have ended.</summary>
    private long Raised(long award, int byHeroes, int privilege)
    {
        var byLevel = tables.vipLevelConfig.Keys.Max(level => tables.vipLevelConfig.Privilege(level, privilege));
        var byCards = tables._monthConfig.Rows.SelectMany(card => card.awardList).Where(perk => perk.itemId == MonthInfo.BattlePerk).Sum(perk => perk.number);
        return award + new[] { byHeroes, byLevel, byCards }.Sum(percent => (award * percent + 99) / 100);
    }

    private void Unpack(int row, int depth)
    {
        foreach (var item in (depth == 0 ? [] : tables._probabilityConfig.GetInfo(row)?.content.itemList ?? []).Where(item => item.weight > 0))
            if (tables._itemConfig.GetInfo(item.itemId)?.useType == Enums.UseType.Employ)
                Unpack(item.itemId, depth - 1);
            else
                loot[item.itemId] = Math.Max(loot.GetValueOrDefault(item.itemId), item.number);
    }
}
