namespace Tovik.Tables;

/// <summary>A segment of the lucky wheel.</summary>
public sealed record TurntableInfo : IKeyedRow<TurntableInfo>
{
    public int f_index;
    public int f_multiple;
    public int f_probability;
    public List<AwardClassInfo> prizes = []; // what it multiplies; each opening takes the next of all rows

    public int Key => f_index;

    public static TurntableInfo Parse(Cells c) => new()
    {
        f_index = c.Int(0),
        f_multiple = c.Int(1),
        f_probability = c.Int(2),
        prizes = c.Has(3) ? c.Groups<AwardClassInfo>(3) : [],
    };
}
