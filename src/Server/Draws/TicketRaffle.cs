/*
 * Runs a timed raffle whose prizes are cells with limited draws, grouped in rounds. Begin resets
 * the state for a new run, and Draw takes payment, picks cells through DrawOne and moves on
 * through EndRound when a jackpot came. Tasks are measured by the tally since the run began; their
 * rewards are claimed by row, and SendUnclaimed mails what is left. Ticket packs are sold through
 * Allow, which checks the run and the limit, and GiveOut, which counts the sale. Most actions
 * depend on Run, which gives null while no raffle is open.
 */
namespace Tovik.Server;

/// <summary>The ticket raffle: rounds of prizes, each with a stock, which end with their jackpot. Its tickets outlive it.</summary>
public sealed class TicketRaffle : IScheduled, ISeller
{
    private const int Ticket = 17;
    private const int ByTickets = 1;
    private const int ByDiamonds = 2;
    private const int MostTickets = 10;
    private const int FirstPack = 611;
    private const int LastPack = 616;
    private const int LetterTitle = 9631013;
    private const int LetterWords = 9631031;

    [Passing]
    public int round = 1;

    /// <summary>How often each cell of the round was drawn.</summary>
    [Passing]
    public SortedDictionary<int, int> drawn = [];

    /// <summary>In all rounds.</summary>
    [Passing]
    public int draws;
    [Passing]
    public bool isFinished;
    [Passing]
    public Tally tally = new();

    /// <summary>The tasks' rows.</summary>
    [Passing]
    public List<int> claimed = [];
    /// <summary>
    /// Packs bought in this run, by product id. An id that is missing counts as 0.
    /// </summary>
    [Passing]
    public Dictionary<int, int> packs = [];

    public ActivityKind Kind => ActivityKind.TicketRaffle;

    public void Begin(Turn turn, ActivityRun run)
    {
        round = 1;
        drawn = [];
        draws = 0;
        isFinished = false;
        (tally, claimed, packs) = (Tally.Begin(turn, TaskList.TicketRaffle), [], []);
    }

    public void End(Turn turn, int index) => tally.End(turn, TaskList.TicketRaffle);

    public void Resume(Turn turn, ActivityRun run) => tally.Resume(turn, TaskList.TicketRaffle);

    public void SendUnclaimed(Turn turn, int index)
    {
        // The list must be made before claimed changes. A lazy query would run again for the
        // letter and find nothing, since its rows would be in claimed by then.
        var left = turn.Tables._NewRaffleTaskConfig.Rows.Where(row => !claimed.Contains(row.index) && DoneOf(turn, row.taskId) >= row.value).ToList();
        claimed.AddRange(left.Select(row => row.index));
        turn.Of<Mailbox>().SendUnclaimed(turn, LetterTitle, LetterWords, [.. left.SelectMany(row => row.awardList)]);
    }

    [Operation(Op.GetNewRaffleData)]
    public TicketRaffleReply Tell(Turn turn)
    {
        // Without a run the end is given as now, so the time left is zero.
        var ends = Run(turn)?.Ends ?? turn.Now;
        return new(new($"{turn.Now.ToUnixTimeMilliseconds()}", $"{ends.ToUnixTimeMilliseconds()}", turn.Ledger.Held(Ticket), draws, round, isFinished ? 1 : 0,
            CellsOf(turn).ToDictionary(cell => cell.unitIndex, DrawnOf)));
    }

    [Operation(Op.NewRaffleTicketReward)]
    public TicketDrawReply Draw(Turn turn, int times, int type)
    {
        turn.Need(times is 1 or 5 && type is ByTickets or ByDiamonds, Code.NotUnderstood);
        turn.Need(Run(turn) != null && !isFinished, Code.Over);
        var paid = type == ByTickets ? turn.Ledger.Pay(Ticket, times) : turn.Ledger.Pay(Ledger.Diamond, times * turn.Constants.NewRaffleTicketCost);
        // All draws are made first, in order, and only then sorted. False sorts before true, so a
        // jackpot comes last whatever its place among the draws, and looking at the last cell is
        // enough.
        List<NewRaffleInfo> cells = [.. Enumerable.Range(0, times).Select(_ => DrawOne(turn)).OrderBy(cell => cell.IsJackpot)];
        draws += times;
        // The round ends only after the whole request. If the second of five draws hits the
        // jackpot, the other three still come from the same round.
        if (cells[^1].IsJackpot)
            EndRound(turn);
        turn.Count(Enums.TaskOverAllType.RaffleNum, times);
        return new([], turn.Ledger.Grant(cells.ConvertAll(cell => cell.award)), cells.ConvertAll(cell => cell.unitIndex), [paid]);
    }

