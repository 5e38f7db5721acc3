using System.Numerics;

namespace Tovik.Runtime.Touch;

/// <summary>A box that stands on the ground and turns with its object about the upright axis.</summary>
public sealed class Box : Shape
{
    public Vector3 size = Vector3.One;

    public override Outline Outline
    {
        get
        {
            var at = center == Vector3.Zero ? Node.Position : Node.ToWorld(center);
            var half = Vector3.Abs(size * Node.WorldScale) / 2;
            var right = Node.Rotation.IsIdentity ? Vector3.UnitX : Node.Right;
            return new(new(at.X, at.Z), Vector2.Normalize(new(right.X, right.Z)), new(half.X, half.Z), 0, at.Y - half.Y, at.Y + half.Y);
        }
    }
}
