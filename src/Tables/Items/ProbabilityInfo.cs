using Tovik.Tables.Rewards;
using Tovik.Tables.Sheets;

namespace Tovik.Tables.Items;

/// <summary>What a box or a drop may give, each item with its weight.</summary>
public sealed class ProbabilityInfo : IKeyedRow<ProbabilityInfo>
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
