namespace Tovik.Tables;

/// <summary>A day of a gift that is bought once and claimed daily.</summary>
public sealed record DaysGiftInfo : IKeyedRow<DaysGiftInfo>
{
    public const int First = 1401;
    public const int Second = 1402;

    /// <summary>The price of both, to which that of the two together is compared. Nobody can buy it.</summary>
    public const int Compared = 1498;
    public const int Both = 1499;

    public const int Days = 3;

    public int index;
    public int id; // what buys it
    public int dayId;
    public List<AwardClassInfo> awardList = [];

    public int Key => index;

    /// <summary>The packs that come with a product.</summary>
    public static IReadOnlyList<int> SoldBy(int payId) => payId switch { First or Second => [payId], Both => [First, Second], _ => [] };

    public static DaysGiftInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        id = c.Int(1),
        dayId = c.Int(2),
        awardList = c.GroupsOrZero<AwardClassInfo>(3),
    };
}
