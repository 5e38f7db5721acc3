namespace Tovik.Runtime.Drawing;

/// <summary>The endless floor: one seamless picture, and the fog in which it ends.</summary>
public sealed class Ground : Visual
{
    public Picture? picture;

    /// <summary>Units of the field that one picture covers.</summary>
    public float repeat = 50;
}
