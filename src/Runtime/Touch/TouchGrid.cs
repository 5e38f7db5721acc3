using System.Numerics;

namespace Tovik.Runtime.Touch;

/// <summary>
/// Who stands where: a uniform grid over the ground. Shapes are filed by their middle; the few large ones, bosses and
/// areas, are kept in a list of their own.
/// </summary>
public sealed partial class TouchGrid
{
    internal const int Nowhere = -1;
    private const int Oversized = -2;
    private const float CellSize = 4;
    private const float WidestOrdinary = 3;

    /// <summary>Cells along a side; beyond them the grid repeats.</summary>
    private const int Side = 64;

    /// <summary>Objects are parked far below the ground; nobody meets there.</summary>
    private const float Depth = -1000;

    private readonly Shape?[] cells = new Shape?[Side * Side];
    private readonly List<Shape> large = [];
    private readonly List<Shape> moved = [];
    private int serial;

    /// <summary>The reach of the widest shape that was ever filed in a cell: nobody is looked for farther away.</summary>
    private float widest;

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
        var outline = shape.Filed = shape.Outline;
        var cell = outline.High < Depth ? Nowhere : outline.Reach > WidestOrdinary ? Oversized : Index(Column(outline.Centre.X), Column(outline.Centre.Y));
        if (cell >= 0)
            widest = MathF.Max(widest, outline.Reach);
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

    private static int Index(int x, int z) => (x & Side - 1) * Side + (z & Side - 1);

    /// <summary>Everything of these layers that touches an outline, into a list that the caller owns.</summary>
    private void Find(in Outline outline, uint mask, List<Shape> into)
    {
        Refresh();
        foreach (var shape in large)
            if ((mask >> shape.Node.Layer & 1) != 0 && outline.Touches(shape.Filed))
                into.Add(shape);
        var reach = outline.Extent + new Vector2(widest);
        var (low, high) = (outline.Centre - reach, outline.Centre + reach);
        var (left, near) = (Column(low.X), Column(low.Y));
        // Once around the grid is all of it.
        var (right, far) = (Math.Min(Column(high.X), left + Side - 1), Math.Min(Column(high.Y), near + Side - 1));
        for (var x = left; x <= right; x++)
            for (var z = near; z <= far; z++)
                for (var shape = cells[Index(x, z)]; shape != null; shape = shape.Next)
                    if (outline.Touches(shape.Filed) && (mask >> shape.Node.Layer & 1) != 0)
                        into.Add(shape);
    }
}
