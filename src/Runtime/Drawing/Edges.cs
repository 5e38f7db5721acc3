namespace Tovik.Runtime.Drawing;

/// <summary>The widths of a rectangle's four edges.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom);
