/*
 * Checks that a grant through ProbabilityDropMgr is booked in full although a listener throws, and
 * that raising an action allocates nothing.
 */
namespace Tovik.Tests.Game.Items;

public sealed class GrantTests
{
    [Fact]
    public void A_failing_listener_is_named_and_costs_the_player_nothing()
    {
        using var game = GameWorld.Empty();
        var heard = 0;
        // Stumble is added first, so the counter behind it is reached only if each listener is
        // called by itself. Two grants must give heard == 2 and two recorded errors.
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Stumble;
        CurrencyMgr.Instance.OnRefreshCurrencyAction += () => heard++;

        ProbabilityDropMgr.Instance.ItemObtain(new() { itemId = 1, number = 50 }, "TestPanel");
        ProbabilityDropMgr.Instance.ItemObtain(new() { itemId = 2, number = 300 }, "TestPanel");

        Assert.Equal((50, 300, 2), (CurrencyMgr.Instance.GetTokensById(1), CurrencyMgr.Instance.GetTokensById(2), heard));
        Assert.Equal(2, game.Errors.Count);
        game.Expect("GrantTests.Stumble");
    }

    [Fact]
    public void Telling_listeners_leaves_no_garbage()
    {
        var sum = 0;
        // Both listeners are joined before the measurement, so that only Raise itself is measured.
        Action<int, float>? listeners = (number, _) => sum += number;
        listeners += (number, _) => sum -= number;
        Assert.Equal(0, Garbage.Of(() => listeners.Raise(3, 1)));
    }

    private static void Stumble() => throw new InvalidOperationException("stumbled");
}
