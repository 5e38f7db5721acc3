/*
 * Holds, for each round of the fund, the tracks that were bought and the role levels claimed on
 * each track. A purchase only adds a track through GiveOut; the rewards come one by one through
 * Claim. Whether a round is open is worked out afresh from the role level and the highest stage,
 * for sales and claims alike.
 */
namespace Tovik.Server;

/// <summary>The growth fund pays for role levels: on a free track, and on two that are bought for each round.</summary>
public sealed class GrowthFund : ISeller
{
    /// <summary>
    /// Every round has its entry from the start, so the methods can index by a round number from 1
    /// to Rounds without asking first.
    /// </summary>
    public Dictionary<int, FundRound> rounds = Enumerable.Range(1, FoundationConfig.Rounds).ToDictionary(round => round, _ => new FundRound());

    [Operation(Op.GetFoundationData_New)]
    public FundReply Tell(Turn turn, int page)
    {
        turn.Need(page is >= 1 and <= FoundationConfig.Rounds, Code.UnknownId);
        var round = rounds[page];
        return new(Bought(FoundationInfo.Silver), Bought(FoundationInfo.Gold), turn.Of<Role>().level + 1,
            round.claimed[FoundationInfo.Free], round.claimed[FoundationInfo.Silver], round.claimed[FoundationInfo.Gold]);

        int Bought(int track) => round.bought.Contains(track) ? 1 : 0;
    }

    /// <param name="type">The track, counted from 0.</param>
    [Operation(Op.GetFoundationReward_New)]
    public ItemsReply Claim(Turn turn, int page, int type, int level)
    {
        var row = turn.Tables._foundationConfig.GetInfoList(page).Find(row => row.roleLv == level) ?? throw new Refusal(Code.UnknownId);
        // The request counts tracks from 0 and the tables from 1, so type 0 becomes track 1.
        var track = type + 1;
        turn.Need(track is >= FoundationInfo.Free and <= FoundationInfo.Gold, Code.UnknownId);
        // The level is compared with the role's present one, so a track bought late also pays for
        // the levels passed before.
        turn.Need(IsOpen(turn, page) && turn.Of<Role>().level >= level && (track == FoundationInfo.Free || rounds[page].bought.Contains(track)), Code.ConditionNotMet);
        // Claims are kept by track, so level 10 on the free track leaves level 10 on the others
        // open.
        turn.Need(!rounds[page].claimed[track].Contains(level), Code.AlreadyTaken);
        rounds[page].claimed[track].Add(level);
        return new(turn.Ledger.Grant([row.AwardOf(track)]));
    }

    public bool IsOwned(Turn turn, PayInfo product) => turn.Tables._foundationConfig.SoldBy(product.id) is { } sold && rounds[sold.Round].bought.Contains(sold.Track);

    /// <summary>
    /// Products that the fund does not sell pass, as other sellers decide on them.
    /// </summary>
    public void Allow(Turn turn, PayInfo product) =>
        turn.Need(turn.Tables._foundationConfig.SoldBy(product.id) is not { } sold || IsOpen(turn, sold.Round), Code.ConditionNotMet);

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (turn.Tables._foundationConfig.SoldBy(product.id) is { } sold)
            rounds[sold.Round].bought.Add(sold.Track);
    }

    private static bool IsOpen(Turn turn, int round) => turn.Tables._foundationConfig.IsOpen(round, turn.Of<Role>().level, turn.Of<Stages>().highest);
}
