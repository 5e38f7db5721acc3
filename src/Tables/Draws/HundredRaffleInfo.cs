namespace Tovik.Tables;

/// <summary>A prize of the hundred draws.</summary>
public sealed record HundredRaffleInfo : IKeyedRow<HundredRaffleInfo>
{
    public int index;
    public int unlocked; // the number of draws that opens its group
    public AwardClassInfo award = new();
    public int rNumber;
    public int rWeight;
    public int imageLoadId;

    public int Key => index;

    public static HundredRaffleInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        unlocked = c.Int(1),
        award = c.Group<AwardClassInfo>(2),
        rNumber = c.Int(3),
        rWeight = c.Int(4),
        imageLoadId = c.Int(5),
    };
}
