using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// Brings the finger to the widgets under it. The topmost widget that takes presses gets them, and hands each on to the
/// nearest component at or around it that handles that kind.
/// </summary>
public sealed class Pointer
{
    /// <summary>A finger is never quite still: within this distance it presses, beyond it drags.</summary>
    private const float Still = 15;

    /// <summary>Beyond this one it was a stroke, which steers, scrolls or does nothing, but presses nothing.</summary>
    private const float Stroke = 100;

    private Node? pressed;
    private Node? clicked;
    private Node? dragged;
    private Widget? first;
    private Vector2 from;
    private bool inside;
    private bool moved;
    private Vector2? tap;
    private bool tapped;

    internal SecondPress Second { get; } = new();

    /// <summary>The finger on the canvas.</summary>
    public Vector2 Point { get; private set; }

    /// <summary>By how much it moved in this frame.</summary>
    public Vector2 Move { get; private set; }

    /// <summary>The finger came down in this frame, whatever was under it.</summary>
    public bool Pressed { get; private set; }

    /// <summary>Told before each click of any button, for its sound.</summary>
    public event Action<Button>? Clicked;

    /// <summary>The topmost widget at a point that takes presses, of one canvas or of all.</summary>
    public Widget? Top(Vector2 point, Canvas? within = null) => Top(World.Current.Canvases.Walk(), point, within);

    /// <summary>The same among what one walk has found.</summary>
    public static Widget? Top(ReadOnlySpan<Seen> seen, Vector2 point, Canvas? within = null)
    {
        for (var i = seen.Length - 1; i >= 0; i--)
            if (Hits(seen[i], point, within))
                return seen[i].Widget;
        return null;
    }

    internal void Tell(Button button) => Clicked.Raise(button);

    /// <summary>A key's tap has come down and not yet gone up.</summary>
    internal bool IsTapping => tap != null;

    /// <summary>Comes down at a point and goes up again, for a key.</summary>
    internal void Tap(Vector2 point) => tap ??= point;

    internal void Frame(Input input)
    {
        if (tap is { } at)
        {
            Tapping(at);
            return;
        }
        if (first == null)
            Second.Look(this);
        Move = input.Pressed ? Vector2.Zero : input.Point - Point;
        Point = input.Point;
        Pressed = input.Pressed;
        if (input.Pressed)
            Begin();
        if (first != null && Move != Vector2.Zero)
            Follow();
        if (input.Released)
            End(true);
        if (input.Wheel != 0 && Top(Point) is { } under)
            Wheel(under.Node, input.Wheel);
    }

    /// <summary>Down in one frame and up in the next, as a finger does it: what the click opens must not see the press.</summary>
    private void Tapping(Vector2 at)
    {
        (Point, Move) = (at, Vector2.Zero);
        Pressed = tapped = !tapped;
        End(!tapped);
        if (tapped)
            Begin();
        else
            tap = null;
    }

    private void Begin()
    {
        first = Top(Point);
        (from, inside, moved) = (Point, true, false);
        pressed = Nearest<IPress>(first?.Node);
        clicked = Second.Press(first?.Node, Point, byKey: tap != null) ? Nearest<IClick>(first?.Node) : null;
        dragged = null;
        Each<IPress>(pressed, static (press, pointer) => press.OnPointerDown(pointer));
    }

    private void Follow()
    {
        if (!moved && Vector2.Distance(Point, from) > Still)
        {
            moved = true;
            Drag();
        }
        if (dragged != null)
            Each<IDrag>(dragged, static (drag, pointer) => drag.OnDrag(pointer));
        else if (Vector2.Distance(Point, from) > Stroke)
            clicked = null;
        if (inside && pressed != null && !IsAround(pressed, Top(Point)?.Node))
        {
            inside = false;
            Each<IPress>(pressed, static (press, pointer) => press.OnPointerExit(pointer));
        }
    }

    private void Drag()
    {
        for (dragged = Nearest<IDrag>(first!.Node); dragged != null && !Wants(dragged); dragged = Nearest<IDrag>(dragged.Parent))
        {
        }
        if (dragged == null)
            return;
        // What moves under the finger isn't pressed by it.
        if (dragged != pressed)
            Let();
        if (dragged != clicked)
            clicked = null;
        Each<IDrag>(dragged, static (drag, pointer) => drag.OnDragBegin(pointer));
    }

    private void End(bool clicks)
    {
        var target = clicks ? clicked : null;
        Let();
        Second.Lift(Point, dragged != null);
        if (dragged != null)
            Each<IDrag>(dragged, static (drag, pointer) => drag.OnDragEnd(pointer));
        if (target != null && Nearest<IClick>(Top(Point)?.Node) == target)
            Each<IClick>(target, static (click, pointer) => click.OnPointerClick(pointer));
        (first, clicked, dragged) = (null, null, null);
    }

    private void Let()
    {
        Each<IPress>(pressed, static (press, pointer) => press.OnPointerUp(pointer));
        pressed = null;
    }

    private bool Wants(Node node)
    {
        foreach (var component in node.Components)
            if (component is IDrag drag && drag.Wants(Point - from))
                return true;
        return false;
    }

    private static void Wheel(Node? node, float turns)
    {
        for (var scroll = node?.Up<ScrollView>(); scroll != null; scroll = scroll.Node.Parent?.Up<ScrollView>())
            // A row inside a list leaves the wheel to the list.
            if (!(scroll.across && Targets.ListAround(scroll.Node.Parent) is { across: false }) && scroll.Turn(turns))
                return;
    }

    private static bool Hits(in Seen seen, Vector2 point, Canvas? within) =>
        seen.Reached && seen.Widget.touch && (within == null || seen.Canvas == within) &&
        point.X >= seen.Clip.X && point.Y >= seen.Clip.Y && point.X < seen.Clip.Z && point.Y < seen.Clip.W &&
        seen.Widget.Node.Area!.Contains(point);

    internal static Node? Nearest<T>(Node? node) => IsDeaf(node) ? null : Around<T>(node);

    internal static bool IsDeaf(Node? node)
    {
        for (; node != null; node = node.Parent)
            if (node.Area is { Deaf: true })
                return true;
        return false;
    }

    /// <summary>The same, also where it is deaf.</summary>
    internal static Node? Around<T>(Node? node)
    {
        for (; node != null; node = node.Parent)
            foreach (var component in node.Components)
                if (component is T && component.Running)
                    return node;
        return null;
    }

    internal static bool IsAround(Node outer, Node? node)
    {
        for (; node != null; node = node.Parent)
            if (node == outer)
                return true;
        return false;
    }

    /// <summary>Tells every component of an object; one that fails stops no other.</summary>
    private void Each<T>(Node? node, Action<T, Pointer> tell) where T : class
    {
        for (var i = 0; node.Exists() && i < node.Components.Count; i++)
        {
            if (node.Components[i] is not T target || !node.Components[i].Running)
                continue;
            try
            {
                tell(target, this);
            }
            catch (Exception error)
            {
                World.Current.Log.Failure(target, error);
            }
        }
    }
}
