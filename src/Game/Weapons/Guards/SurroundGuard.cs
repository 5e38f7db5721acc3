namespace Tovik.Game;

/// <summary>One of the guards that circle the hero. It hurts whom it touches and takes shots out of the air.</summary>
public sealed class SurroundGuard : StrikingBullet
{
    private const float BreathTime = 3;
    private const float MostSpeed = 1.5f;
    private const float MostDistance = 1.3f;

    /// <summary>Those of the last form bob up and down, each a bit after the one before it.</summary>
    private const float BobHeight = 2;
    private const float BobDelay = 0.5f;

    /// <summary>What is seen of it.</summary>
    public Node body = null!;

    private float normalRadius;
    private float distance;
    private float repelMul = 1;
    private float angle;
    private int curIndexId;

    private bool isBreathe;
    private bool isBreatheKeep;
    private float breatheTime;
    private float speedPercent = 1;
    private float distancePercent = 1;
    private float bodyHeight;

    public void InitData(WeaponSkillInfo info, float radius, int indexId, float _repelMul, bool _isBreathe)
    {
        normalRadius = radius;
        curIndexId = indexId;
        repelMul = _repelMul;
        isBreathe = _isBreathe;
        isBreatheKeep = false;
        breatheTime = 0;
        speedPercent = 1;
        distancePercent = 1;
        angle = 360 / info.num * indexId;
        RefereshInfo(info);
        Orbit(0);
    }

    public void RefereshInfo(WeaponSkillInfo info) => (m_Info, distance) = (info, normalRadius * info.size);

    /// <summary>A picked attribute is felt at once: they come out, if they were away.</summary>
    public override void OnRefreshInfo(Enums.AttributeType type)
    {
        base.OnRefreshInfo(type);
        RefereshInfo(m_Info);
        Get<Swell>()!.Show(m_Info.size);
    }

    protected override void OnWake() => bodyHeight = body.LocalPosition.Y;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!GameManager.Instance.IsPlaying || IsGivenBack)
            return;
        var delta = GameTime.Delta;
        if (isBreathe)
            Breathe(delta);
        Orbit(delta);
        if (m_Info.IsLastForm)
            Bob();
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Node.Layer != Layer.EnemyBullet)
            base.OnTouch(own, other);
        else if (other.Node.Up<EnemyBulletBase>() is { isDestroyed: true } shot)
            shot.BulletDie();
    }

    protected override void OnEnemy(Enemy enemy)
    {
        enemy.EnemyHit(m_Info.attactPower, hitEffect, repelMul * m_Info.repelCoefficent, (int)m_Info.type);
        PlayClip();
    }

    private void Orbit(float delta)
    {
        angle += m_Info.speed * speedPercent * delta;
        var way = Turn.About(angle);
        Node.Position = Player.Instance.Node.Position + System.Numerics.Vector3.Transform(new(0, 0, distance * distancePercent), way);
        Node.Rotation = way;
    }

    /// <summary>The ring rests for a while, then swells and turns faster for as long.</summary>
    private void Breathe(float delta)
    {
        if ((breatheTime += delta) >= BreathTime)
            (isBreatheKeep, breatheTime) = (!isBreatheKeep, 0);
        var change = isBreatheKeep ? delta : -delta;
        speedPercent = Math.Clamp(speedPercent + change, 1, MostSpeed);
        distancePercent = Math.Clamp(distancePercent + change, 1, MostDistance);
    }

    private void Bob()
    {
        var phase = (float)(GameTime.Now % 1) + curIndexId * BobDelay;
        var wave = 1 - MathF.Abs(4 * (phase - MathF.Floor(phase)) - 2);
        body.LocalPosition = body.LocalPosition with { Y = bodyHeight + wave * BobHeight };
    }
}
