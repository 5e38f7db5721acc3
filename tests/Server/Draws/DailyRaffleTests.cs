/*
 * Tests the daily raffle with one visitor on a server in memory. xUnit builds the class anew for
 * each test, so each begins with a fresh account that has 10,000 more of item 1 to pay with.
 * Raffle reads the state and Draw changes it, with type 0 for the free draw and type 1 for a paid
 * one.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class DailyRaffleTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public DailyRaffleTests()
    {
        visitor = server.Visit();
        visitor.Grant(1, 10_000);
    }

    public void Dispose() => server.Dispose();

    private DailyRaffleReply Raffle() => visitor.Ask<DailyRaffleReply>(Op.Raffle_LoadData);

    private DailyDrawReply Draw(int type) => visitor.Ask<DailyDrawReply>(Op.Raffle_Run, new { type });

    [Fact]
    public void It_opens_with_its_stage_and_each_prize_is_won_once_at_a_rising_price()
    {
        Assert.Equal((0, 0), (Raffle().nextPickupCost, Raffle().verbTime));
        visitor.Refused(Code.Over, Op.Raffle_Run, new { type = 1 });
        visitor.Reach(7);
        Assert.Equal(50, Raffle().nextPickupCost);

        var free = Draw(0);
        Assert.Equal((50, 0), (free.nextPickupCost, free.paid.Count));
        visitor.Refused(Code.UsedUpToday, Op.Raffle_Run, new { type = 0 });
        // One free draw and eleven paid ones empty the twelve prizes, so a thirteenth is refused.
        var prices = Enumerable.Range(0, 11).Select(_ => Draw(1).paid.Single().num).ToList();

        Assert.Equal(server.Tables.GetCommonParam().RaffleCost.Take(11), prices);
        Assert.Equal(Enumerable.Range(1, 12), Raffle().pickedIds.Order());
        visitor.Refused(Code.Over, Op.Raffle_Run, new { type = 1 });
    }

    [Fact]
    public void The_free_draw_comes_back_each_day_and_all_prizes_each_week()
    {
        visitor.Reach(7);
        Draw(0);
        Draw(1);
        server.Clock.Move(TimeSpan.FromDays(1));
        Assert.Equal((false, 2, 60), (Raffle().dailyPickup, Raffle().pickedIds.Count, Raffle().nextPickupCost));
        Draw(0);

        server.Clock.Move(TimeSpan.FromDays(6));

        // One day and six more complete the week, so the price falls from 60 to 50 again.
        Assert.Equal((false, 0, 50), (Raffle().dailyPickup, Raffle().pickedIds.Count, Raffle().nextPickupCost));
    }
}
