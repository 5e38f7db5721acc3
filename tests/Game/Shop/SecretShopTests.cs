/*
 * Plays the secret shop inside a battle: buying, being refused, leaving early and topping up
 * diamonds. Meet starts a run, wounds the hero and opens the dialog; the tests then tap its
 * buttons and compare diamonds, remaining purchases and whether the fight runs. The dialog holds
 * game time at 0 until "back" is tapped, so a test that checks the fight has to leave the shop
 * first.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Battle;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Buying;

/// <summary>The merchant who stops a run after a boss, and what opens above him.</summary>
public sealed class SecretShopTests : IDisposable
{
    private readonly BattleWorld battle = new(3);

    private static UIMgr UI => UIMgr.Instance;

    private static int Diamonds => CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Diamond);

    public void Dispose() => battle.Dispose();

    private void Meet()
    {
        battle.Play(1);
        // With full health the meat in place 1 could not be bought.
        Player.Instance.m_Struct.curHp = 1;
        UI.ShowDlg(UIDlgId.SecretShop, 3);
        // The goods come by an answer of the server, so tapping has to wait until they are there.
        battle.Until(() => ShopDataMgr.Instance.GetSecrectShopItem(6) != null);
        battle.Live(1.5f);
    }

    [Fact]
    public void His_meat_heals_whoever_is_hurt_on_the_spot_and_the_run_goes_on()
    {
        Meet();
        var hero = Player.Instance;
        // At full health the tap must cost nothing and leave the one purchase open.
        hero.m_Struct.curHp = hero.m_Struct.GetTotalHp();
        battle.Tap("buy1");
        Assert.Equal((100, 1), (Diamonds, ShopDataMgr.Instance.GetSecrectShopItem(1)!.buyTimes));

        hero.m_Struct.curHp = 1;
        battle.Live(1);
        battle.Tap("buy1");
        battle.Dismiss(UITipId.Award);

        // The meat costs 20 of the 100 diamonds, heals completely and is then used up, while the
        // game still stands.
        Assert.Equal((1f, 80, 0), (hero.GetHpPercent(), Diamonds, ShopDataMgr.Instance.GetSecrectShopItem(1)!.buyTimes));
        Assert.Equal((0f, false), (GameTime.Scale, GameManager.Instance.IsPlaying));
        battle.Tap("back");
        battle.Live(0.5f);
        Assert.Equal((1f, true), (GameTime.Scale, GameManager.Instance.IsPlaying));
    }

    [Fact]
    public void Without_an_answer_nothing_is_paid_and_he_can_be_left()
    {
        Meet();
        LanguageMgr.Instance.SetLanguageById(Enums.LanguageType.English);
        Outage.Refuses(battle, "buy1");
        Assert.Equal((100, 1), (Diamonds, ShopDataMgr.Instance.GetSecrectShopItem(1)!.buyTimes));
        battle.Tap("back");
        battle.Live(0.5f);
        Assert.True(GameManager.Instance.IsPlaying);
    }

    [Fact]
    public void What_comes_after_he_was_left_is_shown_at_home_and_not_over_the_fight()
    {
        Meet();
        var line = new FlakyLine();
        // Every answer is held back, so the purchase is still open when the player leaves.
        line.HoldAll(battle);
        battle.Tap("buy1");
        battle.Live(0.1f);
        battle.Tap("back");
        line.Release();
        battle.Live(0.5f);
        // The late answer is booked, 100 - 20 = 80, but its award must wait until the run is left.
        Assert.Equal((80, false, true), (Diamonds, UI.IsShowByTip(UITipId.Award), GameManager.Instance.IsPlaying));
        RunGate.Instance!.Leave(PropTriggerType.Pause);
        battle.Until(() => UI.IsShowByTip(UITipId.Award));
    }

    [Fact]
    public void Who_runs_short_buys_diamonds_above_him_and_goes_on()
    {
        Meet();
        var price = ShopDataMgr.Instance.GetSecrectShopItem(3)!.payNum;
        battle.Tap("buy3");
        battle.Until(() => UI.IsShowByTip(UITipId.DiamondBuy));
        battle.Live(1);
        battle.Tap("pack102");
        battle.Pay();
        // The account's 100 diamonds and the 900 of a first pack 102.
        battle.Until(() => Diamonds == 1000);
        battle.Live(2);
        UI.HideTip(UITipId.DiamondBuy);
        battle.Live(0.5f);

        battle.Tap("buy3");
        battle.Dismiss(UITipId.Award);

        Assert.Equal((1000 - price, 1), (Diamonds, CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.SBoxKey)));
        // The server's ledger must agree with the client, or the purchase was merely displayed.
        Assert.Equal(1000 - price, SampleAccount.Look(turn => turn.Ledger.Held(1)));
    }
}
