/*
 * Hands out enemy bullets from the pool and keeps each one in two books: one flat list, and one
 * list per bullet type. CreateBullet enters a bullet in both, and the removals must take it out of
 * both. Clear recycles everything at once and empties the lists, but keeps the types as keys for
 * later bullets.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>Knows every enemy bullet in the air, so that all of them can be wiped at once.</summary>
public sealed class EnemyBulletSpawner : Component
{
    private readonly List<Node> bulletList = [];
    private readonly Dictionary<Enums.EnemyBulletType, List<Node>> bulletDic = [];

    public static EnemyBulletSpawner Instance
    {
        get => Global<EnemyBulletSpawner>.Value!;
        private set => Global<EnemyBulletSpawner>.Value = value;
    }

    public IReadOnlyList<Node> Bullets => bulletList;

    public event Action<Node>? OnEnemyBulletCreateAction;

    protected override void OnWake() => Instance = this;

    /// <summary>A fresh bullet. The caller places and turns it, then begins its life.</summary>
    public Node CreateBullet(Template prefab)
    {
        var bullet = PoolManager.Instance.GetObject(prefab);
        bulletList.Add(bullet);
        ListOf(bullet).Add(bullet);
        // Listeners run before the caller has placed the bullet, so its position means nothing to
        // them yet.
        OnEnemyBulletCreateAction.Raise(bullet);
        return bullet;
    }

    public void RemoveBullet(Node bullet)
    {
        // Only a bullet still in the list is recycled, so removing it twice does not hand it to
        // the pool twice.
        if (bulletList.Remove(bullet))
            PoolManager.Instance.RecycleObject(bullet);
        ListOf(bullet).Remove(bullet);
    }

    /// <summary>Removes it when it is nearer to a place than that.</summary>
    public void RemoveBullet(Node bullet, Vector3 center, float distance)
    {
        if (Vector3.DistanceSquared(bullet.Position, center) < distance * distance)
            RemoveBullet(bullet);
    }

    public void RemoveBulletByType(Vector3 center, float distance, Enums.EnemyBulletType _type)
    {
        if (!bulletDic.TryGetValue(_type, out var list))
            return;
        // Backwards, because a removal shortens this very list.
        for (var i = list.Count - 1; i >= 0; i--)
            RemoveBullet(list[i], center, distance);
    }

    public void Clear()
    {
        for (var i = bulletList.Count - 1; i >= 0; i--)
            PoolManager.Instance.RecycleObject(bulletList[i]);
        bulletList.Clear();
        foreach (var list in bulletDic.Values)
            list.Clear();
    }

    private List<Node> ListOf(Node bullet)
    {
        // The type must stay the same from creation to removal, or the bullet would be looked for
        // in the wrong list.
        var type = bullet.Get<EnemyBulletBase>()!.m_Type;
        if (!bulletDic.TryGetValue(type, out var list))
            bulletDic.Add(type, list = []);
        return list;
    }
}
