using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>Something that keys can reach.</summary>
/// <param name="Low">Its lower left corner, or that of the part which the lists around it show.</param>
/// <param name="High">The upper right corner.</param>
/// <param name="Point">Where a finger would hit it; for one that is scrolled out of sight, its middle.</param>
/// <param name="List">The nearest list around it that moves, or itself if it is one.</param>
internal readonly record struct Target(Node Node, Vector2 Low, Vector2 High, Vector2 Point, bool InSight, ScrollView? List)
{
    public Vector2 Middle => (Low + High) / 2;

    /// <summary>Its size when it has stopped growing.</summary>
    public float Size => Node.Area!.Extent.X * Node.Area.Extent.Y;

    /// <summary>A veil, or a whole screen that goes on wherever it is tapped.</summary>
    public bool Whole => !IsList && IsWhole(Node);

    public bool IsList => List?.Node == Node;

    public static bool IsWhole(Node node) => node.Area!.Extent is { X: >= Device.Display.Width, Y: >= Device.Display.LeastHeight };

    /// <summary>The page on which something lies, or itself if it is one.</summary>
    public static Node? PageAround(Node? node)
    {
        while (node != null && (node.Area == null || !IsWhole(node)))
            node = node.Parent;
        return node;
    }
}
