namespace Tovik.Tables;

/// <summary>A gift of the gift pages.</summary>
public sealed record GiftInfo : IKeyedRow<GiftInfo>
{
    public int id;
    public Enums.GiftType giftType;
    public int pageId;
    public int payType; // 1 money, 2 a video, 3 free
    public int positionId;
    public List<AwardClassInfo> awardList = [];
    public int lockedStage; // shown above this stage

    public int Key => id;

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
