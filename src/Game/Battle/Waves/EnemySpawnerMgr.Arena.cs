using System.Numerics;

namespace Tovik.Game;

// The arena in which bosses are fought: walls on every side on which the stage is open.
public sealed partial class EnemySpawnerMgr
{
    private const float EntryDistance = 30;
    private const float DeadBossDistance = 20;
    private const float GlanceBefore = 0.5f;
    private const float EntranceTime = 1.6f;
    private const float PostEvery = 3;
    private const float WallAway = 8;
    private const float WallThickness = 20;
    private const float ChestFromWall = 8;

    /// <summary>Seconds of a fight after which its bosses tire, and what each blow takes more from them with every second from then on.</summary>
    private const float BossTiresAfter = 35;
    private const float TiresBy = 0.2f;

    public Vector2 bossWallLimitVec2 = new(100, 140);

    /// <summary>Seconds from the arena's appearance to its bosses.</summary>
    public float bossWarningInterval = 2;

    /// <summary>How far from the middle each of several bosses appears.</summary>
    public float bossStepLength = 16;
    public Template wallPrefab = null!;
    public Template wallColliderPrefab = null!;
    public Template? bossWarningPrefab;

    private Vector3 bossCenterPos;
    private Node? wallRoot;
    private Node? bossWarning;
    private float bossFightTime;

    /// <summary>Bosses are fought: the run's clock stands still and the hero is held inside the arena.</summary>
    public bool isBossTime { get; private set; }

    /// <summary>By this their losses are multiplied: also a weak hero's fight comes to an end.</summary>
    public float BossFatigue => 1 + MathF.Max(0, bossFightTime - BossTiresAfter) * TiresBy;

    /// <summary>Width and depth of the arena.</summary>
    public Vector2 rectangleVec2 { get; private set; } = new(100, 140);

    public Vector3 GetBossWallCenterPos() => wallRoot.Exists() ? wallRoot.Position : bossCenterPos;

    /// <summary>The arena's edges; all 0 without one.</summary>
    public void BossTimePositionLimit(out float leftX, out float rightX, out float upZ, out float downZ)
    {
        leftX = rightX = upZ = downZ = 0;
        if (!wallRoot.Exists())
            return;
        var (middle, half) = (wallRoot.Position, rectangleVec2 / 2);
        leftX = middle.X - half.X;
        rightX = middle.X + half.X;
        upZ = middle.Z + half.Y;
        downZ = middle.Z - half.Y;
    }

    public void GenerateBoundary(Vector3 centerPos)
    {
        RemoveArena();
        bossCenterPos = centerPos;
        wallRoot = Place("wallRoot", centerPos);
        var half = rectangleVec2 / 2;
        if (bounds.Z <= 0)
        {
            var posts = (int)(rectangleVec2.X / PostEvery);
            for (var i = 0; i <= posts; i++)
                Posts(new(-half.X + rectangleVec2.X / posts * i, 0, half.Y), new(1, 1, -1));
            Walls(new(0, 0, half.Y + WallAway), new(rectangleVec2.X + WallThickness, WallThickness, WallThickness));
        }
        if (bounds.X <= 0)
        {
            var posts = (int)(rectangleVec2.Y / PostEvery);
            for (var i = 1; i < posts; i++)
                Posts(new(half.X, 0, -half.Y + rectangleVec2.Y / posts * i), new(-1, 1, 1));
            Walls(new(half.X + WallAway, 0, 0), new(WallThickness, WallThickness, rectangleVec2.Y + WallThickness));
        }
        bossWarning = Place("bossWarning", centerPos);
        if (bossWarningPrefab != null)
            foreach (var place in BossPlaces())
                bossWarningPrefab.Make(bossWarning).LocalPosition = place;
    }

