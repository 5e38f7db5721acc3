/*
 * Waits until an enemy or crate touches it or its time runs out; both ways end in Burst. That
 * strikes around the seed, shows the effect, throws splinters in the last form and gives the seed
 * back to the pool. InitData has to come first, since it arms the seed and starts its clock.
 */
namespace Tovik.Game;

/// <summary>A seed that bursts when somebody steps on it, or after a while. In its last form splinters fly from it and burst too.</summary>
public sealed class BurstSeed : AbstractBullet
{
    public float m_ExplosionRadius = 10;
    public Template? explosionParticles;

    /// <summary>How many splinters there are, and what they are.</summary>
    public int boomNum = 6;
    public Template? smallSeed;

    private Clip? m_clip;
    /// <summary>
    /// True until InitData arms the seed and again from the start of Burst, so an unarmed seed
    /// stays inert and none goes off twice.
    /// </summary>
    private bool isBurst = true;
    private float lifeTime;
    private float hurtAddPrecent;
    private int smallSeedAddNum;

    public void InitData(WeaponSkillInfo info, Clip? clip, float hurtAddPre, int smallSeedNum)
    {
        m_Info = info;
        m_clip = clip;
        hurtAddPrecent = hurtAddPre;
        smallSeedAddNum = smallSeedNum;
        (lifeTime, isBurst) = (info.duration, false);
    }

    public override void OnRefreshInfo(Enums.AttributeType type) => m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);

    protected override void OnFrame()
    {
        base.OnFrame();
        // The clock only runs while the game is playing, since the subtraction comes last in the
        // condition.
        if (!isBurst && GameManager.Instance.IsPlaying && (lifeTime -= GameTime.Delta) <= 0)
            Burst(isTrigger: false);
    }

    protected override void OnTouching(Shape own, Shape other)
    {
        if (!isBurst && GameManager.Instance.IsPlaying && other.Node.Layer is Layer.Enemy or Layer.Box)
            Burst(isTrigger: true);
    }

    private void Burst(bool isTrigger)
    {
        isBurst = true;
        Blast(Node.Position, m_ExplosionRadius * m_Info.size, (int)MathF.Round((1 + hurtAddPrecent) * m_Info.attactPower));
        if (explosionParticles != null)
        {
            var burst = PoolManager.Instance.GetObject(explosionParticles);
            (burst.Position, burst.Scale) = (Node.Position, new(m_Info.size));
        }
        // The seed's own blast has the extra share either way, but splinters get it only when the
        // seed was touched; after a timeout they get 0.
        if (m_Info.IsLastForm && smallSeed != null)
            Scatter(smallSeed, boomNum + smallSeedAddNum, isTrigger ? hurtAddPrecent : 0);
        SoundSys.Instance?.PlayerSoundEffect(m_clip);
        Recycle();
        PlayClip();
    }

    private void Scatter(Template template, int count, float hurtAddPre)
    {
        for (var i = 0; i < count; i++)
        {
            var splinter = PoolManager.Instance.GetObject(template);
            (splinter.Position, splinter.Rotation, splinter.Scale) = (Node.Position, Turn.About(360f * i / count), new(m_Info.size));
            // Comes after place and rotation are set, because InitData takes the splinter's start
            // and direction from its node.
            splinter.Get<SmallSeed>()!.InitData(m_Info, hurtAddPre);
        }
    }
}
