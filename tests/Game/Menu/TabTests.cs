/*
 * Checks the bar of tabs, the wallet above it and the counters to which rewards fly. Tests that
 * need a page add it to MenuScreens or remove it, and call Refresh so that the bar takes note
 * before anything is tapped. They then compare the page shown, the locks and the counters with
 * what is expected. The last one measures the memory that an idle menu allocates.
 */
using Tovik.Samples;
using static Tovik.Game.UIMenuBar;

namespace Tovik.Tests.Game.Menu;

public sealed class TabTests : MenuTest
{
    /// <summary>
    /// The stage still to be passed is named before a missing page is: equipment without a page at
    /// stage 1 asks for the stage, while the pets at stage 13, past their lock, are only coming
    /// soon.
    /// </summary>
    [Theory]
    [InlineData(1, MenuType.Shop, true, "Pass stage 1-1 to open this")]
    [InlineData(1, MenuType.Equipment, false, "Pass stage 1-1 to open this")]
    [InlineData(1, MenuType.Talent, true, "Locked")]
    [InlineData(12, MenuType.Pet, true, "Pass stage 4-3 to open this")]
    [InlineData(13, MenuType.Pet, false, "Coming soon")]
    public void A_tab_that_does_not_open_says_why(int stage, MenuType tab, bool hasPage, string why)
    {
        using var game = Bare(stage);
        NoviceGuideDataMgr.Instance.LoadingServerData("");
        if (hasPage)
            Bring(tab);
        else
            MenuScreens.Instance.Pages.Remove(tab);
        Refresh(game);
        game.Tap($"{tab}Tab");
        Assert.Contains(why, game.Words);
        Assert.Equal(MenuType.Level, Bar.Shown);
        Assert.True(Tab(tab).lockGo.On);
    }

    [Theory]
    [InlineData(MenuType.Talent, "talentGo")]
    [InlineData(MenuType.Pet, "petPieceGo")]
    [InlineData(MenuType.Equipment, "powerGo")]
    public void The_chosen_tab_is_wider_and_brings_its_counter(MenuType tab, string counter)
    {
        using var game = Bare(13);
        Bring(tab);
        Refresh(game);
        game.Tap($"{tab}Tab");
        game.Live(0.4f);
        Assert.Equal((tab, false), (Bar.curMenuType, Tab(tab).lockGo.On));
        Assert.Equal(1.5f, Tab(tab).Node.Area!.Extent.X / Tab(MenuType.Level).Node.Area!.Extent.X, 0.01f);
        // Exactly one of the three counters may be active, the one that belongs to the chosen tab.
        Assert.Equal([counter], ((string[])["powerGo", "petPieceGo", "talentGo"]).Where(name => Bar.Node.Find("top")!.Find(name)!.Active));
    }

    [Fact]
    public void The_wallet_leads_to_the_shop_only_once_there_is_one()
    {
        using var game = Bare(2);
        var wanted = new List<int>();
        EventManager.Instance.OnGoToShopPanelEvent += wanted.Add;
        MenuScreens.Instance.Pages.Remove(MenuType.Shop);
        Refresh(game);
        game.Tap("goldGo");
        Assert.False(game.Sees("shopSigns"));

        Bring(MenuType.Shop);
        Refresh(game);
        game.Tap("diamondGo");
        // Later, the shop's other end would have been seen.
        Assert.Equal([1], wanted);
        game.Live(0.2f);
        // The wallet shows the shop without making it the current tab, so the two properties
        // differ here.
        Assert.Equal((MenuType.Shop, MenuType.Level), (Bar.Shown, Bar.curMenuType));
    }

    [Fact]
    public void Rewards_fly_to_the_menus_counters_and_the_overlay_lends_its_own_only_over_a_dialog()
    {
        using var game = Bare(2);
        var lent = UIDynamicEffectMgr.Instance.Node.Find<WalletBar>()!.Get<Group>()!;
        UIDynamicEffectMgr.Instance.CreateCurrencyEffect(2, Bar.Node);
        // Checked throughout the flight, as even a brief glimpse of the overlay's wallet would be
        // wrong.
        game.Live(2, () => Assert.Equal(0, lent.alpha));

        UI.ShowTip(UITipId.FiveStarScore);
        UIDynamicEffectMgr.Instance.CreateCurrencyEffect(2, Bar.Node);
        game.Live(0.5f);
        Assert.Equal(1, lent.alpha);
    }

    /// <summary>
    /// The menu has counted to 100 + 300 = 400 before the tip opens. The overlay's counter must
    /// start from there and reach 450 only when the last 50 have landed.
    /// </summary>
    [Fact]
    public void The_wallet_over_a_dialog_begins_at_what_the_menu_has_counted()
    {
        using var game = Bare(2);
        string? Lent() => UIDynamicEffectMgr.Instance.Node.FindAll<UICurrencyShow>().Single(counter => counter.type == Enums.CurrencyType.Gold).numText.text;
        CurrencyMgr.Instance.SetTokensById(2, 100);
        CurrencyMgr.Instance.AddTokens(2, 300, "TestPanel");
        game.Live(2);

        UI.ShowTip(UITipId.FiveStarScore);
        CurrencyMgr.Instance.AddTokens(2, 50, "TestPanel");
        UIDynamicEffectMgr.Instance.CreateCurrencyEffect(2, Bar.Node);
        game.Live(0.3f);
        Assert.Equal("400", Lent());
        game.Live(2);
        Assert.Equal("450", Lent());
    }

    [Fact]
    public void A_menu_at_rest_makes_no_garbage()
    {
        using var game = Bare(30);
        SampleMenu.Force(_ => true);
        PowMgr.Instance.expendPow(5, "Test");
        // Lets movements from the opening come to rest, so that only the idle frames are measured.
        game.Live(3);
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 90; i++)
                game.World.Tick(GameWorld.Frame);
        }));
    }

    /// <summary>
    /// Single also fails the test if a type has no tab or two.
    /// </summary>
    private static UIMenuItem Tab(MenuType type) => Bar.Node.FindAll<UIMenuItem>().Single(item => item.m_Type == type);
}
