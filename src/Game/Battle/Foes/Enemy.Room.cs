using System.Numerics;

namespace Tovik.Game;

// A crowd spreads out: each one steps aside for those who stand in its place. Who can't be pushed makes the others go.
public sealed partial class Enemy
{
    /// <summary>It only looks around in one frame of so many, and they take turns.</summary>
    private const int LookEvery = 4;

    /// <summary>Share of a picture's width that its figure fills.</summary>
    private const float Filled = 0.9f;

    private const float Haste = 6;

    /// <summary>It steps aside a little faster than it runs, or those behind would press the crowd into a heap.</summary>
    private const float FastestAside = 1.3f;

    private int seat = -1;
    private Vector3 aside;

    /// <summary>Half the width that it keeps for itself.</summary>
    public float Girth => mode.size * normalSize * (Filled / 2);

    private void ResetRoom() => (seat, aside) = (-1, Vector3.Zero);

    private void KeepRoom()
    {
        var (crowd, at, last) = (Neighbours.Instance, Node.Position, seat);
        seat = crowd.Stand(at, Girth);
        if (additionalPercent <= 0 || (seat + World.Current.Clock.Frame) % LookEvery != 0)
            return;
        aside = crowd.WayOut(last, at, Girth) * Haste;
        var (speed, fastest) = (aside.Length(), m_runSpeed * FastestAside);
        if (speed > fastest)
            aside *= fastest / speed;
    }
}
