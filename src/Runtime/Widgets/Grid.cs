using System.Numerics;

namespace Tovik.Runtime.Widgets;

/// <summary>Children of one size in lines that begin anew when they are full.</summary>
public sealed class Grid : Layout
{
    /// <summary>Width and height of every child.</summary>
    public Vector2 cell = new(150);

    public Vector2 spacing;

    /// <summary>Cells in a line; 0 for as many as there is room for.</summary>
    public int columns;

    /// <summary>The last line, when it isn't full, stands in the middle and not at the left.</summary>
    public bool middle;

    public Grid() => align = Align.Top;

    public override void Arrange()
    {
        var count = 0;
        foreach (var child in Node.Children)
            if (Counts(child))
                count++;
        var step = cell + spacing;
        var across = columns > 0 ? columns : Math.Max(1, (int)((Area.Of(Node).Extent.X - Padding.X + spacing.X + 0.01f) / step.X));
        var lines = (count + across - 1) / across;
        var block = new Vector2(Math.Min(across, Math.Max(count, 1)), lines) * step - spacing;
        if (lines == 0)
            block.Y = 0;
        var low = Frame(block, columns > 0, true);
        var place = 0;
        foreach (var child in Node.Children)
        {
            if (!Counts(child))
                continue;
            var (line, seat) = (place / across, place % across);
            var free = middle && line == lines - 1 ? Math.Min(across, count) - (count - line * across) : 0;
            child.Area!.Put(new(low.X + (seat + free / 2f) * step.X, low.Y + block.Y - cell.Y - line * step.Y), cell);
            place++;
        }
    }
}
