/*
 * Turns a group of texts into two integers, the pair that shop rows use for their weighted
 * choices.
 */
namespace Tovik.Tables;

/// <summary>Two numbers of the daily shop.</summary>
public sealed class RandomParams : IGroup<RandomParams>
{
    public int params_1;
    public int params_2;

    /// <summary>
    /// The list needs at least two entries, or the indexer throws; any further ones are ignored.
    /// </summary>
    public static RandomParams Parse(List<string> list) => new()
    {
        params_1 = Common.ParseInt(list[0]),
        params_2 = Common.ParseInt(list[1]),
    };

    public static List<RandomParams> ParseRandoParams(List<string> groups) => IGroup<RandomParams>.ParseAll(groups);
}
