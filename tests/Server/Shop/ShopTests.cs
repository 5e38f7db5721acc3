/*
 * Tests the shop from the player's side: chests, chest points, daily deals, gold and diamond
 * packs, the merchant of a run, free boxes and video rewards. The constructor gives each test a
 * server in memory and one visitor, and the helpers send their requests through that visitor. The
 * clock starts at noon and tests move it with Pass, so waits and midnights can be checked to the
 * second. Grant, Reach and Edit prepare the account, while Ask and Refused check what the server
 * answers. Disposing the server fails a test whose log holds an unexpected failure.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class ShopTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public ShopTests() => visitor = server.Visit();

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Each read sends a new request, so a test that compares with an earlier list must keep that
    /// reply in a local.
    /// </summary>
    private DailyShopReply Deals => visitor.Ask<DailyShopReply>(Op.ShopDailyInfoList);

    private ItemsReply Open(int boxId, ChestOpening openType, bool useKey = false) => visitor.Ask<ItemsReply>(Op.OpenChest, new { boxId, openType, useKey });

    /// <summary>
    /// Asks for the list again on each call, so the counters are current. Single throws when the
    /// box is not listed.
    /// </summary>
    private ChestEntry Chest(int boxId) => visitor.Ask<ChestsReply>(Op.ChestList).boxList.Single(box => box.boxId == boxId);

    private Enums.PropQuality QualityOf(Item item) => server.Tables._itemConfig[item.id].quality;

    private void Pass(TimeSpan time) => server.Clock.Move(time);

    [Fact]
    public void The_first_silver_chest_is_free_once_and_the_next_ones_cost_a_video_a_key_or_diamonds()
    {
        var free = Open(BoxInfo.Silver, ChestOpening.Free);
        Assert.Equal((1, 0), (free.items.Count, free.paid!.Count));
        visitor.Refused(Code.AlreadyTaken, Op.OpenChest, new { boxId = BoxInfo.Silver, openType = 1 });

        Assert.Empty(Open(BoxInfo.Silver, ChestOpening.Video).paid!);
        Assert.Equal((1, 14400), (Chest(BoxInfo.Silver).freeCount, Chest(BoxInfo.Silver).adCD));
        visitor.Refused(Code.ConditionNotMet, Op.OpenChest, new { boxId = BoxInfo.Silver, openType = 2 });
        // 14400 seconds are four hours, so from noon this stays within the same day and the next
        // video is the second of today.
        Pass(TimeSpan.FromSeconds(14400));
        Open(BoxInfo.Silver, ChestOpening.Video);
        visitor.Refused(Code.UsedUpToday, Op.OpenChest, new { boxId = BoxInfo.Silver, openType = 2 });

        Assert.Equal([new(3, 1)], Open(BoxInfo.Silver, ChestOpening.One, useKey: true).paid);
        visitor.Refused(Code.NotEnough, Op.OpenChest, new { boxId = BoxInfo.Silver, openType = 3, useKey = true });
        Assert.Equal([new(1, 80)], Open(BoxInfo.Silver, ChestOpening.One).paid);
        // Five openings went through: one free, two for videos, one with a key and one for
        // diamonds. The refused ones count in neither total.
        Assert.Equal((5, 2), (visitor.Total(Enums.TaskOverAllType.OpenBox), visitor.Total(Enums.TaskOverAllType.Video)));
    }

    [Fact]
    public void Each_chest_brings_what_it_promises_in_time()
    {
        (int Box, Func<Item, bool> First)[] promises =
        [
            (BoxInfo.Silver, item => QualityOf(item) >= Enums.PropQuality.Blue),
            (BoxInfo.Gold, item => QualityOf(item) >= Enums.PropQuality.Purple),
            (BoxInfo.S, item => QualityOf(item) >= Enums.PropQuality.Purple),
        ];
        visitor.Grant(1, 10_000_000);
        foreach (var (box, keeps) in promises)
        {
            // Openings left until the promise must be kept, tracked here apart from the server. A
            // miss takes one off and a hit sets it back to 10. After nine misses it is 1, and a
            // tenth miss would make it 0, which the last assertion forbids.
            var left = 10;
            for (var i = 0; i < 200; i++)
            {
                // Compared before the opening, because the opening itself changes the counter.
                Assert.Equal(left, Chest(box).minimumTimes);
                left = keeps(Open(box, ChestOpening.One).items.Single()) ? 10 : left - 1;
                Assert.NotEqual(0, left);
            }
        }

        // 30 openings of ten give 300 pieces in the order they were drawn. ToList matters: the
        // query opens chests as it is enumerated, so running through it twice would open them
        // twice.
        var isSuper = Enumerable.Range(0, 30).SelectMany(_ => Open(BoxInfo.S, ChestOpening.Ten).items).Select(item => server.Tables._equipmentConfig[item.id].isSuperEquipment).ToList();
        // Slides a window of 50 over the 300 pieces, with 251 starts from 0 to 250. A run of 50
        // pieces without a super one would fill some window and fail.
        Assert.All(Enumerable.Range(0, isSuper.Count - 49), start => Assert.Contains(true, isSuper.GetRange(start, 50)));
    }

    [Fact]
    public void Chest_points_buy_a_super_piece_when_there_are_enough()
    {
        visitor.Grant(10, 30);
        Open(BoxInfo.S, ChestOpening.Ten, useKey: true);
        Open(BoxInfo.S, ChestOpening.Ten, useKey: true);
        visitor.Refused(Code.NotEnough, Op.BoxScore_Reward);
        // The third opening brings just enough points: two were too few, and the purchase leaves
        // 0.
        Open(BoxInfo.S, ChestOpening.Ten, useKey: true);

        var reply = visitor.Ask<ChestPointsReply>(Op.BoxScore_Reward);

        Assert.Equal(0, reply.boxScore);
        Assert.True(server.Tables._equipmentConfig[reply.addItems.Single().id].isSuperEquipment);
    }

    [Fact]
    public void A_chest_whose_time_has_not_come_is_neither_listed_nor_opened()
    {
        Assert.DoesNotContain(visitor.Ask<ChestsReply>(Op.ChestList).boxList, box => box.boxId == BoxInfo.Fair);
        visitor.Refused(Code.NotOpenYet, Op.OpenChest, new { boxId = BoxInfo.Fair, openType = 3 });
    }

    [Fact]
    public void Each_egg_needs_a_place_in_the_bag_and_brings_a_pet()
    {
        visitor.Grant((int)Enums.CurrencyType.PetBoxKey, 20);
        visitor.Grant(20102, 20);
        visitor.Refused(Code.NoRoom, Op.OpenChest, new { boxId = BoxInfo.Egg, openType = 4, useKey = true });
        // The bag was short by exactly one place, since a single further cell lets the same
        // request through.
        visitor.Edit(turn => turn.Of<Pets>().cells++);
        var reply = visitor.Ask<ItemsReply>(Op.OpenChest, new { boxId = BoxInfo.Egg, openType = 4, useKey = true });
        Assert.All(reply.items, item => Assert.Equal(ItemKind.Pet, Tovik.Tables.Items.KindOf(item.id)));
        // Assert.All also passes on an empty list, so this count is what shows that pets have
        // arrived beyond the 20 granted.
        Assert.Equal(31, visitor.Of<Pets>().owned.Count);
    }

    [Fact]
    public void The_deals_of_a_day_stay_and_cost_what_the_list_says()
    {
        visitor.Grant(1, 10_000);
        visitor.Grant(2, 100_000);
        // Listed before the visitor reaches chapter 9, so the purchases below show that progress
        // does not replace the deals of a running day. Twelve hours are left from noon to
        // midnight.
        var deals = Deals;
        Assert.Equal((6, 12 * 3600), (deals.dailyShopList.Count, deals.refreshSeconds));
        visitor.Reach(9);
        // The first deal is the free one, which has a test of its own, so only the five with a
        // price are bought.
        foreach (var deal in deals.dailyShopList.Skip(1))
        {
            var currency = server.Tables._shopDailyConfig[deal.index].payType;
            var before = visitor.Held(currency);
            Assert.Equal([new(currency, deal.itemPrice)], visitor.Ask<ItemsReply>(Op.BuyDailyGoods, new { deal.index }).paid);
            Assert.Equal(before - deal.itemPrice, visitor.Held(currency));
            visitor.Refused(Code.UsedUpToday, Op.BuyDailyGoods, new { deal.index });
        }
        // payCount is what can still be bought today: four times for the untouched free deal, none
        // for the others.
        Assert.Equal([4, 0, 0, 0, 0, 0], Deals.dailyShopList.Select(deal => deal.payCount));
        Assert.Equal(5, visitor.Total(Enums.TaskOverAllType.ShopBuy_Daily));

        // Midnight draws new deals, now for chapter 9, and an index from yesterday's list is no
        // longer known.
        Pass(TimeSpan.FromHours(12));

        Assert.All(Deals.dailyShopList, deal => Assert.Equal(9, server.Tables._shopDailyConfig[deal.index].chapterId));
        visitor.Refused(Code.UnknownId, Op.BuyDailyGoods, new { deals.dailyShopList[1].index });
    }

    [Fact]
    public void Free_diamonds_and_gold_come_once_for_nothing_and_then_for_videos_with_a_pause()
    {
        var free = new { Deals.dailyShopList[0].index };
        visitor.Ask(Op.BuyDailyGoods, free);
        // The second purchase needs no wait after the first, but it starts a pause of ten minutes
        // before the third.
        visitor.Ask(Op.BuyDailyGoods, free);
        visitor.Refused(Code.ConditionNotMet, Op.BuyDailyGoods, free);
        // Half a second of the 600 is left, and payCd shows 1 because it is rounded up. A player
        // who sees 0 can therefore buy at once.
        Pass(TimeSpan.FromSeconds(599.5));
        Assert.Equal(1, Deals.dailyShopList[0].payCd);
        Pass(TimeSpan.FromSeconds(0.5));
        visitor.Ask(Op.BuyDailyGoods, free);
        Pass(TimeSpan.FromMinutes(10));
        visitor.Ask(Op.BuyDailyGoods, free);
        visitor.Refused(Code.UsedUpToday, Op.BuyDailyGoods, free);
        Assert.Equal(140, visitor.Held(1));

        var pack = visitor.Ask<GoldPacksReply>(Op.GoldDataList).buyGoldList[0];
        Assert.Equal((GoldPackState.Free, 1), (pack.state, pack.enableBuyCnt));
        // What is left after each of four purchases that cost nothing. The free one is followed by
        // three for videos, and after those the count becomes Unlimited and the fifth purchase
        // costs 5 diamonds.
        foreach (var left in new[] { 3, 2, 1, GoldPackEntry.Unlimited })
        {
            Assert.Empty(visitor.Ask<ItemsReply>(Op.BuyGoldGoods, new { pack.index }).paid!);
            Assert.Equal(left, visitor.Ask<GoldPacksReply>(Op.GoldDataList).buyGoldList[0].enableBuyCnt);
            Pass(TimeSpan.FromMinutes(10));
        }
        Assert.Equal([new(1, 5)], visitor.Ask<ItemsReply>(Op.BuyGoldGoods, new { pack.index }).paid);
        visitor.Refused(Code.UnknownId, Op.BuyGoldGoods, new { index = 301 });
    }

    [Fact]
    public void The_first_purchase_of_a_diamond_pack_counts_double()
    {
        visitor.Grant(99, 1000);
        Assert.Equal(0, visitor.LogIn().firstRechargeState);

        // The elements are evaluated from left to right, so the first order gets 2 x 450 and the
        // second the plain 450.
        Assert.Equal([900, 450], new[] { Buy(102), Buy(102) });

        var packs = visitor.Ask<DiamondPacksReply>(Op.DiamondDataList).payList;
        Assert.Equal([101, 103, 104, 105, 106], packs.Where(pack => pack.enableDouble).Select(pack => pack.payid));
        // 1450 is 900 + 450 on top of the 100 he held before.
        Assert.Equal((1450, 1), (visitor.Held(1), visitor.LogIn().firstRechargeState));

        int Buy(int payId) => visitor.Ask<OrderPush>(Op.FinishOrder, new { visitor.Ask<OrderReply>(Op.CreatePayOrder, new { index = payId, type = 1 }).orderId }).items.Single().num;
    }

    [Fact]
    public void The_merchant_keeps_his_goods_until_the_run_is_over()
    {
        visitor.Reach(8);
        visitor.Grant(1, 10_000);
        var goods = Goods();
        Assert.Equal([1, 2, 3, 4, 5, 6], goods.Select(item => item.pos));
        Assert.Equal(Enums.PropQuality.Purple, QualityOf(goods[5].item));

        var meat = visitor.Ask<ItemsReply>(Op.BuySecretShopItem, new { goods[0].index });
        // The meat is in the reply and is paid for, but the account holds none of it afterwards.
        Assert.Equal((new Item(212, 1), new Item(1, 20), 0), (meat.items.Single(), meat.paid!.Single(), visitor.Held(212)));
        // Asking again draws nothing new: the same goods come back in the same order, without the
        // one sold.
        Assert.Equal(goods.Skip(1), Goods());
        visitor.Refused(Code.UnknownId, Op.BuySecretShopItem, new { goods[0].index });

        visitor.Accepted(new RunInfo { stageId = 1, fightType = RunInfo.Normal, maxWave = 101 });
        visitor.Refused(Code.UnknownId, Op.BuySecretShopItem, new { goods[0].index });
        // After the finished run the merchant has new goods, and none of them reuses an index of
        // the old ones.
        Assert.Empty(Goods().Select(item => item.index).Intersect(goods.Select(item => item.index)));

        List<SecretGoodsEntry> Goods() => visitor.Ask<SecretShopReply>(Op.GetSecrectShopData, new { stageId = 1 }).shopList;
    }

    [Fact]
    public void Four_free_boxes_a_day_wait_longer_each_time()
    {
        var waits = new List<int>();
        // totalSeconds is 0 once no box is left for today, which ends the loop. The four waits add
        // up to 6600 seconds, so it stays on the first day.
        for (var wait = visitor.Ask<FreeBoxReply>(Op.GetFreeBoxData); wait.totalSeconds > 0; wait = visitor.Ask<FreeBoxReply>(Op.GetFreeBoxData))
        {
            waits.Add(wait.continueSeconds);
            visitor.Refused(Code.ConditionNotMet, Op.GetFreeBoxAward);
            Pass(TimeSpan.FromSeconds(wait.continueSeconds));
            Assert.Single(visitor.Ask<FreeBoxAwardReply>(Op.GetFreeBoxAward).items);
        }
        Assert.Equal([300, 900, 1800, 3600], waits);
        Assert.Equal((200, 2), (visitor.Held(2), visitor.Held(3)));
        visitor.Refused(Code.UsedUpToday, Op.GetFreeBoxAward);

        Pass(TimeSpan.FromDays(1));

        // The first wait of the new day starts in full with this request, although the visitor was
        // away for a whole day.
        Assert.Equal(new(300, 300), visitor.Ask<FreeBoxReply>(Op.GetFreeBoxData));
    }

    [Fact]
    public void A_free_box_of_an_earlier_day_is_still_there_and_takes_no_place_of_todays()
    {
        OpenNext();
        visitor.Ask(Op.GetFreeBoxData);
        Pass(TimeSpan.FromDays(2));
        // The second box of the first day kept its wait of 900 seconds, which has long run out.
        // Opening it leads to the 300 of a first box, so today still has all four.
        Assert.Equal(new(0, 900), visitor.Ask<FreeBoxReply>(Op.GetFreeBoxData));
        Assert.Equal(new(300, 300), OpenNext());
        // Opens today's boxes of 300, 900 and 1800 seconds, which leaves the fourth with its 3600
        // running.
        for (var box = 1; box <= 3; box++)
            OpenNext();
        // He plays on over midnight.
        Pass(TimeSpan.FromDays(1) - TimeSpan.FromMinutes(1) - server.Clock.GetLocalNow().TimeOfDay);
        // At 23:59 the wait is set to end at 00:01. A minute later it is midnight with 60 seconds
        // to go, and the box still belongs to the day before.
        visitor.Edit(turn => turn.Of<FreeBoxes>().pause.until = turn.Now.AddMinutes(2));
        Pass(TimeSpan.FromMinutes(1));
        Assert.Equal(new(60, 3600), visitor.Ask<FreeBoxReply>(Op.GetFreeBoxData));
        Assert.Equal(new(300, 300), OpenNext());

        // Waits as long as the server says, opens the box and returns the wait for the one after
        // it.
        FreeBoxReply OpenNext()
        {
            Pass(TimeSpan.FromSeconds(visitor.Ask<FreeBoxReply>(Op.GetFreeBoxData).continueSeconds));
            var next = visitor.Ask<FreeBoxAwardReply>(Op.GetFreeBoxAward);
            return new(next.continueSeconds, next.totalSeconds);
        }
    }

    [Fact]
    public void A_video_of_the_shop_pays_thirty_diamonds_whatever_the_request_says()
    {
        Assert.Equal(new(1, 30), visitor.Ask<ItemReply>(Op.GetModuleVedioReward, new { moduleId = 1, num = 999999 }).item);
        // Here the request asks for 30 and gets 10, so the amount depends on moduleId and not on
        // num.
        Assert.Equal(new(1, 10), visitor.Ask<ItemReply>(Op.GetModuleVedioReward, new { moduleId = 2, num = 30 }).item);
        visitor.Refused(Code.UsedUpToday, Op.GetModuleVedioReward, new { moduleId = 1, num = 30 });
    }
}
