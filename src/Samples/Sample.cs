namespace Tovik.Samples;

/// <summary>A moment worth looking at, named after its screen: "AwardScreen", or "AwardScreen-hero" for one of several.</summary>
/// <param name="Open">How to get there from a game in which no screen is open.</param>
/// <param name="After">So many seconds later it is at its best.</param>
/// <param name="Hidden">The screen is meant to show nothing.</param>
public sealed record Sample(string Name, Action Open, float After = 1.2f, bool Hidden = false);
