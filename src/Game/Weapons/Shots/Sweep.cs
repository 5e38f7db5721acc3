namespace Tovik.Game;

/// <summary>Swings for a moment, and then strikes everybody around it at once.</summary>
public abstract class Sweep : AbstractBullet
{
    /// <summary>Seconds until it strikes.</summary>
    public float hurtWaitTime = 0.1f;

    public float m_ExplosionRadius = 20;

    private float wait;
    private float reach;
    private float hurtPercent;

    /// <summary>A bang is heard besides its own hit.</summary>
    protected virtual bool Bangs => true;

    protected void Begin(WeaponSkillInfo info, float hurt, float distance)
    {
        m_Info = info;
        hurtPercent = hurt;
        reach = m_ExplosionRadius * info.size * distance;
        wait = hurtWaitTime;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (wait <= 0 || (wait -= GameTime.Delta) > 0)
            return;
        Blast(Node.Position, reach, (int)MathF.Round(hurtPercent * m_Info.attactPower));
        if (Bangs)
            SoundSys.Instance?.PlaySoundByType(SoundType.Skill_Rocket);
        PlayClip();
    }
}
