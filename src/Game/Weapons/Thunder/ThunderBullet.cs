namespace Tovik.Game;

/// <summary>A stroke of lightning. It hurts everybody around it at once; what stays is only seen.</summary>
public sealed class ThunderBullet : AbstractBullet
{
    public float m_ExplosionRadius = 5;

    public void InitData(WeaponSkillInfo info, float damageDistancePre)
    {
        m_Info = info;
        Blast(Node.Position, m_ExplosionRadius * info.size * damageDistancePre, info.attactPower);
        PlayClip();
    }
}
