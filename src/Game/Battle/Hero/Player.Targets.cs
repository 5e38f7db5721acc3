/*
 * Answers weapons that ask for a target near the hero. Each question goes through Around, which
 * refills the list of the named queue with enemies and supply boxes in its radius, and then picks
 * from it. The lists are reused, so a result list holds only until the next question.
 */
using System.Numerics;

namespace Tovik.Game;

// Whom the weapons aim at. A weapon names its queue; each question looks around anew.
public sealed partial class Player
{
    public List<AttackQueue> m_AttackQueues = [];

    /// <summary>
    /// Holds the matches of GetDistanceEnemy, and doubles as the empty answer for an unknown queue.
    /// </summary>
    private readonly List<Node> distanceEnemyList = [];

    public void UpdateAttackQueues(int indexId)
    {
        if (indexId < 0 || indexId >= m_AttackQueues.Count)
            return;
        var queue = m_AttackQueues[indexId];
        queue.list.Clear();
        queue.list.AddRange(EnemySpawnerMgr.Instance.GetRadiusEnemyList(Node.Position, queue.m_attackRadius));
        queue.list.AddRange(SupplyBoxSpawner.Instance.GetRadiusBoxList(Node.Position, queue.m_attackRadius));
    }

    /// <summary>The nearest one; of two equally near ones the first found.</summary>
    public Node? GetCloseInEnemy(int queueId)
    {
        Node? nearest = null;
        var least = float.MaxValue;
        foreach (var target in Around(queueId))
        {
            var distance = Vector3.DistanceSquared(Node.Position, target.Position);
            if (distance < least)
                (nearest, least) = (target, distance);
        }
        return nearest;
    }

    /// <summary>Any one of them.</summary>
    public Node? GetEnyoneEnemy(int queueId) => Any(Around(queueId));

    /// <summary>Any one between a least and a greatest distance.</summary>
    public Node? GetDistanceEnemy(Vector2 distance, int queueId)
    {
        distanceEnemyList.Clear();
        foreach (var target in Around(queueId))
        {
            var far = Vector3.DistanceSquared(Node.Position, target.Position);
            // Squares are compared to spare the roots, with both ends included: limits 3 and 5
            // accept 9 to 25. The queue's radius has already narrowed the choice.
            if (far >= distance.X * distance.X && far <= distance.Y * distance.Y)
                distanceEnemyList.Add(target);
        }
        return Any(distanceEnemyList);
    }

    private static Node? Any(List<Node> targets) => targets.Count == 0 ? null : targets[Rand.Int(0, targets.Count)];

    private List<Node> Around(int queueId)
    {
        UpdateAttackQueues(queueId);
        if (queueId >= 0 && queueId < m_AttackQueues.Count)
            return m_AttackQueues[queueId].list;
        // When GetDistanceEnemy asks, it loops over this very list; being empty, it is never added
        // to during the loop.
        distanceEnemyList.Clear();
        return distanceEnemyList;
    }
}
