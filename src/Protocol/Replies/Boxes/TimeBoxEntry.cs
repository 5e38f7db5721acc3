namespace Tovik.Protocol;

/// <summary>A box that takes its time to open.</summary>
public sealed record TimeBoxEntry(int boxId, string boxInsId, int state, int completeSeconds, int lvUp)
{
    /// <summary>How many an account can hold.</summary>
    public const int Places = 8;

    /// <summary>A box that was just won: its countdown has not begun.</summary>
    public static TimeBoxEntry Locked(int boxId, string boxInsId) => new(boxId, boxInsId, state: 0, completeSeconds: -1, lvUp: 0);
}
