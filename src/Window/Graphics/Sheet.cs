using System.Numerics;

namespace Tovik.Window.Graphics;

/// <summary>A texture on the graphics card and the size of one of its pixels, the whole being 1.</summary>
internal readonly record struct Sheet(uint Id, Vector2 Pixel);
