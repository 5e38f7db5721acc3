using System.Numerics;

namespace Tovik.Game;

/// <summary>Lobs strikes all over the arena.</summary>
public sealed class AreaStrikeSkill : BossSkillComponent
{
    /// <summary>How much of the arena they reach from its middle, to either side.</summary>
    private const float Reach = 0.4f;

    public int shootTimes_MorePoint = 3;

    /// <summary>Strikes of a volley.</summary>
    public int shootNum_MorePoint = 5;

    /// <summary>Seconds after each volley.</summary>
    public float shootInterial_MorePoint = 1;

    public string clipName_06 = "Lob";
    public float clipSpeed_06 = 1;
    public Template bulletPrefab_06 = null!;
    public float damageMul_06 = 1;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.Shoot_MorePoint;

    public override void OnStartSkill()
    {
        Run(Steps());
        Play(clipName_06, clipSpeed_06);
    }

    private IEnumerator<Wait> Steps()
    {
        var (centre, size) = m_Boss.Arena;
        for (var i = 0; i < shootTimes_MorePoint; i++)
        {
            for (var j = 0; j < shootNum_MorePoint; j++)
                Shoot(bulletPrefab_06, centre + new Vector3(Rand.Float(-Reach, Reach) * size.X, 0, Rand.Float(-Reach, Reach) * size.Y), Quaternion.Identity, damageMul_06);
            yield return Wait.Seconds(shootInterial_MorePoint);
        }
        OnEndSkill();
    }
}
