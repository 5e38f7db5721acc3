using System.Numerics;

namespace Tovik.Core;

/// <summary>A scrolling grid of any length. Only the lines in sight have cells, which are filled anew as they come round.</summary>
public sealed class CellList : Component
{
    public Template cell = null!;
    public ScrollView scroll = null!;
    public Node groupTrans = null!;

    /// <summary>Shown while there is nothing to list.</summary>
    public Node? emptyGo;
    public int columns = 5;

    /// <summary>From the middle of one cell to that of the next.</summary>
    public Vector2 step = new(186, 184);
    public float margin = 14;

    private readonly List<(Node Node, int Shows)> cells = [];
    private Action<Node, int>? fill;

    public int Count { get; private set; }

    /// <param name="fillCell">Draws the entry with that number into a cell, now and whenever it comes into sight.</param>
    public void Show(int count, Action<Node, int> fillCell)
    {
        (Count, fill) = (count, fillCell);
        emptyGo?.On = count == 0;
        groupTrans.Area!.Size = new(columns * step.X, (count + columns - 1) / columns * step.Y + 2 * margin);
        if (groupTrans.Area.Offset.Y > scroll.Range)
            scroll.Value = 1;
        Place(all: true);
    }

    public void ToTop() => scroll.Value = 0;

    /// <summary>The cell that shows an entry as soon as it is in sight.</summary>
    public Node CellOf(int index) => cells[index % cells.Count].Node;

    /// <summary>Takes the keys' highlight to an entry in sight.</summary>
    public void LeadKeys(int index) => World.Current.Keys.LeadTo(CellOf(index).Find<Button>()!.Node);

    protected override void OnLateFrame() => Place(all: false);

    private void Place(bool all)
    {
        // One line more at either end gives the keys something to move on to.
        var first = Math.Max(0, (int)(groupTrans.Area!.Offset.Y / step.Y) - 1) * columns;
        var needed = Math.Min(Count, ((int)(scroll.Node.Area!.Extent.Y / step.Y) + 4) * columns);
        while (cells.Count < needed)
            cells.Add((cell.Model.Copy(groupTrans, false), -1));
        for (var index = first; index < first + cells.Count; index++)
        {
            var (node, shows) = cells[index % cells.Count];
            if (shows == index && !all)
                continue;
            cells[index % cells.Count] = (node, index);
            if (index < Count)
                Put(node, index);
            node.On = index < Count;
        }
    }

    private void Put(Node node, int index)
    {
        node.Area!.Anchor = new(0.5f, 1, 0.5f, 1);
        node.Area.Offset = new((index % columns - (columns - 1) / 2f) * step.X, -margin - (index / columns + 0.5f) * step.Y);
        fill!(node, index);
    }
}
