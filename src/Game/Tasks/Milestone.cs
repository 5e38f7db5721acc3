namespace Tovik.Game;

/// <summary>A chest that opens at so many points.</summary>
public sealed record Milestone(int Points, List<AwardClassInfo> Awards, bool IsClaimed);
