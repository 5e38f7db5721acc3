namespace Tovik.Tests.Game.Items;

public sealed class GrantTests
{
    [Fact]
    public void A_failing_listener_is_named_and_costs_the_player_nothing()
    {
        Library.Open(typeof(Player).Assembly);
        using var world = new World();
        var (errors, heard) = (new List<string>(), 0);
        world.Log.Line += (_, text) => errors.Add(text);
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Stumble;
        CurrencyMgr.Instance.OnRefreshCurrencyAction += () => heard++;

        ProbabilityDropMgr.Instance.ItemObtain(new() { itemId = 1, number = 50 }, "TestPanel");
        ProbabilityDropMgr.Instance.ItemObtain(new() { itemId = 2, number = 300 }, "TestPanel");

        Assert.Equal((50, 300, 2), (CurrencyMgr.Instance.GetTokensById(1), CurrencyMgr.Instance.GetTokensById(2), heard));
        Assert.Equal(2, errors.Count(line => line.StartsWith("GrantTests.Stumble", StringComparison.Ordinal)));
    }

    [Fact]
    public void Telling_listeners_leaves_no_garbage()
    {
        var sum = 0;
        Action<int, float>? listeners = (number, _) => sum += number;
        listeners += (number, _) => sum -= number;
        Assert.Equal(0, Garbage.Of(() => listeners.Raise(3, 1)));
    }

    private static void Stumble() => throw new InvalidOperationException("stumbled");
}
