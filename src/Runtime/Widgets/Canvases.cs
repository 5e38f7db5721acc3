/*
 * Flattens the trees below the registered root canvases into one array of entries in drawing
 * order, with place, colour, clip and reach worked out. Walk makes a piece of each root, Visit
 * descends with a copy of Around that gathers what parents impose, and Take writes the entry. A
 * lifted canvas met on the way is queued as a further piece, and Sort rearranges the pieces when
 * their orders don't already rise. The buffers are reused, so a result must be used up before the
 * next walk.
 */
using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>All canvases of a world. A walk through them gives every widget in the order in which it is drawn.</summary>
public sealed class Canvases
{
    /// <summary>
    /// Clips hold the low corner in X and Y and the high corner in Z and W.
    /// </summary>
    private static readonly Vector4 Everywhere = new(-1e9f, -1e9f, 1e9f, 1e9f);

    private readonly List<Canvas> roots = [];
    private readonly List<Piece> pieces = [];
    private Seen[] seen = new Seen[256];
    private Seen[] sorted = [];
    private int count;

    internal void Add(Canvas root) => roots.Add(root);

    internal void Remove(Canvas root) => roots.Remove(root);

    /// <summary>What is seen now, the lowest first. The span is good until the next walk.</summary>
    public ReadOnlySpan<Seen> Walk()
    {
        count = 0;
        pieces.Clear();
        foreach (var root in roots)
            pieces.Add(new(root, root.order, new(root, Everywhere)));
        var ordered = true;
        // Lifted canvases join the list as the walk meets them.
        for (var i = 0; i < pieces.Count; i++)
        {
            var piece = pieces[i];
            piece.First = count;
            Visit(piece.Canvas.Node, piece.Around, true);
            piece.End = count;
            // Piece is a struct, so the filled-in copy has to be stored back before Sort can read
            // its run.
            pieces[i] = piece;
            // Orders 0, 5, 3 clear this at the third piece; equal neighbours don't.
            ordered &= i == 0 || pieces[i - 1].Order <= piece.Order;
        }
        return ordered ? seen.AsSpan(0, count) : Sort();
    }

    private void Visit(Node node, Around around, bool begins = false)
    {
        // What hasn't begun to pop up has no size, but a point would always lie inside it.
        if (!node.Active || node.Area is not { } area || node.Scale.X == 0 || node.Scale.Y == 0)
            return;
        // The node that a piece starts from is exempt, or a lifted canvas would queue itself again
        // without end.
        if (area.Canvas is { } canvas && !begins)
        {
            around.Canvas = canvas;
            if (canvas.lifted)
            {
                // It escapes the clips around it but keeps the fade, reach and press gathered so
                // far.
                around.Clip = Everywhere;
                pieces.Add(new(canvas, canvas.order, around));
                return;
            }
        }
        if (area.Group is { } group)
        {
            // Groups multiply: 0.5 inside 0.5 gives 0.25. An inner group can't reopen what an
            // outer one has closed to presses.
            around.Alpha *= group.alpha;
            around.Reached &= group.touch;
        }
        if (area.Widget is { } widget)
            Take(widget, area, around);
        // The widget was taken before this, so its own area's clip cuts just what lies below it.
        if (area.Clips)
        {
            around.Clip = Narrow(around.Clip, area, PlaceOf(node, around));
            if (around.Clip.X >= around.Clip.Z || around.Clip.Y >= around.Clip.W)
                return;
        }
        if (area.Button is { Depth: > 0 } button)
            around.Sink(button, node.Position);
        var children = node.Children;
        for (var i = 0; i < children.Count; i++)
            Visit(children[i], around);
    }

    private void Take(Widget widget, Area area, in Around around)
    {
        if (count == seen.Length)
            Array.Resize(ref seen, count * 2);
        // Taken after the array may have been replaced; an earlier reference would write into the
        // old one.
        ref var one = ref seen[count++];
        one.Widget = widget;
        one.Place = PlaceOf(widget.Node, around);
        one.Low = area.Low;
        one.High = area.High;
        one.Color = widget.color.Fade(around.Alpha);
        one.Clip = around.Clip;
        one.Reached = around.Reached;
        one.Canvas = around.Canvas;
        if (area.Button is { Depth: > 0 } button)
            one.Place *= button.Shrunk(widget.Node.Position);
    }

    private static Matrix3x2 PlaceOf(Node node, in Around around)
    {
        var (at, by, turn) = (node.Position, node.WorldScale, node.Rotation);
        var place = new Matrix3x2(by.X, 0, 0, by.Y, at.X, at.Y);
        if (!turn.IsIdentity)
        {
            // The turned axes become the matrix rows, and their depth is dropped.
            var x = Vector3.Transform(new(by.X, 0, 0), turn);
            var y = Vector3.Transform(new(0, by.Y, 0), turn);
            place = new(x.X, x.Y, y.X, y.Y, at.X, at.Y);
        }
        return around.Sunk ? place * around.Press : place;
    }

    /// <summary>A clip stands upright: round an area that is turned it has room for all four corners.</summary>
    private static Vector4 Narrow(Vector4 clip, Area area, in Matrix3x2 place)
    {
        var middle = Vector2.Transform((area.Low + area.High) / 2, place);
        var half = area.Extent / 2;
        // Half sizes of 50 by 10, turned by 90 degrees at scale 1, reach 10 across and 50 up.
        var reach = new Vector2(MathF.Abs(place.M11) * half.X + MathF.Abs(place.M21) * half.Y, MathF.Abs(place.M12) * half.X + MathF.Abs(place.M22) * half.Y);
        var (low, high) = (middle - reach, middle + reach);
        // Where the two don't overlap, low ends up at or above high, which Visit takes as nothing
        // to show.
        return new(Math.Max(clip.X, low.X), Math.Max(clip.Y, low.Y), Math.Min(clip.Z, high.X), Math.Min(clip.W, high.Y));
    }

    private ReadOnlySpan<Seen> Sort()
    {
        // Few pieces, mostly in order; those with the same number must stay as they are.
        for (var i = 1; i < pieces.Count; i++)
            for (var j = i; j > 0 && pieces[j - 1].Order > pieces[j].Order; j--)
                (pieces[j - 1], pieces[j]) = (pieces[j], pieces[j - 1]);
        if (sorted.Length < count)
            sorted = new Seen[seen.Length];
        var at = 0;
        foreach (var piece in pieces)
        {
            // First and End still point into the unsorted array, so moving a piece moves its whole
            // run.
            seen.AsSpan(piece.First..piece.End).CopyTo(sorted.AsSpan(at));
            at += piece.End - piece.First;
        }
        return sorted.AsSpan(0, count);
    }

    private struct Piece(Canvas canvas, int order, Around around)
    {
        public readonly Canvas Canvas = canvas;
        public readonly int Order = order;
        public readonly Around Around = around;
        public int First;
        public int End;
    }

    /// <summary>What a widget inherits from those around it.</summary>
    private struct Around(Canvas canvas, Vector4 clip)
    {
        public Canvas Canvas = canvas;
        public Vector4 Clip = clip;
        public float Alpha = 1;
        public bool Reached = true;
        public bool Sunk;
        public Matrix3x2 Press;

        public void Sink(Button button, Vector3 at)
        {
            var press = button.Pressed(at);
            // The inner press scales about a position that knows nothing of outer presses, so it
            // is applied first. Until Sunk is set, Press is an all-zero matrix and must not be
            // used.
            Press = Sunk ? press * Press : press;
            Sunk = true;
        }
    }
}
