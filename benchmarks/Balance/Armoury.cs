namespace Tovik.Benchmarks;

/// <summary>What each weapon deals at each level, alone in the hands of the average player, among enemies that keep coming.</summary>
internal static class Armoury
{
    private const float Frame = 1 / 30f;
    private const float Seconds = 120;

    /// <summary>Arguments: the weapons by name; without any, all.</summary>
    public static void Measure(string[] names)
    {
        Console.WriteLine("Damage a second at the levels 1 to 6, and what the last form gains");
        foreach (var weapon in names.Length > 0 ? names.Select(Enum.Parse<Enums.WeaponType>) : Enum.GetValues<Enums.WeaponType>())
        {
            var dealt = Enumerable.Range(1, WeaponSkillInfo.RedLevel).Select(level => Dealt(weapon, level)).ToList();
            Console.WriteLine($"{weapon,-16}{string.Concat(dealt.Select(damage => $"{damage,7:0}"))}{(dealt[^1] / dealt[^2] - 1) * 100,7:+0;-0} %");
        }
    }

    private static float Dealt(Enums.WeaponType weapon, int level)
    {
        using var world = new World();
        world.Load("ShootingRange");
        world.Tick(Frame);
        var range = world.Scene.Components().OfType<ShootingRange>().Single();
        (range.weapon, range.level, range.enemies, range.toughness) = (weapon, level, 60, 8);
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
