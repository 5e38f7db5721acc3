/*
 * Keeps one run of a timed event: tasks are claimed for awards, items are exchanged for goods, and
 * gifts are bought as products through Allow and GiveOut. Run asks the Schedule for the current
 * run, which may call Begin or End here on the way, so requests ask it before they read claimed,
 * goods or gifts. End moves the unspent points out of the wallet into left, and Resume puts them
 * back and lets the tally go on.
 */
namespace Tovik.Server;

/// <summary>The event that comes and goes: its tasks earn points, and the points buy things. They end with it.</summary>
public sealed class LimitedEvent : IScheduled, ISeller
{
    private const int Points = 11;

    /// <summary>So that the last points can still be spent.</summary>
    private static readonly TimeSpan OnlyGoods = TimeSpan.FromDays(1);

    [Passing]
    public Tally tally = new();
    [Passing]
    public List<int> claimed = [];

    /// <summary>How often each of the goods was bought.</summary>
    [Passing]
    public Dictionary<int, int> goods = [];
    [Passing]
    public List<int> gifts = [];

    /// <summary>Points that were in the wallet at its end.</summary>
    [Passing]
    public int left;

    public ActivityKind Kind => ActivityKind.Event;

    public void Begin(Turn turn, ActivityRun run)
    {
        tally = Tally.Begin(turn, TaskList.Activity);
        claimed = [];
        goods = [];
        gifts = [];
    }

    public void End(Turn turn, int index)
    {
        tally.End(turn, TaskList.Activity);
        // Read before the balance is removed on the next line, or Resume would have nothing to
        // give back.
        left = turn.Ledger.Held(Points);
        turn.Of<Wallet>().balances.Remove(Points);
    }

    public void Resume(Turn turn, ActivityRun run)
    {
        tally.Resume(turn, TaskList.Activity);
        turn.Of<Wallet>().balances.Change(Points, left);
    }

    /// <summary>
    /// The countdown is to the end of task claims, a day before the one that Goods and Gifts send;
    /// with no run the reply is empty and its numbers are 0.
    /// </summary>
    [Operation(Op.ActivityTaskData)]
    public EventTasksReply Tasks(Turn turn) => Run(turn) is not { } run ? new([], 0, 0) : new(
        [.. turn.Tables._activityTaskConfig.Rows.Select(task => new TaskEntry(task.id, StateOf(turn, task), DoneOf(turn, task)))],
        Left(turn, run.Ends - OnlyGoods), turn.Ledger.Held(Points));

    [Operation(Op.ActivityExchangeData)]
    public EventGoodsReply Goods(Turn turn) => Run(turn) is not { } run ? new([], 0, 0) : new(
        [.. turn.Tables._activityExchangeConfig.Rows.Select(row => new EventGoodsEntry(row.id, BoughtOf(row), IsSold(turn, row) ? EventGoodsEntry.SoldOut : 0))],
        Left(turn, run.Ends), turn.Ledger.Held(Points));

    [Operation(Op.ActivityGiftData)]
    public EventGiftsReply Gifts(Turn turn) => Run(turn) is not { } run ? new([], 0) : new(gifts, Left(turn, run.Ends));

    [Operation(Op.GetActivityTaskAward)]
    public ItemsReply Claim(Turn turn, int taskId)
    {
        var task = turn.Tables._activityTaskConfig.GetInfo(taskId) ?? throw new Refusal(Code.UnknownId);
        // Claims close a day before the run: if it ends at midnight after the 10th, the 9th is the
        // last day for them.
        turn.Need(Run(turn) is { } run && turn.Now < run.Ends - OnlyGoods, Code.Over);
        turn.Need(!claimed.Contains(taskId), Code.AlreadyTaken);
        turn.Need(DoneOf(turn, task) >= task.value, Code.ConditionNotMet);
        claimed.Add(taskId);
        return new([turn.Ledger.Grant(task.awardItemId, task.awardItemNum)]);
    }

    [Operation(Op.BuyActivityExchangeAward)]
    public ItemsReply Buy(Turn turn, int index)
    {
        var row = turn.Tables._activityExchangeConfig.GetInfo(index) ?? throw new Refusal(Code.UnknownId);
        turn.Need(Run(turn) != null, Code.Over);
        turn.Need(!IsSold(turn, row), Code.AlreadyTaken);
        goods[index] = BoughtOf(row) + 1;
        var paid = turn.Ledger.Pay(row.payItemId, row.payItemNum);
        return new([turn.Ledger.Grant(row.targetItemId, row.targetItemNum)], [paid]);
    }

    public void Allow(Turn turn, PayInfo product)
    {
        // A product outside the gift table is no concern of this event, and is neither refused
        // here nor noted.
        if (turn.Tables._activityGiftConfig.GetInfo(product.id) == null)
            return;
        turn.Need(Run(turn) != null, Code.Over);
        turn.Need(!gifts.Contains(product.id), Code.AlreadyTaken);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (turn.Tables._activityGiftConfig.GetInfo(product.id) is not { } gift)
            return;
        items.AddRange(turn.Ledger.Grant(gift.awardList));
        // The awards are handed out even when the product is already noted; this check only keeps
        // its id from standing twice in gifts.
        if (!gifts.Contains(product.id))
            gifts.Add(product.id);
    }

    private static ActivityRun? Run(Turn turn) => turn.Of<Schedule>().Current(turn, ActivityKind.Event);

    /// <summary>
    /// Rounded up, so 0.2 seconds left shows as 1, and 0 comes only once the end is reached.
    /// </summary>
    private static int Left(Turn turn, DateTimeOffset end) => Math.Max(0, (int)Math.Ceiling((end - turn.Now).TotalSeconds));

    private int BoughtOf(ActivityExchangeInfo row) => goods.GetValueOrDefault(row.id);

    /// <summary>Shards of a skin that he has are of no use to him.</summary>
    private bool IsSold(Turn turn, ActivityExchangeInfo row) => BoughtOf(row) >= row.exchangeLimit || turn.Of<Heroes>().HasSkinOf(turn, row.targetItemId);

    /// <summary>
    /// Counted by taskType, not by id: tasks of one type with values 5 and 10 are both done at 10.
    /// </summary>
    private int DoneOf(Turn turn, ActivityTaskInfo task) => tally.Since(turn, TaskList.Activity, task.taskType);

    private int StateOf(Turn turn, ActivityTaskInfo task) =>
        claimed.Contains(task.id) ? TaskState.Claimed : DoneOf(turn, task) >= task.value ? TaskState.Done : TaskState.Running;
}
