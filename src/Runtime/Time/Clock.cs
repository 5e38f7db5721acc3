namespace Tovik.Runtime.Time;

/// <summary>
/// Game time runs with the scale and stands still at 0; real time always runs. Both are sampled when a frame begins.
/// </summary>
public sealed class Clock
{
    /// <summary>Length of a physics step.</summary>
    public const float Step = 0.02f;

    /// <summary>A frame that took longer counts as this long, so that nothing jumps after a hitch.</summary>
    private const float Longest = 0.1f;

    public float Scale { get; set; } = 1;

    /// <summary>So many screens of the platform cover the game. Game time stands still behind them, and the scale is left alone.</summary>
    public int Holds { get; set; }
    public float Delta { get; private set; }
    public float RealDelta { get; private set; }
    public int Frame { get; private set; }

    /// <summary>No <see cref="float"/>: after days it would go on in steps of several frames.</summary>
    public double Now { get; private set; }
    public double RealNow { get; private set; }

    /// <summary>The device's clock, read only here so that a test can move it.</summary>
    public Func<DateTime> Utc { get; set; } = () => DateTime.UtcNow;

    internal void Next(float seconds)
    {
        RealDelta = Math.Clamp(seconds, 0, Longest);
        Delta = Holds > 0 ? 0 : RealDelta * Math.Max(0, Scale);
        RealNow += RealDelta;
        Now += Delta;
        Frame++;
    }
}

