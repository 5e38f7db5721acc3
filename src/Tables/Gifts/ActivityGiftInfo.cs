using Tovik.Tables.Rewards;
using Tovik.Tables.Sheets;

namespace Tovik.Tables.Gifts;

/// <summary>A gift of a limited activity.</summary>
public sealed class ActivityGiftInfo : IKeyedRow<ActivityGiftInfo>
{
    public int id; // also what buys it
    public List<AwardClassInfo> awardList = [];

    public int Key => id;

    public static ActivityGiftInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        awardList = c.GroupsOrZero<AwardClassInfo>(1),
    };
}
