namespace Tovik.Benchmarks;

/// <summary>What a frame of a late battle costs: a horde, and six weapons in their last form that fire without pause, and a pet.</summary>
internal static class Battle
{
    private const float Frame = 1 / 60f;
    private const int Enemies = 500;

    /// <summary>Shots a second of each weapon.</summary>
    private const int Rate = 50;

    /// <summary>The one whose attack touches most enemies.</summary>
    private const int Pet = 20711;

    private static readonly Enums.WeaponType[] Straight =
        [Enums.WeaponType.GunOrigin, Enums.WeaponType.Gun, Enums.WeaponType.Kunai, Enums.WeaponType.Rocket, Enums.WeaponType.Bow, Enums.WeaponType.Cross];

    private static readonly Enums.WeaponType[] Mixed =
    [
        Enums.WeaponType.GunOrigin, Enums.WeaponType.Rocket, Enums.WeaponType.Boomerang, Enums.WeaponType.FootBall, Enums.WeaponType.Thunder,
        Enums.WeaponType.BurstSeed,
    ];

    private enum Perks { None, All, AllAndRunes }

    public static void Measure(Report report)
    {
        var times = Turns.Best(() => Time([]), () => Time(Straight), () => Time(Mixed), () => Time(Mixed, Perks.All), () => Time(Mixed, Perks.AllAndRunes));
        report.Note($"A battle of {Enemies} enemies without weapons", $"{times[0].Milliseconds,9:0.00} ms");
        Compare("straight shots", times[1], 3);
        Compare("shots of all kinds", times[2], 4);
        report.AtMost("All perks and passive relics make that battle", times[3].Milliseconds / times[2].Milliseconds, 2, "times as dear");
        report.AtMost("Memory that it leaves behind", times[3].Bytes, 0, "bytes");
        // Runes multiply the shots themselves, so theirs is another battle.
        report.Note("With all runes as well", $"{times[4].Milliseconds,9:0.00} ms");
        report.AtMost("Memory that it leaves behind", times[4].Bytes, 0, "bytes");

        void Compare(string kind, (double Milliseconds, long Bytes) time, double limit)
        {
            report.AtMost($"With {Mixed.Length * Rate} {kind} a second", time.Milliseconds / times[0].Milliseconds, limit, "times");
            report.AtMost("Memory that it leaves behind", time.Bytes, 0, "bytes");
        }
    }

    private static (double Milliseconds, long Bytes) Time(Enums.WeaponType[] weapons, Perks perks = Perks.None)
    {
        using var world = new World();
        world.Load("ShootingRange");
        world.Tick(Frame);
        var range = world.Scene.Components().OfType<ShootingRange>().Single();
        if (perks != Perks.None)
            range.Node.Find<RelicRange>()!.Wear(RelicId.Passive);
        // They must last, or there is no horde.
        (range.enemies, range.toughness) = (Enemies, 10_000_000);
        for (var time = 0f; time < 10; time += Frame)
            world.Tick(Frame);
        if (perks != Perks.None)
            range.Node.Find<PerkRack>()!.WearAll(perks == Perks.AllAndRunes);
        // The roll is still made; if it could succeed, there would be no horde either.
        Player.Instance.m_Struct.seckill = 0;
        Arm(weapons);
        if (weapons.Length > 0)
            PetBehaviour.Instance!.Come(Player.Instance.Node, ConfigAssetsMgr.Instance._petConfig[Pet], 100);
        return Frames.Time(world, 10);
    }

    /// <summary>Takes up the weapons with rows of their own, in which nothing slows them.</summary>
    private static void Arm(Enums.WeaponType[] weapons)
    {
        var levels = WeaponSkillManager.Instance;
        levels.Loading();
        WeaponSys.Instance.InitData();
        var table = new WeaponSkillConfig { lists = [.. weapons.Select(weapon => levels.GetCurWeaponInfo(weapon, 6))] };
        foreach (var row in table.lists)
        {
            // Some fire one after another, some all at once.
            var isFan = row.type is Enums.WeaponType.Bow or Enums.WeaponType.Cross;
            (row.num, row.cd, row.limitCd) = (row.type == Enums.WeaponType.Bow ? Rate / 2 : Rate, isFan ? 1 : 0.02f, 0.01f);
        }
        // A perk raises this one by itself.
        table.lists.AddRange(levels.config.lists.Where(row => row.type == Enums.WeaponType.AbyssStaff));
        levels.config = table;
        foreach (var launcher in Player.Instance.Node.FindAll<VolleyLauncher>())
            launcher.fireCombooInterval = 1f / Rate;
        foreach (var weapon in weapons)
            TovikOptionsMgr.Instance.ChooseTovikOption((int)weapon);
    }
}