    private IEnumerator<Wait> BossArena(bool clears)
    {
        var hero = Player.Instance;
        if (clears)
            isBossTime = true;
        GenerateBoundary(ArenaCentre());
        if (clears)
        {
            OnBossClear();
            SceneMapControl.Instance.ShowHidSceneObstacle(false);
            EnemyBulletSpawner.Instance.Clear();
            BringChestsInside();
            (bossNumber, bossFightTime) = (0, 0);
            RelicsSkillSys.Instance.PassiveSkill_EatExpOnBoss();
        }
        hero.Entry_EnterBossFire();
        yield return Wait.Seconds(bossWarningInterval - GlanceBefore);

        CameraFollow.Instance?.Glance(bossCenterPos, EntranceTime);
        yield return Wait.Seconds(GlanceBefore);

        Sprouting.Sink(bossWarning);
        hero.DamageUpOnBossComing();
        foreach (var (boss, place) in BossesOf(Wave).Zip(BossPlaces()))
            SpawnBoss(boss, bossCenterPos + place, 0);
        SoundSys.Instance?.PlaySoundByType(SoundType.BossRoar);
        CameraFollow.Instance?.Shake(1.8f, 0.5f);
        if (clears && curWave == maxWave && GameInsideData.Instance.CheckStroy(Enums.StoryType.LastBoss_Enter))
            hero.MoveToBossAround(bossCenterPos, null, EntryDistance);
    }

    private void BringChestsInside() => EnemyDropSpawner.Instance.BringChestsInside(bossCenterPos, rectangleVec2 / 2 - new Vector2(ChestFromWall));

    /// <summary>Ahead of the hero, as far as the stage's borders allow.</summary>
    private Vector3 ArenaCentre()
    {
        if (bounds.IsClosed)
            return Vector3.Zero;
        var hero = m_PlayerTrans.Position;
        if (bounds.IsAlongX)
            return hero with { Z = 0 };
        return new(bounds.IsAlongZ ? 0 : hero.X, hero.Y, hero.Z + rectangleVec2.Y * 0.25f);
    }

    /// <summary>The bosses of a wave, without those who have fallen in this run: they stay so, also when it goes on from before their end.</summary>
    private List<int> BossesOf(WaveEnemyInfo wave)
    {
        var copies = More?.param_y ?? 1;
        List<int> bosses = [.. wave.specialEnemyIdList.Zip(wave.specialEnemyNumList).SelectMany(kind => Enumerable.Repeat(kind.First, kind.Second * copies))];
        foreach (var boss in fallen.GetValueOrDefault(wave.id, []))
            bosses.Remove(boss);
        return bosses;
    }

    /// <summary>Whoever fell apart has fallen with his last piece.</summary>
    private void NoteFallen(int boss)
    {
        var wave = Wave;
        if (m_enemyList.Count(node => node.Get<Enemy>() is { IsLivingBoss: true } other && other.m_EnemyId == boss) >= BossesOf(wave).Count(id => id == boss))
            return;
        NoteFallen(wave.id, boss);
    }

    private void NoteFallen(int wave, int enemy)
    {
        fallen.TryAdd(wave, []);
        fallen[wave].Add(enemy);
    }

    /// <summary>One boss appears in the middle, several in a ring around it.</summary>
    private IEnumerable<Vector3> BossPlaces()
    {
        var count = BossesOf(Wave).Count;
        return count <= 1 ? [Vector3.Zero] : Enumerable.Range(0, count).Select(i => StageBounds.Direction(360f * i / count - 90) * bossStepLength);
    }

    private void Posts(Vector3 place, Vector3 mirror)
    {
        wallPrefab.Make(wallRoot).LocalPosition = place;
        wallPrefab.Make(wallRoot).LocalPosition = place * mirror;
    }

    private void Walls(Vector3 place, Vector3 size)
    {
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
        {
            var wall = wallColliderPrefab.Make(wallRoot);
            wall.LocalPosition = place * side;
            wall.Get<WallCollider>()!.InitData(Wave.powIncreased, size);
        }
    }

    private void RemoveArena()
    {
        Sprouting.Sink(wallRoot);
        Sprouting.Sink(bossWarning);
        wallRoot = bossWarning = null;
    }

    private static Node Place(string name, Vector3 at) => World.Current.Scene.Add(new(name) { LocalPosition = at });
}
