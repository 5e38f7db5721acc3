/*
 * Takes a seed through its phases on one clock, age: a warning on the ground, growth, a time in
 * which touch sets it off, then blinking and the burst. UpdateBase moves the phases on and sets
 * isCanBoom, which the touch handlers read. Both ways end in Boom, and InitData sets the clock and
 * flags back for a new life.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A seed that grows out of the ground and bursts: when the hero touches it, or when its time is over.</summary>
public sealed class BossBoomSeedBullet : EnemyBulletBase
{
    private const float GrowTime = 1;
    private const float Blinks = 5;

    public float warningTime = 1;

    /// <summary>Seconds for which it blinks before it bursts.</summary>
    public float lightingBrforeTime = 2;

    public float boomRadius = 5;
    public Warning warningGo = null!;
    public Warning boomWarningGo = null!;

    /// <summary>What grows, and the figure on it.</summary>
    public Node movePos = null!;
    public Sprite modeGo = null!;

    public Template? boomEffectPrefab;

    private float age;
    private bool isGrown;
    private bool isLighting;
    private bool isCanBoom;

    public override void InitData(int attPower, Vector3 center, Vector2 bound, Enemy? enemy)
    {
        base.InitData(attPower, center, bound, enemy);
        age = 0;
        isGrown = false;
        isLighting = false;
        isCanBoom = false;
        movePos.On = false;
        modeGo.flash = 0;
        boomWarningGo.Hide();
        warningGo.Around(boomRadius, warningTime);
    }

    protected override void UpdateBase(float delta)
    {
        age += delta;
        if (!isGrown && age >= warningTime)
            Grow();
        isCanBoom = age >= warningTime + GrowTime;
        // liftTime counts from the end of the warning: with warningTime 1, liftTime 10 and
        // lightingBrforeTime 2, it blinks from age 9 and bursts at 11.
        var left = warningTime + liftTime - age;
        if (!isLighting && left <= lightingBrforeTime)
        {
            isLighting = true;
            boomWarningGo.Around(boomRadius, left);
        }
        // Swings between 0 and 0.6, five times a second.
        if (isLighting)
            modeGo.flash = 0.3f + 0.3f * MathF.Sin(age * Blinks * MathF.Tau);
        if (left <= 0)
            Boom();
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (isCanBoom && IsHero(other))
            Boom();
    }

    /// <summary>
    /// A hero who already stood here while it grew sets it off too, once isCanBoom is true.
    /// </summary>
    protected override void OnTouching(Shape own, Shape other) => OnTouch(own, other);

    private void Grow()
    {
        isGrown = true;
        warningGo.Hide();
        movePos.On = true;
        movePos.Scale = Vector3.Zero;
        movePos.Motion().ScaleTo(1, GrowTime);
    }

    private void Boom()
    {
        Show(boomEffectPrefab);
        // Distance decides, not touch, so a burst at the end of its time also reaches a hero
        // nearby.
        if (IsHeroWithin(boomRadius))
            Hurt(1, false);
        BulletDie();
    }
}
