/*
 * Keeps the server's side of a tile game: a move costs one energy and adds to the day's score and
 * highest tile, and goals are claimed against those two. Energy is stored as an amount with the
 * time it counts from, and Grown works out the present amount when it is needed. Goods, whether
 * earned by a video or bought, share one count for the day in bought. The operations finish with
 * Tell, so the game gets the state after the change.
 */
namespace Tovik.Server;

/// <summary>The number board: its energy, and what the day on it has brought. The tiles themselves lie in the player's save.</summary>
public sealed class NumberBoard : IDaily, ISeller
{
    /// <summary>A move merges two pairs in each line at the most.</summary>
    private const int MostMerges = 8;

    public int strength;
    public DateTimeOffset since;
    public int dayScore;
    public int maxLevel = 1;

    /// <summary>Today's goods.</summary>
    public Stock bought = [];

    /// <summary>Today's goals, by their rows.</summary>
    public List<int> claimed = [];

    public void Begin(Turn turn) => (strength, since) = (EnergyOf(turn).Most, turn.Now);

    /// <summary>
    /// Energy is left out on purpose of the reset values: strength and since run on across the
    /// change of day.
    /// </summary>
    public void NewDay(Turn turn, Day last) => (dayScore, maxLevel, bought, claimed) = (0, 1, [], []);

    [Operation(Op.Get2048Data)]
    public BoardReply Tell(Turn turn)
    {
        var (now, from) = Grown(turn);
        return new(now, from.ToUnixTimeMilliseconds(), turn.Now.ToUnixTimeMilliseconds(), dayScore, maxLevel, new(bought),
            Claimed(BoardMission.Target), Claimed(BoardMission.Score), Claimed(BoardMission.Tile));

        List<int> Claimed(BoardMission mission) => [.. claimed.Select(row => turn.Tables._MergeConfig[row]).Where(row => row.Mission == mission).Select(row => row.f_taskid)];
    }

    [Operation(Op.Synthesis2048)]
    public BoardMoveReply Move(Turn turn, List<int> level, int nowScore)
    {
        NeedOpen(turn);
        // Each entry is a tile made by a merge and scores one less than its level, so level [2, 3]
        // needs a nowScore of 1 + 2 = 3. An empty list with score 0 passes, and still costs
        // energy.
        turn.Need(level.Count <= MostMerges && level.All(tile => tile is > 1 and <= BoardTile.Highest) && nowScore == level.Sum(tile => tile - 1), Code.NotUnderstood);
        (strength, since) = Grown(turn);
        turn.Need(strength > 0, Code.NotEnough);
        strength--;
        dayScore = Balances.Add(dayScore, nowScore);
        // Max throws on an empty list of numbers; DefaultIfEmpty gives it a 0, which leaves
        // maxLevel as it was.
        maxLevel = Math.Max(maxLevel, level.DefaultIfEmpty().Max());
        turn.Count(Enums.TaskOverAllType.PowerCut2048);
        turn.Count(Enums.TaskOverAllType.ScoreAdd2048, nowScore);
        // Tiles below the paying level get an empty item instead of being dropped, so won has one
        // entry for each entry of level, in the same order.
        var won = level.ConvertAll(tile => tile < BoardTile.Paying ? new Item(0, 0) : turn.Chance.Roll(turn.Tables._probabilityConfig[turn.Constants.MergeGet].content));
        turn.Ledger.Grant(won);
        return new(strength, won, Tell(turn));
    }

    [Operation(Op.UseSkill2048)]
    public BoardToolReply Use(Turn turn, int itemId)
    {
        NeedOpen(turn);
        turn.Need(Items.KindOf(itemId) == ItemKind.BoardSkill, Code.UnknownId);
        if (itemId == BoardEnergy.Refill)
        {
            // Compares the grown amount, since the stored strength can lag behind it. With full
            // energy the refill is refused before the item is paid.
            turn.Need(Grown(turn).Value < EnergyOf(turn).Most, Code.ConditionNotMet);
            (strength, since) = (EnergyOf(turn).Most, turn.Now);
        }
        turn.Ledger.Pay(itemId, 1);
        return new([itemId, turn.Ledger.Held(itemId)], Tell(turn));
    }

    [Operation(Op.Task2048)]
    public BoardItemsReply Claim(Turn turn, int mission, int taskId)
    {
        // The mission and task number together find the goal, but claimed keeps its row index,
        // which Tell turns back into task numbers for each mission.
        var goal = turn.Tables._MergeConfig.Rows.FirstOrDefault(row => row.f_mission == mission && row.f_taskid == taskId) ?? throw new Refusal(Code.UnknownId);
        turn.Need(!claimed.Contains(goal.f_index), Code.AlreadyTaken);
        turn.Need(goal.Done(dayScore, maxLevel) >= goal.f_value, Code.ConditionNotMet);
        claimed.Add(goal.f_index);
        return new(Grant(turn, goal.f_reward), Tell(turn));
    }

    [Operation(Op.BuyAD2048)]
    public BoardItemsReply Watch(Turn turn, int goodsId)
    {
        var goods = turn.Tables._MergeShopConfig.Rows.FirstOrDefault(row => row.f_goods_id == goodsId && row.IsForVideo) ?? throw new Refusal(Code.UnknownId);
        NeedLeft(turn, goods);
        bought.Change(goodsId, 1);
        turn.Count(Enums.TaskOverAllType.Video);
        return new(Grant(turn, goods.f_goods), Tell(turn));
    }

    /// <summary>
    /// Checks the day's limit without counting anything; GiveOut does the counting. A product that
    /// is not among the board's goods passes.
    /// </summary>
    public void Allow(Turn turn, PayInfo product)
    {
        if (turn.Tables._MergeShopConfig.Of(product) is { } goods)
            NeedLeft(turn, goods);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (turn.Tables._MergeShopConfig.Of(product) is { } goods)
            bought.Change(goods.f_goods_id, 1);
    }

    private static void NeedOpen(Turn turn) => turn.Need(turn.Of<Stages>().IsPassed(GameParam.UnLockChapter_2048Game), Code.NotOpenYet);

    private static BoardEnergy EnergyOf(Turn turn) => BoardEnergy.Of(turn.Constants);

    private static List<Item> Grant(Turn turn, List<ItemStrList> award) => turn.Ledger.Grant(award.Select(part => new Item(part.id, part.num)));

    private void NeedLeft(Turn turn, MergeShopInfo goods)
    {
        NeedOpen(turn);
        turn.Need(bought.Held(goods.f_goods_id) < goods.f_time, Code.UsedUpToday);
    }

    /// <summary>
    /// Works out the energy at this moment but leaves strength as stored; Move writes both parts
    /// back before it spends one.
    /// </summary>
    private (int Value, DateTimeOffset Since) Grown(Turn turn)
    {
        var energy = EnergyOf(turn);
        return Growing.Until(turn.Now, strength, ref since, energy.Seconds, energy.Portion, energy.Most);
    }
}
