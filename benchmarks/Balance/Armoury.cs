namespace Tovik.Benchmarks;

/// <summary>What each weapon deals at each level, alone in the hands of the average player, among enemies that keep coming.</summary>
internal static class Armoury
{
    private const float Frame = 1 / 30f;
    private const float Seconds = 60;
    private const int Rounds = 6;

    /// <summary>The strongest of all weapons against the weakest, at the same level.</summary>
    private const float Widest = 3;

    private const Enums.WeaponType Knife = Enums.WeaponType.GunOrigin;

    /// <summary>Arguments: the weapons by name; without any, all. False when a weapon that he is given makes him weaker.</summary>
    public static bool Measure(string[] names)
    {
        Console.WriteLine("Damage a second at the levels 1 to 6, and what the last form gains");
        var dealt = new SortedList<Enums.WeaponType, float[]>();
        foreach (var weapon in names.Length > 0 ? names.Select(Enum.Parse<Enums.WeaponType>) : Enum.GetValues<Enums.WeaponType>())
        {
            var levels = dealt[weapon] = Levels(weapon);
            Console.WriteLine($"{weapon,-16}{string.Concat(levels.Select(damage => $"{damage,7:0}"))}{(levels[^1] / levels[^2] - 1) * 100,7:+0;-0} %");
        }
        var faults = Enumerable.Range(0, WeaponSkillInfo.RedLevel).SelectMany(level => Faults(dealt.ToDictionary(row => row.Key, row => row.Value[level]), level + 1)).ToList();
        faults.ForEach(Console.WriteLine);
        return faults.Count == 0;
    }

    /// <summary>The weapons of the stage chests, as they come.</summary>
    private static IEnumerable<Enums.WeaponType> Given()
    {
        var tables = ConfigAssetsMgr.BuiltIn;
        return tables._stageRewardConfig.Rows
            .SelectMany(chest => chest.passAward)
            .Select(award => (Enums.WeaponType)(tables._equipmentConfig.GetInfo(award.itemId)?.tovikSkillId ?? 0))
            .Where(weapon => weapon != 0)
            .Distinct();
    }

    private static IEnumerable<string> Faults(Dictionary<Enums.WeaponType, float> dealt, int level)
    {
        Enums.WeaponType[] given = [Knife, .. Given()];
        var pairs = given.Zip(given.Skip(1)).Concat(ConfigAssetsMgr.BuiltIn._weaponSkillConfig.Worn.Except(given).Select(weapon => (Knife, weapon)));
        foreach (var (before, next) in pairs)
            if (dealt.TryGetValue(before, out var old) && dealt.TryGetValue(next, out var fresh) && fresh < old)
                yield return $"At level {level} {next} deals less than {before}";
        var (weakest, strongest) = (dealt.MinBy(row => row.Value), dealt.MaxBy(row => row.Value));
        if (strongest.Value > weakest.Value * Widest)
            yield return $"At level {level} {strongest.Key} deals {strongest.Value / weakest.Value:0.0} times as much as {weakest.Key}";
    }

    private static float[] Levels(Enums.WeaponType weapon)
    {
        var rounds = new float[WeaponSkillInfo.RedLevel * Rounds];
        Parallel.For(0, rounds.Length, i => rounds[i] = Dealt(i % Rounds + 1, range => (range.weapon, range.level) = (weapon, i / Rounds + 1)));
        return [.. rounds.Chunk(Rounds).Select(level => level.Average())];
    }

    /// <summary>Damage a second on the shooting range.</summary>
    internal static float Dealt(int seed, Action<ShootingRange> arm)
    {
        using var world = new World((ulong)seed);
        world.Load("ShootingRange");
        world.Tick(Frame);
        var range = world.Scene.Components().OfType<ShootingRange>().Single();
        (range.enemies, range.toughness) = (60, 8);
        arm(range);
        // A bomb from a crate would count as his.
        SupplyBoxSpawner.Instance.Enabled = false;
        var player = new AveragePlayer(world);
        for (var time = 0f; time < Seconds; time += Frame)
        {
            world.Tick(Frame);
            player.Act();
        }
        return GameInsideData.Instance.GetDamageStatisticsNum / Seconds;
    }
}
