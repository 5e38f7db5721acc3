namespace Tovik.Server;

/// <summary>A box that an account holds.</summary>
public sealed class TimeBox
{
    public int boxId;
    public string boxInsId = "";
    public bool isRaised;

    /// <summary>How long it takes in all; 0 while it is locked.</summary>
    public int seconds;
    public Pause pause = new();

    /// <summary>Null while it is locked.</summary>
    public int? SecondsLeft(Turn turn) => seconds == 0 ? null : pause.Left(turn, seconds);

    public int StateOf(Turn turn) => SecondsLeft(turn) switch
    {
        null => BoxState.Locked,
        0 => BoxState.Ready,
        _ => BoxState.Unlocking,
    };

    public TimeBoxEntry ToEntry(Turn turn) => new(boxId, boxInsId, StateOf(turn), SecondsLeft(turn) ?? TimeBoxEntry.NotBegun, isRaised ? 1 : 0);
}
