namespace Tovik.Tables;

/// <summary>Something sold in the season.</summary>
public sealed record SeasonShopInfo : IKeyedRow<SeasonShopInfo>
{
    public int index;
    public int shopType; // 1 exchange, else gifts
    public int payType; // 1 season coins, 2 a video, 3 money
    public int price;
    public int danLimit; // the rank that may buy it
    public List<AwardClassInfo> awardList = [];
    public int buyNum;

    public int Key => index;

    public static SeasonShopInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        shopType = c.Int(1),
        payType = c.Int(2),
        price = c.Int(3),
        danLimit = c.Int(4),
        awardList = c.Groups<AwardClassInfo>(5),
        buyNum = c.Int(6),
    };
}
