namespace Tovik.Protocol;

/// <summary>A card that runs.</summary>
/// <param name="receive">Today's award was taken.</param>
/// <param name="times">The days left, with today.</param>
public sealed record CallCardEntry(int payId, bool receive, int times);
