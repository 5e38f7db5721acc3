using System.Numerics;

namespace Tovik.Benchmarks;

/// <summary>What a frame costs in which enemies of all kinds walk, make room for each other, and hunt the hero.</summary>
internal static class Horde
{
    private static readonly string[] Kinds = ["Zombie", "Bat", "Pumpkin", "Spider", "Rat", "Wolf", "Scorpion", "GhostDasher"];

    public static void Measure(Report report)
    {
        // The first round is slower: the machine code is still being improved.
        Time(500);
        foreach (var count in (int[])[100, 500, 1000, 2000])
        {
            var (milliseconds, bytes) = Time(count);
            report.Note($"A frame of {count} enemies", $"{milliseconds,9:0.00} ms");
            if (count == 500)
                report.AtMost("Memory that it leaves behind", bytes, 0, "bytes");
        }
    }

    /// <summary>Puts so many enemies around the middle of the field.</summary>
    public static void Surround(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var (x, z) = MathF.SinCos(Rand.Float(0, MathF.Tau));
            Spawn(Kinds[i % Kinds.Length], new Vector3(x, 0, z) * Rand.Float(10, 60));
        }
    }

    private static (double Milliseconds, long Bytes) Time(int count)
    {
        using var world = new World();
        Prepare(world);
        Surround(count);
        return Frames.Time(world, 10);
    }

    /// <summary>A hero whom nothing hurts, and what enemies talk to.</summary>
    private static void Prepare(World world)
    {
        world.Scene.Add(new Node("Run")).Add<GameInsideData>();
        world.Scene.Add(new Node("Waves")).Add<EnemySpawnerMgr>();
        world.Scene.Add(new Node("Bullets")).Add<EnemyBulletSpawner>();
        var hero = new Node("Hero");
        hero.Add(new Circle());
        hero.Add(new Body());
        hero.Add(new Player());
        hero.Add(new RelicsSkillSys());
        world.Scene.Add(hero);
        Player.Instance.InitStruct();
        Player.Instance.StartInvincible(float.MaxValue);
        GameManager.Instance.IsPlaying = true;
    }

    private static void Spawn(string name, Vector3 place)
    {
        var node = PoolManager.Instance.GetObject(Library.Template(name));
        node.Position = place;
        var id = ConfigAssetsMgr.Instance._enemyConfig.Rows.First(row => row.name == name).index;
        node.Get<Enemy>()!.InitData(1, 1, 1, id, EnemySpawnerMgr.SpawnerType.Normal, Enums.StageType.Normal);
    }
}
