using System.Numerics;

namespace Tovik.Runtime.Touch;

/// <summary>
/// A uniform grid over the ground. Shapes are filed by their middle; the few large ones, bosses and areas, are kept in a
/// list of their own.
/// </summary>
internal sealed class Shelf
{
    public const int Nowhere = -1;
    private const int Oversized = -2;
    private const float CellSize = 4;
    private const float WidestOrdinary = 3;

    /// <summary>Cells along a side; beyond them the grid repeats.</summary>
    private const int Side = 64;

    private readonly Shape?[] cells = new Shape?[Side * Side];
    private readonly List<Shape> large = [];

    /// <summary>The layers that were ever filed here, and the widest reach in a cell: nothing else is looked for.</summary>
    private uint layers;
    private float widest;

    public void File(Shape shape)
    {
        ref readonly var outline = ref shape.Filed;
        layers |= shape.FiledLayer = 1u << shape.Node.Layer;
        var cell = outline.Reach > WidestOrdinary ? Oversized : Index(Column(outline.Centre.X), Column(outline.Centre.Y));
        if (cell != Oversized)
            widest = MathF.Max(widest, outline.Reach);
        if (cell == shape.Cell)
            return;
        Remove(shape);
        shape.Cell = cell;
        if (cell == Oversized)
        {
            large.Add(shape);
            return;
        }
        shape.Next = cells[cell];
        shape.Next?.Before = shape;
        cells[cell] = shape;
    }

    public void Remove(Shape shape)
    {
        if (shape.Cell == Oversized)
            large.Remove(shape);
        else if (shape.Cell != Nowhere)
        {
            if (shape.Before != null)
                shape.Before.Next = shape.Next;
            else
                cells[shape.Cell] = shape.Next;
            shape.Next?.Before = shape.Before;
        }
        shape.Cell = Nowhere;
        shape.Next = shape.Before = null;
    }

    public void Find(in Outline outline, uint mask, List<Shape> into)
    {
        if ((mask & layers) == 0)
            return;
        foreach (var shape in large)
            if ((mask & shape.FiledLayer) != 0 && outline.Touches(shape.Filed))
                into.Add(shape);
        var reach = outline.Extent + new Vector2(widest);
        var (low, high) = (outline.Centre - reach, outline.Centre + reach);
        var (left, near) = (Column(low.X), Column(low.Y));
        // Once around the grid is all of it.
        var (right, far) = (Math.Min(Column(high.X), left + Side - 1), Math.Min(Column(high.Y), near + Side - 1));
        for (var x = left; x <= right; x++)
            for (var z = near; z <= far; z++)
                for (var shape = cells[Index(x, z)]; shape != null; shape = shape.Next)
                    if ((mask & shape.FiledLayer) != 0 && outline.Touches(shape.Filed))
                        into.Add(shape);
    }

    private static int Column(float at) => (int)MathF.Floor(at / CellSize);

    private static int Index(int x, int z) => (x & Side - 1) * Side + (z & Side - 1);
}
