namespace Tovik.Protocol;

/// <summary>So many of one item. The number is positive, also for what was paid.</summary>
public sealed record Item(int id, int num);
