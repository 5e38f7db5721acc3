/*
 * Makes a sickle's damage depend on its time in flight: InitData stores the perk's factor and
 * zeroes the clock, Fly advances the clock while the game plays, and OnEnemy computes the damage
 * from both.
 */
namespace Tovik.Game;

/// <summary>A flying sickle. With a perk it cuts the deeper, the farther it has flown.</summary>
public sealed class Sickle : StraightBullet
{
    private const int HarvestSkill = 16;

    private float damageP = 1;
    private float curMoveTime;

    private static WeaponAdditionStruct Perks => Player.Instance.m_WeaponStruct;

    public void InitData(WeaponSkillInfo info, float percent)
    {
        Launch(info);
        (damageP, curMoveTime) = (percent, 0);
    }

    protected override void Fly(float delta)
    {
        if (!GameManager.Instance.IsPlaying)
            return;
        base.Fly(delta);
        curMoveTime += delta;
    }

    protected override void OnEnemy(Enemy enemy)
    {
        // Rises linearly from 1 to damageP over the full duration: with damageP 1.5 and half of it
        // flown, 1 + 0.5 * 0.5 = 1.25.
        var grown = 1 + curMoveTime / m_Info.duration * (damageP - 1);
        Hit(enemy, (int)MathF.Round(grown * bulletPower), AddHurtDamage());
        PlayClip();
    }

    /// <summary>Blunt, it still flies on.</summary>
    protected override void OnSpent() { }

    private static int AddHurtDamage()
    {
        if (Rand.Int(0, 100) >= Perks.sickle_harvestPro)
            return 0;
        GameInsideData.Instance.OnSkillReleaseClickAction.Raise(HarvestSkill);
        return Perks.sickle_harvestDamage;
    }
}
