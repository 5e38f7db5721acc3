namespace Tovik.Game;

/// <summary>An open book: it sweeps all before the hero once, and whom it finds may bleed.</summary>
public sealed class Bible : AbstractBullet
{
    private const int HalfCircle = 180;
    private const int BleedSkill = 13;
    private const string Wound = "Bible";

    /// <summary>Degrees of what it sweeps, and how far it reaches.</summary>
    public float angle = 120;
    public float length = 16;

    /// <summary>How hard a wound bleeds, as a share of the hit.</summary>
    public float bleedingPercent = 0.1f;

    /// <summary>Its looks: a sector, or with a perk half a circle.</summary>
    public Node bible_normal = null!;
    public Node bible_red = null!;

    private readonly Sector sector = new();

    private static WeaponAdditionStruct Perks => Player.Instance.m_WeaponStruct;

    public void InitData(WeaponSkillInfo info, bool isBigDistance)
    {
        m_Info = info;
        (bible_normal.On, bible_red.On) = (!isBigDistance, isBigDistance);
        Hurt(isBigDistance ? HalfCircle : angle);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (GameManager.Instance.IsPlaying && !IsGivenBack)
            Node.Position = Player.Instance.Node.Position;
    }

    private void Hurt(float realdyAngle)
    {
        foreach (var shape in sector.Search(Node, length * m_Info.size, realdyAngle))
            if (shape.Node.Up<Enemy>() is { } enemy)
                Hurt(enemy);
            else
                shape.Node.Up<SupplyBox>()?.Drop();
        PlayClip();
    }

    private void Hurt(Enemy enemy)
    {
        var factor = enemy.IsBeeding() ? 1 + Perks.bibleAdditionDamage : 1;
        enemy.EnemyHit((int)MathF.Round(m_Info.attactPower * factor), hitEffect, Perks.bibleRepel + m_Info.repelCoefficent, (int)m_Info.type);
        var power = (int)MathF.Round(bleedingPercent * m_Info.attactPower);
        if (m_Info.IsLastForm)
            enemy.Bleeding(Wound, power, m_Info.duration, (int)m_Info.type);
        else if (Rand.Int(0, 100) < Perks.bibleBleedPro)
        {
            enemy.Bleeding(Wound, power, Perks.bibleBleedTimes, (int)m_Info.type);
            GameInsideData.Instance.OnSkillReleaseClickAction.Raise(BleedSkill);
        }
    }
}
