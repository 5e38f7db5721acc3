/*
 * Checks when ShopDataMgr decides to show an offer, how it writes prices and where the secret
 * shop's chance comes from. The tests feed it a TuningFile through LoadingPositionData and play a
 * login with LoadingLocalPositionData, then ask IsCkeckPopupShow, where 0 means no offer. The
 * state lives in singletons, so each test case starts in a world of its own and disposes of it.
 */
namespace Tovik.Tests.Game.Buying;

/// <summary>When an offer may pop up, what it costs, and the chance of the secret shop.</summary>
public sealed class PopupOfferTests : IDisposable
{
    /// <summary>
    /// The empty text names no offers, 40 is the secret shop's chance, and "2/1" gives the limits,
    /// whose leading 2 is what IsDecided looks for.
    /// </summary>
    private static readonly TuningFile File = new(1, 3, 0, "", 40, "2/1", 0, 0, 0, 0, 0, 0, 0, 0, 0);

    private GameWorld game = GameWorld.Empty();

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    private static List<int> Left => AppData.Instance.popupShowList;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_decision_is_made_at_the_first_login_of_a_day_and_after_three_defeats_in_a_row()
    {
        Shop.LoadingPositionData(File);
        Shop.LoadingLocalPositionData();
        Assert.True(IsDecided());
        Assert.False(IsDecided());

        // A second login on the same day brings no new decision.
        Shop.LoadingLocalPositionData();
        Assert.False(IsDecided());
        Shop.M_ContinueTimes = 2;
        Assert.False(IsDecided());
        Shop.M_ContinueTimes = 3;
        Assert.True(IsDecided());
        Assert.Equal(0, Shop.M_ContinueTimes);
    }

    [Fact]
    public void The_first_offer_that_makes_sense_comes_until_all_have_been_shown()
    {
        // The empty world has to go before another takes its place; Dispose then ends the new one.
        game.Dispose();
        game = GameWorld.Menu(6, has: turn => turn.Of<Tovik.Server.Cards>().GiveOut(turn, turn.Tables._payConfig[MonthInfo.Royal], []));
        Left.Clear();
        Shop.LoadingPositionData(File with { Position_OpenGame = 2, ModeSort = "3/5/6", PopupLimit = "1/1/1/1/1/1" });

        // Offer 3 leads the order but is passed over for an account with the Royal card. With a
        // limit of 1 each, 5 and 6 come once, 0 says that nothing is left, and that empty turn
        // refills the list for 5.
        Assert.Equal([5, 6, 0, 5], Enumerable.Range(0, 4).Select(_ =>
        {
            Shop.LoadingLocalPositionData();
            return Shop.IsCkeckPopupShow();
        }));
    }

    [Theory]
    [InlineData(1, "$ 4.99")]
    [InlineData(4, "$ 19.96")]
    public void A_price_is_written_to_the_cent(int times, string text) => Assert.Equal(text, Shop.GetShopPopupPrice(102, times));

    /// <summary>Without an offer to show, a decision lets all begin anew.</summary>
    private static bool IsDecided()
    {
        // Zeroing the first limit makes a refill visible: it stands at 2 again only if a decision
        // was made.
        Left[0] = 0;
        Assert.Equal(0, Shop.IsCkeckPopupShow());
        return Left[0] == 2;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_day_begins_with_the_chance_of_the_tuning_file_whenever_that_comes(bool isFirst)
    {
        if (isFirst)
            Shop.LoadingPositionData(File);
        Shop.LoadingLocalPositionData();
        if (!isFirst)
            Shop.LoadingPositionData(File);
        Assert.Equal(40, Shop.secretShop_showP);

        // A later login on the same day must keep the changed chance and not return to 40.
        Shop.SecretShop_ShowPercent(20);
        Shop.LoadingLocalPositionData();
        Assert.Equal(20, Shop.secretShop_showP);
    }
}
