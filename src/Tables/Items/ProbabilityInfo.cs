namespace Tovik.Tables;

/// <summary>What a box or a drop may give, each item with its weight.</summary>
public sealed record ProbabilityInfo : IKeyedRow<ProbabilityInfo>
{
    public int index; // for a box, the number of its item
    public string name = "";
    public PropItemContent content = new();

    public int Key => index;

    public static ProbabilityInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        name = c.Text(1),
        content = PropItemContent.Parse(c.Texts(2, '/')),
    };
}
