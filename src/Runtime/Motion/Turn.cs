using System.Numerics;

namespace Tovik.Runtime.Motion;

/// <summary>Rotations in degrees. An object looks along z; turning to the right is positive.</summary>
public static class Turn
{
    private const float Degree = MathF.PI / 180;

    public static Quaternion Degrees(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * Degree, angles.X * Degree, angles.Z * Degree);

    /// <summary>About the upright axis.</summary>
    public static Quaternion About(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, degrees * Degree);

    /// <summary>About the axis that points at the viewer: counter-clockwise on the canvas.</summary>
    public static Quaternion Roll(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * Degree);
}
