/*
 * Hurts the hero as soon as he is inside, then rests for interivalTime before it can hurt again,
 * until liftTime is over.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A cloud or puddle that hurts whoever stands in it, again and again.</summary>
public sealed class EnemyBullet_Poison : EnemyBulletBase
{
    private const float DryTime = 0.3f;

    public float radius = 5;
    public float damagePercent = 1;

    /// <summary>Seconds between two hurts.</summary>
    public float interivalTime = 1;

    private float curLifteTime;
    private float curHurtTime;
    /// <summary>
    /// True means ready to hurt. The rest is only counted while this is false.
    /// </summary>
    private bool isHurt;

    public override void InitData(int attPower, Vector3 center, Vector2 bound, Enemy? enemy)
    {
        base.InitData(attPower, center, bound, enemy);
        (curLifteTime, isHurt) = (0, true);
    }

    protected override void UpdateBase(float delta)
    {
        if (isHurt && IsHeroWithin(radius))
        {
            Hurt(damagePercent, m_Type == Enums.EnemyBulletType.Fly);
            (isHurt, curHurtTime) = (false, 0);
        }
        else if (!isHurt && (curHurtTime += delta) >= interivalTime)
            isHurt = true;
        // Shrinks over its last 0.3 seconds: with 0.15 left it has half its size, and before that
        // it is held at 1.
        Node.Scale = new(MathF.Min(1, (liftTime - curLifteTime) / DryTime));
        if ((curLifteTime += delta) >= liftTime)
            BulletDie();
    }
}
