/*
 * Checks that the wallet refuses what it cannot pay, keeps a balance between zero and its limit,
 * and lets a login replace what it held. xUnit builds a new instance for each test, so the
 * constructor loads the same starting balances every time.
 */
using Tovik.Tests.Game.Profile;

namespace Tovik.Tests.Game.Items;

public sealed class WalletTests : ProfileTest
{
    public WalletTests() => Wallet.LoadingData(new LoginReply { gold = 250, diamonds = 40, itemList = [new(99, 300)] });

    [Fact]
    public void Nobody_spends_more_than_he_has()
    {
        // Task 10 has to be running before the purchases, because it counts the 15 diamonds spent.
        TaskDataMgr.Instance.LoadingDailyTaskData(new([new(10, TaskState.Running, 0)], 3600, 0, []));
        List<bool> paid = [];
        Wallet.Buy(Enums.CurrencyType.Gold, 300, paid.Add, "TestPanel");
        Wallet.Buy(Enums.CurrencyType.Gold, 100, paid.Add, "TestPanel");
        Wallet.Buy(Enums.CurrencyType.Diamond, 15, paid.Add, "TestPanel");
        // Taking 500 from 300 ends at 0, not at -200.
        Wallet.AddTokens(99, -500, "TestPanel");

        Assert.Equal([false, true, true], paid);
        Assert.Equal((25, 150, 0), (Wallet.GetTokensById(1), Wallet.GetTokensById(2), Wallet.GetTokensById(99)));
        Assert.Equal(15, TaskDataMgr.Instance.GetDailyTaskRecord(10)!.curValue);
    }

    [Fact]
    public void A_fortune_stops_at_its_limit_and_is_not_lost()
    {
        // The second round would already pass int.MaxValue (250 + 2 × 1.5 billion), so the sum
        // must be capped before it wraps round to a negative number.
        for (var i = 0; i < 3; i++)
            Wallet.AddTokens(2, 1_500_000_000, "TestPanel");
        Assert.Equal((2_000_000_000, 2_000_000_000), (Wallet.GetTokensById(2), AppData.Instance.totalGoldNum));
    }

    [Fact]
    public void A_login_replaces_the_whole_wallet()
    {
        // Item 99, of which the constructor loaded 300, is not in this answer and must read 0
        // afterwards.
        Wallet.LoadingData(new LoginReply { gold = 7, itemList = [new(12, 5)] });
        Assert.Equal((7, 5, 0), (Wallet.GetTokensById(2), Wallet.GetTokensById(12), Wallet.GetTokensById(99)));
    }
}
