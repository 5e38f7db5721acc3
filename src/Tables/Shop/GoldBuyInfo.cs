/*
 * Holds one gold pack read from a sheet row; index is its key, while GoldBuyConfig also finds it
 * by stageId and positionId.
 */
namespace Tovik.Tables;

/// <summary>A pack of gold.</summary>
public sealed record GoldBuyInfo : IKeyedRow<GoldBuyInfo>
{
    public int index;
    public int stageId;
    public int positionId;
    public int payId;
    public int price; // diamonds
    public int goldNum;

    public int Key => index;

    /// <summary>
    /// Cells are read by number, so moving a column in the sheet means changing these.
    /// </summary>
    public static GoldBuyInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        stageId = c.Int(1),
        positionId = c.Int(2),
        payId = c.Int(3),
        price = c.Int(4),
        goldNum = c.Int(5),
    };
}
