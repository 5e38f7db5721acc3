using System.Numerics;

namespace Tovik.Runtime.Motion;

/// <summary>Rotations and directions in degrees. An object looks along z; a turn to the right is positive.</summary>
public static class Turn
{
    private const float Degree = MathF.PI / 180;

    public static Quaternion Degrees(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * Degree, angles.X * Degree, angles.Z * Degree);

    /// <summary>About the upright axis.</summary>
    public static Quaternion About(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, degrees * Degree);

    /// <summary>About the axis that points at the viewer: counter-clockwise on the canvas.</summary>
    public static Quaternion Roll(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * Degree);

    /// <summary>The rotation of an object that looks in a direction and stands upright.</summary>
    public static Quaternion Look(Vector3 direction) => direction == Vector3.Zero
        ? Quaternion.Identity
        : Quaternion.CreateFromYawPitchRoll(
            MathF.Atan2(direction.X, direction.Z),
            -MathF.Atan2(direction.Y, MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z)),
            0);

    /// <summary>How far to turn about the upright axis to get from one direction to another, -180 to 180.</summary>
    public static float Angle(Vector3 from, Vector3 to) =>
        MathF.Atan2(from.Z * to.X - from.X * to.Z, from.X * to.X + from.Z * to.Z) / Degree;

    /// <summary>Goes towards a place, by no more than a step.</summary>
    public static Vector3 Toward(Vector3 from, Vector3 to, float step)
    {
        var distance = Vector3.Distance(from, to);
        return distance <= step ? to : from + (to - from) * (step / distance);
    }

    /// <summary>Turns towards a rotation the shortest way, by no more than so many degrees.</summary>
    public static Quaternion Toward(Quaternion from, Quaternion to, float degrees)
    {
        var angle = 2 * MathF.Acos(Math.Clamp(MathF.Abs(Quaternion.Dot(from, to)), 0, 1)) / Degree;
        return angle <= degrees ? to : Quaternion.Slerp(from, to, degrees / angle);
    }
}
