/*
 * Plays the VIP levels against an in-memory server as one visitor who holds enough tokens to pay
 * for what the tests buy. Each look at State asks the server again, so it shows what the last
 * order, claim or video changed. The steps within a test build on each other and cannot change
 * places.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class VipTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public VipTests()
    {
        visitor = server.Visit();
        visitor.Grant(PayInfo.Token, 100_000);
    }

    public void Dispose() => server.Dispose();

    private VipReply State => visitor.Ask<VipReply>(Op.GetVipData);

    [Fact]
    public void Payments_bring_points_and_each_level_its_reward_and_its_gift_once()
    {
        visitor.Refused(Code.ConditionNotMet, Op.CreatePayOrder, new { index = 301, type = 0 });
        // Each order of 104 brings 200 points, so two make 400 and level 2, and the tips of the
        // first two levels light up.
        visitor.Buy(104);
        visitor.Buy(104);
        Assert.Equal((400, 2), (State.currentExp, State.currentLevel));
        Assert.Equal([1, 1, 0, 0, 0], State.pickedRecords.ConvertAll(record => record.vipUpLvTip));

        // Pickup type 2 only puts out the tip of level 1 and gives no items, while type 0 below
        // pays out the reward, once per level.
        var told = visitor.Ask<VipClaimReply>(Op.BuyVipData, new { level = 1, pickupType = 2 });
        Assert.Empty(told.items);
        Assert.Equal([0, 1, 0, 0, 0], told.pickedRecords.ConvertAll(record => record.vipUpLvTip));
        Assert.Equal([new(1, 100), new(3, 1)], visitor.Ask<VipClaimReply>(Op.BuyVipData, new { level = 2, pickupType = 0 }).items);
        visitor.Refused(Code.AlreadyTaken, Op.BuyVipData, new { level = 2, pickupType = 0 });
        visitor.Refused(Code.ConditionNotMet, Op.BuyVipData, new { level = 3, pickupType = 0 });
        visitor.Refused(Code.NotUnderstood, Op.BuyVipData, new { level = 1, pickupType = 1 });

        Assert.Equal([new(4, 5), new(12, 800), new(2, 40_000)], visitor.Buy(302).items);
        Assert.Equal((VipGiftState.Taken, VipGiftState.Taken), (State.pickedRecords[1].expPickupStatus, State.pickedRecords[1].giftPickupStatus));
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = 302, type = 0 });
    }

    [Fact]
    public void Videos_bring_the_first_level_on_the_first_day()
    {
        Assert.Equal("0", State.prevAdWatchTime);
        for (var video = 1; video <= 5; video++)
        {
            Assert.Equal(10 * video, visitor.Ask<VipVideoReply>(Op.GetVipAdData).currentExp);
            // Asked again before the clock moves, the server still demands a wait; after the fifth
            // video the daily limit answers instead. Five videos of 10 points make the 50 that
            // bring level 1.
            visitor.Refused(video < 5 ? Code.ConditionNotMet : Code.UsedUpToday, Op.GetVipAdData);
            server.Clock.Move(TimeSpan.FromMinutes(10));
        }
        Assert.Equal((1, 5), (State.currentLevel, server.Look(visitor.Name, turn => turn.Of<Vip>().Privilege(turn, 4))));
        server.Clock.Move(TimeSpan.FromDays(1));
        visitor.LogIn();
        Assert.Equal(0, State.dailyAdWatchTimes);
    }
}
