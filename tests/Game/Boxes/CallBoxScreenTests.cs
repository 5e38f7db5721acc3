/*
 * Opens call boxes with keys by tapping through the menu, and checks the keys spent and the prizes
 * shown. Open prepares the account with the wanted number of hero keys, ten gear keys and plenty
 * of tokens. The server takes the keys at once, while the award tip waits for the lid's animation,
 * and several tests act in the gap between the two. Keys and GearKeys read the server's account,
 * and CurrencyMgr gives the client's count, which has to agree.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Boxes;

public sealed class CallBoxScreenTests
{
    private const int Key = (int)Enums.CurrencyType.CallKey_Hero;
    private const int GearKey = (int)Enums.CurrencyType.CallKey_Parts;
    private const int WeekCard = 8113;

    private static int Keys => SampleAccount.Look(turn => turn.Ledger.Held(Key));

    private static int GearKeys => SampleAccount.Look(turn => turn.Ledger.Held(GearKey));

    private static GameWorld Open(int keys)
    {
        var game = GameWorld.Menu(8, has: turn =>
        {
            Audit.Prepare(turn);
            turn.Ledger.Grant(Key, keys);
            turn.Ledger.Grant(GearKey, 10);
            turn.Ledger.Grant(PayInfo.Token, 100_000);
        });
        game.Tap("CallBoxButton");
        game.Live(0.3f);
        return game;
    }

    [Fact]
    public void Ten_keys_open_it_ten_times_and_nine_lead_to_the_shop()
    {
        using var game = Open(keys: 19);
        game.Tap("ten811");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award), 3);
        // Ten of the 19 keys are gone on both sides. With 9 left, the second tap must open the
        // shop and spend none.
        Assert.Equal((9, 9), (Keys, CurrencyMgr.Instance.GetTokensById(Key)));
        UIMgr.Instance.HideTip(UITipId.Award);
        game.Live(0.5f);

        game.Tap("ten811");
        game.Live(0.5f);

        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.CallBox));
        Assert.Equal(9, Keys);
    }

    [Fact]
    public void Whoever_opens_two_at_once_sees_what_was_in_both()
    {
        using var game = Open(keys: 11);
        game.Tap("ten811");
        game.Live(0.2f);
        // This box takes a gear key, so 11 hero keys are not the limit. The second tap comes while
        // the first lid still flies, and one tip must show all 10 + 1 prizes.
        game.Tap("one841");
        game.Live(3);

        Assert.Equal(11, UIMgr.Instance.Node.Find<AwardTip>()!.groupTrans.Children.Count);
    }

    [Fact]
    public void Whoever_leaves_while_the_lid_flies_sees_what_was_in_it()
    {
        using var game = Open(keys: 11);
        game.Tap("ten811");
        game.Live(0.2f);
        // Closing the dialog cuts the animation short, and the prize must be shown all the same.
        UIMgr.Instance.HideDlg(UIDlgId.CallBox);
        game.Live(0.5f);

        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.Award));
    }

    [Theory]
    [InlineData("one811")]
    [InlineData("ten841")]
    public void Without_a_server_nothing_is_opened_and_the_next_press_works(string button)
    {
        using var game = Open(keys: 1);
        var before = (Keys, GearKeys);
        Outage.Refuses(game, button);
        Assert.Equal(before, (Keys, GearKeys));
        // No lid may be left in motion after the refusal, since the same button is pressed again
        // next.
        Assert.DoesNotContain(UIMgr.Instance.Node.FindAll<BoxBurst>(), box => box.IsBusy);

        game.Tap(button);
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award), 3);

        Assert.NotEqual(before, (Keys, GearKeys));
    }

    [Fact]
    public void Who_closes_the_game_while_the_lid_flies_finds_his_prize_at_the_next_start()
    {
        using var game = Open(keys: 1);
        var audit = new Audit(game);
        game.Tap("one811");
        // Here the key is already spent on both sides but the prize is not yet shown. The audit is
        // closed at this very moment.
        game.Until(() => UIMgr.Instance.Node.FindAll<BoxBurst>().Any(box => box.IsBusy));
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.Award));
        Assert.Equal((0, 0), (Keys, CurrencyMgr.Instance.GetTokensById(Key)));
        audit.Close();
    }

    [Fact]
    public void A_card_pays_at_once_and_can_be_claimed_on_the_same_day()
    {
        using var game = Open(keys: 0);
        game.Tap("shop811");
        game.Live(0.5f);
        game.Tap("page1");
        game.Live(0.2f);
        game.Tap("card1");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.TokensBuy));
        WindowNodeControl.Instance!.NewCreateOrder(PayWith.Tokens);
        game.Until(() => CallShopDataMgr.Instance.GetPrivilegeData(WeekCard).isOpen);
        UIMgr.Instance.HideTip(UITipId.TokensBuy);
        game.Dismiss(UITipId.Award);
        // Two keys come with the purchase itself.
        Assert.Equal((2, 2), (Keys, CurrencyMgr.Instance.GetTokensById(Key)));

        game.Tap("claim1");
        game.Dismiss(UITipId.Award);

        // The daily claim adds a third key, although the card was bought on the same day.
        Assert.Equal((3, 3), (Keys, CurrencyMgr.Instance.GetTokensById(Key)));
    }
}
