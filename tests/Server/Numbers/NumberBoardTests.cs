/*
 * Tests the number board: the energy and score of moves, the rewards for high merges, tools, daily
 * goals and daily goods. The visitor has reached the stage at which the board opens, and Merging
 * builds a move as the client would report it. Change writes straight into the board's section to
 * set up a state that would take many moves, and Board reads it back through a request. Energy
 * returns with the clock, and a new day resets scores, goals and purchase counts.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class NumberBoardTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public NumberBoardTests()
    {
        visitor = server.Visit();
        visitor.Reach(10);
    }

    public void Dispose() => server.Dispose();

    private BoardReply Board() => visitor.Ask<BoardReply>(Op.Get2048Data);

    private void Change(Action<NumberBoard> change) => server.Edit(visitor.Name, turn => change(turn.Of<NumberBoard>()));

    /// <summary>
    /// Takes the levels of the merged tiles and derives the score the server expects: a tile scores
    /// its level less one, so two merges to level 3 give 2 + 2 = 4. Without merges it is 0.
    /// </summary>
    private static object Merging(params int[] level) => new { level, nowScore = level.Sum(tile => tile - 1), score = 0 };

    [Fact]
    public void A_move_costs_a_point_of_energy_and_scores_its_merges()
    {
        var reply = visitor.Ask<BoardMoveReply>(Op.Synthesis2048, Merging(3, 3));

        Assert.Equal((149, 4, 3), (reply.strength, reply.state.dayScore, reply.state.maxLevel));
        // Each merge has its entry in the reply, and those too low for a roll are filled with
        // zeros.
        Assert.Equal([new(0, 0), new(0, 0)], reply.items);
        // A move without merges still costs a point of energy, but leaves the score at 4.
        visitor.Ask(Op.Synthesis2048, Merging());
        Assert.Equal((148, 4), (Board().strength, Board().dayScore));
    }

    [Fact]
    public void High_merges_pay_one_roll_each_in_their_order()
    {
        var gold = visitor.Held(2);
        // ToList sends the 40 moves once, here. Left lazy, the two checks below would each play
        // them again, and the gold would no longer add up. The full energy of 150 is enough for
        // them.
        var won = Enumerable.Range(0, 40).Select(_ => visitor.Ask<BoardMoveReply>(Op.Synthesis2048, Merging(2, 5)).items).ToList();

        // The level 2 merge pays nothing and the level 5 merge pays one roll, in the order in
        // which they were reported.
        Assert.All(won, items => Assert.True(items is [{ id: 0 }, { id: 1 or 2 or 12, num: > 0 }]));
        Assert.Equal(gold + won.Sum(items => items[1].id == 2 ? items[1].num : 0), visitor.Held(2));
    }

    [Fact]
    public void What_no_board_can_bring_is_refused()
    {
        // Level 12 is too high, a merge can't result in level 1, and nine merges are too many for
        // one move. The last one claims a score of 3 where a level 3 tile gives 2.
        visitor.Refused(Code.NotUnderstood, Op.Synthesis2048, Merging(12));
        visitor.Refused(Code.NotUnderstood, Op.Synthesis2048, Merging(1));
        visitor.Refused(Code.NotUnderstood, Op.Synthesis2048, Merging(2, 2, 2, 2, 2, 2, 2, 2, 2));
        visitor.Refused(Code.NotUnderstood, Op.Synthesis2048, new { level = new[] { 3 }, nowScore = 3, score = 0 });
        Change(board => board.strength = 0);
        // The move itself is valid, so it is the missing energy that refuses it.
        visitor.Refused(Code.NotEnough, Op.Synthesis2048, Merging(2));
        Assert.Equal((0, 0), (Board().strength, Board().dayScore));

        var newcomer = server.Visit("newcomer");
        newcomer.Refused(Code.NotOpenYet, Op.Synthesis2048, Merging(2));
    }

    [Fact]
    public void Energy_comes_in_whole_portions_up_to_its_limit()
    {
        Change(board => board.strength = 37);
        server.Clock.Move(TimeSpan.FromMinutes(59));
        // 59 minutes bring nothing yet, and the time waited stays visible as the distance to
        // strengthTime.
        Assert.Equal((37, TimeSpan.FromMinutes(59).TotalMilliseconds), (Board().strength, Board().nowTime - Board().strengthTime));
        server.Clock.Move(TimeSpan.FromMinutes(2));
        // After 61 minutes a portion of 60 is added, 37 + 60 = 97, and the odd minute counts
        // towards the next. The following hour would lead to 157 and stops at 150.
        Assert.Equal((97, TimeSpan.FromMinutes(1).TotalMilliseconds), (Board().strength, Board().nowTime - Board().strengthTime));
        server.Clock.Move(TimeSpan.FromHours(1));
        Assert.Equal(150, Board().strength);
    }

    [Fact]
    public void A_tool_is_held_and_the_refill_is_not_wasted()
    {
        visitor.Refused(Code.NotEnough, Op.UseSkill2048, new { itemId = 37 });
        visitor.Grant(37, 2);
        Assert.Equal([37, 1], visitor.Ask<BoardToolReply>(Op.UseSkill2048, new { itemId = 37 }).item);
        // Item 2 is not a tool, whatever he holds of it.
        visitor.Refused(Code.UnknownId, Op.UseSkill2048, new { itemId = 2 });

        visitor.Grant(36, 1);
        // Energy is full, so the refill is refused and kept. One move makes room for it, and then
        // it is used up.
        visitor.Refused(Code.ConditionNotMet, Op.UseSkill2048, new { itemId = 36 });
        visitor.Ask(Op.Synthesis2048, Merging(2));
        Assert.Equal(150, visitor.Ask<BoardToolReply>(Op.UseSkill2048, new { itemId = 36 }).state.strength);
        Assert.Equal(0, visitor.Held(36));
    }

    [Fact]
    public void Goals_are_claimed_once_a_day()
    {
        visitor.Refused(Code.ConditionNotMet, Op.Task2048, new { mission = 1, taskId = 1 });
        // Sets the score and the highest tile directly, enough for a goal of each kind.
        Change(board => (board.dayScore, board.maxLevel) = (100, 5));
        Assert.Equal([1], visitor.Ask<BoardItemsReply>(Op.Task2048, new { mission = 1, taskId = 1 }).state.progressPicked);
        Assert.Equal([13], visitor.Ask<BoardItemsReply>(Op.Task2048, new { mission = 3, taskId = 13 }).state.levelPicked);
        visitor.Refused(Code.AlreadyTaken, Op.Task2048, new { mission = 1, taskId = 1 });
        // Task 1 belongs to mission 1, so under mission 2 it is unknown.
        visitor.Refused(Code.UnknownId, Op.Task2048, new { mission = 2, taskId = 1 });

        server.Clock.Move(TimeSpan.FromDays(1));
        // The new day clears the score and the claimed goals, and the highest tile falls back to
        // level 1.
        Assert.Equal((0, 1, 0), (Board().dayScore, Board().maxLevel, Board().progressPicked.Count));
    }

    [Fact]
    public void Goods_are_limited_for_a_day_whatever_they_cost()
    {
        visitor.Grant(PayInfo.Token, 1000);
        Assert.Equal([new(37, 1)], visitor.Ask<BoardItemsReply>(Op.BuyAD2048, new { goodsId = 2 }).items);
        visitor.Refused(Code.UsedUpToday, Op.BuyAD2048, new { goodsId = 2 });
        // Goods 3 are sold as product 3201 by order, so this request does not know them. Their
        // purchases still count in buyTimes under 3.
        visitor.Refused(Code.UnknownId, Op.BuyAD2048, new { goodsId = 3 });

        // Three purchases fill the limit of the day, so a fourth order is refused before it is
        // created.
        for (var times = 0; times < 3; times++)
            Assert.Contains(new(36, 4), visitor.Buy(3201).items);
        visitor.Refused(Code.UsedUpToday, Op.CreatePayOrder, new { index = 3201, type = PayWith.Money });
        Assert.Equal((1, 3), (Board().buyTimes[2], Board().buyTimes[3]));

        server.Clock.Move(TimeSpan.FromDays(1));
        Assert.Empty(Board().buyTimes);
    }
}
