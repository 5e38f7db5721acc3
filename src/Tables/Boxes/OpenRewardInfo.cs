/*
 * One row of the surprise boxes' rewards, keyed by f_index and not by its days; its third cell
 * holds the reward's id and number.
 */
namespace Tovik.Tables;

/// <summary>A reward for so many days.</summary>
public sealed record OpenRewardInfo : IKeyedRow<OpenRewardInfo>
{
    public int f_index;
    public float f_value; // days
    public OpenRewardHave openRewardHave = new();

    public int Key => f_index;

    public static OpenRewardInfo Parse(Cells c) => new()
    {
        f_index = c.Int(0),
        f_value = c.Float(1),
        openRewardHave = c.Group<OpenRewardHave>(2),
    };
}
