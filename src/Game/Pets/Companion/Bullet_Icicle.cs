/*
 * Copies the skill's flight values into m_Info, launches with them, and hits with the pet's power
 * whenever OnEnemy is called.
 */
namespace Tovik.Game;

/// <summary>An icicle that flies through several enemies.</summary>
public sealed class Bullet_Icicle : StraightBullet
{
    public float attackInterival = 0.5f;

    public void InitData(PetAtkSkillInfo info, int basePower)
    {
        // The percentage is worked out here and stays the same for the whole flight.
        TakePower(info, basePower);
        m_Info.speed = info.speed;
        m_Info.duration = info.duration;
        m_Info.penetrate = info.penetrate;
        m_Info.attackInterval = attackInterival;
        Launch(m_Info);
    }

    public override void OnRefreshInfo(Enums.AttributeType type) { }

    protected override void OnEnemy(Enemy enemy)
    {
        HitByPet(enemy);
        PlayClip();
    }
}
