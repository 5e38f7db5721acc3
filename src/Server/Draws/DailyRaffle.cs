/*
 * Draws prizes from the raffle's table, leaving out the cells already won in this run. A draw is
 * either the day's free one or paid with diamonds at a rising price. Begin clears the cells and
 * the price with each new run, while NewDay gives back only the free draw.
 */
namespace Tovik.Server;

/// <summary>The daily raffle: twelve prizes a week, each to be won once.</summary>
public sealed class DailyRaffle : IScheduled, IDaily
{
    private const int Free = 0;
    private const int ForDiamonds = 1;

    /// <summary>The cells that were won.</summary>
    [Passing]
    public List<int> won = [];
    public bool isFreeTaken;

    /// <summary>Draws paid with diamonds. Each makes the next one dearer.</summary>
    [Passing]
    public int paidDraws;

    public ActivityKind Kind => ActivityKind.DailyRaffle;

    public void Begin(Turn turn, ActivityRun run) => (won, paidDraws) = ([], 0);

    public void NewDay(Turn turn, Day last) => isFreeTaken = false;

    /// <summary>
    /// Without a current run the reply is empty but for isFreeTaken. Part of a second counts as a
    /// whole one: 59.2 seconds left are told as 60.
    /// </summary>
    [Operation(Op.Raffle_LoadData)]
    public DailyRaffleReply Tell(Turn turn) => Run(turn) is not { } run ? new([], isFreeTaken, 0, 0)
        : new(won, isFreeTaken, NextPrice(turn), (int)Math.Ceiling((run.Ends - turn.Now).TotalSeconds));

    [Operation(Op.Raffle_Run)]
    public DailyDrawReply Draw(Turn turn, int type)
    {
        turn.Need(type is Free or ForDiamonds, Code.NotUnderstood);
        turn.Need(Run(turn) != null, Code.Over);
        var left = turn.Tables._RaffleConfig.Rows.ExceptBy(won, cell => cell.index).ToList();
        turn.Need(left.Count > 0, Code.Over);
        List<Item> paid = [];
        if (type == Free)
        {
            turn.Need(!isFreeTaken, Code.UsedUpToday);
            isFreeTaken = true;
        }
        else
        {
            // The price hangs on paidDraws, so it is paid before the count goes up; the reply
            // below then names the price of the next draw.
            paid.Add(turn.Ledger.Pay(Ledger.Diamond, NextPrice(turn)));
            paidDraws++;
        }
        var cell = turn.Chance.Pick(left, row => row.weight);
        won.Add(cell.index);
        return new(cell.index, NextPrice(turn), [turn.Ledger.Grant(cell.itemId, cell.itemNum)], paid);
    }

    private static ActivityRun? Run(Turn turn) => turn.Of<Schedule>().Current(turn, ActivityKind.DailyRaffle);

    /// <summary>
    /// The last price holds for all further draws: with three prices, paidDraws of 0, 1, 2 and 3
    /// give the first, second, third and third again.
    /// </summary>
    private int NextPrice(Turn turn) => turn.Constants.RaffleCost[Math.Min(paidDraws, turn.Constants.RaffleCost.Count - 1)];
}
