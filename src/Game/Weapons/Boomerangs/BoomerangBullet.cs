using System.Numerics;

namespace Tovik.Game;

/// <summary>A boomerang: it flies at the nearest enemy, turns, and comes back past the thrower.</summary>
public sealed class BoomerangBullet : StrikingBullet
{
    /// <summary>The way back is so many times as long as the way out, and takes as many times as long.</summary>
    private const float WayBack = 10;

    /// <summary>How near it must come to be caught, squared.</summary>
    private const float Reach = 2;

    public float distance = 5;

    /// <summary>Seconds of the way out.</summary>
    public float time = 0.2f;

    /// <summary>The hero's attack queue from which it takes its target.</summary>
    public int attackQueueId;

    private Tween m_Seque;
    private Action? lost;
    private bool isCreateNew;
    private float moveTime;

    public void InitData(WeaponSkillInfo info, bool isCreate)
    {
        (m_Info, isCreateNew, moveTime) = (info, isCreate, 0);
        var way = Player.Instance.GetCloseInEnemy(attackQueueId) is { } target ? target.Position - Node.Position : Vector3.Zero;
        way.Y = 0;
        Fling(way == Vector3.Zero ? Vector3.Transform(Vector3.UnitZ, Turn.About(Rand.Float(0, 360))) : Vector3.Normalize(way));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isCreateNew || (moveTime += GameTime.Delta) <= time || !IsCaught())
            return;
        isCreateNew = false;
        m_Seque.Stop();
        Recycle();
        Player.Instance.OnBoomerangBulletReturn.Raise();
    }

    private void Fling(Vector3 dir)
    {
        var from = Node.Position;
        m_Seque = Node.Motion()
            .MoveTo(from + dir * distance, time).Ease(Ease.OutQuad)
            .MoveTo(from - dir * (distance * WayBack), time * WayBack).Ease(Ease.InCubic)
            .Then(lost ??= Lose);
    }

    private void Lose()
    {
        isCreateNew = false;
        Recycle();
    }

    private bool IsCaught()
    {
        var way = Player.Instance.Node.Position - Node.Position;
        return way.X * way.X + way.Z * way.Z <= Reach;
    }
}
