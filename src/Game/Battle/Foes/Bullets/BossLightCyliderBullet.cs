/*
 * Warns along a strip for warningTime, then lights a beam that turns for keepTime and hurts a hero
 * who touches it. UpdateBase times both phases with rotateTime, which starts again from 0 when the
 * beam lights. OnTouching deals the damage and clears isAttack, and UpdateBase sets that again
 * after the enemy's collisionInterival.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A beam that turns about its foot.</summary>
public sealed class BossLightCyliderBullet : EnemyBulletBase
{
    /// <summary>Degrees a second.</summary>
    public float rotateSpeed = 30;

    public float warningTime = 1;
    public float keepTime = 5;

    /// <summary>How far it reaches.</summary>
    public float length = 40;
    public Warning warningGo = null!;
    public Node lightGo = null!;

    private bool isRotate;
    private float rotateTime;
    private float timeCD;
    private bool isAttack;

    public override void InitData(int attPower, Vector3 center, Vector2 bound, Enemy? enemy)
    {
        base.InitData(attPower, center, bound, enemy);
        (isRotate, rotateTime, isAttack) = (false, 0, false);
        lightGo.On = false;
        warningGo.Ahead(length, warningTime);
    }

    protected override void UpdateBase(float delta)
    {
        rotateTime += delta;
        if (!isRotate)
        {
            if (rotateTime < warningTime)
                return;
            (isRotate, isAttack, rotateTime) = (true, true, 0);
            warningGo.Hide();
            lightGo.On = true;
            return;
        }
        // At 30 degrees a second for 5 seconds it sweeps about 150 degrees.
        Node.Rotation *= Turn.About(-rotateSpeed * delta);
        // Without an enemy the pause is 0, so the beam can hurt again from the next frame.
        if (!isAttack && (timeCD += delta) >= (m_Enemy?.collisionInterival ?? 0))
            isAttack = true;
        if (rotateTime >= keepTime)
            BulletDie();
    }

    protected override void OnTouching(Shape own, Shape other)
    {
        if (!isRotate || !isAttack || !IsHero(other))
            return;
        Hurt(1, false);
        (isAttack, timeCD) = (false, 0);
    }
}
