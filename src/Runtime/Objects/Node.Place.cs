using System.Numerics;

namespace Tovik.Runtime.Objects;

// Where the object stands. The ground is the x/z plane, y is up. Most objects hang at the root, where own and world place are one.
public sealed partial class Node
{
    private Vector3 position;
    private Quaternion rotation = Quaternion.Identity;
    private Vector3 scale = Vector3.One;
    private Vector3 worldPosition;
    private Quaternion worldRotation;
    private Vector3 worldScale;
    private bool placed;

    /// <summary>Place relative to the parent.</summary>
    public Vector3 LocalPosition
    {
        get => position;
        set
        {
            Stand(value);
            Area?.Moved();
        }
    }

    public Quaternion LocalRotation
    {
        get => rotation;
        set
        {
            rotation = value;
            Moved();
        }
    }

    public Vector3 Scale
    {
        get => scale;
        set
        {
            scale = value;
            Moved();
        }
    }

    /// <summary>Place in the world.</summary>
    public Vector3 Position
    {
        get
        {
            if (Parent == null)
                return position;
            Place();
            return worldPosition;
        }
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            if (Parent == null)
                return rotation;
            Place();
            return worldRotation;
        }
        set => LocalRotation = Parent == null ? value : Quaternion.Conjugate(Parent.Rotation) * value;
    }

    /// <summary>Own scale times that of all parents.</summary>
    public Vector3 WorldScale
    {
        get
        {
            if (Parent == null)
                return scale;
            Place();
            return worldScale;
        }
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    /// <summary>A point given relative to this object, in the world.</summary>
    public Vector3 ToWorld(Vector3 point) => Position + Vector3.Transform(point * WorldScale, Rotation);

    /// <summary>A point of the world, relative to this object.</summary>
    public Vector3 ToLocal(Vector3 point)
    {
        var turned = Vector3.Transform(point - Position, Quaternion.Conjugate(Rotation));
        var by = WorldScale;
        return new(Divide(turned.X, by.X), Divide(turned.Y, by.Y), Divide(turned.Z, by.Z));
    }

    /// <summary>Takes the place that its rectangle gives it.</summary>
    internal void Stand(Vector3 at)
    {
        position = at;
        Moved();
    }

    private static float Divide(float value, float by) => by == 0 ? 0 : value / by;

    private void Place()
    {
        if (placed)
            return;
        placed = true;
        var parent = Parent!;
        worldPosition = parent.ToWorld(position);
        worldRotation = parent.Rotation * rotation;
        worldScale = parent.WorldScale * scale;
    }

    private void Moved()
    {
        placed = false;
        for (var shape = Shape; shape != null; shape = shape.Sibling)
            World.Current.Touch.Moved(shape);
        for (var i = 0; i < children.Count; i++)
            if (children[i].placed)
                children[i].Moved();
    }
}
