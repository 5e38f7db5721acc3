using System.Numerics;

namespace Tovik.Runtime.Drawing;

/// <summary>A picture that lies on the ground: shadows, rings, warnings. It turns and grows with its object.</summary>
public sealed class Mark : Visual, IFilled
{
    public Picture? picture;

    /// <summary>Width and depth in units of the field.</summary>
    public Vector2 size = new(1, 1);

    /// <summary>How much of the full circle is shown, 0 to 1.</summary>
    public float fill = 1;

    /// <summary>0 to 1: how strongly it is seen through those who stand on it.</summary>
    public float through;

    float IFilled.Fill { get => fill; set => fill = value; }
}
