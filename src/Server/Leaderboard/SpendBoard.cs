/*
 * Adds up the diamonds spent in a week, reports the total to that week's board and pays the place
 * reached once the week is over. Holders turns the raw scores into places and serves both the
 * display and the payment, so the two follow the same rule. A box that can be opened once a day
 * comes beside it. On a new day the old week is closed before the new one is entered, because
 * entering changes week and may clear spent.
 */
namespace Tovik.Server;

/// <summary>What a player has spent in diamonds since Monday, and his place among all others who do.</summary>
public sealed class SpendBoard : IDaily, ICounting
{
    /// <summary>The stage after which its button appears.</summary>
    public const int After = 9;
    private const int Places = 20;
    private const int Box = 6101;

    public int week;

    /// <summary>0 again once a place of this week is paid.</summary>
    [Passing]
    public int spent;

    public bool isBoxTaken;

    public void Begin(Turn turn) => week = turn.Today.Week;

    public void NewDay(Turn turn, Day last)
    {
        isBoxTaken = false;
        turn.Of<Bygones>().Revisit(this, earlier => Close(turn, earlier));
        // While the week still runs this does nothing, as Close compares it with today's.
        Close(turn, week);
        EnterWeek(turn);
    }

    public void SetBack(Turn turn, Day last) => EnterWeek(turn);

    public void Count(Turn turn, Enums.TaskOverAllType what, int number)
    {
        if (what != Enums.TaskOverAllType.DiamondCut)
            return;
        spent = Balances.Add(spent, number);
        // The board gets the whole sum of the week, not the amount just spent.
        turn.Score(NameOf(week), spent);
    }

    [Operation(Op.GetPaidLeaderboardData)]
    public SpendBoardReply Tell(Turn turn)
    {
        var holders = Holders(turn, week);
        var own = PlaceIn(holders, turn.AccountId);
        // Before the stage is passed both times are the epoch, which goes out as 0.
        var (begins, ends) = turn.Of<Stages>().IsPassed(After) ? (turn.StartOfWeek, turn.EndOfWeek) : (DateTimeOffset.UnixEpoch, DateTimeOffset.UnixEpoch);
        // Each group reaches up to the first place of the next. Behind the last there is none, so
        // 0 comes in and leaves that group open.
        return new(own > 0, isBoxTaken ? 1 : 0, [.. SpendGroup.Firsts.Select((first, at) => Group(turn, holders, first, SpendGroup.Firsts.ElementAtOrDefault(at + 1)))],
            own, begins.ToUnixTimeMilliseconds(), ends.ToUnixTimeMilliseconds(), spent);
    }

    [Operation(Op.GetPaidLeaderboardBox)]
    public ItemsReply OpenBox(Turn turn)
    {
        turn.Need(turn.Of<Stages>().IsPassed(After), Code.ConditionNotMet);
        turn.Need(!isBoxTaken, Code.AlreadyTaken);
        isBoxTaken = true;
        return new(turn.Ledger.Grant([turn.Chance.Roll(turn.Tables._probabilityConfig[Box].content)]));
    }

    /// <summary>
    /// Each week has a board of its own, so an ended one can still be read when its place is paid.
    /// </summary>
    private static string NameOf(int week) => $"spend {week}";

    /// <summary>In the order of their scores each takes the best free place whose price he exceeds.</summary>
    private static SortedDictionary<int, BoardScore> Holders(Turn turn, int week)
    {
        // Spreads the bands into single places: a band from 2 to 4 gives three entries with the
        // same requirement.
        var free = turn.Tables.payRankingConfig.Rows.SelectMany(band => Enumerable.Range(band.First, band.Last - band.First + 1), (band, place) => (Place: place, band.f_require)).ToList();
        var holders = new SortedDictionary<int, BoardScore>();
        // If place 1 asks for 1000 and place 2 for 500, a score of 700 takes place 2 and leaves
        // place 1 empty, and 600 must look further down. A score equal to the requirement is not
        // enough.
        foreach (var score in turn.Boards.Best(NameOf(week), Places))
            if (free.FindIndex(place => score.Score > place.f_require) is >= 0 and var best)
            {
                holders[free[best].Place] = score;
                free.RemoveAt(best);
            }
        return holders;
    }

    /// <summary>
    /// An account without a place gives 0, the key of an empty pair.
    /// </summary>
    private static int PlaceIn(SortedDictionary<int, BoardScore> holders, long account) => holders.FirstOrDefault(holder => holder.Value.Account == account).Key;

    private static SpendGroup Group(Turn turn, SortedDictionary<int, BoardScore> holders, int first, int next) =>
        new([.. holders.Where(holder => holder.Key >= first && (next == 0 || holder.Key < next)).Select(holder => EntryOf(turn, holder.Value))]);

    private static SpendEntry EntryOf(Turn turn, BoardScore score)
    {
        var card = turn.Boards.CardOf(score.Account);
        return new(card.playerId, $"{score.Score}", $"{score.Time}", card.playerName, card.avatarId, card.avatarFrame);
    }

    private void EnterWeek(Turn turn)
    {
        if (week == turn.Today.Week)
            return;
        // Bygones is asked first, and the sum is cleared here only if it answers false.
        if (!turn.Of<Bygones>().Change(this, week, turn.Today.Week))
            spent = 0;
        week = turn.Today.Week;
    }

    private void Close(Turn turn, int ended)
    {
        // Place 0 stands for nothing spent, a week not yet over or no place held.
        var place = spent > 0 && ended < turn.Today.Week ? PlaceIn(Holders(turn, ended), turn.AccountId) : 0;
        if (turn.Tables.payRankingConfig.Rows.FirstOrDefault(band => band.First <= place && place <= band.Last) is not { } band)
            return;
        turn.Of<Mailbox>().Send(turn, LetterText.Of(9650014), LetterText.Of(9650015, place, spent), band.payRankingRewardList.Select(reward => new Item(reward.id, reward.num)));
        // Cleared after the letter, so the same spending is not paid a second time.
        spent = 0;
    }
}
