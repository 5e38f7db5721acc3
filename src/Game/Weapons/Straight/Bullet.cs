/*
 * Delivers a gun shot whose perks are rolled anew at each strike. InitData copies the chances from
 * the hero's perks into the shot, and OnEnemy and OnBox roll against these copies. Explsion is
 * their common end and blasts the surroundings with the shot's full bulletPower.
 */
namespace Tovik.Game;

/// <summary>A shot of the gun. Perks make it slow those it hits, or blow up at them.</summary>
public sealed class Bullet : StraightBullet
{
    private const float SlowTo = 0.5f;
    private const int SlowSkill = 12;

    public float entryBoomRadius = 3;
    public Template boomEffect = null!;

    private int dizznessPro;
    private float dizznessTimes;
    private int boomPercent;

    private static WeaponAdditionStruct Perks => Player.Instance.m_WeaponStruct;

    /// <summary>Each fifth shot may be five times as strong.</summary>
    public void InitData(WeaponSkillInfo info, int times)
    {
        Launch(info);
        bulletPower *= times;
        boomPercent = Perks.gunBoom;
        (dizznessPro, dizznessTimes) = (Perks.gunDizznessPro, Perks.gunDizznessTimes);
    }

    public override void OnRefreshInfo(Enums.AttributeType type)
    {
        base.OnRefreshInfo(type);
        // Only the blast chance follows a perk gained in flight; the chance and time of the
        // slowing stay as they were at launch.
        boomPercent = Perks.gunBoom;
    }

    /// <summary>
    /// With attactPower 20 and gunDamageUp 0.25 this gives 20 + 5 = 25.
    /// </summary>
    protected override int PowerOf(WeaponSkillInfo info) => info.attactPower + (int)MathF.Round(Perks.gunDamageUp * info.attactPower);

    protected override void OnEnemy(Enemy enemy)
    {
        if (Rand.Int(0, 100) < dizznessPro)
        {
            enemy.SetSlownDownSpeedF_Bow(SlowTo, dizznessTimes);
            GameInsideData.Instance.OnSkillReleaseClickAction.Raise(SlowSkill);
        }
        Hit(enemy, bulletPower);
        Explsion();
        PlayClip();
    }

    protected override void OnBox(SupplyBox box)
    {
        box.Drop();
        Explsion();
        PlayClip();
    }

    private void Explsion()
    {
        // The roll starts at 0, so a chance of 0 never blasts; this also covers a shot without the
        // perk.
        if (Rand.Int(0, 100) >= boomPercent)
            return;
        PoolManager.Instance.GetObject(boomEffect).Position = Node.Position;
        Blast(Node.Position, entryBoomRadius * m_Info.size, bulletPower);
    }
}
