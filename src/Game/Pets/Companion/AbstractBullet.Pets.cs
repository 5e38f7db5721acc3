namespace Tovik.Game;

// What the hero's pet throws. It hits with the pet's power; none of the hero's perks and attributes count.
public abstract partial class AbstractBullet
{
    public PetAtkSkillInfo? m_AtkInfo { get; private set; }

    /// <summary>The pet's power, and the hundredths of it that a hit deals.</summary>
    protected int baseAttackPower { get; private set; }
    protected int petPercent { get; private set; }

    protected void TakePower(PetAtkSkillInfo info, int basePower)
    {
        (m_AtkInfo, baseAttackPower) = (info, basePower);
        RefreshPower();
    }

    /// <summary>It grows with the hero's level in the run.</summary>
    protected void RefreshPower() => petPercent = m_AtkInfo!.PercentAt(Player.Instance.curLevel);

    protected void HitByPet(Enemy enemy) => enemy.EnemyHit_Pet(petPercent, baseAttackPower, hitEffect, m_AtkInfo!.repelCoefficent);
}
