using System.Numerics;
using Tovik.Runtime.Drawing;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// A picture in a rectangle. One with borders keeps them and stretches its middle; without a picture it is a plain field
/// of its colour.
/// </summary>
public sealed class Image : Widget, IFilled
{
    public Picture? picture;

    /// <summary>How much is shown, 0 to 1: a picture with borders becomes shorter, others are cut. It may run beyond both ends, and counts as the nearer one when drawn.</summary>
    public float fill = 1;

    public Filling filling;

    /// <summary>Repeats the picture at its own size in place of stretching it.</summary>
    public bool tiled;

    /// <summary>Pictures by which a repeated one is moved, to the right and up.</summary>
    public Vector2 shift;

    /// <summary>Keeps the picture's proportions, as large as the rectangle allows.</summary>
    public bool whole;

    /// <summary>Drained of colour.</summary>
    public bool grey;

    /// <summary>Adds its light to what is behind it.</summary>
    public bool glow;

    /// <summary>What a button shows in place of the picture while it is held.</summary>
    internal Picture? Held { get; set; }

    /// <summary>The picture to draw.</summary>
    public Picture? Shown => Held ?? picture;

    float IFilled.Fill { get => fill; set => fill = value; }

    /// <summary>Makes the rectangle as large as the picture was drawn.</summary>
    public void TakeSize()
    {
        if (picture != null)
            Area.Of(Node).Size = new(picture.Width, picture.Height);
    }

    protected internal override void OnBuilt()
    {
        var area = Area.Of(Node);
        if (area.Size == Vector2.Zero && (area.Anchor.X, area.Anchor.Y) == (area.Anchor.Z, area.Anchor.W))
            TakeSize();
    }
}
