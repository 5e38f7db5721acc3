using System.Globalization;

namespace Tovik.Benchmarks;

/// <summary>What the perks of equipment and runes add to the damage of the weapon that they belong to.</summary>
internal static class WeaponPerks
{
    private const int Rounds = 6;
    private const int Common = 1;
    private const int Elite = 101;
    private const int StartsHigher = 6039;
    private const int GivesExperience = 11020;

    /// <summary>Percent at any level. What adds less among common enemies is tried among elites.</summary>
    private const int Least = 2;

    private static readonly int[] Levels = [1, WeaponSkillInfo.RedLevel - 1, WeaponSkillInfo.RedLevel];

    /// <summary>These count on his sheet, by the number in their text, and are left out.</summary>
    private static readonly Enums.EntryType[] OnSheet =
        [Enums.EntryType.AddPower, Enums.EntryType.AddHp, Enums.EntryType.AddPowerNum, Enums.EntryType.AddHpNum, Enums.EntryType.AddPower_Mix, Enums.EntryType.AddHp_Mix];

    /// <summary>Arguments: the weapons by name; without any, all. False when a perk does nothing for who wears only its piece.</summary>
    public static bool Measure(string[] names)
    {
        Console.WriteLine($"What each perk adds to its weapon's damage at the levels {string.Join(", ", Levels)}, beside those that its piece has before it");
        var idle = new List<int>();
        foreach (var (weapon, perks) in Owners().Where(owner => names.Length == 0 || names.Contains($"{owner.Weapon}")))
        {
            Console.WriteLine(weapon);
            var before = Dealt(weapon, [], Common);
            for (var i = 0; i < perks.Count; i++)
            {
                var (less, more, note) = (before, Dealt(weapon, perks[..(i + 1)], Common), "");
                before = more;
                if (Gains(less, more).Max() < Least)
                    (less, more, note) = (Dealt(weapon, perks[..i], Elite), Dealt(weapon, perks[..(i + 1)], Elite), " (among elites)");
                if (Gains(less, more).Max() < Least)
                    idle.Add(perks[i]);
                Console.WriteLine($"  {perks[i],-7}{string.Concat(Gains(less, more).Select(static gain => $"{gain,7:+0;-0} %"))}  {Text(perks[i])}{note}");
            }
        }
        idle.ForEach(static perk => Console.WriteLine($"{perk} does nothing"));
        return idle.Count == 0;
    }

    /// <summary>In percent, at each level.</summary>
    private static int[] Gains(float[] less, float[] more) => [.. more.Zip(less, static (with, without) => (int)MathF.Round((with / without - 1) * 100))];

    private static IEnumerable<(Enums.WeaponType Weapon, List<int> Perks)> Owners()
    {
        var tables = ConfigAssetsMgr.BuiltIn;
        var gear = tables._equipmentConfig.Rows.Where(row => row.tovikSkillId > 0).Select(row => (row.tovikSkillId, row.entryList));
        var runes = tables._RuneConfig.Rows.Select(row => (row.skillId, row.entryList));
        return gear.Concat(runes).GroupBy(row => (Enums.WeaponType)row.Item1)
            .Select(own => (own.Key, own.MaxBy(row => row.entryList.Count).entryList.FindAll(perk => perk != GivesExperience && !OnSheet.Contains(tables._entryConfig[perk].type))));
    }

    private static float[] Dealt(Enums.WeaponType weapon, List<int> perks, int enemy)
    {
        var higher = perks.Contains(StartsHigher) ? 1 : 0;
        var rounds = new float[Levels.Length * Rounds];
        Parallel.For(0, rounds.Length, i => rounds[i] = Armoury.Dealt(i % Rounds + 1, range =>
        {
            (range.weapon, range.level, range.enemyId) = (weapon, Math.Min(Levels[i / Rounds] + higher, WeaponSkillInfo.RedLevel), enemy);
            range.Wear(new(perks, []));
        }));
        return [.. rounds.Chunk(Rounds).Select(static level => level.Average())];
    }

    private static string Text(int perk) => ConfigAssetsMgr.BuiltIn._entryConfig[perk] is var row ? string.Format(CultureInfo.InvariantCulture, row.destribe, row.value) : "";
}
