namespace Tovik.Game;

/// <summary>A kunai that weaves through the crowd; with a perk its last victim goes up in a blast.</summary>
public sealed class Kunai_Red : StraightBullet
{
    public float entryBoomRadius = 3;
    public Template boomEffect = null!;

    /// <summary>Least seconds of a swing; it may last twice as long.</summary>
    public float vibrationDistance = 0.2f;

    /// <summary>Speed to the side as a share of the speed ahead.</summary>
    public float vibrationSpeedF = 1;

    private int boomDamagePercent;
    private bool isVibrationRight;

    /// <summary>Where it is in its swing: 0 in the middle, ± <see cref="horizonVibrationTime"/> at the turns.</summary>
    private float horizonTime;
    private float horizonVibrationTime;

    public void InitData(WeaponSkillInfo info, int LastDamagePercent, bool isRight)
    {
        Launch(info);
        (boomDamagePercent, isVibrationRight, horizonTime) = (LastDamagePercent, isRight, 0);
        RollSwing();
    }

    public override void OnRefreshInfo(Enums.AttributeType type)
    {
        base.OnRefreshInfo(type);
        boomDamagePercent = Player.Instance.m_SpecialStruct.ninja_redKunaiHurt;
    }

    protected override void Fly(float delta)
    {
        if (isVibrationRight ? horizonTime >= horizonVibrationTime : horizonTime <= -horizonVibrationTime)
        {
            isVibrationRight = !isVibrationRight;
            RollSwing();
        }
        var side = isVibrationRight ? 1 : -1;
        horizonTime += side * delta;
        var aside = side * vibrationSpeedF * (1 - MathF.Abs(horizonTime / horizonVibrationTime));
        Node.Position += (Node.Forward + Node.Right * aside) * (m_Info.speed * delta);
    }

    protected override void OnSpent()
    {
        if (boomDamagePercent > 0)
        {
            PoolManager.Instance.GetObject(boomEffect).Position = Node.Position;
            Blast(Node.Position, entryBoomRadius * m_Info.size, bulletPower * boomDamagePercent / 100);
        }
        base.OnSpent();
    }

    private void RollSwing() => horizonVibrationTime = Rand.Float(vibrationDistance, vibrationDistance * 2);
}
