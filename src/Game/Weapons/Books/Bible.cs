using System.Numerics;
using Tovik.Game.Battle;

namespace Tovik.Game.Weapons;

/// <summary>An open book: it sweeps all before the hero once, and whom it finds may bleed.</summary>
public sealed class Bible : AbstractBullet
{
    private const int RedLevel = 6;
    private const int HalfCircle = 180;
    private const int BleedSkill = 13;
    private const string Wound = "Bible";

    private static readonly uint Targets = 1u << Layer.Enemy | 1u << Layer.Box;

    /// <summary>Degrees of what it sweeps, and how far it reaches.</summary>
    public float angle = 60;
    public float length = 10;

    /// <summary>How hard a wound bleeds, as a share of the hit.</summary>
    public float bleedingPercent = 0.1f;

    /// <summary>Its looks: a sector, or with a perk half a circle.</summary>
    public Node bible_normal = null!;
    public Node bible_red = null!;

    private readonly List<Shape> found = [];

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
        if (GameManager.Instance.IsPlaying)
            Node.Position = Player.Instance.Node.Position;
    }

    private void Hurt(float realdyAngle)
    {
        foreach (var shape in World.Current.Touch.Sphere(Node.Position, length * m_Info.size, Targets, found))
        {
            if (!IsBefore(shape, realdyAngle / 2))
                continue;
            if (shape.Node.Up<Enemy>() is { } enemy)
                Hurt(enemy);
            else
                shape.Node.Up<SupplyBox>()?.Drop();
        }
        PlayClip();
    }

    private void Hurt(Enemy enemy)
    {
        var factor = enemy.IsBeeding() ? 1 + Perks.bibleAdditionDamage : 1;
        enemy.EnemyHit(
            (int)MathF.Round(m_Info.attactPower * factor), enemy.Node.Position, hitEffect, Perks.bibleRepel + m_Info.repelCoefficent, m_Info.level,
            (int)m_Info.type, 0, null);
        var power = (int)MathF.Round(bleedingPercent * m_Info.attactPower);
        if (m_Info.level >= RedLevel)
            enemy.Bleeding(Wound, power, m_Info.duration);
        else if (Rand.Int(0, 100) < Perks.bibleBleedPro)
        {
            enemy.Bleeding(Wound, power, Perks.bibleBleedTimes);
            GameInsideData.Instance.OnSkillReleaseClickAction?.Invoke(BleedSkill);
        }
    }

    /// <summary>Whether any part of it lies within so many degrees to either side.</summary>
    private bool IsBefore(Shape shape, float degrees)
    {
        var way = shape.Node.Position - Node.Position;
        var distance = new Vector2(way.X, way.Z).Length();
        var width = shape.Outline.Reach;
        return distance <= width || MathF.Abs(Turn.Angle(Node.Forward, way)) <= degrees + MathF.Asin(width / distance) * 180 / MathF.PI;
    }
}
