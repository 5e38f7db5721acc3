namespace Tovik.Tables;

/// <summary>A pack of keys sold beside a call box.</summary>
public sealed record CallShopInfo : IKeyedRow<CallShopInfo>
{
    public const int ForVideo = 0;
    public const int ForDiamonds = 1;
    public const int ForMoney = 2;

    public int index;
    public int callBoxId;
    public int goodsId;
    public int typeId;
    public int price; // diamonds, or what is bought with money
    public int buyNum; // a day
    public List<AwardClassInfo> awardList = [];
    public int mesId;

    public int Key => index;

    public static CallShopInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        callBoxId = c.Int(1),
        goodsId = c.Int(2),
        typeId = c.Int(3),
        price = c.Int(4),
        buyNum = c.Int(5),
        awardList = c.Groups<AwardClassInfo>(6),
        mesId = c.Int(7),
    };
}
