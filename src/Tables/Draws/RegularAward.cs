/*
 * Turns a group of strings into a typed reward, and a list of groups into a list of rewards
 * through IGroup.
 */
namespace Tovik.Tables;

/// <summary>A reward for reaching a number of draws.</summary>
public sealed class RegularAward : IGroup<RegularAward>
{
    public int targetNum;
    public int awardId;
    public int awardNum;

    /// <summary>
    /// Needs at least three entries, in the order target, id, amount; a shorter list throws at the
    /// index.
    /// </summary>
    public static RegularAward Parse(List<string> list) => new()
    {
        targetNum = Common.ParseInt(list[0]),
        awardId = Common.ParseInt(list[1]),
        awardNum = Common.ParseInt(list[2]),
    };

    public static List<RegularAward> ParseRegularAward(List<string> groups) => IGroup<RegularAward>.ParseAll(groups);
}
