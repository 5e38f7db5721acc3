/*
 * Holds one rank of the season. Parse fills it by column position, and the awards are groups such
 * as 1,5/2,10 in a single cell.
 */
namespace Tovik.Tables;

/// <summary>A rank of the season.</summary>
public sealed record SeasonRewardInfo : IKeyedRow<SeasonRewardInfo>
{
    public int index;
    public List<AwardClassInfo> awardList = [];
    public int desId;
    public string iconName = "";

    public int Key => index;

    public static SeasonRewardInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        awardList = c.Groups<AwardClassInfo>(1),
        desId = c.Int(2),
        iconName = c.Text(3),
    };
}
