/*
 * Tests the hundred-draw machine: sign-in days that hand out coins, draws that cost a coin each,
 * boxes for reaching a number of draws, and prizes of limited stock. Each test has a fresh server
 * and visitor, and compares the replies with the HundredDraw state of the account and with the
 * tables.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class HundredDrawTests : IDisposable
{
    private const int Coin = 45;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public HundredDrawTests() => visitor = server.Visit();

    public void Dispose() => server.Dispose();

    private HundredDrawReply Machine() => visitor.Ask<HundredDrawReply>(Op.HundredRaffleData);

    [Fact]
    public void A_newcomer_fetches_a_day_a_day_and_has_coins_at_once()
    {
        Assert.Equal([new(Coin, 8)], visitor.Ask<ItemsReply>(Op.HundredSignInReward, new { day = 1 }).items);
        visitor.Refused(Code.UsedUpToday, Op.HundredSignInReward, new { day = 2 });
        server.Clock.Move(TimeSpan.FromDays(1));
        visitor.Refused(Code.ConditionNotMet, Op.HundredSignInReward, new { day = 3 });
        visitor.Ask(Op.HundredSignInReward, new { day = 2 });
        Assert.Equal([1, 2], Machine().pickedList);
        // Sets the state directly instead of playing through 98 days. The reply must then say
        // picked although isSignedIn is false.
        visitor.Edit(turn => (turn.Of<HundredDraw>().days, turn.Of<HundredDraw>().isSignedIn) = (98, false));
        Assert.True(Machine().picked);
    }

    [Fact]
    public void Groups_open_on_the_way_and_milestones_pay_once()
    {
        visitor.Grant(Coin, 900);
        // Item ids and not rows, because the reply to a draw names only the items. The first 100
        // draws must stay within group 0.
        var first = server.Tables._HundredRaffleConfig.GetInfoList(0).Select(row => row.award.itemId).ToHashSet();
        for (var i = 0; i < 10; i++)
            Assert.Subset(first, visitor.Ask<ItemsReply>(Op.HundredRaffleTicket, new { times = 10 }).items.Select(item => item.id).ToHashSet());
        visitor.Refused(Code.ConditionNotMet, Op.HundredBoxReward, new { times = 160 });
        visitor.Ask(Op.HundredBoxReward, new { times = 100 });
        visitor.Refused(Code.AlreadyTaken, Op.HundredBoxReward, new { times = 100 });

        for (var i = 0; i < 80; i++)
            visitor.Ask(Op.HundredRaffleTicket, new { times = 10 });

        // 100 draws and then 800 have used up the 900 coins.
        visitor.Refused(Code.NotEnough, Op.HundredRaffleTicket, new { times = 1 });
        Assert.Equal(900, Machine().times);
        Assert.Equal(visitor.Of<HundredDraw>().taken, Machine().taken);
        Assert.All(visitor.Of<HundredDraw>().taken, prize => Assert.InRange(prize.Value, 1, server.Tables._HundredRaffleConfig[prize.Key].rNumber));
    }
}
