using System.Numerics;

namespace Tovik.Game;

// A crowd spreads out: each one steps aside for those who stand in its place. Who can't be pushed makes the others go.
public sealed partial class Enemy
{
    /// <summary>It only looks around in one frame of so many, and they take turns.</summary>
    private const int LookEvery = 4;

    /// <summary>Share of their widths that they keep for themselves.</summary>
    private const float Room = 0.85f;

    private const float Haste = 6;
    private const float FastestAside = 11;

    private int seat = -1;
    private Vector3 aside;

    private void ResetRoom() => (seat, aside) = (-1, Vector3.Zero);

    private void KeepRoom()
    {
        var (crowd, at, last) = (Neighbours.Instance, Node.Position, seat);
        seat = crowd.Stand(at, m_CapsuleCollider!.radius);
        if (additionalPercent <= 0 || (seat + World.Current.Clock.Frame) % LookEvery != 0)
            return;
        aside = crowd.WayOut(last, at, m_CapsuleCollider.radius, Room) * Haste;
        var speed = aside.Length();
        if (speed > FastestAside)
            aside *= FastestAside / speed;
    }
}
