/*
 * Holds one exchange, keyed by its id: what is received, what is paid and a limit.
 */
namespace Tovik.Tables;

/// <summary>An exchange of a limited activity.</summary>
public sealed record ActivityExchangeInfo : IKeyedRow<ActivityExchangeInfo>
{
    public int id;
    public int targetItemId;
    public int targetItemNum;
    public int payItemId;
    public int payItemNum;
    public int exchangeLimit;

    public int Key => id;

    /// <summary>
    /// Cells are read by position, so the table must keep this order, with the target before the
    /// payment.
    /// </summary>
    public static ActivityExchangeInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        targetItemId = c.Int(1),
        targetItemNum = c.Int(2),
        payItemId = c.Int(3),
        payItemNum = c.Int(4),
        exchangeLimit = c.Int(5),
    };
}
