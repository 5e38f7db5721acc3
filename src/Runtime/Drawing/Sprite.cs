using System.Numerics;

namespace Tovik.Runtime.Drawing;

/// <summary>A picture that stands upright to the camera, its foot at the object's place.</summary>
public sealed class Sprite : Visual
{
    public Picture? picture;

    /// <summary>Height in units of the field.</summary>
    public float size = 1;

    /// <summary>
    /// The point of the picture that stands at the object's place, from its lower left corner. Without a height (NaN) the
    /// figure stands on its feet, wherever they are in the picture.
    /// </summary>
    public Vector2 pivot = new(0.5f, float.NaN);

    public bool flip;

    /// <summary>Degrees by which it leans on the screen, counter-clockwise.</summary>
    public float lean;

    /// <summary>Its top points where the object looks, as a flying arrow does.</summary>
    public bool pointing;

    /// <summary>Units that it counts as standing nearer to the eye: so the parts of one figure keep their order.</summary>
    public float ahead;

    /// <summary>Width of the soft shadow below it as a share of its size; 0 casts none.</summary>
    public float shadow;

    /// <summary>Can be seen through while it hides what the camera looks at.</summary>
    public bool yields;

    /// <summary>A line of this colour around the figure.</summary>
    public Color rim = Color.Clear;

    /// <summary>0 to 1: the colour of a hit covers it.</summary>
    public float flash;

    public Color flashColor = Color.White;

    /// <summary>0 to 1: how much has dissolved.</summary>
    public float dissolve;

    /// <summary>0 to 1: drained of colour.</summary>
    public float grey;
}