    [Operation(Op.BuyNewRaffleTicket)]
    public TicketsReply BuyTickets(Turn turn, int num)
    {
        turn.Need(num is >= 1 and <= MostTickets, Code.NotUnderstood);
        // Once the last round has ended no more tickets are sold, though the run may still be
        // open. Claim asks only for the run, so task rewards can still be collected then.
        turn.Need(Run(turn) != null && !isFinished, Code.Over);
        // A ticket costs as many diamonds as a draw that is paid with diamonds directly.
        var paid = turn.Ledger.Pay(Ledger.Diamond, num * turn.Constants.NewRaffleTicketCost);
        return new(turn.Ledger.Grant(Ticket, num), [paid]);
    }

    [Operation(Op.GetNewRaffleGiftData)]
    public TicketPacksReply Packs(Turn turn) => new(packs);

    [Operation(Op.GetNewRaffleTaskData)]
    public TicketTasksReply Tasks(Turn turn, int taskClass) => new([.. turn.Tables._NewRaffleTaskConfig.GetTaskIdList(taskClass)
        .Select(task => new TicketTaskEntry(task, DoneOf(turn, task), claimed.FindAll(row => turn.Tables._NewRaffleTaskConfig[row].taskId == task)))]);

    [Operation(Op.GetNewRaffleTaskReward)]
    public ItemsReply Claim(Turn turn, int taskId)
    {
        // The key says "task", but it is a row.
        var row = turn.Tables._NewRaffleTaskConfig.Rows.FirstOrDefault(row => row.index == taskId) ?? throw new Refusal(Code.UnknownId);
        turn.Need(Run(turn) != null, Code.Over);
        turn.Need(!claimed.Contains(row.index), Code.AlreadyTaken);
        turn.Need(DoneOf(turn, row.taskId) >= row.value, Code.ConditionNotMet);
        claimed.Add(row.index);
        return new(turn.Ledger.Grant(row.awardList));
    }

    public void Allow(Turn turn, PayInfo product)
    {
        if (!IsPack(product))
            return;
        turn.Need(Run(turn) != null, Code.Over);
        // The count is raised only in GiveOut, so this compares the packs bought before this one.
        // With a limit of 2, a count of 1 passes and a count of 2 is refused.
        turn.Need(packs.GetValueOrDefault(product.id) < turn.Constants.NewRaffleGiftNum, Code.AlreadyTaken);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (IsPack(product))
            packs[product.id] = packs.GetValueOrDefault(product.id) + 1;
    }

    private static ActivityRun? Run(Turn turn) => turn.Of<Schedule>().Current(turn, ActivityKind.TicketRaffle);

    private static bool IsPack(PayInfo product) => product.id is >= FirstPack and <= LastPack;

    private List<NewRaffleInfo> CellsOf(Turn turn) => turn.Tables._NewRaffleConfig.GetInfoList(round);

    private int DrawnOf(NewRaffleInfo cell) => drawn.GetValueOrDefault(cell.unitIndex);

    private int DoneOf(Turn turn, int task) => tally.Since(turn, TaskList.TicketRaffle, task);

    private NewRaffleInfo DrawOne(Turn turn)
    {
        // Next chooses the candidates from what was already drawn in this round. When only one is
        // left it is taken without asking chance, whatever its weight; otherwise the weights
        // decide.
        var next = turn.Tables._NewRaffleConfig.Next(round, drawn, turn.Constants.NewRaffleMin);
        var cell = next is [var due] ? due : turn.Chance.Pick(next, cell => cell.weight);
        // This must be written before the next draw of the same request, which reads drawn again.
        drawn[cell.unitIndex] = DrawnOf(cell) + 1;
        return cell;
    }

    private void EndRound(Turn turn)
    {
        // After the last round, round and drawn stay as they are, so Tell goes on showing its
        // final state. With three rounds, a jackpot in round 2 leads to round 3 with nothing
        // drawn, and one in round 3 sets isFinished.
        if (round >= turn.Tables._NewRaffleConfig.GetMaxRoundIndex())
            isFinished = true;
        else
            (round, drawn) = (round + 1, []);
    }
}
