using System.Numerics;

namespace Tovik.Runtime.Drawing;

/// <summary>One speck of an emitter.</summary>
public struct Particle
{
    public Vector3 At;
    public Vector3 Speed;
    public float Size;
    public float Angle;
    public float Spin;

    /// <summary>Seconds it has lived, and will live in all.</summary>
    public float Age;
    public float Life;

    /// <summary>Which of the pictures it shows.</summary>
    public int Picture;
}
