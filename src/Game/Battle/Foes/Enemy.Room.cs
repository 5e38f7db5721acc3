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
    private const float FastestAside = 11;

    /// <summary>Pressed by this share of its girth from the front it waits, or those behind would push the crowd into a heap.</summary>
    private const float Waits = 0.4f;

    /// <summary>Share of its way out that it goes before it looks again: with more the crowd would tremble.</summary>
    private const float MostAtOnce = 0.16f;

    private int seat = -1;
    private Vector3 aside;

    /// <summary>Share of its speed that those before it leave it.</summary>
    private float headway = 1;

    /// <summary>Half the width that it keeps for itself.</summary>
    public float Girth => mode.size * normalSize * (Filled / 2);

    private void ResetRoom() => (seat, aside, headway) = (-1, Vector3.Zero, 1);

    private void KeepRoom()
    {
        var (crowd, at, last) = (Neighbours.Instance, Node.Position, seat);
        seat = crowd.Stand(at, Girth);
        if (additionalPercent <= 0 || (seat + World.Current.Clock.Frame) % LookEvery != 0)
            return;
        var way = crowd.WayOut(last, at, Girth);
        // Half-way to what it is now, or it would run and stand by turns.
        headway = (headway + Math.Clamp(1 + Vector3.Dot(way, Node.Forward) / (Girth * Waits), 0, 1)) / 2;
        aside = way * MathF.Min(Haste, MostAtOnce / (LookEvery * GameTime.Delta));
        var speed = aside.Length();
        if (speed > FastestAside)
            aside *= FastestAside / speed;
    }
}
