namespace Tovik.Runtime.Touch;

/// <summary>Who stands where. Shapes are filed anew when their object has moved, just before the next question.</summary>
public sealed partial class TouchGrid
{
    /// <summary>Objects are parked far below the ground; nobody meets there.</summary>
    private const float Depth = -1000;

    /// <summary>Those who look for others are hardly ever looked for: kept apart, they stand in nobody's way.</summary>
    private readonly Shelf seeking = new();
    private readonly Shelf waiting = new();
    private readonly List<Shape> moved = [];
    private int serial;

    internal void Add(Shape shape)
    {
        shape.Serial = ++serial;
        // Wherever it wakes or was parked: its way begins where it is found first.
        shape.Last = new(0, float.NegativeInfinity, 0);
        shape.Sibling = shape.Node.Shape;
        shape.Node.Shape = shape;
        shape.Shelf = Layers.Starts(shape.Node.Layer) ? seeking : waiting;
        if (shape.Shelf == seeking)
            seekers.Add(shape);
        Moved(shape);
    }

    internal void Remove(Shape shape)
    {
        if (shape.Shelf == seeking)
            seekers.Remove(shape);
        if (shape.Node.Shape == shape)
            shape.Node.Shape = shape.Sibling;
        else
            for (var at = shape.Node.Shape; at != null; at = at.Sibling)
                if (at.Sibling == shape)
                    at.Sibling = shape.Sibling;
        shape.Sibling = null;
        shape.Shelf.Remove(shape);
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
        shape.Filed = shape.Outline;
        if (shape.Filed.High < Depth)
            shape.Shelf.Remove(shape);
        else
            shape.Shelf.File(shape);
    }

    /// <summary>Everything of these layers that touches an outline, into a list that the caller owns.</summary>
    private void Find(in Outline outline, uint mask, List<Shape> into)
    {
        Refresh();
        waiting.Find(outline, mask, into);
        seeking.Find(outline, mask, into);
    }
}
