/*
 * Tests the ticket raffle, whose pages of cells end with a jackpot. The constructor sets the
 * weight of the jackpot cells to 0, so that chance cannot bring one and it has to come by the
 * count of draws. It then gives the visitor 200 tickets and moves the clock to the opening on day
 * 3. Raffle reads the state and Draw spends tickets, or item 1 with type 2; both accept another
 * visitor for the test that restarts the server and logs in again.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class TicketRaffleTests : IDisposable
{
    private const int Ticket = 17;

    private readonly TestServer server;
    private readonly Visitor visitor;

    /// <summary>The raffle opens on day 3. No jackpot comes before its time.</summary>
    public TicketRaffleTests()
    {
        var tables = new ConfigTables();
        tables.Load(Project.Content);
        foreach (var cell in tables._NewRaffleConfig.Rows.Where(cell => cell.IsJackpot))
            cell.weight = 0;
        server = TestServer.Open(tables: tables);
        visitor = server.Visit();
        visitor.Reach(7);
        visitor.Grant(Ticket, 200);
        visitor.Ask(Op.GetNewRaffleData);
        server.Clock.Move(TimeSpan.FromDays(2));
    }

    public void Dispose() => server.Dispose();

    private TicketRaffleState Raffle(Visitor? who = null) => (who ?? visitor).Ask<TicketRaffleReply>(Op.GetNewRaffleData).item;

    private TicketDrawReply Draw(int times, int type = 1, Visitor? who = null) => (who ?? visitor).Ask<TicketDrawReply>(Op.NewRaffleTicketReward, new { times, type });

    [Fact]
    public void The_jackpot_comes_with_draw_20_also_when_the_server_was_killed_before()
    {
        Draw(5);
        Draw(5);
        Draw(1);
        Draw(1);
        server.Restart();
        var again = server.Visit();
        Assert.Equal((1, 12), (Raffle(again).page, Raffle(again).picked.Values.Sum()));
        // Twelve draws before the restart and six after it make 18, so the next five run past draw
        // 20, where the jackpot is due.
        Draw(5, who: again);
        Draw(1, who: again);

        var five = Draw(5, who: again);

        // The nineteenth, the jackpot, and three more of the old round, which the game has to count before it.
        Assert.Equal((5, 3), (five.picked.Count, five.picked[^1]));
        Assert.Single(five.picked, cell => cell == 3);
        Assert.Equal(new(1, 300), five.items[^1]);
        // 12 + 6 + 5 make 23 draws and leave 177 of the 200 tickets. Page 2 starts empty, because
        // the draws that followed the jackpot in the same request were still made on page 1.
        Assert.Equal((2, 0, 23, 177), (Raffle(again).page, Raffle(again).picked.Values.Sum(), Raffle(again).pickedTimes, Raffle(again).curTicketNum));
    }

    [Fact]
    public void A_prize_that_there_is_once_comes_once_however_likely_it_is()
    {
        const int Cell = 6;
        // The server reads this same table, so the change works at once. With such a weight nearly
        // each roll would hit cell 6, and finding it once in five shows that a cell is out when
        // its stock is gone.
        server.Tables._NewRaffleConfig.GetInfo(1, Cell)!.weight = 1_000_000;
        Assert.Single(Draw(5).picked, cell => cell == Cell);
    }

    [Fact]
    public void After_the_last_jackpot_it_is_over_until_the_next_one_and_tickets_stay()
    {
        while (Raffle().finish == 0)
            Draw(1);
        visitor.Refused(Code.Over, Op.NewRaffleTicketReward, new { times = 1, type = 1 });
        // Diamonds are added first, so that the refusal speaks of the end of the raffle and not of
        // the price.
        visitor.Grant(1, 60);
        visitor.Refused(Code.Over, Op.BuyNewRaffleTicket, new { num = 1 });
        var left = Raffle().curTicketNum;
        // The single draws up to the last jackpot took 100 of the 200 tickets, and the refused
        // ones took none.
        Assert.Equal(100, left);

        server.Clock.Move(TimeSpan.FromDays(14));
        // Between two raffles the end equals the present moment, which leaves no time to run.
        // After another 14 days the next raffle starts on page 1 with the old tickets.
        Assert.Equal(Raffle().nowTime, Raffle().endTime);
        server.Clock.Move(TimeSpan.FromDays(14));

        Assert.Equal((1, 0, 0, left), (Raffle().page, Raffle().finish, Raffle().pickedTimes, Raffle().curTicketNum));
    }

    [Fact]
    public void Draws_are_paid_whole_and_packs_and_tickets_have_their_limits()
    {
        visitor.Refused(Code.NotUnderstood, Op.NewRaffleTicketReward, new { times = 3, type = 1 });
        // Type 2 pays with item 1 at 60 a draw. Five cost 300, more than a new account has, and
        // nothing is drawn for part of the price.
        visitor.Refused(Code.NotEnough, Op.NewRaffleTicketReward, new { times = 5, type = 2 });
        visitor.Grant(1, 360);
        Assert.Equal([new(1, 300)], Draw(5, 2).paid);
        visitor.Refused(Code.NotUnderstood, Op.BuyNewRaffleTicket, new { num = 11 });
        visitor.Grant(PayInfo.Token, 10_000);
        for (var i = 0; i < 5; i++)
            Assert.Contains(new(Ticket, 2), visitor.Buy(611).items);
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = 611, type = PayWith.Money });
        Assert.Equal(5, visitor.Ask<TicketPacksReply>(Op.GetNewRaffleGiftData).items[611]);
    }

    [Fact]
    public void Tasks_count_from_the_beginning_and_pay_once()
    {
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.OpenBox, 3));
        var task = visitor.Ask<TicketTasksReply>(Op.GetNewRaffleTaskData, new { taskClass = 1 }).items.Single(task => task.taskType == 5);
        Assert.Equal(3, task.currentValue);
        var row = server.Tables._NewRaffleTaskConfig.GetInfoList(5)[0].index;
        Assert.Equal([new(Ticket, 1)], visitor.Ask<ItemsReply>(Op.GetNewRaffleTaskReward, new { taskId = row }).items);
        visitor.Refused(Code.AlreadyTaken, Op.GetNewRaffleTaskReward, new { taskId = row });
        // The next index is a step that three opened boxes do not reach.
        visitor.Refused(Code.ConditionNotMet, Op.GetNewRaffleTaskReward, new { taskId = row + 1 });
        Draw(5);
        Assert.Equal(5, visitor.Ask<TicketTasksReply>(Op.GetNewRaffleTaskData, new { taskClass = 2 }).items.Single().currentValue);
    }
}
