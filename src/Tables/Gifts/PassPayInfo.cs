namespace Tovik.Tables;

/// <summary>A way to buy a pass.</summary>
public sealed record PassPayInfo : IKeyedRow<PassPayInfo>
{
    /// <summary>The offer without further levels.</summary>
    public const int Plain = 1;
    public const int WithLevels = 2;

    public int index;
    public int activityId;
    public int payDan; // 1 or 2: how much of it
    public int payId;

    public int Key => index;

    public static PassPayInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        activityId = c.Int(1),
        payDan = c.Int(2),
        payId = c.Int(3),
    };
}
