/*
 * Plays the hero page by tapping nodes by name and compares what can be seen with what the account
 * holds. A test opens its world first, with the items it needs already granted, and then presses
 * its way to a button; Press lets 0.8 seconds pass after a tap, so the asserts meet a screen at
 * rest. Account, Panel and Figures read singletons and therefore mean the world that is running. A
 * FlakyLine made after the opening counts, holds, cuts or blocks what goes to the server from then
 * on, which is how late and missing answers are played.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;
using static Tovik.Tests.Game.Heroes.HeroPageWorld;

namespace Tovik.Tests.Game.Heroes;

public sealed class HeroPanelTests
{
    [Fact]
    public void One_crest_short_sends_nothing_and_with_all_he_is_presented()
    {
        // Hero 403 costs 30 crests, so 29 leaves exactly one missing: the count turns red, the
        // hint says 1 more, and the tap must be stopped before a request goes out.
        using var game = Open((MossCrest, 29));
        var line = new FlakyLine();
        game.Press("Hero403", "unlockedBtnGo");
        Assert.Equal("<color=red>29</color>/30", Panel.heroPage.price.numText.text);
        Assert.False(game.Sees("unlockedRedPointGo"));
        Assert.Contains(game.Words, word => word.EndsWith(": 1 more needed"));
        Assert.Equal(0, line.Count);

        // 29 + 1 = 30 meets the price exactly, and the whole price is taken, so 0 crests are left
        // at the end.
        SampleAccount.Give((MossCrest, 1));
        game.Press("EquipmentPageTab", "HeroPageTab", "Hero403");
        Assert.True(game.Sees("unlockedRedPointGo"));
        game.Press("unlockedBtnGo");

        Assert.Contains("New Hero!", game.Words);
        Assert.Equal((1, 0), (Account.GetHeroData(Moss).gradeLevel, Account.GetPieceNum(MossCrest)));
    }

    [Fact]
    public void A_new_hero_is_used_and_dressed_at_once_and_fights_so_after_a_restart()
    {
        // The server is declared outside the first game and handed to the second, so it outlives
        // the restart and can carry the choice of hero and skin across.
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        using (var game = Open(server, (MossCrest, 30), (30302, 50)))
        {
            game.Press("Hero403", "unlockedBtnGo");
            game.Dismiss(UITipId.Award);
            // useBtnGo appears twice on this way: first it puts the hero to use, then, on the
            // skins tab, it puts on the skin just unlocked.
            game.Press("useBtnGo", "skinsTab", "Skin40302", "unlockSkin", "useBtnGo", "close");
            Assert.Equal(["Skin_40302"], Figures(UIRolePanel.Instance!.Node));
        }

        using var again = GameWorld.Menu(7, UIMenuBar.MenuType.Equipment, server: server);
        Assert.Equal(["Skin_40302"], Figures(UIRolePanel.Instance!.Node));
        again.Press("LevelTab");
        again.Through("start");
        Assert.Equal(["Skin_40302"], Figures(Player.Instance!.Node));
    }

    [Fact]
    public void Owned_heroes_come_first_and_then_the_better_ones()
    {
        // Granting Moss makes two owned heroes, as Kael is there without a grant. Moss is the
        // better one and so comes before Kael, although Kael is in use; the five locked heroes
        // follow in their own order.
        using var game = Open((Moss, 1));

        Assert.Equal(
            ["Hero403", "Hero401", "Hero406", "Hero407", "Hero402", "Hero405", "Hero404"],
            Panel.groupTrans.Children.Where(cell => cell.On).Select(cell => cell.Name));
    }

    [Fact]
    public void A_refused_change_leaves_the_hero_in_use()
    {
        using var game = Open((Moss, 1));
        game.Press("Hero403");
        // Takes the hero away on the server only, while the page still offers him. The request
        // therefore goes out and is refused, and the client must not have switched ahead of the
        // answer.
        SampleAccount.Look(turn => turn.Of<Tovik.Server.Heroes>().owned.Remove(Moss));

        game.Press("useBtnGo");

        game.Expect($"{(int)Code.ConditionNotMet}");
        Assert.Equal(Kael, Account.curHeroId);
    }

    [Fact]
    public void A_late_answer_unlocks_the_hero_that_was_asked_for_also_on_another_page()
    {
        using var game = Open((MossCrest, 30));
        var line = new FlakyLine();
        game.Press("Hero403");
        // From here answers wait until Release, so the unlocking of Moss is still open when Merla
        // is picked and the page is left. An answer applied to the current selection would unlock
        // Merla.
        line.HoldAll(game);
        game.Press("unlockedBtnGo", "Hero402", "EquipmentPageTab");

        line.Release();

        Assert.Equal((true, false, 0), (Account.IsHeroSkinUnLocked(Moss), Account.IsHeroSkinUnLocked(Merla), Account.GetPieceNum(MossCrest)));
    }

    [Fact]
    public void The_list_of_heroes_does_not_throw_back_who_has_picked_meanwhile()
    {
        using var game = Open();
        var line = new FlakyLine();
        // The page has been shown once and is left before the line is held. Its cells can thus be
        // tapped while the answer to the second visit is pending, and that answer then arrives
        // after the pick.
        game.Press("EquipmentPageTab");
        line.HoldAll(game);
        game.Press("HeroPageTab", "Hero402", "skinsTab", "Skin40202");

        line.Release();

        Assert.True(game.Sees("Skin40202"));
        Assert.Equal(["Skin_40202"], Figures(Panel.Node));
    }

    [Fact]
    public void A_locked_hero_owns_a_skin_but_is_not_offered_to_wear_it()
    {
        // Skin 40302 belongs to hero 403, who is not granted here.
        using var game = Open((40302, 1));

        game.Press("Hero403", "skinsTab", "Skin40302");

        Assert.False(game.Sees("useBtnGo") || game.Sees("unlockSkin"));
    }

    [Fact]
    public void Red_dots_lead_to_a_new_skin_and_go_out_when_it_was_seen()
    {
        using var game = Open((40102, 1));
        bool Lit(string name) => UIRolePanel.Instance!.Node.Find(name)!.Find("redPointGo")!.On;
        string[] way = ["HeroPageTab", "Hero401", "skinsTab", "Skin40102"];
        // The grant alone lights nothing. Only AddNewHeroOrSkin marks the skin as new, and then
        // the dot shows on every step from the tab down to the skin.
        Assert.DoesNotContain(way, Lit);

        Account.AddNewHeroOrSkin(40102);
        game.Live(0.1f);
        Assert.All(way, name => Assert.True(Lit(name), name));
        Assert.True(Markers.Instance.IsLit(Marker.Equipment));

        game.Press("skinsTab", "Skin40102");
        Assert.DoesNotContain(way, Lit);
    }

    /// <summary>
    /// The last word of a way is the button that needs the server; the words before it only lead
    /// there.
    /// </summary>
    [Theory]
    [InlineData("Hero402 useBtnGo")]
    [InlineData("Hero403 unlockedBtnGo")]
    [InlineData("skinsTab Skin40102 useBtnGo")]
    [InlineData("skinsTab Skin40103 unlockSkin")]
    [InlineData("strengthenBtnGo levelUpBtnGo")]
    [InlineData("strengthenBtnGo gradeTab gradeUpBtnGo")]
    public void Without_the_server_a_button_says_so_and_works_once_it_is_back(string way)
    {
        using var game = Open((Merla, 1), (40102, 1), (30103, 40), (KaelCrest, 20), (MossCrest, 30), (Dust, 60));
        // Holds one value for each kind of change the ways make: hero in use, grade, level, skin
        // worn and number of skins. Written as text, two states compare by content.
        static string Known() => Wire.Write(new { Account.curHeroId, heroes = new[] { Kael, Moss }.Select(Account.GetHeroData).Select(hero => $"{hero.gradeLevel} {hero.level} {hero.skinId} {hero.skinList.Count}") });
        var (before, taps) = (Known(), way.Split(' '));
        var line = new FlakyLine { IsCut = true };

        game.Press(taps);
        Assert.Contains(LanguageMgr.GetMessageByTextId(9010046), game.Words);
        Assert.Equal(before, Known());

        line.IsCut = false;
        Outage.Settle(game);
        // Only the last tap is repeated, because the failed attempt must leave the player where
        // the button is.
        game.Press(taps[^1]);
        Assert.NotEqual(before, Known());
    }

    [Fact]
    public void Shards_enough_for_a_skin_light_the_tab_until_it_is_unlocked()
    {
        // The skin takes 40 shards, so 39 and 39 + 1 stand on either side of the limit.
        using var game = Open((30103, 39));
        Assert.False(Account.IsLevelUpOrUnlockedRedPoint());
        SampleAccount.Give((30103, 1));
        Assert.True(Account.IsLevelUpOrUnlockedRedPoint());
        game.Press("skinsTab", "Skin40103", "unlockSkin");
        Assert.False(Account.IsLevelUpOrUnlockedRedPoint());
    }

    [Fact]
    public void Without_the_list_of_heroes_the_page_says_so_and_asks_again()
    {
        using var game = GameWorld.Menu(7, UIMenuBar.MenuType.Equipment);
        Mirror.Drop();
        // The hero tab is still locked at stage 6, so the chapter has to be 7 after the drop for
        // the tap to reach the page.
        Account.curChapterId = 7;
        // Blocks a single operation, so only the list of heroes fails while other requests still
        // pass.
        var line = new FlakyLine { Blocks = Op.GetHeroSkinData };
        game.Press("HeroPageTab");
        game.Expect(FlakyLine.Down);
        Assert.False(game.Sees("Hero401"));

        line.Blocks = null;
        game.Press("retry");
        Assert.Equal((true, false), (game.Sees("strengthenBtnGo"), game.Sees("retry")));
    }
}
