namespace Tovik.Tables;

/// <summary>Something sold beside an event raffle.</summary>
public sealed record GeneralRaffleShopInfo : IKeyedRow<GeneralRaffleShopInfo>
{
    public const int ForVideo = 0;
    public const int ForDiamonds = 1;
    public const int ForMoney = 2;

    public int index;
    public int raffleSeriesId;
    public int unitId;
    public int payType; // 0 a video, 1 diamonds, 2 money
    public int price; // diamonds, or what is bought with money
    public List<AwardClassInfo> awardList = [];
    public int buyNum;
    public int resetType;

    public int Key => index;

    /// <summary>It can be had so often a day, and not in the whole round.</summary>
    public bool IsDaily => resetType == 1;

    public static GeneralRaffleShopInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        raffleSeriesId = c.Int(1),
        unitId = c.Int(2),
        payType = c.Int(3),
        price = c.Int(4),
        awardList = c.Groups<AwardClassInfo>(5),
        buyNum = c.Int(6),
        resetType = c.Int(7),
    };
}
