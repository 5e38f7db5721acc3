using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>Finds what a finger could press at this moment. Keys reach just that, so no screen has to list its buttons.</summary>
internal sealed class Targets
{
    /// <summary>Where a widget is tried, in shares of its size: something else may lie on its middle. Of a veil only a corner may be free.</summary>
    private static readonly Vector2[] Spots = [new(0.5f, 0.5f), new(0.5f, 0.1f), new(0.5f, 0.9f), new(0.1f, 0.5f), new(0.9f, 0.5f)];
    private static readonly Vector2[] VeilSpots = [.. Spots, new(0.02f, 0.02f)];

    /// <summary>The lowest first.</summary>
    public List<Target> All { get; } = [];

    public Target? Of(Node? node)
    {
        foreach (var target in All)
            if (target.Node == node)
                return target;
        return null;
    }

    /// <param name="read">A list with the highlight keeps it, whatever it holds.</param>
    public void Gather(Node? read)
    {
        All.Clear();
        var seen = World.Current.Canvases.Walk();
        foreach (ref readonly var one in seen)
            if (one.Reached && one.Widget.touch && Taker(one.Widget.Node) is { Area: not null } node && Of(node) == null)
                Try(node, one, seen);
        // A list with nothing to press in sight still has to be read, but one whose pages are turned by buttons.
        foreach (ref readonly var one in seen)
            if (one.Widget is ScrollView { scrolls: true, Range: > 0, Turns: false } list && (list.Node == read || !Holds(list)) && Shows(list, seen) && IsOpen(list, seen))
                Add(list.Node, list.Node.Area!.Middle, true);
    }

    /// <summary>The list itself, also where it holds something to press.</summary>
    public Target Read(ScrollView list)
    {
        if (Of(list.Node) == null)
            Add(list.Node, list.Node.Area!.Middle, true);
        return Of(list.Node)!.Value;
    }

    /// <summary>Lower left and upper right corner on the canvas.</summary>
    public static (Vector2 Low, Vector2 High) Corners(Node node)
    {
        var (a, b) = (node.ToWorld(new(node.Area!.Low, 0)), node.ToWorld(new(node.Area.High, 0)));
        return (Vector2.Min(new(a.X, a.Y), new(b.X, b.Y)), Vector2.Max(new(a.X, a.Y), new(b.X, b.Y)));
    }

    private void Try(Node node, in Seen one, ReadOnlySpan<Seen> seen)
    {
        if (node.Get<Button>() is { usable: false })
            return;
        var (low, high) = Corners(one.Widget.Node);
        var half = World.Current.Display.Canvas / 2;
        foreach (var spot in Target.IsWhole(node) ? VeilSpots : Spots)
        {
            var point = low + (high - low) * spot;
            if (Vector2.Clamp(point, -half, half) != point || Taker(Pointer.Top(seen, point)?.Node) != node)
                continue;
            Add(node, point, true);
            return;
        }
        if (Hiding(node, (low + high) / 2) is { } list && IsOpen(list, seen))
            Add(node, (low + high) / 2, false);
    }

    /// <summary>The corners of that part which the lists around it show.</summary>
    public static (Vector2 Low, Vector2 High) Shown(Node node)
    {
        var (low, high) = Corners(node);
        for (var list = ListAround(node); list != null; list = ListAround(list.Node.Parent))
        {
            var (from, to) = (Vector2.Max(low, list.Window.Low), Vector2.Min(high, list.Window.High));
            // What can't be seen at all keeps its place.
            if (from.X < to.X && from.Y < to.Y)
                (low, high) = (from, to);
        }
        return (low, high);
    }

    private void Add(Node node, Vector2 point, bool inSight)
    {
        var (low, high) = Shown(node);
        All.Add(new(node, low, high, point, inSight, ListAround(node)));
    }

    /// <summary>The list out of whose window something was scrolled, with more than half of it.</summary>
    public static ScrollView? Hiding(Node node) => Hiding(node, node.Area!.Middle);

    private static ScrollView? Hiding(Node node, Vector2 point)
    {
        for (var list = ListAround(node); list != null; list = ListAround(list.Node.Parent))
        {
            var (low, high) = list.Window;
            var (beside, beyond) = (point.X < low.X || point.X > high.X, point.Y < low.Y || point.Y > high.Y);
            // What lies beside the way that the list moves is never brought into sight by it.
            if (beside || beyond)
                return list.across == beside ? list : null;
        }
        return null;
    }

    /// <summary>Whether there is something to press in its window.</summary>
    private bool Holds(ScrollView list)
    {
        foreach (var target in All)
            if (target is { IsList: false, InSight: true } && Pointer.IsAround(list.Node, target.Node))
                return true;
        return false;
    }

    /// <summary>What is still to fill it may come one by one.</summary>
    private static bool Shows(ScrollView list, ReadOnlySpan<Seen> seen)
    {
        foreach (ref readonly var one in seen)
            if (Pointer.IsAround(list.content!, one.Widget.Node))
                return true;
        return false;
    }

    /// <summary>Nothing lies over the list, or over the list that it is scrolled out of.</summary>
    private static bool IsOpen(ScrollView list, ReadOnlySpan<Seen> seen) =>
        Pointer.IsAround(list.Node, Pointer.Top(seen, list.Node.Area!.Middle)?.Node) ||
        ListAround(list.Node.Parent) is { } outer && IsOpen(outer, seen);

    /// <summary>The nearest list that keys move. Pages are turned by their buttons.</summary>
    public static ScrollView? ListAround(Node? node)
    {
        for (var list = node?.Up<ScrollView>(); list != null; list = list.Node.Parent?.Up<ScrollView>())
            if (list is { scrolls: true, Range: > 0, Turns: false })
                return list;
        return null;
    }

    private static Node? Taker(Node? node) => Pointer.Around<Slider>(node) ?? Pointer.Around<IClick>(node);
}
