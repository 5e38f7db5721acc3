using System.Numerics;

namespace Tovik.Game;

// Whom weapons can reach. Asked hundreds of times a frame: answers come in the order of the list and in lists that the
// next question uses again.
public sealed partial class EnemySpawnerMgr
{
    /// <summary>Nobody looks farther than this for the nearest enemy.</summary>
    private const float Farthest = 1000;

    private readonly Crowd crowd = new();
    private readonly List<Node> tempRadiusList = [];
    private readonly List<Node> list = [];
    private Vector3 zeroPos;
    private Vector3 onePos;

    public List<Node> GetAllEnemyList() => m_enemyList;

    public List<Node> GetRadiusEnemyList(Vector3 center, float radius)
    {
        tempRadiusList.Clear();
        for (var at = 0; crowd.Next(m_enemyList, center, radius * radius, ref at) is { } enemy;)
            tempRadiusList.Add(enemy.Node);
        return tempRadiusList;
    }

    public Node? GetRadiusRecentlyEnemy(Vector3 center, float radius) => Nearest(center, radius, null, null);

    /// <summary>Where a lightning chain goes next: to the nearest enemy that it did not hit, rather to one without a shock.</summary>
    public Node? GetLightningRecentlyEnemy(Vector3 center, float radius, List<Node> removeList) =>
        Nearest(center, radius, removeList, false) ?? Nearest(center, radius, removeList, true);

    public Node? GetRandomEnemyByDistance(Vector3 center, float radius) =>
        GetRadiusEnemyList(center, radius) is { Count: > 0 } near ? Rand.Pick(near) : null;

    /// <summary>Everybody in the picture, or in a part of it; one of the others when nobody is.</summary>
    public List<Node> GetScreenEnemy(float percent)
    {
        var camera = World.Current.Drawn.Camera;
        if (camera != null)
        {
            var (low, high) = (-percent / 2, 1 + percent / 2);
            // The picture is wider at its far edge, and on both sides alike.
            (zeroPos, onePos) = (camera.ToGround(new(low)) with { X = camera.ToGround(new(low, high)).X }, camera.ToGround(new(high)));
        }
        list.Clear();
        foreach (var node in m_enemyList)
        {
            var at = node.Position;
            if (at.X >= zeroPos.X && at.X <= onePos.X && at.Z >= zeroPos.Z && at.Z <= onePos.Z && node.Get<Enemy>()!.m_State != Enemy.EnemyState.Die)
                list.Add(node);
        }
        if (list.Count == 0 && m_enemyList.Count > 0)
            list.Add(Rand.Pick(m_enemyList));
        return list;
    }

    public float CaulateMinDistanceEnemy(Vector3 center)
    {
        var least = float.MaxValue;
        foreach (var node in m_enemyList)
            if (node.Get<Enemy>()!.m_State != Enemy.EnemyState.Die)
                least = MathF.Min(least, Vector3.DistanceSquared(node.Position, center));
        return MathF.Sqrt(least);
    }

    /// <summary>What is left of all bosses together.</summary>
    public float GetBossHpFillAmount()
    {
        var (left, all) = (0f, 0f);
        foreach (var node in m_enemyList)
        {
            if (node.Get<Enemy>() is not { m_Type: Enums.EnemyType.Boss, m_State: not Enemy.EnemyState.Die } boss)
                continue;
            boss.GetHp(out var hp, out var total);
            (left, all) = (left + hp, all + total);
        }
        return all > 0 ? left / all : 0;
    }

    /// <summary>The first of the nearest ones. Each that is found draws the circle closer for those after it.</summary>
    private Node? Nearest(Vector3 center, float radius, List<Node>? except, bool? shocked)
    {
        var least = MathF.Min(radius, Farthest);
        least *= least;
        Enemy? nearest = null;
        for (var at = 0; crowd.Next(m_enemyList, center, least, ref at) is { } enemy;)
        {
            var distance = Vector3.DistanceSquared(enemy.Node.Position, center);
            if (nearest != null && distance >= least || except?.Contains(enemy.Node) == true || shocked is { } state && enemy.isElectricShockState != state)
                continue;
            (nearest, least) = (enemy, distance);
        }
        return nearest?.Node;
    }
}
