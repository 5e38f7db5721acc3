using System.Numerics;

namespace Tovik.Runtime.Touch;

/// <summary>A round shape with a height span; with a length, a capsule that lies along the object's z axis.</summary>
public sealed class Circle : Shape
{
    public float radius = 0.5f;
    public float length;

    /// <summary>Lowest and highest point above the object's place.</summary>
    public float low;
    public float high = 4;

    public override Outline Outline
    {
        get
        {
            var scale = Node.WorldScale;
            var at = center == Vector3.Zero ? Node.Position : Node.ToWorld(center);
            var wide = MathF.Max(MathF.Abs(scale.X), MathF.Abs(scale.Z));
            if (length == 0)
                return new(new(at.X, at.Z), Vector2.UnitX, Vector2.Zero, radius * wide, at.Y + low * scale.Y, at.Y + high * scale.Y);
            var ahead = Node.Forward;
            var axis = Vector2.Normalize(new(ahead.X, ahead.Z));
            return new(new(at.X, at.Z), axis, new(length / 2 * MathF.Abs(scale.Z), 0), radius * MathF.Abs(scale.X), at.Y + low * scale.Y, at.Y + high * scale.Y);
        }
    }
}
