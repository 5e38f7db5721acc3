namespace Tovik.Tables;

/// <summary>What a place of the daily shop offers.</summary>
public sealed record ShopDailyInfo : IKeyedRow<ShopDailyInfo>
{
    public int index;
    public int chapterId; // a stage
    public int positionId;
    public int payType; // the item that is paid; 0 for none
    public Enums.ShopPropType awardType;
    public List<RandomParams> awardList = [];
    public List<RandomParams> numberList = [];
    public List<RandomParams> discountList = []; // tenths of the full price

    public int Key => index;

    /// <summary>The place that costs nothing, and then a video.</summary>
    public bool IsFree => payType == 0;

    public static ShopDailyInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        chapterId = c.Int(1),
        positionId = c.Int(2),
        payType = c.Int(3),
        awardType = (Enums.ShopPropType)c.Int(4),
        awardList = c.Groups<RandomParams>(5),
        numberList = c.Groups<RandomParams>(6),
        discountList = c.Groups<RandomParams>(7),
    };
}
