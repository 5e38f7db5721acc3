/*
 * Describes a range of places and its rewards; the bounds stay text and are parsed at each read of
 * First or Last.
 */
using System.Globalization;

namespace Tovik.Tables;

/// <summary>A range of places in the list of spenders.</summary>
public sealed record PayRankingInfo : IKeyedRow<PayRankingInfo>
{
    public int f_index;
    public List<string> f_rankingList = []; // first and last place
    public int f_require;
    public List<PayRankingReward> payRankingRewardList = [];

    public int Key => f_index;

    public int First => int.Parse(f_rankingList[0], CultureInfo.InvariantCulture);

    /// <summary>
    /// Takes the final part, so "4/10" gives 4 and 10, while a lone "5" serves as both first and
    /// last.
    /// </summary>
    public int Last => int.Parse(f_rankingList[^1], CultureInfo.InvariantCulture);

    public static PayRankingInfo Parse(Cells c) => new()
    {
        f_index = c.Int(0),
        f_rankingList = [.. c.Text(1).Split('/')],
        f_require = c.Int(2),
        payRankingRewardList = c.Groups<PayRankingReward>(3),
    };
}
