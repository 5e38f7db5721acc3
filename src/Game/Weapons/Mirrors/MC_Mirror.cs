namespace Tovik.Game;

/// <summary>A mirror that holds a chain. With a perk it bursts when its time is over.</summary>
public sealed class MC_Mirror : AbstractBullet
{
    public float m_ExplosionRadius = 5;

    /// <summary>What its burst deals, as a share of the weapon's power.</summary>
    public float hurtPercent = 0.5f;
    public Template? explosionParticles;

    private float timeCount;
    private bool isExplsion;

    public void InitData(WeaponSkillInfo info) =>
        (m_Info, timeCount, isExplsion) = (info, info.duration, Player.Instance.m_SpecialStruct.mirrorChain_isMirrorExplsion);

    public override void OnRefreshInfo(Enums.AttributeType type) => m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (timeCount <= 0 || !GameManager.Instance.IsPlaying || (timeCount -= GameTime.Delta) > 0)
            return;
        if (isExplsion)
            Explode();
        Recycle();
    }

    private void Explode()
    {
        if (explosionParticles != null)
        {
            var burst = PoolManager.Instance.GetObject(explosionParticles);
            (burst.Position, burst.Scale) = (Node.Position, new(m_Info.size));
        }
        Blast(Node.Position, m_ExplosionRadius * m_Info.size, (int)MathF.Round(hurtPercent * m_Info.attactPower));
        PlayClip();
    }
}
