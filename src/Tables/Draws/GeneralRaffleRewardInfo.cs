/*
 * Turns five cells into a reward tied to its raffle by raffleSeriesId and due at targetValue.
 */
namespace Tovik.Tables;

/// <summary>A reward for the score of an event raffle.</summary>
public sealed record GeneralRaffleRewardInfo : IKeyedRow<GeneralRaffleRewardInfo>
{
    public int index;
    public int raffleSeriesId;
    public int unitId;
    public int targetValue;
    public List<AwardClassInfo> awardList = [];

    /// <summary>
    /// The row's own number; rewards of one raffle are found by raffleSeriesId instead.
    /// </summary>
    public int Key => index;

    public static GeneralRaffleRewardInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        raffleSeriesId = c.Int(1),
        unitId = c.Int(2),
        targetValue = c.Int(3),
        awardList = c.Groups<AwardClassInfo>(4),
    };
}
