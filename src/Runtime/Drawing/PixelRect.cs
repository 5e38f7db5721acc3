namespace Tovik.Runtime.Drawing;

/// <summary>A part of a page, in pixels from its top left corner.</summary>
public readonly record struct PixelRect(int X, int Y, int Width, int Height);
