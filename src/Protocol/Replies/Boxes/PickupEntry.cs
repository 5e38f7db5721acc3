namespace Tovik.Protocol;

/// <summary>A reward on the way of the surprise boxes.</summary>
public sealed record PickupEntry(int id, int num, int state, int value);
