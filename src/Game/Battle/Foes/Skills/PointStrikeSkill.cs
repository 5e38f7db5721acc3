/*
 * Drops shootTimes_Point strikes on the hero from a routine that waits after each, the last one
 * too, and then ends the skill. With the defaults that makes three seconds.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>Lobs strikes onto the hero, one after the other.</summary>
public sealed class PointStrikeSkill : BossSkillComponent
{
    public int shootTimes_Point = 3;

    /// <summary>Seconds after each.</summary>
    public float shootInterial_Point = 1;

    public string clipName_05 = "Lob";
    public float clipSpeed_05 = 1;
    public Template bulletPrefab_05 = null!;
    public float damageMul_05 = 1;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.Shoot_Point;

    public override void OnStartSkill()
    {
        Run(Steps());
        Play(clipName_05, clipSpeed_05);
    }

    private IEnumerator<Wait> Steps()
    {
        for (var i = 0; i < shootTimes_Point; i++)
        {
            // HeroPlace is read again for each strike, so moving away from one doesn't mislead the
            // next. Shoot replaces its height with ShotHeight.
            Shoot(bulletPrefab_05, HeroPlace, Quaternion.Identity, damageMul_05);
            yield return Wait.Seconds(shootInterial_Point);
        }
        OnEndSkill();
    }
}
