using System.Numerics;

namespace Tovik.Runtime.Touch;

/// <summary>
/// Who stands where: a uniform grid over the ground. Shapes are filed by their middle; few are larger than a cell, and
/// those are kept in a list of their own.
/// </summary>
public sealed partial class TouchGrid
{
    internal const int Nowhere = -1;
    private const int Oversized = -2;
    private const float CellSize = 8;
    private const int Buckets = 4096;

    /// <summary>Objects are parked far below the ground; nobody meets there.</summary>
    private const float Depth = -1000;

    private readonly Shape?[] cells = new Shape?[Buckets];
    private readonly List<Shape> large = [];
    private readonly List<Shape> moved = [];
    private int serial;

    internal void Add(Shape shape)
    {
        shape.Serial = ++serial;
        shape.Last = shape.Node.Position;
        shape.Sibling = shape.Node.Shape;
        shape.Node.Shape = shape;
        if (Layers.Starts(shape.Node.Layer))
            seekers.Add(shape);
        Moved(shape);
    }

    internal void Remove(Shape shape)
    {
        if (Layers.Starts(shape.Node.Layer))
            seekers.Remove(shape);
        if (shape.Node.Shape == shape)
            shape.Node.Shape = shape.Sibling;
        else
            for (var at = shape.Node.Shape; at != null; at = at.Sibling)
                if (at.Sibling == shape)
                    at.Sibling = shape.Sibling;
        shape.Sibling = null;
        Unfile(shape);
        // Last, for who hears of it may switch the shape on again.
        Unlink(shape);
    }

    /// <summary>Its object moved: it is filed anew before the next question.</summary>
    internal void Moved(Shape shape)
    {
        if (shape.Moving)
            return;
        shape.Moving = true;
        moved.Add(shape);
    }

    private void Refresh()
    {
        for (var i = 0; i < moved.Count; i++)
        {
            var shape = moved[i];
            shape.Moving = false;
            if (shape.Running)
                File(shape);
        }
        moved.Clear();
    }

    private void File(Shape shape)
    {
        var outline = shape.Outline;
        var cell = outline.High < Depth ? Nowhere : outline.Reach > CellSize ? Oversized : Bucket(Column(outline.Centre.X), Column(outline.Centre.Y));
        if (cell == shape.Cell)
            return;
        Unfile(shape);
        shape.Cell = cell;
        if (cell == Oversized)
            large.Add(shape);
        if (cell < 0)
            return;
        shape.Next = cells[cell];
        if (shape.Next != null)
            shape.Next.Before = shape;
        cells[cell] = shape;
    }

    private void Unfile(Shape shape)
    {
        if (shape.Cell == Oversized)
            large.Remove(shape);
        else if (shape.Cell != Nowhere)
        {
            if (shape.Before != null)
                shape.Before.Next = shape.Next;
            else
                cells[shape.Cell] = shape.Next;
            if (shape.Next != null)
                shape.Next.Before = shape.Before;
        }
        shape.Cell = Nowhere;
        shape.Next = shape.Before = null;
    }

    private static int Column(float at) => (int)MathF.Floor(at / CellSize);

    private static int Bucket(int x, int z) => (x * 73856093 ^ z * 19349663) & (Buckets - 1);

    /// <summary>Everything of these layers that touches an outline, into a list that the caller owns.</summary>
    private void Find(in Outline outline, uint mask, List<Shape> into)
    {
        Refresh();
        foreach (var shape in large)
            if ((mask >> shape.Node.Layer & 1) != 0 && outline.Touches(shape.Outline))
                into.Add(shape);
        var reach = new Vector2(outline.Reach + CellSize);
        var (low, high) = (outline.Centre - reach, outline.Centre + reach);
        var (left, right, near, far) = (Column(low.X), Column(high.X), Column(low.Y), Column(high.Y));
        if ((long)(right - left + 1) * (far - near + 1) >= Buckets)
        {
            foreach (var cell in cells)
                Find(cell, outline, mask, into);
            return;
        }
        for (var x = left; x <= right; x++)
            for (var z = near; z <= far; z++)
                Find(cells[Bucket(x, z)], outline, mask, into, x, z);
    }

    private static void Find(Shape? shape, in Outline outline, uint mask, List<Shape> into)
    {
        for (; shape != null; shape = shape.Next)
            if ((mask >> shape.Node.Layer & 1) != 0 && outline.Touches(shape.Outline))
                into.Add(shape);
    }

    /// <summary>Two far cells can share a bucket, so each shape answers only for its own cell.</summary>
    private static void Find(Shape? shape, in Outline outline, uint mask, List<Shape> into, int x, int z)
    {
        for (; shape != null; shape = shape.Next)
        {
            if ((mask >> shape.Node.Layer & 1) == 0)
                continue;
            var other = shape.Outline;
            if (Column(other.Centre.X) == x && Column(other.Centre.Y) == z && outline.Touches(other))
                into.Add(shape);
        }
    }
}
