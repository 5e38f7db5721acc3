using System.Numerics;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Widgets;

/// <summary>Makes steps of the stick: one when it is pushed, and more while it is held.</summary>
internal sealed class Stepper
{
    private const float Pushed = 0.5f;
    private const float FirstPause = 0.4f;
    private const float Pause = 0.12f;

    private Vector2 held;
    private float left;

    /// <summary>Steps that come from holding on.</summary>
    public bool Repeats { get; private set; }

    /// <summary>Up, down, left, right or nothing.</summary>
    public Vector2 Next(Vector2 stick)
    {
        var way = stick.Length() < Pushed ? Vector2.Zero : Math.Abs(stick.X) > Math.Abs(stick.Y) ? new(Math.Sign(stick.X), 0) : new Vector2(0, Math.Sign(stick.Y));
        Repeats = way == held;
        held = way;
        if (Repeats && (left -= RealTime.Delta) > 0)
            return Vector2.Zero;
        left = Repeats ? Pause : FirstPause;
        return way;
    }
}
