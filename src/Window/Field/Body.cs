using Tovik.Window.Graphics;

namespace Tovik.Window.Field;

/// <summary>
/// The part of a picture that has something on it, as shares of its width and height from its lower left corner, and how
/// high above the lower edge it stands on the ground.
/// </summary>
internal readonly record struct Body(float Left, float Bottom, float Right, float Top, float Foot)
{
    public static readonly Body Whole = new(0, 0, 1, 1, 0);

    public float Width => Right - Left;

    public float Height => Top - Bottom;

    public Frame In(Frame whole) => whole.Part(Left, Bottom, Right, Top);
}
