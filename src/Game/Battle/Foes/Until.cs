/*
 * Gives the battle code two shared objects, reached through Global.Of, for spawning and for drops.
 * Their queries return constants and their spawn and drop methods do nothing; only RemoveEnemyList
 * has an effect.
 */
using System.Numerics;

namespace Tovik.Game.Battle;

// Doors to rooms that are still being built. Whoever brings the real class deletes it here.
public sealed class EnemySpawnerMgr
{
    public enum SpawnerType { Normal, Special }

    public static EnemySpawnerMgr Instance => Global.Of<EnemySpawnerMgr>();
    public Action<Enemy>? OnEnemyThomsAction;
    public float timer => 0;
    public Vector2 rectangleVec2 => new(100, 140);
    public Vector3 GetBossWallCenterPos() => Vector3.Zero;
    public float GetBossHpFillAmount() => 1;
    public bool IsLastWaveAndLastBoss() => false;
    /// <summary>
    /// No list is kept here: the node goes straight back to the pool, so the caller must be done
    /// with it.
    /// </summary>
    public void RemoveEnemyList(Node node) => Core.PoolManager.Instance.RecycleObject(node);
    public void SpawnEnemyOutSide(int enemyId, Vector3 spawnPos) { }
    public void SpawnBoss(int enemyId, Vector3 spawnPos, int divideNum) { }
}

public sealed class EnemyDropSpawner
{
    public static EnemyDropSpawner Instance => Global.Of<EnemyDropSpawner>();
    public void SpawnerDrop(int probabilityId, Vector3 pos) { }
    public void SpawnerDrop_Item(int itemId, Vector3 pos) { }
}
