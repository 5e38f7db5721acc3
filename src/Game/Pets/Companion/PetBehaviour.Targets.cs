namespace Tovik.Game;

// Whom its attacks can reach.
public sealed partial class PetBehaviour
{
    public Node? GetRandomEnemy(float radius)
    {
        var found = EnemySpawnerMgr.Instance.GetRadiusEnemyList(Node.Position, radius);
        return found.Count == 0 ? null : found[Rand.Int(0, found.Count)];
    }

    public Node? GetCloseInEnemy(float radius) => EnemySpawnerMgr.Instance.GetRadiusRecentlyEnemy(Node.Position, radius);

    /// <summary>It can still be hit: neither dead nor back in its pool.</summary>
    internal static bool IsAlive(Node? enemy) =>
        enemy.Exists() && enemy.Active && !PoolManager.IsParked(enemy) && enemy.Get<Enemy>() is { m_State: not Enemy.EnemyState.Die };
}
