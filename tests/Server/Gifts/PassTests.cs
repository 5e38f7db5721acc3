/*
 * Tests the pass: its levels, its free and golden tracks, the boxes beyond the last level and what
 * happens when a run ends. The constructor looks up the current run and keeps its index in stage,
 * which State and Claim send with their requests. Points come in through Earn, and rewards go out
 * through Claim or, after the end, by mail. A test that moves on to the next run must ask Run
 * again, since the old index still names the old run.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class PassTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;
    private int stage;

    public PassTests()
    {
        visitor = server.Visit();
        visitor.Reach(5);
        visitor.Grant(PayInfo.Token, 100_000);
        stage = Run();
    }

    public void Dispose() => server.Dispose();

    private PassState State => visitor.Ask<PassReply>(Op.GetPassData, new { stage }).userInfo;

    /// <summary>
    /// Single makes the test fail unless exactly one run of activity 701 is listed.
    /// </summary>
    private int Run() => visitor.Ask<ActivitiesReply>(Op.GeneralRaffleActivityData).activeList.Single(run => run.activeId == 701).index;

    private PassInfo Row(int level, int type = PassInfo.Level) => server.Tables._PassConfig.GetInfo(type, level, 701)!;

    /// <summary>
    /// Points are earned by counting daily task score, not by writing to the pass itself.
    /// </summary>
    private void Earn(int points) => visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.DailyTaskScore, points));

    private List<Item> Claim(int level, int type) => visitor.Ask<ItemsReply>(Op.GetPassReward, new { level, type, stage }).items;

    [Fact]
    public void One_claim_takes_all_levels_of_a_track()
    {
        Assert.Equal(new(1, 0, false, 0, 0, 40), State);
        Earn(290);
        Earn(250);
        // 540 points from level 1 make five levels of 100, with 40 left over. Earning them in two
        // portions shows that the remainder is carried along.
        Assert.Equal((6, 40), (State.userLevel, State.userExp));

        // Level 7 is not reached yet. Level 6 is, but its golden track has not been bought.
        visitor.Refused(Code.ConditionNotMet, Op.GetPassReward, new { level = 7, type = 0, stage });
        visitor.Refused(Code.ConditionNotMet, Op.GetPassReward, new { level = 6, type = 1, stage });
        // The claim covers levels 1 to 6 and adds up equal items, so the gold of rows 1 and 5
        // arrives as one entry.
        var gold = Row(1).freeList[0].number + Row(5).freeList[0].number;
        Assert.Equal([(2, gold), (101, 3), (6, 5), (12, 20), (102, 3)], Claim(6, 0).Select(item => (item.id, item.num)));
        visitor.Refused(Code.AlreadyTaken, Op.GetPassReward, new { level = 6, type = 0, stage });

        // This product opens the golden track and adds five levels, from 6 to 11. The other golden
        // product then counts as taken.
        visitor.Buy(7012);
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = 7011, type = 1 });
        Assert.Equal((11, true), (State.userLevel, State.buyGold));
        Assert.Contains(new(10, 2), Claim(11, 1));
    }

    [Fact]
    public void Levels_beyond_the_last_fill_boxes_and_the_others_can_be_bought()
    {
        Earn(30);
        visitor.Refused(Code.NotEnough, Op.PassLevelUp, new { stage });
        visitor.Grant(1, 1000);
        Assert.Equal([new(1, 140)], visitor.Ask<PaidReply>(Op.PassLevelUp, new { stage }).items);
        // No box is filled at level 2, and a track with nothing left to fetch answers
        // AlreadyTaken.
        visitor.Refused(Code.AlreadyTaken, Op.GetPassReward, new { level = 2, type = 2, stage });

        Earn(4100);
        // 4100 points add 41 levels to level 2. Level 40 is the last regular one, so levels can no
        // longer be bought and three boxes are full.
        Assert.Equal(43, State.userLevel);
        visitor.Refused(Code.ConditionNotMet, Op.PassLevelUp, new { stage });
        Assert.Equal(Row(0, PassInfo.Box).freeList.Select(award => (award.itemId, 3 * award.number)), Claim(43, 2).Select(item => (item.id, item.num)));
        visitor.Refused(Code.AlreadyTaken, Op.GetPassReward, new { level = 43, type = 2, stage });
    }

    [Fact]
    public void What_was_reached_and_not_taken_comes_as_one_letter_after_the_end()
    {
        visitor.Buy(7011);
        Earn(4100);
        // The free track and both boxes are emptied here, so that the golden awards of levels 1 to
        // 40 are all that is left for the letter.
        var (free, boxes) = (Claim(40, 0), Claim(42, 2));
        Assert.NotEmpty(free.Concat(boxes));
        server.Clock.Move(TimeSpan.FromDays(28));

        var letter = Assert.Single(visitor.Ask<MailsReply>(Op.GetRoleMailList, new { language = "us" }).mails, mail => mail.title == "Cloud Castle Pass");

        Assert.Equal(server.Tables._PassConfig.Awards(701, 0, 40, isGold: true).Select(award => new Item(award.itemId, award.number)), letter.items);
        // Asks for the new run's index, because stage still holds the ended one. The new run
        // starts from nothing.
        Assert.Equal(new(1, 0, false, 0, 0, 40), visitor.Ask<PassReply>(Op.GetPassData, new { stage = Run() }).userInfo);
    }

    /// <summary>It was paid once, so the next run is not golden as well.</summary>
    [Fact]
    public void It_also_comes_when_the_clock_was_behind_at_the_end()
    {
        visitor.Buy(7011);
        // The clock first falls back 9000 days and then comes forward 9028, which is 28 days past
        // the start. The login at both stops gives the server a chance to handle the run at the
        // wrong time.
        foreach (var days in (int[])[-9000, 9028])
        {
            server.Clock.Move(TimeSpan.FromDays(days));
            visitor.LogIn();
        }
        Assert.Single(visitor.Ask<MailsReply>(Op.GetRoleMailList, new { language = "us" }).mails, mail => mail.title == "Cloud Castle Pass");
        Assert.False(visitor.Ask<PassReply>(Op.GetPassData, new { stage = Run() }).userInfo.buyGold);
    }

    [Fact]
    public void Money_that_comes_after_the_end_counts_for_the_next_run()
    {
        var late = visitor.Ask<OrderReply>(Op.CreatePayOrder, new { index = 7011, type = 0 }).orderId;
        // One edit marks the open order as paid and ends the run, so that the delivery by
        // RepairOrder finds the run already over.
        visitor.Edit(turn =>
        {
            turn.Of<Orders>().open.Find(order => order.id == late)!.isPaid = true;
            turn.Of<Passes>().runs[0].ends = turn.Now;
        });
        visitor.Ask(Op.RepairOrder);

        server.Clock.Move(TimeSpan.FromDays(28));
        visitor.LogIn();
        // State reads stage, so the index has to be renewed before looking at the new run.
        stage = Run();

        Assert.True(State.buyGold);
        // The purchase that was kept for later is used up once the new run has become golden.
        Assert.Empty(visitor.Of<Passes>().paidAhead);
    }
}
