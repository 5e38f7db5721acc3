using System.Globalization;

namespace Tovik.Benchmarks;

/// <summary>What the perks of equipment and runes add to the damage of the weapon that they belong to.</summary>
internal static class WeaponPerks
{
    private const int Rounds = 6;
    private static readonly int[] Levels = [1, WeaponSkillInfo.RedLevel - 1, WeaponSkillInfo.RedLevel];

    /// <summary>Arguments: the weapons by name; without any, all.</summary>
    public static void Measure(string[] names)
    {
        Console.WriteLine($"What each perk adds to its weapon's damage at the levels {string.Join(", ", Levels)}");
        foreach (var (weapon, perks) in Owners().Where(owner => names.Length == 0 || names.Contains($"{owner.Weapon}")))
        {
            Console.WriteLine(weapon);
            var plain = Dealt(weapon, []);
            foreach (var perk in perks)
                Console.WriteLine($"  {perk,-7}{string.Concat(Dealt(weapon, [perk]).Zip(plain, static (with, without) => $"{(with / without - 1) * 100,7:+0;-0} %"))}  {Text(perk)}");
        }
    }

    private static IEnumerable<(Enums.WeaponType Weapon, List<int> Perks)> Owners()
    {
        var tables = ConfigAssetsMgr.BuiltIn;
        var gear = tables._equipmentConfig.Rows.Where(row => row.tovikSkillId > 0).Select(row => (row.tovikSkillId, row.entryList));
        var runes = tables._RuneConfig.Rows.Select(row => (row.skillId, row.entryList));
        return gear.Concat(runes).GroupBy(row => (Enums.WeaponType)row.Item1).Select(own => (own.Key, own.MaxBy(row => row.entryList.Count).entryList));
    }

    private static float[] Dealt(Enums.WeaponType weapon, int[] perks)
    {
        var rounds = new float[Levels.Length * Rounds];
        Parallel.For(0, rounds.Length, i => rounds[i] = Armoury.Dealt(i % Rounds + 1, range =>
        {
            (range.weapon, range.level) = (weapon, Levels[i / Rounds]);
            range.Wear(new(perks, []));
        }));
        return [.. rounds.Chunk(Rounds).Select(static level => level.Average())];
    }

    private static string Text(int perk) => ConfigAssetsMgr.BuiltIn._entryConfig[perk] is var row ? string.Format(CultureInfo.InvariantCulture, row.destribe, row.value) : "";
}
