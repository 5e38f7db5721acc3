namespace Tovik.Runtime.Drawing;

/// <summary>The pixels of a page: premultiplied, red green blue alpha.</summary>
/// <param name="Levels">How many sizes follow each other: the full one, then always half, down to a single pixel.</param>
public readonly record struct PagePixels(int Width, int Height, int Levels, byte[] Bytes);
