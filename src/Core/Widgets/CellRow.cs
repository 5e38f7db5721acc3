namespace Tovik.Core;

/// <summary>Cells that pop up one after the other, each with a sound a tone higher than the one before.</summary>
public sealed class CellRow(Component host, Node group)
{
    private const float Step = 0.12f;

    private readonly List<Node> cells = [];

    public IReadOnlyList<Node> Cells => cells;

    /// <summary>Adds a cell that is filled now and seen later.</summary>
    public Node Add(Template template)
    {
        var cell = template.Model.Copy(group, false);
        cells.Add(cell);
        return cell;
    }

    public void Clear()
    {
        foreach (var cell in cells)
            cell.Destroy();
        cells.Clear();
    }

    /// <param name="shown">Told the number of each cell as it appears.</param>
    public void Show(Action<int>? shown = null)
    {
        // All of them stand in the grid at once, too small to be seen, so that none has to make room for the next.
        foreach (var cell in cells)
        {
            cell.Scale = new(0);
            cell.On = true;
        }
        host.Run(Steps(shown));
    }

    private IEnumerator<Wait> Steps(Action<int>? shown)
    {
        yield return Wait.Frame;
        for (var i = 0; i < cells.Count; i++)
        {
            yield return Wait.Real(Step);
            cells[i].Motion().Real().ScaleTo(1.5f, 0.15f).ScaleTo(0.9f, 0.1f).ScaleTo(1, 0.1f);
            SoundSys.Instance?.PlaySoundByType(SoundType.PropItemShow);
            shown?.Invoke(i);
        }
    }
}
