/*
 * Reads an id and a count from the first two texts of a group; fewer than two throw.
 */
namespace Tovik.Tables;

/// <summary>A reward of the spending ranks.</summary>
public sealed class PayRankingReward : IGroup<PayRankingReward>
{
    public int id;
    public int num;

    public static PayRankingReward Parse(List<string> list) => new()
    {
        id = Common.ParseInt(list[0]),
        num = Common.ParseInt(list[1]),
    };
}
