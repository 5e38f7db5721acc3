/*
 * Covers the page on which collected weapon forms are announced and their diamonds claimed. Most
 * tests enter through Open, which writes the collection into the account before the menu loads.
 * The first test instead plays a run with WinWithRedWeapon and starts a second game on the same
 * server and storage. Rewards are checked against the server's ledger, read by Held, and the
 * client's counter.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game;

public sealed class CollectionPageTests
{
    /// <summary>
    /// Diamonds is a currency id and Blades a skill id, so the two numbers belong to different
    /// tables.
    /// </summary>
    private const int Diamonds = 1, Blades = 5;

    private static UISkillCollectPage Page => UIMenuBar.Instance!.pageGroup.Node.Find<UISkillCollectPage>()!;

    [Fact]
    public void A_weapon_at_its_last_level_is_new_in_both_forms_after_a_restart_and_pays_three_times()
    {
        using var server = TestServer.InMemory(developer: true, ConfigAssetsMgr.BuiltIn);
        // Storage and server outlive the first game, which is what makes the second one a restart
        // of the same account.
        var storage = new Storage();
        WinWithRedWeapon(server, storage);

        using var game = GameWorld.Open(storage: storage, server: server);
        SampleMenu.Open(UIMenuBar.MenuType.Talent);
        game.Live(0.5f);
        // Opening the Talent menu alone must not announce the forms; that happens when the
        // collection tab is tapped.
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.NewSkillCollect));
        game.Tap("CollectionPageTab");
        Assert.Equal([1, 6], PlayerDataMgr.Instance.tobeSkillList.Where(form => form.id == Blades).Select(form => form.level).Order());
        game.Dismiss(UITipId.NewSkillCollect);

        var card = Page.Node.Find($"Weapon_{Blades}")!;
        // The reward for the whole weapon. The normal and the red form together pay as much again,
        // so all three come to twice this amount.
        var (before, whole) = (Held(), ConfigAssetsMgr.Instance._skillCollectConfig.OfSkill(Blades)!.rewardItemNum);
        foreach (var reward in (string[])["normal", "red", "whole"])
        {
            game.Tap(card.Find(reward)!);
            game.Dismiss(UITipId.Award);
        }
        Assert.Equal(before + 2 * whole, Held());
        // A second round, in reverse order, taps what has been claimed. It must pay nothing and
        // open no dialog or tip.
        foreach (var reward in (string[])["whole", "red", "normal"])
        {
            game.Tap(card.Find(reward)!);
            game.Live(1);
        }
        Assert.Equal((before + 2 * whole, Held()), (Held(), CurrencyMgr.Instance.GetTokensById(Diamonds)));
        Assert.False(UIMgr.Instance.IsHaveDlgOrTip());
    }

    [Fact]
    public void Forms_to_claim_come_first_then_finished_weapons_and_what_was_never_met_says_how()
    {
        using var game = Open(weapons =>
        {
            // Weapon 24 is entered first but has only its whole reward left, so weapon 3, with a
            // form to claim, must still be sorted ahead of it. Weapon 6 has no entry and comes
            // after both.
            weapons[24] = new() { normal = CollectState.Claimed, red = CollectState.Claimed, whole = CollectState.WholeReady };
            weapons[3] = new() { normal = CollectState.Met };
        });
        Assert.Equal(["Weapon_3", "Weapon_24", "Weapon_6"], Page.groupTrans.Children.Take(3).Select(card => card.Name));
        game.Tap(Page.Node.Find("Weapon_6")!.Find("normal")!);
        Assert.Equal(("???", "Pick it in any run."), (Page.desHintGo.nameText.text, Page.desHintGo.describeText.text));
    }

    [Fact]
    public void Without_the_server_the_reward_waits()
    {
        using var game = Open(weapons => weapons[3] = new() { normal = CollectState.Met });
        // The refused press must leave the form claimable: the next tap brings the award, and then
        // nothing is left to light the red point.
        Outage.Refuses(game, "normal");
        game.Tap("normal");
        game.Dismiss(UITipId.Award);
        Assert.False(PlayerDataMgr.Instance.IsCheckSkillCollectRedPoint());
    }

    /// <summary>It would lie over the counter itself, and over the player's name.</summary>
    [Fact]
    public void The_next_form_that_pops_open_while_diamonds_fly_brings_no_second_wallet()
    {
        using var game = Open(weapons => (weapons[3], weapons[5]) = (new() { normal = CollectState.Met }, new() { normal = CollectState.Met }));
        game.Tap(Page.Node.Find("Weapon_3")!.Find("normal")!);
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award));
        // Tapping on closes the award, and the loop ends as soon as the diamonds are in flight.
        game.Until(() => UIDynamicEffectMgr.Instance.AreIconsFlying, each: () => game.Tap(new System.Numerics.Vector2(0, -700)));
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Mask), each: () => game.Tap(Page.Node.Find("Weapon_5")!.Find("normal")!));
        // Checked at each step while the mask is up, since a wallet seen only for a moment would
        // be missed by one check at the end.
        game.Until(() => !UIMgr.Instance.IsShowByTip(UITipId.Mask), each: () => Assert.False(UIDynamicEffectMgr.Instance.Node.Find<WalletBar>()!.IsSeen));
    }

    private static int Held() => SampleAccount.Look(turn => turn.Ledger.Held(Diamonds));

    /// <summary>
    /// The game is disposed when the method returns, so the caller can open the next one on the
    /// same storage.
    /// </summary>
    private static void WinWithRedWeapon(TestServer server, Storage storage)
    {
        using var game = GameWorld.Open(storage: storage, server: server);
        game.Live(1);
        game.Tap("start");
        game.Until(() => GameManager.Instance.IsPlaying);
        // Takes the same weapon again and again until it is in its last form, which gives the
        // collection both its normal and its red form.
        while (!TovikOptionsMgr.Instance.IsInLastForm(Blades))
            TovikOptionsMgr.Instance.ChooseTovikOption(Blades);
        GameManager.Instance.GameOver();
        UIMgr.Instance.ShowDlg(UIDlgId.Result, true);
        game.Live(2);
    }

    /// <summary>
    /// Takes the dictionary of weapons by skill id. It is filled before the menu loads, so the page
    /// is built from it.
    /// </summary>
    private static GameWorld Open(Action<Dictionary<int, CollectedWeapon>> met)
    {
        var game = GameWorld.Menu(7, UIMenuBar.MenuType.Talent, turn => met(turn.Of<Tovik.Server.Collection>().weapons));
        game.Tap("CollectionPageTab");
        game.Live(0.3f);
        return game;
    }
}
