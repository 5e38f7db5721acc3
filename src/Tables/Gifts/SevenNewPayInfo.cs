/*
 * Turns a row of cells into a paid gift, keyed by its index so that several gifts can share an
 * activity.
 */
namespace Tovik.Tables;

/// <summary>A paid gift of a seven-day event.</summary>
public sealed record SevenNewPayInfo : IKeyedRow<SevenNewPayInfo>
{
    public int index;
    public int activityId;
    public int payId;
    public List<AwardClassInfo> awardList = [];

    public int Key => index;

    public static SevenNewPayInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        activityId = c.Int(1),
        payId = c.Int(2),
        awardList = c.Groups<AwardClassInfo>(3),
    };
}
