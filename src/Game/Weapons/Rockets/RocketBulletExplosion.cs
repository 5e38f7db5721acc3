/*
 * Strikes once, inside the call that hands over the weapon's numbers: InitData stores them first
 * because Explsion scales its radius and takes its damage from them.
 */
namespace Tovik.Game;

/// <summary>The blast of a rocket.</summary>
public sealed class RocketBulletExplosion : AbstractBullet
{
    public float m_ExplosionRadius = 5;

    public void InitData(WeaponSkillInfo info)
    {
        m_Info = info;
        Explsion();
    }

    public void Explsion()
    {
        Blast(Node.Position, m_ExplosionRadius * m_Info.size, m_Info.attactPower);
        SoundSys.Instance?.PlaySoundByType(SoundType.Skill_Rocket);
        PlayClip();
    }
}
