using System.Numerics;
using System.Runtime.CompilerServices;
using Tovik.Runtime.Drawing;

namespace Tovik.Window.Field;

/// <summary>The camera in the numbers that drawing needs, worked out once a frame.</summary>
internal readonly struct Eye
{
    private readonly float wide;
    private readonly float high;
    private readonly Color fog;
    private readonly float fogStart;
    private readonly float fogEnd;
    private readonly Vector3 far = Vector3.UnitZ;

    public Eye(Camera camera, Vector2 canvas, Drawn drawn)
    {
        (fog, fogStart, fogEnd) = (drawn.Fog, drawn.FogStart, drawn.FogEnd);
        At = camera.Node.Position;
        Forward = camera.Node.Forward;
        Up = Vector3.Transform(Vector3.UnitY, camera.Node.Rotation);
        Right = camera.Node.Right;
        View = camera.View * camera.Projection;
        Target = Forward.Y < -0.01f ? At - Forward * (At.Y / Forward.Y) : At + Forward * camera.far / 2;
        var half = camera.angle * MathF.PI / 360;
        var (tall, broad) = (MathF.Tan(half), MathF.Tan(half) * canvas.X / canvas.Y);
        // Distances from the sides of the view, not along the picture: hence the longer edge.
        (wide, high) = (broad, tall);
        Slack = new(MathF.Sqrt(1 + broad * broad), MathF.Sqrt(1 + tall * tall));
    }

    /// <summary>Looks straight at a canvas, where the ground is a flat strip below the figures.</summary>
    public Eye(Vector3 floor, Color light)
    {
        fogStart = wide = high = float.MaxValue;
        (Light, Floor, far) = (light, floor.Y, new(0, 0.45f, 0));
        (At, Target) = (floor - Vector3.UnitZ * 1e5f, floor);
        (Right, Up, Forward) = (Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ);
    }

    public Vector3 At { get; }
    public Vector3 Forward { get; }
    public Vector3 Up { get; }
    public Vector3 Right { get; }

    /// <summary>The point of the ground that the camera looks at.</summary>
    public Vector3 Target { get; }

    public Matrix4x4 View { get; }
    private Vector2 Slack { get; }

    /// <summary>What every colour is multiplied with.</summary>
    public Color Light { get; init; } = Color.White;

    /// <summary>Height of the ground.</summary>
    public float Floor { get; }

    /// <summary>A stretch of the ground as it lies before this eye.</summary>
    public Vector3 Lay(Vector3 stretch) => new Vector3(stretch.X, 0, 0) + far * stretch.Z;

    /// <summary>How far a point lies from the eye along its look.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Depth(Vector3 point) => Vector3.Dot(point - At, Forward);

    /// <summary>The fog in front of a point, as a colour that lies over it.</summary>
    public Color Haze(Vector3 point)
    {
        var away = new Vector2(point.X - Target.X, point.Z - Target.Z).Length();
        return away <= fogStart ? default : fog with { A = MathF.Min(1, (away - fogStart) / (fogEnd - fogStart)) };
    }

    /// <summary>Whether anything within a distance of a point can be seen.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool Sees(Vector3 point, float around)
    {
        var from = point - At;
        var depth = Vector3.Dot(from, Forward);
        return depth > -around
            && MathF.Abs(Vector3.Dot(from, Right)) < depth * wide + around * Slack.X
            && MathF.Abs(Vector3.Dot(from, Up)) < depth * high + around * Slack.Y;
    }
}
