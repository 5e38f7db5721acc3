using System.Numerics;
using Tovik.Runtime.Drawing;

namespace Tovik.Runtime.Motion;

/// <summary>
/// What a clip does with one part. The curves run over the clip's length from 0 to 1 and start from the part at rest.
/// Figures are drawn looking to the left: a mirrored one moves and turns the other way round.
/// </summary>
internal sealed class Track
{
    /// <summary>The name of a child; the animated object itself has none.</summary>
    public string name = "";

    /// <summary>To the right, up and back, in heights of the part.</summary>
    public Curve? x;
    public Curve? y;
    public Curve? z;

    /// <summary>Degrees, counter-clockwise on the screen; what lies on the ground turns about the upright axis.</summary>
    public Curve? turn;

    public Curve? scale;

    /// <summary>Above 0 taller and thinner, below 0 flat and broad.</summary>
    public Curve? stretch;

    public Curve? fill;
    public Curve? alpha;

    /// <summary>How strongly it takes on the colour.</summary>
    public Curve? tint;
    public Color color = Color.White;

    /// <summary>Drawings shown one after the other.</summary>
    public Picture[] pictures = [];

    /// <summary>Switched on where it is above 0.5.</summary>
    public Curve? on;

    public Changes Changes { get; private set; }

    public void Close() => Changes =
        (x != null || y != null || z != null ? Changes.Place : 0) |
        (turn != null ? Changes.Turn : 0) |
        (scale != null || stretch != null ? Changes.Shape : 0) |
        (fill != null ? Changes.Fill : 0) |
        (alpha != null || tint != null ? Changes.Tint : 0) |
        (pictures.Length > 0 ? Changes.Picture : 0) |
        (on != null ? Changes.On : 0);

    public Pose At(float t)
    {
        var size = scale?.At(t) ?? 1;
        var tall = 1 + (stretch?.At(t) ?? 0);
        return new()
        {
            Place = new(x?.At(t) ?? 0, y?.At(t) ?? 0, z?.At(t) ?? 0, turn?.At(t) ?? 0),
            Shape = new(size / MathF.Sqrt(MathF.Max(tall, 0.01f)), size * tall, fill?.At(t) ?? 1, 1),
            Tint = tint == null && alpha == null
                ? Vector4.One
                : Vector4.Lerp(Vector4.One, color.Vector, tint?.At(t) ?? 0) * new Vector4(1, 1, 1, alpha?.At(t) ?? 1),
        };
    }

    public Picture Picture(float t) => pictures[Math.Min((int)(t * pictures.Length), pictures.Length - 1)];
}
