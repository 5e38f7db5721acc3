/*
 * Tests the limited event: its tasks, the points they earn, the goods those points buy and its
 * gift for money. The constructor brings the visitor to stage 7 and asks for the activities, which
 * makes that day the first of the calendar. Each test then calls Live(17) to stand at noon on day
 * 18, when the event begins. Further calls lead to its last day and past its end.
 */
using Tovik.Server;
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Tests.Server;

public sealed class LimitedEventTests : IDisposable
{
    /// <summary>
    /// Item id of the event's points, which are held like any other item and so can be granted.
    /// </summary>
    private const int Points = 11;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public LimitedEventTests()
    {
        visitor = server.Visit();
        visitor.Reach(7);
        visitor.Ask(Op.GeneralRaffleActivityData);
    }

    public void Dispose() => server.Dispose();

    /// <summary>The event runs from day 18 to day 23 of the calendar.</summary>
    private void Live(int days) => server.Clock.Move(TimeSpan.FromDays(days));

    [Fact]
    public void Tasks_earn_points_and_points_buy_goods_up_to_a_limit()
    {
        Live(17);
        visitor.Refused(Code.ConditionNotMet, Op.GetActivityTaskAward, new { taskId = 6 });
        visitor.Edit(turn => turn.Count(EnemyKill, 15_000));
        visitor.Ask(Op.GetActivityTaskAward, new { taskId = 6 });
        visitor.Ask(Op.GetActivityTaskAward, new { taskId = 7 });
        visitor.Refused(Code.AlreadyTaken, Op.GetActivityTaskAward, new { taskId = 7 });
        // The two tasks together bring 30 points, which is less than the 33 that item 7 costs.
        Assert.Equal(30, visitor.Ask<EventTasksReply>(Op.ActivityTaskData).activeTaskRate);
        visitor.Refused(Code.NotEnough, Op.BuyActivityExchangeAward, new { index = 7 });

        visitor.Grant(Points, 200);
        var gold = visitor.Held(2);
        for (var time = 0; time < 5; time++)
            visitor.Ask(Op.BuyActivityExchangeAward, new { index = 7 });
        // 65 points are left, enough for another one, so this refusal comes from the limit of five
        // and not from the price.
        visitor.Refused(Code.AlreadyTaken, Op.BuyActivityExchangeAward, new { index = 7 });

        Assert.Equal((gold + 25_000, 230 - 5 * 33), (visitor.Held(2), visitor.Held(Points)));
        Assert.Contains(new EventGoodsEntry(7, 5, EventGoodsEntry.SoldOut), visitor.Ask<EventGoodsReply>(Op.ActivityExchangeData).exchangeList);
    }

    [Fact]
    public void Shards_of_a_skin_are_sold_until_he_has_it()
    {
        Live(17);
        visitor.Grant(Points, 80);
        visitor.Ask(Op.BuyActivityExchangeAward, new { index = 8 });
        // Owning the skin is enough to close the offer: the entry is sold out with only one
        // purchase counted.
        visitor.Grant(40502, 1);
        visitor.Refused(Code.AlreadyTaken, Op.BuyActivityExchangeAward, new { index = 8 });
        Assert.Contains(new EventGoodsEntry(8, 1, EventGoodsEntry.SoldOut), visitor.Ask<EventGoodsReply>(Op.ActivityExchangeData).exchangeList);
    }

    [Fact]
    public void Its_tasks_end_a_day_before_it_and_its_points_with_it()
    {
        Live(17);
        visitor.Ask(Op.ActivityTaskData);
        visitor.Edit(turn => turn.Count(EnemyKill, 5000));
        visitor.Grant(Points, 100);

        // Day 23 at noon. The tasks ended at the midnight before, while the goods can be bought
        // for the 12 hours until the next one.
        Live(5);
        Assert.Equal((0, 12 * 3600), (visitor.Ask<EventTasksReply>(Op.ActivityTaskData).continueSeconds, visitor.Ask<EventGoodsReply>(Op.ActivityExchangeData).continueSeconds));
        visitor.Refused(Code.Over, Op.GetActivityTaskAward, new { taskId = 6 });
        visitor.Ask(Op.BuyActivityExchangeAward, new { index = 7 });

        Live(1);
        // The points that were not spent are gone with the event, and goods, purchases and gift
        // orders are all closed.
        Assert.Equal(0, visitor.Held(Points));
        Assert.Empty(visitor.Ask<EventGoodsReply>(Op.ActivityExchangeData).exchangeList);
        visitor.Refused(Code.Over, Op.BuyActivityExchangeAward, new { index = 7 });
        visitor.Refused(Code.Over, Op.CreatePayOrder, new { index = 2101, type = PayWith.Money });
    }

    [Fact]
    public void A_gift_is_sold_once_an_event()
    {
        Live(17);
        visitor.Grant(PayInfo.Token, 99);
        var diamonds = visitor.Held(1);

        Assert.Contains(new Item(1, 90), visitor.Buy(2101).items);

        Assert.Equal(diamonds + 90, visitor.Held(1));
        Assert.Equal([2101], visitor.Ask<EventGiftsReply>(Op.ActivityGiftData).buyList);
        // The second sale is already refused when the order is created, before anything is paid.
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = 2101, type = PayWith.Money });
    }
}
