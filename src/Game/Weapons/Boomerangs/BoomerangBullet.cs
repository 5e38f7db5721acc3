using System.Numerics;

namespace Tovik.Game;

/// <summary>A boomerang: it flies at the nearest enemy, turns, and comes back past the thrower, or into his hand.</summary>
public sealed class BoomerangBullet : StrikingBullet
{
    /// <summary>The way back is so many times as long as the way out, and takes as many times as long.</summary>
    private const float WayBack = 10;

    /// <summary>How near it must come to be caught.</summary>
    private const float Reach = 2;

    /// <summary>Units a second that it gains each second on its way to the hand. No hero outruns it.</summary>
    private const float Haste = 120;

    public float distance = 5;

    /// <summary>Seconds of the way out.</summary>
    public float time = 0.2f;

    /// <summary>The hero's attack queue from which it takes its target.</summary>
    public int attackQueueId;

    private Tween m_Seque;
    private Action? lost;
    private float moveTime;

    /// <summary>A faster one gets farther in the same time.</summary>
    private float pace = 1;

    /// <summary>He will catch it.</summary>
    public bool ComesBack { get; private set; }

    public void InitData(WeaponSkillInfo info, bool comesBack)
    {
        (m_Info, ComesBack, moveTime, pace) = (info, comesBack, 0, TovikOptionsMgr.Instance.GetAddValue(Enums.AttributeType.AddBulletSpeed));
        var way = Player.Instance.GetCloseInEnemy(attackQueueId) is { } target ? target.Position - Node.Position : Vector3.Zero;
        way.Y = 0;
        Fling(way == Vector3.Zero ? Vector3.Transform(Vector3.UnitZ, Turn.About(Rand.Float(0, 360))) : Vector3.Normalize(way));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!ComesBack || (moveTime += GameTime.Delta) <= time)
            return;
        m_Seque.Stop();
        var way = (Player.Instance.Node.Position - Node.Position) with { Y = 0 };
        var step = Haste * pace * (moveTime - time) * GameTime.Delta;
        if (way.Length() > step + Reach)
        {
            Node.Position += Vector3.Normalize(way) * step;
            return;
        }
        ComesBack = false;
        Recycle();
        Player.Instance.OnBoomerangBulletReturn.Raise();
    }

    private void Fling(Vector3 dir)
    {
        var (from, far) = (Node.Position, dir * (distance * pace));
        m_Seque = Node.Motion()
            .MoveTo(from + far, time).Ease(Ease.OutQuad)
            .MoveTo(from - far * WayBack, time * WayBack).Ease(Ease.InCubic)
            .Then(lost ??= Recycle);
    }
}
