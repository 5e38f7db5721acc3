using System.Globalization;
using System.Numerics;
using Tovik.Runtime.Content;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// The rectangle of a widget. It hangs on its parent's rectangle by an anchor and places its object: x to the right, y up,
/// in canvas units.
/// </summary>
public sealed class Area
{
    private static readonly Dictionary<string, Vector4> Anchors = new()
    {
        ["center"] = new(0.5f, 0.5f, 0.5f, 0.5f),
        ["top"] = new(0.5f, 1, 0.5f, 1),
        ["bottom"] = new(0.5f, 0, 0.5f, 0),
        ["left"] = new(0, 0.5f, 0, 0.5f),
        ["right"] = new(1, 0.5f, 1, 0.5f),
        ["topleft"] = new(0, 1, 0, 1),
        ["topright"] = new(1, 1, 1, 1),
        ["bottomleft"] = new(0, 0, 0, 0),
        ["bottomright"] = new(1, 0, 1, 0),
        ["fill"] = new(0, 0, 1, 1),
        ["topbar"] = new(0, 1, 1, 1),
        ["bottombar"] = new(0, 0, 1, 0),
        ["middlebar"] = new(0, 0.5f, 1, 0.5f),
        ["leftbar"] = new(0, 0, 0, 1),
        ["rightbar"] = new(1, 0, 1, 1),
        ["centerbar"] = new(0.5f, 0, 0.5f, 1),
    };

    private readonly Node node;
    private Vector4 anchor = new(0.5f, 0.5f, 0.5f, 0.5f);
    private Vector2 pivot = new(0.5f, 0.5f);
    private Vector2 offset;
    private Vector2 size;
    private Vector2 extent;

    private Area(Node node) => this.node = node;

    /// <summary>The object's rectangle, made when it has none.</summary>
    public static Area Of(Node node) => node.Area ??= new Area(node);

    /// <summary>Left, bottom, right and top edge that it hangs on, as shares of the parent's rectangle.</summary>
    public Vector4 Anchor
    {
        get => anchor;
        set
        {
            anchor = value;
            Refresh();
        }
    }

    /// <summary>The point of the rectangle that is the object's place: it turns and grows around it.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            pivot = value;
            Refresh();
        }
    }

    /// <summary>From the anchor to the pivot.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            offset = value;
            Refresh();
        }
    }

    /// <summary>What is added to the size that the anchors give; the size itself where they are one point.</summary>
    public Vector2 Size
    {
        get => size;
        set
        {
            size = value;
            Refresh();
        }
    }

    /// <summary>Width and height as they are.</summary>
    public Vector2 Extent => extent;

    /// <summary>Lower left corner, seen from the object's place.</summary>
    public Vector2 Low => -pivot * extent;

    public Vector2 High => Low + extent;

    /// <summary>Nothing here and below answers a press, and none gets through either.</summary>
    public bool Deaf { get; set; }

    /// <summary>Puts the children in order, where there is one.</summary>
    internal Layout? Layout { get; set; }

    // What the object has for the canvas, so that a walk need not search for it.
    internal Widget? Widget { get; set; }
    internal Canvas? Canvas { get; set; }
    internal Group? Group { get; set; }
    internal Button? Button { get; set; }
    internal bool Clips { get; set; }

    /// <summary>The object's place on the canvas, the same for every canvas: units from its middle, y up.</summary>
    public Vector2 Place
    {
        get => new(node.Position.X, node.Position.Y);
        set => node.Position = new(value, node.Position.Z);
    }

    /// <summary>The middle of the rectangle on the canvas.</summary>
    public Vector2 Middle
    {
        get
        {
            var at = node.ToWorld(new((Low + High) / 2, 0));
            return new(at.X, at.Y);
        }
    }

    /// <summary>A point of the canvas, seen from the object's place.</summary>
    public Vector2 ToLocal(Vector2 point)
    {
        var at = node.ToLocal(new(point, node.Position.Z));
        return new(at.X, at.Y);
    }

    /// <summary>Whether a point of the canvas lies inside.</summary>
    public bool Contains(Vector2 point)
    {
        var at = ToLocal(point);
        return at.X >= Low.X && at.Y >= Low.Y && at.X < High.X && at.Y < High.Y;
    }

    /// <summary>Puts its lower left corner at a point seen from the parent's place, and gives it a size.</summary>
    internal void Put(Vector2 corner, Vector2 extent)
    {
        anchor = new(0.5f, 0.5f, 0.5f, 0.5f);
        size = extent;
        offset = corner + extent * pivot - Root;
        Refresh();
    }

    internal void Refresh()
    {
        var before = extent;
        extent = Around * new Vector2(anchor.Z - anchor.X, anchor.W - anchor.Y) + size;
        node.Stand(new(Root + offset, node.LocalPosition.Z));
        if (extent == before)
            return;
        foreach (var child in node.Children)
            child.Area?.Refresh();
        ChildrenChanged();
        node.Parent?.Area?.ChildrenChanged();
    }

    /// <summary>The object was moved by its place: that is where it hangs from now on.</summary>
    internal void Moved() => offset = new Vector2(node.LocalPosition.X, node.LocalPosition.Y) - Root;

    internal void ChildrenChanged()
    {
        if (Layout != null)
            World.Current.Layouts.Mark(Layout);
    }

    private Vector2 Around => node.Parent?.Area?.extent ?? Vector2.Zero;

    /// <summary>Where an offset of 0 is, seen from the parent's place.</summary>
    private Vector2 Root
    {
        get
        {
            var (low, high) = (new Vector2(anchor.X, anchor.Y), new Vector2(anchor.Z, anchor.W));
            return Around * (low + (high - low) * pivot - (node.Parent?.Area?.pivot ?? Vector2.Zero));
        }
    }

    internal void CopyTo(Node copy)
    {
        var area = Of(copy);
        area.anchor = anchor;
        area.pivot = pivot;
        area.offset = offset;
        area.size = size;
        area.extent = extent;
    }

    internal bool Set(string name, string text)
    {
        switch (name)
        {
            case "w" when Number(text, out var width):
                Size = size with { X = width };
                return true;
            case "h" when Number(text, out var height):
                Size = size with { Y = height };
                return true;
            case "anchor" when Anchors.TryGetValue(text, out var known):
                Anchor = known;
                // Hanging on an edge or a corner, a widget grows inwards; "x" and "y" then are its distance from there.
                Pivot = new((known.X + known.Z) / 2, (known.Y + known.W) / 2);
                return true;
            case "anchor" when Values.TryRead(typeof(Vector4), text, out var free, out _):
                Anchor = (Vector4)free!;
                return true;
            case "pivot" when Values.TryRead(typeof(Vector2), text, out var point, out _):
                Pivot = (Vector2)point!;
                return true;
            case "inset" when Number(text, out var all):
                Inset(new(all));
                return true;
            case "inset" when Values.TryRead(typeof(Vector4), text, out var sides, out _):
                Inset((Vector4)sides!);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Keeps so much distance to the left, bottom, right and top edge of the anchors.</summary>
    private void Inset(Vector4 sides)
    {
        size = new(-sides.X - sides.Z, -sides.Y - sides.W);
        Offset = new Vector2(sides.X, sides.Y) + pivot * size;
    }

    private static bool Number(string text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
}
