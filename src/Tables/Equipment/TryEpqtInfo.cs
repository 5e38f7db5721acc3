namespace Tovik.Tables;

/// <summary>A weapon that can be tried out.</summary>
public sealed record TryEpqtInfo : IKeyedRow<TryEpqtInfo>
{
    public int index;
    public int equipId;
    public int payId_normal;
    public int payId_discount;

    public int Key => index;

    /// <summary>The lower price holds while this weapon is the one on trial.</summary>
    public int PayId(int onTrial) => onTrial == equipId ? payId_discount : payId_normal;

    public static TryEpqtInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        equipId = c.Int(1),
        payId_normal = c.Int(2),
        payId_discount = c.Int(3),
    };
}
