namespace Tovik.Tables;

/// <summary>A gift of the gift pages.</summary>
public sealed record GiftInfo : IKeyedRow<GiftInfo>
{
    public const int Day = 1;
    public const int Week = 2;
    public const int Month = 3;
    public const int ForMoney = 1;
    public const int ForVideo = 2;

    /// <summary>So many days with a purchase bring a present each.</summary>
    public static readonly int[] PresentDays = [1, 3, 5];

    public int id;
    public Enums.GiftType giftType;
    public int pageId;
    public int payType; // 3: free
    public int positionId;
    public List<AwardClassInfo> awardList = [];
    public int lockedStage; // shown above this stage

    public int Key => id;

    /// <param name="stage">The highest one reached.</param>
    public bool IsUnlocked(int stage) => stage > lockedStage;

    /// <summary>What it gives: its gold is written in hours of idle earnings.</summary>
    public List<AwardClassInfo> AwardFor(OfflineInfo earnings) =>
        awardList.ConvertAll(award => award.itemId == (int)Enums.CurrencyType.Gold ? new() { itemId = award.itemId, number = award.number * earnings.goldEarn } : award);

    public static GiftInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        giftType = (Enums.GiftType)c.Int(1),
        pageId = c.Int(2),
        payType = c.Int(3),
        positionId = c.Int(4),
        awardList = c.GroupsOrZero<AwardClassInfo>(5),
        lockedStage = c.Int(6),
    };
}
