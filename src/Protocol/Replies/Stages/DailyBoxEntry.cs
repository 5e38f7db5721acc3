namespace Tovik.Protocol;

/// <summary>A box of the daily challenge: 0 not reached, 1 claimed, 2 ready.</summary>
public sealed record DailyBoxEntry(int id, int state);
