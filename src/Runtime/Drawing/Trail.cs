using System.Numerics;

namespace Tovik.Runtime.Drawing;

/// <summary>The strip that a moving object leaves behind. It starts empty when enabled and after every jump.</summary>
public sealed class Trail : Visual
{
    private const int Most = 32;

    /// <summary>No shot is faster; what goes further in a frame was put there.</summary>
    private const float Fastest = 400;

    private readonly Vector3[] points = new Vector3[Most];
    private readonly double[] times = new double[Most];
    private int first;
    private int count;
    private float hidden;

    public Picture? picture;
    public float width = 0.5f;

    /// <summary>Seconds of game time until a piece has faded.</summary>
    public float time = 0.3f;

    /// <summary>Seconds after being enabled in which nothing is drawn, so that a launch doesn't smear.</summary>
    public float delay;

    /// <summary>Colour of the far end.</summary>
    public Color end = Color.Clear;

    /// <summary>How many points there are, the newest first.</summary>
    public int Count => count;

    /// <summary>A point, and how much of its time has gone, 0 to 1.</summary>
    public (Vector3 At, float Age) this[int index]
    {
        get
        {
            var slot = (first - index + Most) % Most;
            return (points[slot], (float)Math.Clamp((World.Current.Clock.Now - times[slot]) / time, 0, 1));
        }
    }

    /// <summary>Starts anew, as after a jump.</summary>
    public void Clear() => count = 0;

    protected internal override void OnEnable()
    {
        base.OnEnable();
        hidden = delay;
        Clear();
    }

    protected internal override void OnLateFrame()
    {
        var clock = World.Current.Clock;
        if (clock.Delta <= 0)
            return;
        if ((hidden -= clock.Delta) > 0)
            return;
        while (count > 0 && clock.Now - times[(first - count + 1 + Most) % Most] > time)
            count--;
        var at = Node.Position;
        if (count > 0)
        {
            var step = Vector3.Distance(at, points[first]);
            if (step < 0.05f)
                return;
            if (step > Fastest * clock.Delta)
                Clear();
        }
        first = (first + 1) % Most;
        (points[first], times[first]) = (at, clock.Now);
        count = Math.Min(count + 1, Most);
    }
}
