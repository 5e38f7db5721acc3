namespace Tovik.Tables;

/// <summary>The goods of one place of the secret shop. Each list is a choice with its weights.</summary>
public sealed record SecretShopInfo : IKeyedRow<SecretShopInfo>
{
    public int index;
    public int place;
    public int fromStage;
    public List<RandomParams> awardList = [];
    public List<RandomParams> numberList = [];
    public List<RandomParams> discountList = []; // tenths of the full price

    public int Key => index;

    public static SecretShopInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        place = c.Int(1),
        fromStage = c.Int(3),
        awardList = c.Groups<RandomParams>(4),
        numberList = c.Groups<RandomParams>(5),
        discountList = c.Groups<RandomParams>(6),
    };
}
