namespace Tovik.Protocol;

/// <summary>A gift page: when all of it comes back, and what was taken since it last did.</summary>
public sealed record GiftPageEntry(int offsetSeconds, List<int> id);
