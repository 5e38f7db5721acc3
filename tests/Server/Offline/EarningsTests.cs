/*
 * Exercises offline earnings, a heap of time that grows with the server's clock and is turned into
 * items when it is collected. xUnit makes a new instance of the class for each case, so a test
 * begins with its own in-memory server and one fresh visitor. Tests move server.Clock instead of
 * waiting, then compare what is shown, what is collected and what the task totals have counted.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class EarningsTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public EarningsTests() => visitor = server.Visit();

    public void Dispose() => server.Dispose();

    private EarningsReply Lies() => visitor.Ask<EarningsReply>(Op.OffLineShow);

    [Fact]
    public void The_heap_begins_full_grows_by_the_hour_and_stops_at_its_cap()
    {
        // Showing the heap does not empty it: the collection on the next line still brings eight
        // hours, at 10, 1 and 0.5 an hour.
        Assert.Equal(8 * 3600, Lies().offlineSeconds);
        Assert.Equal([new(2, 80), new(7, 8), new(101, 4)], visitor.Ask<ItemsReply>(Op.OffLineGet).items);
        server.Clock.Move(TimeSpan.FromSeconds(599));
        visitor.Refused(Code.ConditionNotMet, Op.OffLineGet);

        visitor.Reach(16);
        server.Clock.Move(TimeSpan.FromHours(100));

        Assert.Equal(24 * 3600, Lies().offlineSeconds);
        Assert.Contains(new Item(2, 24 * 72), visitor.Ask<ItemsReply>(Op.OffLineGet).items);
        // The refused attempt adds to neither total; the minutes are 480 from the first heap and
        // 1440 from the second.
        Assert.Equal((2, 8 * 60 + 24 * 60), (visitor.Total(Enums.TaskOverAllType.OffLine_Normal), visitor.Total(Enums.TaskOverAllType.OffLine_TotalTime)));
    }

    /// <summary>Five percent of two an hour are a tenth of a point.</summary>
    [Theory]
    [InlineData(2, 16, 17)]
    [InlineData(6, 16, 17)]
    [InlineData(16, 120, 126)]
    public void A_small_bonus_is_felt_over_the_night(int stage, int without, int with)
    {
        visitor.Reach(stage);
        Assert.Equal(without, server.Tables._offlineConfig.GetInfo(stage)!.Earned((int)server.Tables._offlineConfig.GetInfo(stage)!.maxTime, 0, 0).Find(award => award.itemId == 7)!.number);
        visitor.Edit(turn => turn.Of<Vip>().points = turn.Tables.vipLevelConfig[2].f_exp);
        server.Clock.Move(TimeSpan.FromHours(100));
        // The bonus is rounded over the whole night: 16 * 1.05 = 16.8 gives 17, whereas 2.1
        // rounded in each of eight hours would stay at 16.
        Assert.Equal(with, visitor.Ask<ItemsReply>(Op.OffLineGet).items.Single(item => item.id == 7).num);
    }

    [Fact]
    public void Quick_earnings_bring_four_hours_for_a_video_or_for_stamina_a_few_times_a_day()
    {
        visitor.Ask(Op.OffLineFast, new { isFree = true });
        visitor.Ask(Op.OffLineFast, new { isFree = true });
        visitor.Refused(Code.UsedUpToday, Op.OffLineFast, new { isFree = true });
        var bought = visitor.Ask<ItemsReply>(Op.OffLineFast, new { isFree = false });

        Assert.Equal([new(2, 40), new(7, 4), new(101, 2)], bought.items);
        Assert.Equal([new(6, 5)], bought.paid!);
        Assert.Equal((0, 2), (Lies().quick_free, Lies().quick_num));
        // The two free uses count as videos, while the fast total also has the one paid with 5 of
        // item 6.
        Assert.Equal((2, 3), (visitor.Total(Enums.TaskOverAllType.Video), visitor.Total(Enums.TaskOverAllType.OffLine_Fast)));
        server.Clock.Move(TimeSpan.FromDays(1));
        Assert.Equal((2, 3), (Lies().quick_free, Lies().quick_num));
    }
}
