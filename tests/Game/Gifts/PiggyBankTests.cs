/*
 * Covers the piggy bank's life: how it fills with battles, when it may be bought and which size
 * follows on a later day. Its state lies in the save, AppData, and ShopDataMgr changes it there.
 * InitPiggBankData chooses the size and the starting amount, so the tests call it before they fill
 * the bank.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;

namespace Tovik.Tests.Game.Gifts;

public sealed class PiggyBankTests
{
    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    private static AppData Save => AppData.Instance;

    /// <summary>Who buys him gets a larger one on the next day; who doesn't, a smaller one.</summary>
    [Theory]
    [InlineData(402, 0, 402)]
    [InlineData(402, 1, 403)]
    [InlineData(405, 1, 405)]
    [InlineData(402, 2, 401)]
    [InlineData(401, 9, 401)]
    public void His_size_follows_the_purchases_and_lies_in_the_save(int bought, int days, int next)
    {
        using var game = GameWorld.Menu(6);
        // The size moves one step within 401 to 405. A purchase followed by the very next day
        // leads from 402 to 403, a longer gap down to 401, and the ends hold.
        Save.piggBankPayId = bought;
        Shop.BuyBiggBank();
        var now = game.World.Clock.Utc();
        // The time is taken once and then shifted, so the clock stands still at the chosen day.
        game.World.Clock.Utc = () => now.AddDays(days);

        Shop.InitPiggBankData();

        Assert.Equal((next, false, ConfigAssetsMgr.Instance._piggyBankConfig[next].initialValue), (Save.piggBankPayId, Save.isBuyPiggBank, Save.piggBankDiamondNum));
    }

    [Fact]
    public void Once_sold_he_stays_so_whatever_becomes_of_the_program()
    {
        var storage = new Storage();
        using var game = GameWorld.Menu(6, storage: storage);
        Shop.InitPiggBankData();
        game.Live(1);
        Shop.BuyBiggBank();
        // No game time passes after the sale, so BuyBiggBank must write the save itself.
        Assert.Contains("\"isBuyPiggBank\":true", storage.Text(nameof(AppData)));
    }

    [Fact]
    public void Battles_fill_him_to_his_target_and_then_he_is_for_sale()
    {
        using var game = GameWorld.Menu(6, has: turn => turn.Ledger.Grant(PayInfo.Token, 1000));
        Shop.InitPiggBankData();
        Shop.CalculatePiggBankAdd(0);
        Shop.CalculatePiggBankAdd(10);
        game.Tap("BiggBankButton");
        game.Live(2);
        // He starts at 210 and gets 12 for each unit: 210 + 10 * 12 = 330. The call with 0 adds
        // nothing.
        Assert.Contains("330", game.Words);
        game.Tap("buyPig");
        game.Live(0.6f);
        // Below his target the button must not lead to a payment.
        Assert.False(game.Sees("tokens"));
        UIMgr.Instance.HideAllDlgAndTip();

        Shop.CalculatePiggBankAdd(60);
        Shop.AddPiggBank();
        // 60 more units would make 330 + 720 = 1050, but he stops at his target of 630.
        Assert.Equal(630, Save.piggBankDiamondNum);
        game.Tap("BiggBankButton");
        game.Live(1.5f);
        game.Tap("buyPig");
        game.Live(0.6f);
        game.Tap("tokens");
        game.Live(2);
        Assert.Equal((730, true, false), (SampleAccount.Look(turn => turn.Ledger.Held(1)), Save.isBuyPiggBank, game.Sees("BiggBankButton")));
    }

    /// <summary>The sample is a victory after four minutes.</summary>
    [Theory]
    [InlineData(false, 210 + 4 * 12)]
    [InlineData(true, 210)]
    public void A_run_drops_its_coins_into_him_before_the_way_back_appears(bool isBought, int diamonds)
    {
        using var game = GameWorld.Menu(6);
        Shop.InitPiggBankData();
        Save.isBuyPiggBank = isBought;
        Tour.Find("ResultScreen-won")!.Open();
        var hasShown = false;
        // He shows only for a while before the way back appears, so each step of the wait looks
        // for him and remembers a sighting.
        game.Until(() => game.Sees("return"), each: () => hasShown |= game.Sees("piggBank"));
        // An unsold bank gets 4 * 12 = 48 and ends at 258; a sold one stays at 210 and does not
        // appear.
        Assert.Equal((!isBought, diamonds), (hasShown, Save.piggBankDiamondNum));
    }
}
