namespace Tovik.Protocol;

/// <summary>A box that takes its time to open. The state is a <see cref="BoxState"/>.</summary>
/// <param name="completeSeconds">Those left, at the moment of the answer.</param>
/// <param name="lvUp">1 for a box that was raised already.</param>
public sealed record TimeBoxEntry(int boxId, string boxInsId, int state, int completeSeconds, int lvUp)
{
    /// <summary>How many an account can hold.</summary>
    public const int Places = 8;

    /// <summary>The seconds of a locked box.</summary>
    public const int NotBegun = -1;

    /// <summary>A box that was just won: its countdown has not begun.</summary>
    public static TimeBoxEntry Locked(int boxId, string boxInsId) => new(boxId, boxInsId, BoxState.Locked, NotBegun, lvUp: 0);
}
