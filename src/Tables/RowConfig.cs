namespace Tovik.Tables;

/// <summary>A table that keeps its rows in the order of the sheet.</summary>
public abstract class RowConfig<TRow> : AbstractConfig where TRow : class, IRow<TRow>
{
    /// <summary>Everybody shares these rows; nobody changes them.</summary>
    public List<TRow> lists = [];

    private List<int> lines = [];

    public override bool IsEmpty => lists.Count == 0;

    public override int LineOf(object row) => lines.ElementAtOrDefault(lists.FindIndex(other => ReferenceEquals(other, row)));

    public override void reset(Sheet sheet)
    {
        Func<Cells, TRow> parse = TRow.Parse;
        lists = sheet.Rows.ConvertAll(cells => cells.Read(parse));
        lines = sheet.Rows.ConvertAll(cells => cells.Line);
    }
}
