namespace Tovik.Runtime.Time;

/// <summary>Something that a routine can wait for: another routine, a motion, a request.</summary>
public interface IEnds
{
    bool Ended { get; }
}

/// <summary>What a routine yields: how long to wait until it goes on.</summary>
public readonly struct Wait
{
    internal enum Kind { Frame, FrameEnd, Game, Real, End }

    internal readonly Kind For;
    internal readonly float Time;
    internal readonly IEnds? What;

    private Wait(Kind kind, float time = 0, IEnds? what = null) => (For, Time, What) = (kind, time, what);

    /// <summary>The next frame.</summary>
    public static Wait Frame => default;

    /// <summary>The end of this frame, after everything has moved.</summary>
    public static Wait FrameEnd => new(Kind.FrameEnd);

    /// <summary>Seconds of game time; never less than a frame.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Game, seconds);

    /// <summary>Seconds of real time; never less than a frame.</summary>
    public static Wait Real(float seconds) => new(Kind.Real, seconds);

    public static Wait Until(IEnds what) => new(Kind.End, 0, what);
}
