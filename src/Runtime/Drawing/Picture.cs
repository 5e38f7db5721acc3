namespace Tovik.Runtime.Drawing;

/// <summary>A drawing on one of the atlas pages.</summary>
public sealed record Picture(string Name) : Content.IShared;
