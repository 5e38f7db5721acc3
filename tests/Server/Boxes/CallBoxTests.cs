/*
 * Tests the call boxes: paying keys for prizes, the shop beside them with its daily limits, and
 * the card that pays out day by day. Each test gets its own in-memory server and a visitor with
 * tokens to buy with. Requests go through that visitor, and days pass by moving the server's
 * clock. The test of the odds reads the tables directly instead.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class CallBoxTests : IDisposable
{
    private const int Key = (int)Enums.CurrencyType.CallKey_Hero;
    private const int SmallBundle = 8111;
    private const int WeekCard = 8113;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public CallBoxTests()
    {
        visitor = server.Visit();
        // Far enough for the hero box but not for the runes, which the first test expects to be
        // refused as not open yet.
        visitor.Reach(7);
        visitor.Grant(PayInfo.Token, 100_000);
    }

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Asks the server anew each time. Single also fails the test if the box is missing or listed
    /// twice.
    /// </summary>
    private CallBoxEntry Shop(int box = CallBoxInfo.Heroes) => visitor.Ask<CallBoxesReply>(Op.CallBoxShopData).callList.Single(entry => entry.callId == box);

    [Fact]
    public void Ten_calls_take_ten_keys_and_bring_ten_prizes()
    {
        visitor.Refused(Code.NotEnough, Op.OpenCallBox, new { callId = CallBoxInfo.Heroes, times = 10 });
        // One key more than ten calls cost, so the one left over shows that exactly ten were
        // taken. The two refusals that follow must cost none.
        visitor.Grant(Key, 11);
        visitor.Refused(Code.NotUnderstood, Op.OpenCallBox, new { callId = CallBoxInfo.Heroes, times = 3 });
        visitor.Refused(Code.NotOpenYet, Op.OpenCallBox, new { callId = CallBoxInfo.Runes, times = 1 });

        var called = visitor.Ask<ItemsReply>(Op.OpenCallBox, new { callId = CallBoxInfo.Heroes, times = 10 });

        Assert.Equal((10, 1), (called.items.Count, visitor.Held(Key)));
        Assert.Equal([new(Key, 10)], called.paid);
    }

    /// <summary>
    /// Needs no visitor, so boxes that are still closed to a visitor at this point can be tested
    /// too.
    /// </summary>
    [Theory]
    [InlineData(CallBoxInfo.Heroes)]
    [InlineData(CallBoxInfo.Runes)]
    [InlineData(CallBoxInfo.Relics)]
    [InlineData(CallBoxInfo.Gear)]
    public void Each_quality_comes_as_often_as_is_said(int boxId)
    {
        const int Calls = 100_000;
        var (tables, chance) = (server.Tables, new Chance(7));
        var box = tables._CallBoxConfig[boxId];
        var pool = tables._probabilityConfig[box.probalityId].content;
        var came = new int[7];
        for (var i = 0; i < Calls; i++)
            came[(int)tables._itemConfig[chance.Roll(pool).id].quality]++;
        // The first percentage shown belongs to quality 1, hence at + 1. A prize of quality 0 has
        // no entry of its own and would only show as a shortfall in the others.
        foreach (var (at, said) in box.showProbabilyList.Index())
            Assert.Equal(float.Parse(said, System.Globalization.CultureInfo.InvariantCulture), 100f * came[at + 1] / Calls, 0.5f);
    }

    /// <summary>
    /// The first good is free, once a day. The fourth can't be had through the shop operation: it
    /// is the bundle sold by payment, so two purchases of it appear as 2 in the fourth count, and a
    /// third order is refused.
    /// </summary>
    [Fact]
    public void Goods_are_sold_up_to_their_limit_and_again_the_next_day()
    {
        visitor.Grant(1, 10_000);
        Assert.Empty(visitor.Ask<ItemsReply>(Op.BuyCallShopGift, new { callId = CallBoxInfo.Heroes, goodsId = 1 }).paid!);
        visitor.Refused(Code.UsedUpToday, Op.BuyCallShopGift, new { callId = CallBoxInfo.Heroes, goodsId = 1 });
        Assert.Equal([new(1, 1000)], visitor.Ask<ItemsReply>(Op.BuyCallShopGift, new { callId = CallBoxInfo.Heroes, goodsId = 3 }).paid);
        visitor.Refused(Code.ConditionNotMet, Op.BuyCallShopGift, new { callId = CallBoxInfo.Heroes, goodsId = 4 });
        visitor.Buy(SmallBundle);
        visitor.Buy(SmallBundle);
        visitor.Refused(Code.UsedUpToday, Op.CreatePayOrder, new { index = SmallBundle, type = PayWith.Money });
        Assert.Equal([1, 0, 1, 2, 0], Shop().shop.Select(good => good.times));

        server.Clock.Move(TimeSpan.FromDays(1));
        Assert.All(Shop().shop, good => Assert.Equal(0, good.times));
    }

    /// <summary>
    /// Two keys come with the purchase and one on each of seven days, nine in all. The day of
    /// purchase counts as the first, so the entry starts at 7 days left.
    /// </summary>
    [Fact]
    public void A_card_pays_at_once_and_then_once_on_each_of_its_days()
    {
        visitor.Refused(Code.ConditionNotMet, Op.GetCallBoxPrivilegeAward, new { payId = WeekCard });
        Assert.Equal([new(Key, 2)], visitor.Buy(WeekCard).items);
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = WeekCard, type = PayWith.Money });
        for (var left = 7; left > 0; left--)
        {
            // False means that today's key is still to be fetched. It must be so again each day,
            // although the day before was claimed.
            Assert.Equal(new(WeekCard, false, left), Shop().buy.Single());
            Assert.Equal([new(Key, 1)], visitor.Ask<ItemsReply>(Op.GetCallBoxPrivilegeAward, new { payId = WeekCard }).items);
            visitor.Refused(Code.AlreadyTaken, Op.GetCallBoxPrivilegeAward, new { payId = WeekCard });
            server.Clock.Move(TimeSpan.FromDays(1));
        }
        // With its last day over the card is no longer listed, and only then can it be bought
        // again.
        Assert.Empty(Shop().buy);
        visitor.Buy(WeekCard);
    }
}
