/*
 * Hurts the hero at most once in a life of liftTime seconds. Both touch handlers share one check
 * on isTrigger, which InitData clears, while UpdateBase counts age up to the end.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A flash of light along the strip that the boss has marked. It hurts once.</summary>
public sealed class BossLightWaveBullet : EnemyBulletBase
{
    private bool isTrigger;
    private float age;

    public override void InitData(int attPower, Vector3 center, Vector2 bound, Enemy? enemy)
    {
        base.InitData(attPower, center, bound, enemy);
        (isTrigger, age) = (false, 0);
    }

    protected override void UpdateBase(float delta)
    {
        if ((age += delta) >= liftTime)
            BulletDie();
    }

    protected override void OnTouch(Shape own, Shape other) => OnTouching(own, other);

    protected override void OnTouching(Shape own, Shape other)
    {
        if (isTrigger || !IsHero(other))
            return;
        // Only the damage is used up: the flash itself stays until liftTime is over.
        isTrigger = true;
        Hurt();
    }
}
