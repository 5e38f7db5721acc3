/*
 * Fires shootTimes_360 full circles from the boss, with a wait after each, and then ends the
 * skill. He faces the hero once before the first ring, so the first shot of each ring takes that
 * direction.
 */
namespace Tovik.Game;

/// <summary>Rings of shots in all directions.</summary>
public sealed class RingShotSkill : BossSkillComponent
{
    public int shootTimes_360 = 3;

    /// <summary>Seconds after each ring.</summary>
    public float shootInterval_360 = 0.5f;

    /// <summary>Shots of a ring.</summary>
    public int shootNumber_360 = 4;

    public string clipName_04 = "Volley";
    public float clipSpeed_04 = 1;
    public Template bulletPrefab_04 = null!;
    public float damageMul_04 = 1;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.Shoot_360;

    public override void OnStartSkill()
    {
        Run(Steps());
        Play(clipName_04, clipSpeed_04);
    }

    private IEnumerator<Wait> Steps()
    {
        Face(HeroLevel);
        for (var i = 0; i < shootTimes_360; i++)
        {
            // Divides by the full count, not one less as a fan would, because 360 degrees is 0
            // again: four shots get 0, 90, 180 and 270.
            for (var j = 0; j < shootNumber_360; j++)
                Shoot(bulletPrefab_04, Node.Position, Node.Rotation * Turn.About(360f / shootNumber_360 * j), damageMul_04);
            yield return Wait.Seconds(shootInterval_360);
        }
        OnEndSkill();
    }
}
