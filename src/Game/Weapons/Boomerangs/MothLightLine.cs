/*
 * Stretches a beam between two blades and hurts enemies for a share of the weapon's power.
 * InitData stores the blades and lays the beam at once; OnFrame then lays it anew through Span
 * until the duration has run out and it is recycled.
 */
namespace Tovik.Game;

/// <summary>A beam between two blades that hurts whom it sweeps over.</summary>
public sealed class MothLightLine : StrikingBullet
{
    private float hurtPercent;
    private float curDuration;
    private Node? boomerangeTrans_1;
    private Node? boomerangeTrans_2;

    public void InitData(WeaponSkillInfo info, float hurtPre, Node first, Node second)
    {
        (m_Info, hurtPercent, curDuration) = (info, hurtPre, info.duration);
        (boomerangeTrans_1, boomerangeTrans_2) = (first, second);
        Span();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // Once the time is up nothing more happens, so it isn't recycled twice.
        if (curDuration <= 0)
            return;
        if ((curDuration -= GameTime.Delta) <= 0)
            Recycle();
        else
            Span();
    }

    protected override void OnEnemy(Enemy enemy)
    {
        Hit(enemy, (int)MathF.Round(hurtPercent * m_Info.attactPower));
        PlayClip();
    }

    private void Span()
    {
        // When a blade is gone, the beam stays where it last lay until its own time ends.
        if (!boomerangeTrans_1.Exists() || !boomerangeTrans_2.Exists())
            return;
        // With the blades at x = 8 and x = -4 the middle is x = 2 and the Z scale 12.
        var way = boomerangeTrans_1.Position - boomerangeTrans_2.Position;
        Node.Position = boomerangeTrans_2.Position + way / 2;
        Node.Rotation = Turn.Look(way);
        Node.Scale = new(1, 1, way.Length());
    }
}
