/*
 * Turns the boss to the hero once, then fires shootTimes fans from a routine and ends the skill.
 * The turn comes before the loop, so later fans don't follow a hero who moves.
 */
namespace Tovik.Game;

/// <summary>Fans of shots towards where the hero stood at the start.</summary>
public sealed class LockingShotSkill : BossSkillComponent
{
    private const float Fan = 90;

    public int shootTimes = 3;

    /// <summary>Seconds after each volley.</summary>
    public float shootInterval = 0.5f;

    /// <summary>Shots of a volley.</summary>
    public int shootNumber = 3;

    public string clipName_03 = "Shoot";
    public float clipSpeed_03 = 1;
    public Template bulletPrefab_03 = null!;
    public float damageMul_03 = 1;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.Shoot_Locking;

    public override void OnStartSkill()
    {
        Run(Steps());
        Play(clipName_03, clipSpeed_03);
    }

    private IEnumerator<Wait> Steps()
    {
        Face(HeroLevel);
        for (var i = 0; i < shootTimes; i++)
        {
            for (var j = 0; j < shootNumber; j++)
            {
                // Spreads the shots evenly over the fan, both edges included: three get -45, 0 and
                // 45 degrees. A lone shot flies straight ahead; the division by 0 would make its
                // angle NaN.
                var angle = shootNumber > 1 ? Fan / (shootNumber - 1) * j - Fan / 2 : 0;
                Shoot(bulletPrefab_03, Node.Position, Node.Rotation * Turn.About(angle), damageMul_03);
            }
            yield return Wait.Seconds(shootInterval);
        }
        OnEndSkill();
    }
}
