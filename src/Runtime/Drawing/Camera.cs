using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Drawing;

/// <summary>
/// The eye above and behind the hero. Unturned it looks along z with x to the right, so up on the screen is z on the ground.
/// Viewport points run from (0, 0) at the lower left to (1, 1) at the upper right.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Opening angle from top to bottom, in degrees.</summary>
    public float angle = 36;

    public float near = 1;
    public float far = 600;

    protected internal override void OnWake() => World.Current.Drawn.Camera = this;

    public Matrix4x4 View
    {
        get
        {
            var from = Node.Position;
            return Matrix4x4.CreateLookAtLeftHanded(from, from + Node.Forward, Vector3.Transform(Vector3.UnitY, Node.Rotation));
        }
    }

    public Matrix4x4 Projection
    {
        get
        {
            var canvas = World.Current.Display.Canvas;
            return Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(angle * MathF.PI / 180, canvas.X / canvas.Y, near, far);
        }
    }

    /// <summary>Where a point of the world is seen; z is its distance, below 0 behind the eye: then it tells on which side it lies.</summary>
    public Vector3 ToViewport(Vector3 point)
    {
        var clip = Vector4.Transform(new Vector4(point, 1), View * Projection);
        var w = MathF.Max(MathF.Abs(clip.W), 1e-6f);
        return new(clip.X / w / 2 + 0.5f, clip.Y / w / 2 + 0.5f, clip.W);
    }

    /// <summary>Whether a point is in the picture, or within so many units of its edge.</summary>
    public bool Sees(Vector3 point, float margin)
    {
        var (seen, canvas) = (Vector3.Transform(point - Node.Position, Quaternion.Conjugate(Node.Rotation)), World.Current.Display.Canvas);
        var half = seen.Z * MathF.Tan(angle * MathF.PI / 360);
        return MathF.Abs(seen.Y) <= half + margin && MathF.Abs(seen.X) <= half * canvas.X / canvas.Y + margin;
    }

    /// <summary>Where a point of the world is seen on the canvas.</summary>
    public Vector2 ToCanvas(Vector3 point)
    {
        var seen = ToViewport(point);
        return (new Vector2(seen.X, seen.Y) - new Vector2(0.5f)) * World.Current.Display.Canvas;
    }

    /// <summary>The direction from the eye through a point of the viewport.</summary>
    public Vector3 Ray(Vector2 viewport)
    {
        Matrix4x4.Invert(View * Projection, out var back);
        var far = Vector4.Transform(new Vector4(viewport.X * 2 - 1, viewport.Y * 2 - 1, 1, 1), back);
        return Vector3.Normalize(new Vector3(far.X, far.Y, far.Z) / far.W - Node.Position);
    }

    /// <summary>Where that ray meets the ground.</summary>
    public Vector3 ToGround(Vector2 viewport)
    {
        var (from, ray) = (Node.Position, Ray(viewport));
        return from + ray * (ray.Y < 0 ? -from.Y / ray.Y : far);
    }
}
