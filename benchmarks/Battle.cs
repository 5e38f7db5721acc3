using System.Diagnostics;
using Tovik.Game.Battle;
using Tovik.Game.Weapons;
using Tovik.Runtime;
using Tovik.Tables;
using Tovik.Tables.Skills;

namespace Tovik.Benchmarks;

/// <summary>What a frame of a late battle costs: a horde, and six weapons in their last form that fire without pause.</summary>
internal static class Battle
{
    private const float Frame = 1 / 60f;
    private const int Enemies = 500;

    /// <summary>Shots a second of each weapon.</summary>
    private const int Rate = 50;

    private static readonly Enums.WeaponType[] Weapons =
        [Enums.WeaponType.GunOrigin, Enums.WeaponType.Gun, Enums.WeaponType.Kunai, Enums.WeaponType.Rocket, Enums.WeaponType.Bow, Enums.WeaponType.Cross];

    public static void Measure(Report report)
    {
        using var world = new World();
        world.Load("ShootingRange");
        world.Tick(Frame);
        var range = world.Scene.Components().OfType<ShootingRange>().Single();
        // They must last, or there is no horde.
        (range.enemies, range.toughness) = (Enemies, 1000);
        Live(world, 10);
        Arm();
        Live(world, 10);
        var times = new double[600];
        var bytes = new long[times.Length];
        for (var i = 0; i < times.Length; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            world.Tick(Frame);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(times);
        Array.Sort(bytes);
        report.AtMost($"A frame of {Enemies} enemies and {Weapons.Length * Rate} shots a second", times[times.Length / 2], 2, "ms");
        report.AtMost("Memory that it leaves behind", bytes[bytes.Length / 2], 0, "bytes");
    }

    private static void Live(World world, float seconds)
    {
        for (var time = 0f; time < seconds; time += Frame)
            world.Tick(Frame);
    }

    /// <summary>Takes up the weapons with rows of their own, in which nothing slows them.</summary>
    private static void Arm()
    {
        var levels = WeaponSkillManager.Instance;
        levels.Loading();
        WeaponSys.Instance.InitData();
        var table = new WeaponSkillConfig { lists = [.. Weapons.Select(weapon => levels.GetCurWeaponInfo(weapon, 6))] };
        foreach (var row in table.lists)
        {
            // Some fire one after another, some all at once.
            var isFan = row.type is Enums.WeaponType.Bow or Enums.WeaponType.Cross;
            (row.num, row.cd, row.limitCd) = (row.type == Enums.WeaponType.Bow ? Rate / 2 : Rate, isFan ? 1 : 0.02f, 0.01f);
        }
        levels.config = table;
        foreach (var launcher in Player.Instance.Node.FindAll<VolleyLauncher>())
            launcher.fireCombooInterval = 1f / Rate;
        foreach (var weapon in Weapons)
            TovikOptionsMgr.Instance.ChooseTovikOption((int)weapon);
    }
}
