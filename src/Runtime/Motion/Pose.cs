using System.Numerics;

namespace Tovik.Runtime.Motion;

/// <summary>How one part differs from how it stands at rest.</summary>
internal struct Pose
{
    public static readonly Pose Rest = new() { Shape = Vector4.One, Tint = Vector4.One };

    /// <summary>To the right, up and back, in its own heights; w is its turn in degrees.</summary>
    public Vector4 Place;

    /// <summary>Width, height and the share that is filled.</summary>
    public Vector4 Shape;

    public Vector4 Tint;

    public static Pose Mix(in Pose from, in Pose to, float t) => new()
    {
        Place = Vector4.Lerp(from.Place, to.Place, t),
        Shape = Vector4.Lerp(from.Shape, to.Shape, t),
        Tint = Vector4.Lerp(from.Tint, to.Tint, t),
    };
}
