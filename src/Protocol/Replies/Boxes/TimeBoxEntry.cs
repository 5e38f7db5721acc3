namespace Tovik.Protocol;

/// <summary>A box that takes its time to open.</summary>
public sealed record TimeBoxEntry(int boxId, string boxInsId, int state, int completeSeconds, int lvUp);
