/*
 * Grows fruit over time and lets a player pick it and water the tree. The count is stored with the
 * moment since; Grown works out the present count from both and the row of the current level, and
 * Settle writes it back. Pick and Grow settle before they change the fruit or the level, while
 * Tell just reports. Pour checks the day's allowance, takes the price, grows the tree and answers
 * with the new state.
 */
namespace Tovik.Server;

/// <summary>The tree on which shards grow, also while nobody looks.</summary>
public sealed class PetTree : IDaily
{
    public const int Water = 21;
    public const int ForVideo = 1;
    public const int WithWater = 2;
    private const int All = -1;
    private const int GrowthOfWatering = 10;

    public int level = 1;
    public int growth;

    /// <summary>The fruit, and the moment at which it was so much.</summary>
    public int fruit;
    public DateTimeOffset since;

    /// <summary>Today's waterings, by their kind.</summary>
    public Stock watered = [];

    /// <summary>
    /// A new tree starts with its row's full volume.
    /// </summary>
    public void Begin(Turn turn) => (fruit, since) = (RowOf(turn).volume, turn.Now);

    public void NewDay(Turn turn, Day last) => watered.Clear();

    [Operation(Op.GetPetTreeExpData)]
    public PetTreeReply Tell(Turn turn) => Tell(turn, null);

    /// <param name="num">-1 for all.</param>
    [Operation(Op.GetPetTreeExpReward)]
    public ItemsReply Pick(Turn turn, int num)
    {
        // The count is brought up to now first, or fruit grown since the last settling would be
        // refused. A bare tree refuses -1 too, as picked is then 0.
        Settle(turn);
        var picked = num == All ? fruit : num;
        turn.Need(picked > 0 && picked <= fruit, Code.ConditionNotMet);
        fruit -= picked;
        return new([turn.Ledger.Grant(RowOf(turn).itemId, picked)]);
    }

    [Operation(Op.PetTreeWater)]
    public PetTreeReply Pour(Turn turn, int type)
    {
        // An unknown type has no entry in Left, reads as 0 and is refused.
        turn.Need(Left(turn).GetValueOrDefault(type) > 0, Code.UsedUpToday);
        List<Item> paid = type == WithWater ? [turn.Ledger.Pay(Water, turn.Constants.TreeCost)] : [];
        watered.Change(type, 1);
        if (type == ForVideo)
            turn.Count(Enums.TaskOverAllType.Video);
        Grow(turn);
        turn.Count(Enums.TaskOverAllType.WaterTree);
        return Tell(turn, paid);
    }

    private void Grow(Turn turn)
    {
        if (IsAtTop(turn))
            return;
        // What hangs there has grown at the old pace.
        Settle(turn);
        growth += GrowthOfWatering;
        // The next row's exp is the price of reaching it, and the rest carries over: if that is
        // 100, a growth of 95 becomes 105, then one level more and 5 left. The top is checked
        // first, before the row above is looked up.
        while (!IsAtTop(turn) && growth >= turn.Tables._TreeConfig[level + 1].exp)
            growth -= turn.Tables._TreeConfig[++level].exp;
        if (IsAtTop(turn))
            growth = 0;
    }

    private PetTreeReply Tell(Turn turn, List<Item>? paid) => new(level, growth, Grown(turn).Value, Left(turn), paid);

    /// <summary>At the top nobody pays for nothing.</summary>
    private Dictionary<int, int> Left(Turn turn) => turn.Constants.waterTime
        .Select((most, kind) => (kind, left: kind > 0 && IsAtTop(turn) ? 0 : Math.Max(0, most - watered.Held(kind))))
        .ToDictionary(entry => entry.kind, entry => entry.left);

    private bool IsAtTop(Turn turn) => level >= turn.Tables._TreeConfig.GetMaxLevel();

    private TreeExpInfo RowOf(Turn turn) => turn.Tables._TreeConfig[level];

    private void Settle(Turn turn) => (fruit, since) = Grown(turn);

    /// <summary>
    /// Passes since by ref, so even a mere look may move it.
    /// </summary>
    private (int Value, DateTimeOffset Since) Grown(Turn turn)
    {
        var row = RowOf(turn);
        return Growing.Until(turn.Now, fruit, ref since, row.outPutTime, row.itemNum, row.volume);
    }
}
