using System.Numerics;
using System.Runtime.InteropServices;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Touch;

/// <summary>
/// What an object is when others touch it. Its object's layer says with whom, its object's scale how large.
/// </summary>
public abstract class Shape : Component
{
    /// <summary>Its middle on the ground, seen from the object.</summary>
    public Vector3 center;

    /// <summary>Reports everything between its last place and this one, for shots that fly too far in a step.</summary>
    public bool swept;

    /// <summary>Who is touched at this moment.</summary>
    internal readonly List<Shape> Touched = [];

    internal Component[] Listeners = [];
    internal Shape? Next;
    internal Shape? Before;
    internal Shape? Sibling;
    internal Shelf Shelf = null!;
    internal int Cell = Shelf.Nowhere;

    /// <summary>Its outline when its object last moved, turned or grew: what all questions are answered with.</summary>
    internal Outline Filed;

    /// <summary>Its layer at that time, as a mask.</summary>
    internal uint FiledLayer;

    internal int Serial;
    internal int Mark;
    internal bool Moving;
    internal Vector3 Last;

    /// <summary>The shape as it stands now.</summary>
    public abstract Outline Outline { get; }

    /// <summary>The point of this shape on the ground that is nearest to another point.</summary>
    public Vector3 Nearest(Vector3 point)
    {
        var outline = Outline;
        var flat = new Vector2(point.X, point.Z);
        var inner = outline.Nearest(flat);
        var way = flat - inner;
        var far = way.Length();
        var at = far <= outline.Rim ? flat : inner + way * (outline.Rim / far);
        return new(at.X, Math.Clamp(point.Y, outline.Low, outline.High), at.Y);
    }

    protected internal override void OnEnable()
    {
        Listeners = Hearing();
        World.Current.Touch.Add(this);
    }

    protected internal override void OnDisable() => World.Current.Touch.Remove(this);

    /// <summary>
    /// The components of the object, and of the nearest one above that has any, which want to know of touches. Mostly they
    /// are the same as last time.
    /// </summary>
    private Component[] Hearing()
    {
        var heard = World.Current.Touch.Heard;
        heard.Clear();
        On(Node, heard);
        var own = heard.Count;
        for (var above = Node.Parent; above != null && heard.Count == own; above = above.Parent)
            On(above, heard);
        return CollectionsMarshal.AsSpan(heard).SequenceEqual(Listeners) ? Listeners : [.. heard];
    }

    private static void On(Node node, List<Component> heard)
    {
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i].Overrides.Touch)
                heard.Add(node.Components[i]);
    }
}
