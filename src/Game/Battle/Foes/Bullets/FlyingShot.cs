using System.Numerics;

namespace Tovik.Game;

/// <summary>A shot that flies ahead until it meets the hero or its time is over.</summary>
public abstract class FlyingShot : EnemyBulletBase
{
    private float curMoveTime;

    /// <summary>Seconds that it flies.</summary>
    protected virtual float FlightTime => liftTime;

    public override void InitData(int attPower, Vector3 center, Vector2 bound, Enemy? enemy)
    {
        base.InitData(attPower, center, bound, enemy);
        curMoveTime = 0;
    }

    /// <summary>Changes where it flies.</summary>
    protected virtual void Steer(float delta) { }

    /// <summary>Its time is over without a hit.</summary>
    protected virtual void Expire() => BulletDie();

    protected override void UpdateBase(float delta)
    {
        Steer(delta);
        Node.Position += Node.Forward * (speed * delta);
        if ((curMoveTime += delta) >= FlightTime)
            Expire();
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (!IsHero(other))
            return;
        Hurt();
        BulletDie();
    }
}
