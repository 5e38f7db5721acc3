/*
 * Flies straight with numbers handed over by the skill that shoots it, not taken from a weapon.
 * InitData fills m_Info and launches, and damage is worked out anew for each enemy hit.
 */
namespace Tovik.Game;

/// <summary>A bolt of the relic crossbow. It belongs to no weapon, so no card changes it.</summary>
public sealed class StromCrossBowBullet : StraightBullet
{
    public float flySpeed = 60;
    public float attackInterval = 0.5f;
    public float repelCoefficent = 0.2f;

    public void InitData(int attackPower, int penetrateAddNum)
    {
        (m_Info.attactPower, m_Info.penetrate, m_Info.duration) = (attackPower, penetrateAddNum, Get<PoolObject>()!.lifeTime);
        (m_Info.speed, m_Info.attackInterval, m_Info.repelCoefficent) = (flySpeed, attackInterval, repelCoefficent);
        // Comes last, because the launch is given the numbers written above.
        Launch(m_Info);
    }

    public override void OnRefreshInfo(Enums.AttributeType type) { }

    /// <summary>
    /// A power of 50 deals 65 to a boss, whose factor is 1.3.
    /// </summary>
    protected override int DamageTo(Enemy enemy, int power) => RelicsSkillSys.Instance.SkillDamage(enemy, power);

    protected override void OnBuilt()
    {
        if (Get<PoolObject>() == null)
            throw new FormatException("a bolt needs a PoolObject, or it flies for ever");
    }
}
