namespace Tovik.Game;

/// <summary>A chest that opens at so many points.</summary>
public readonly record struct Milestone(int Points, List<AwardClassInfo> Awards, bool IsClaimed);
