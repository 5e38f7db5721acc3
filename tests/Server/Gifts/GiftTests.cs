/*
 * Tests gifts that depend on the calendar or on purchases: gift pages, the first purchase, welcome
 * packs, chapter gifts and piggy banks. Every test gets its own in-memory server and one visitor,
 * who has progress and store credit before the test starts. Time passes through Live, and
 * purchases go through Buy, while direct CreatePayOrder requests check which products are refused.
 * Dates matter here, since the expected results follow from the clock's starting day and from the
 * order of the jumps.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class GiftTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public GiftTests()
    {
        visitor = server.Visit();
        visitor.Reach(7);
        // Buy pays with this credit, so the purchases in the tests don't fail for lack of it.
        visitor.Grant(PayInfo.Token, 100_000);
    }

    public void Dispose() => server.Dispose();

    private GiftPagesReply Pages => visitor.Ask<GiftPagesReply>(Op.NormalDailyGiftData);

    /// <summary>
    /// Moves the clock first, so that the login falls on the new day. The days jumped over have no
    /// login: Live(7) adds one played day, not seven.
    /// </summary>
    private void Live(int days)
    {
        server.Clock.Move(TimeSpan.FromDays(days));
        visitor.LogIn();
    }

    /// <summary>The clock stands on Wednesday, the fourth of March.</summary>
    [Fact]
    public void Each_page_comes_back_with_its_period()
    {
        var gold = visitor.Held(2);
        foreach (var gift in (int[])[1001, 1002, 1011, 1021])
            visitor.Ask(Op.BuyNormalGiftByVedioOrFree, new { fIndex = gift });
        visitor.Refused(Code.AlreadyTaken, Op.BuyNormalGiftByVedioOrFree, new { fIndex = 1001 });
        visitor.Refused(Code.ConditionNotMet, Op.BuyNormalGiftByVedioOrFree, new { fIndex = 1003 });
        Assert.Equal(gold + 6 * 28, visitor.Held(2));
        // It is noon, so 12 hours remain of the day. Thursday to Sunday add four days until Monday
        // (108 hours), and the 5th to the 31st add 27 days until April (660 hours).
        Assert.Equal((12, 4 * 24 + 12, 27 * 24 + 12), (Pages.day.offsetSeconds / 3600, Pages.week.offsetSeconds / 3600, Pages.month.offsetSeconds / 3600));

        // The three jumps lead to the 5th, to Monday the 9th and to the first of April, so the
        // day, week and month lists empty one after another.
        Live(1);
        Assert.Equal((0, 1, 1), (Pages.day.id.Count, Pages.week.id.Count, Pages.month.id.Count));
        Live(4);
        Assert.Equal((0, 1), (Pages.week.id.Count, Pages.month.id.Count));
        Live(23);
        Assert.Empty(Pages.month.id);
    }

    [Fact]
    public void Days_with_a_purchase_bring_presents_until_the_month_ends()
    {
        visitor.Refused(Code.ConditionNotMet, Op.GetDailyGiftPayAward, new { dayNum = 1 });
        Assert.Equal(1, visitor.Buy(1003).buyDayGiftCount);
        // A second gift on the same day leaves the count at 1, because days with a purchase are
        // counted and not the purchases.
        Assert.Equal(1, visitor.Buy(1004).buyDayGiftCount);
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = 1003, type = 1 });
        visitor.Ask(Op.GetDailyGiftPayAward, new { dayNum = 1 });
        visitor.Refused(Code.AlreadyTaken, Op.GetDailyGiftPayAward, new { dayNum = 1 });
        // No present exists for two days, hence UnknownId and not ConditionNotMet.
        visitor.Refused(Code.UnknownId, Op.GetDailyGiftPayAward, new { dayNum = 2 });

        Live(1);
        Assert.Equal(2, visitor.Buy(1003).buyDayGiftCount);
        // Product 101 is not a daily gift, so its reply carries no count at all.
        Assert.Null(visitor.Buy(101).buyDayGiftCount);
        Live(1);
        // This is the third day with a purchase. It earns the present that is deliberately left
        // unfetched, so that the month's end has something to send.
        visitor.Buy(1003);
        // From the 6th of March this leads to the 5th of April, past the end of the month.
        Live(30);
        Assert.Equal((0, 0), (Pages.dayNum, Pages.dayReward.Count));
        // The one for three days was not fetched.
        var (letter, present) = (Assert.Single(visitor.Ask<MailsReply>(Op.GetRoleMailList, new { language = "us" }).mails, mail => mail.title == "Gifts"), server.Tables.GetCommonParam().giftReward[2]);
        Assert.Equal([new(present.itemId, present.number)], letter.items);
    }

    [Fact]
    public void The_first_purchase_brings_its_gift_once()
    {
        visitor.Refused(Code.ConditionNotMet, Op.GetFirstRechargeReward);
        visitor.Buy(101);
        // The state is read from the login reply, so the visitor logs in again before each look: 1
        // means the gift is waiting, 2 that it was taken.
        visitor.LogIn();
        Assert.Equal(1, visitor.Login.firstRechargeState);
        Assert.Equal(403, visitor.Ask<ItemsReply>(Op.GetFirstRechargeReward).items[0].id);
        visitor.Refused(Code.AlreadyTaken, Op.GetFirstRechargeReward);
        visitor.LogIn();
        Assert.Equal(2, visitor.Login.firstRechargeState);
    }

    [Fact]
    public void A_welcome_pack_opens_a_day_further_with_each_day_that_is_played()
    {
        visitor.Buy(1401);
        // Buying 1401 also closes 1499, whereas 1498 is not a known product. The pack 1402 was not
        // bought, so its days are unknown too.
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = 1499, type = 1 });
        visitor.Refused(Code.UnknownId, Op.CreatePayOrder, new { index = 1498, type = 1 });
        visitor.Refused(Code.UnknownId, Op.GetNewRoleDaysReward, new { days = 1, type = 1402 });
        visitor.Ask(Op.GetNewRoleDaysReward, new { days = 1, type = 1401 });
        visitor.Refused(Code.ConditionNotMet, Op.GetNewRoleDaysReward, new { days = 2, type = 1401 });

        Live(7);
        // After a week a further pack can't be bought any more, but the one already owned goes on
        // paying.
        visitor.Refused(Code.Over, Op.CreatePayOrder, new { index = 1402, type = 1 });
        // Day 3 is asked for before and after day 2 is taken. Both are refused because he has
        // played two days, so claiming a day does not open the next.
        visitor.Refused(Code.ConditionNotMet, Op.GetNewRoleDaysReward, new { days = 3, type = 1401 });
        visitor.Ask(Op.GetNewRoleDaysReward, new { days = 2, type = 1401 });
        visitor.Refused(Code.ConditionNotMet, Op.GetNewRoleDaysReward, new { days = 3, type = 1401 });
        Live(3);
        visitor.Ask(Op.GetNewRoleDaysReward, new { days = 3, type = 1401 });
        Assert.Equal(new WelcomePackEntry("1", 3, 3), visitor.Ask<WelcomePacksReply>(Op.GetNewRoleDaysGiftData).first);
    }

    [Fact]
    public void Chapters_piggy_banks_and_timed_gifts_keep_their_limits()
    {
        // The visitor's progress covers 1302, which belongs to stage 6 as the chapter list shows
        // below, but not yet 1303.
        visitor.Refused(Code.ConditionNotMet, Op.CreatePayOrder, new { index = 1303, type = 1 });
        visitor.Buy(1302);
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = 1302, type = 1 });
        Assert.True(visitor.Ask<StagesReply>(Op.RoleChapterData).stageList.Single(stage => stage.stageId == 6).isBuyStageGift);

        Assert.Equal([new(1, 630)], visitor.Buy(401).items);
        // The two piggy banks share a daily limit: buying 401 blocks 402 until the next day.
        visitor.Refused(Code.UsedUpToday, Op.CreatePayOrder, new { index = 402, type = 1 });
        Live(1);
        Assert.Equal([new(1, 1155)], visitor.Buy(402).items);
        // Both sides are real purchases, so this proves that 2201 can be bought twice and brings
        // the same items again.
        Assert.Equal(visitor.Buy(2201).items, visitor.Buy(2201).items);
    }
}
