namespace Tovik.Tables;

/// <summary>Something sold in the season.</summary>
public sealed record SeasonShopInfo : IKeyedRow<SeasonShopInfo>
{
    public const int Exchange = 1;

    public const int ForCoins = 1;
    public const int ForVideo = 2;
    public const int ForMoney = 3;

    public int index;
    public int shopType; // Exchange, else gifts
    public int payType;
    public int price;
    public int danLimit; // the rank that may buy it
    public List<AwardClassInfo> awardList = [];
    public int buyNum;

    public int Key => index;

    /// <summary>What a video brings can be had again each day, all else once a season.</summary>
    public bool IsDaily => payType == ForVideo;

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
