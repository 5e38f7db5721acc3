/*
 * Tests the lucky wheel, which opens for a few days at a time and sells a spin as product 801. A
 * purchase gives nothing by itself; it allows one spin, which pays the base number times a
 * multiplier. Open brings the visitor to the first wheel, and IsOpen compares the times in the
 * reply with the server's clock.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class LuckyWheelTests : IDisposable
{
    private const int Product = 801;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public LuckyWheelTests()
    {
        visitor = server.Visit();
        visitor.Grant(PayInfo.Token, 1000);
    }

    public void Dispose() => server.Dispose();

    private WheelReply Wheel() => visitor.Ask<WheelReply>(Op.GetLuckyTurntableData);

    /// <summary>
    /// The var patterns always match and only name the values, so that one reply supplies both
    /// ends. The start belongs to the opening, the end does not.
    /// </summary>
    private bool IsOpen() => Wheel() is var wheel && server.Look(visitor.Name, turn => turn.Now.ToUnixTimeMilliseconds()) is var now && wheel.activityStart <= now && now < wheel.activityEnd;

    /// <summary>The wheel opens on day 9 for three days.</summary>
    private void Open()
    {
        visitor.Reach(7);
        Wheel();
        server.Clock.Move(TimeSpan.FromDays(8));
    }

    [Fact]
    public void It_is_out_of_sight_below_its_stage_and_then_names_its_next_opening()
    {
        Assert.Equal((0, 0), (Wheel().activityStart, Wheel().activityEnd));
        visitor.Refused(Code.Over, Op.CreatePayOrder, new { index = Product, type = PayWith.Money });
        visitor.Reach(7);
        Assert.True(Wheel().activityStart > 0 && !IsOpen());
        server.Clock.Move(TimeSpan.FromDays(8));
        Assert.True(IsOpen());
    }

    [Fact]
    public void A_spin_pays_the_base_times_its_multiplier_and_the_next_wheel_another_base()
    {
        Open();
        visitor.Refused(Code.ConditionNotMet, Op.BuyLuckyTurntable);
        var diamonds = visitor.Held(1);
        Assert.Empty(visitor.Buy(Product).items);
        Assert.Equal((1, 1, 60), (Wheel().paidTimes, Wheel().currentPickedTimes, Wheel().baseNum));

        var spin = visitor.Ask<SpinReply>(Op.BuyLuckyTurntable);

        Assert.Equal([new(1, 60)], spin.items);
        // The reply names the base alone, while the wallet gets the product: a multiplier of 3
        // would add 180.
        Assert.Equal(diamonds + 60 * spin.multiple, visitor.Held(1));
        visitor.Refused(Code.ConditionNotMet, Op.BuyLuckyTurntable);
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = Product, type = PayWith.Money });

        server.Clock.Move(TimeSpan.FromDays(10));
        // Ten days after day 9 the next wheel is on, with item 2, a base of 6000 and no spin
        // bought.
        Assert.Equal((2, 6000, 0), (Wheel().itemId, Wheel().baseNum, Wheel().currentPickedTimes));
    }

    [Fact]
    public void A_paid_spin_outlives_the_wheel()
    {
        Open();
        visitor.Buy(Product);
        // This is day 13, past the three days from 9 to 11. The wheel is open only because of the
        // unused spin and closes as soon as that is spent.
        server.Clock.Move(TimeSpan.FromDays(4));
        Assert.True(IsOpen());

        // There is no other to buy.
        Assert.True(visitor.Ask<SpinReply>(Op.BuyLuckyTurntable).currentPickedTimes > 1);

        Assert.False(IsOpen());
    }
}
