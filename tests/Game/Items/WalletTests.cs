using Tovik.Runtime.Device;

namespace Tovik.Tests.Game.Items;

public sealed class WalletTests
{
    [Fact]
    public void What_was_earned_is_there_after_a_restart_and_never_below_nothing()
    {
        var storage = new Storage();
        using (new World(1, storage))
        {
            CurrencyMgr.Instance.AddTokens(2, 250);
            Assert.False(CurrencyMgr.Instance.SpendTokens(2, 300));
            Assert.True(CurrencyMgr.Instance.SpendTokens(2, 100));
            CurrencyMgr.Instance.AddTokens(1, -5);
        }
        using (new World(1, storage))
        {
            Assert.Equal((0, 150), (CurrencyMgr.Instance.GetTokensById(1), CurrencyMgr.Instance.GetTokensById(2)));
        }
    }
}
