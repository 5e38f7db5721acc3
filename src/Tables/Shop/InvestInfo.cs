namespace Tovik.Tables;

/// <summary>A day of a plan of the invest bank.</summary>
public sealed record InvestInfo : IKeyedRow<InvestInfo>
{
    public const int ForDiamonds = 1;
    public const int ForMoney = 2;
    public const int Pages = 2;
    public const int Blocks = 3;

    public int index;
    public int pageId;
    public int blockId;
    public int payType; // 1 diamonds, 2 money
    public int price; // diamonds, or what is bought with money
    public int days;
    public List<AwardClassInfo> awardList = [];
    public int languageId;

    public int Key => index;

    public static InvestInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        pageId = c.Int(1),
        blockId = c.Int(2),
        payType = c.Int(3),
        price = c.Int(4),
        days = c.Int(5),
        awardList = c.GroupsOrZero<AwardClassInfo>(6),
        languageId = c.Int(7),
    };
}
