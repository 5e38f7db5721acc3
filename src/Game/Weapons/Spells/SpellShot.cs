namespace Tovik.Game;

/// <summary>A flying spell. The hero's perks may add a share to its power.</summary>
public abstract class SpellShot : StraightBullet
{
    private float damageUpPre;

    protected void Launch(WeaponSkillInfo info, float damageUp)
    {
        damageUpPre = damageUp;
        Launch(info);
    }

    protected override int PowerOf(WeaponSkillInfo info) => info.attactPower + (int)MathF.Round(info.attactPower * damageUpPre);
}
