namespace Tovik.Game;

/// <summary>A blade that spirals away from the hero, ever faster and wider.</summary>
public sealed class BoomerangBullet_Red : StrikingBullet
{
    /// <summary>Degrees a second at the start, and how many of them it loses each second.</summary>
    public float angleSpeed = 90;
    public float anglespeedAcceleration = 20;

    /// <summary>Units a second that it gains each second.</summary>
    public float speedAcceleration = 20;

    private float m_Speed;
    private float m_AngleSpeed;
    private float keepTime;

    public void InitData(WeaponSkillInfo info) => (m_Info, m_Speed, m_AngleSpeed, keepTime) = (info, info.speed, angleSpeed, info.duration);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!GameManager.Instance.IsPlaying || keepTime <= 0)
            return;
        var delta = GameTime.Delta;
        Node.Position += Node.Forward * (m_Speed * delta);
        Node.Rotation = Turn.About(m_AngleSpeed * delta) * Node.Rotation;
        m_Speed += speedAcceleration * delta;
        m_AngleSpeed -= anglespeedAcceleration * delta;
        if ((keepTime -= delta) <= 0)
            Recycle();
    }
}
