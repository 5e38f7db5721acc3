using System.Numerics;

namespace Tovik.Window.Graphics;

/// <summary>A texture on the graphics card and the size of one of its pixels, the whole being 1.</summary>
/// <param name="Finish">What draws a picture that needs no texture.</param>
internal readonly record struct Sheet(uint Id, Vector2 Pixel, Finish Finish = Finish.Plain)
{
    /// <summary>What draws a picture that faces the eye.</summary>
    public Finish Facing => Finish == Finish.Plain ? Finish.Facing : Finish;
}
