using System.Numerics;
using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>The part of a sheet that a picture takes: left, upper, right and lower edge, the whole being 1.</summary>
internal readonly record struct Frame(float Left, float Top, float Right, float Bottom)
{
    /// <summary>For what is worked out: how far it is from its middle, its edges being 1.</summary>
    public static readonly Frame FromMiddle = new(-1, 1, 1, -1);

    private static readonly Frame Whole = new(0, 0, 1, 1);

    public static Frame Of(Picture? picture, Sheet sheet)
    {
        if (picture == null)
            return Whole;
        if (sheet.Finish != Finish.Plain)
            return FromMiddle;
        var source = picture.Source;
        return new(
            source.X * sheet.Pixel.X, source.Y * sheet.Pixel.Y,
            (source.X + source.Width) * sheet.Pixel.X, (source.Y + source.Height) * sheet.Pixel.Y);
    }

    /// <summary>A point of the picture, (0, 0) being its lower left corner.</summary>
    public Vector2 At(float x, float y) => new(Left + (Right - Left) * x, Bottom + (Top - Bottom) * y);

    /// <summary>What lies between two points of the picture, given in the same way.</summary>
    public Frame Part(float left, float bottom, float right, float top)
    {
        var (low, high) = (At(left, bottom), At(right, top));
        return new(low.X, high.Y, high.X, low.Y);
    }
}
