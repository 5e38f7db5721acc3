/*
 * Counts up to liftTime from InitData while a warning circle of the same radius fills, then hurts
 * the hero only if he is within it at that moment, and dies.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A blast that comes after a while, where its mark lies.</summary>
public sealed class EnemyBullet_Explsion : EnemyBulletBase
{
    public float radius = 5;
    public float damagePercent = 1;
    public Template? effect;
    public Warning? warningGo;

    private float curLifteTime;

    public override void InitData(int attPower, Vector3 center, Vector2 bound, Enemy? enemy)
    {
        base.InitData(attPower, center, bound, enemy);
        // Bullets come from a pool, so the last life's time must go.
        curLifteTime = 0;
        warningGo?.Around(radius, liftTime);
    }

    protected override void UpdateBase(float delta)
    {
        if ((curLifteTime += delta) < liftTime)
            return;
        Show(effect);
        if (IsHeroWithin(radius))
            Hurt(damagePercent);
        BulletDie();
    }
}
