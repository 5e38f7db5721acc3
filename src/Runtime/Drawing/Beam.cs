namespace Tovik.Runtime.Drawing;

/// <summary>A strip from the object's place along its z axis, 1 unit long: the object's scale stretches it.</summary>
public sealed class Beam : Visual
{
    public Picture? picture;
    public float width = 1;

    /// <summary>Units of the field that one picture covers; 0 stretches it over the whole length.</summary>
    public float repeat;

    /// <summary>Pictures a second by which it flows along.</summary>
    public float flow;
}
