/*
 * Plays the trial of weapons against a sample account: the ring of cards, the video that lends a
 * weapon for a run, the cheaper offer afterwards and the purchase at either price. ShowRing puts
 * the ring on the level page, and Pay takes a card from its button to the finished payment.
 * Results are read on both sides, from the game's managers and through SampleAccount. The managers
 * are reached through static instances, so one GameWorld has to be disposed before the next one
 * opens.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Gear;

public sealed class TrialTests
{
    private const int Sickle = 1010604, Trident = 1010704, Bow = 1010401;

    /// <summary>
    /// Looked up anew on each use, so after a second login it gives that login's record and not an
    /// older one.
    /// </summary>
    private static TryEquipmentRecord Record => PlayerDataMgr.Instance.tryRecord;

    [Fact]
    public void The_ring_shows_each_weapon_twice_and_only_the_card_in_the_middle_sells()
    {
        using var game = GameWorld.Menu(12);
        var ring = ShowRing(game);
        // Four offers fill eight places, which is why a weapon's state has to be checked on two
        // cards.
        Assert.Equal(8, ring.itemList.Count);
        List<int> selected = [ring.curSelectId];
        for (var turn = 0; turn < 5; turn++)
        {
            game.Tap("right");
            game.Live(0.6f);
            selected.Add(ring.curSelectId);
        }
        // The start and five turns give six ids; after 4 the ring comes round to 1 again.
        Assert.Equal([1, 2, 3, 4, 1, 2], selected);

        // The selection now stands at 2, which is itemList[1]. Its neighbour itemList[2] must
        // ignore the press, so no payment may come up.
        game.Tap(ring.itemList[2].Card.buyButton.Node);
        game.Live(1);
        Assert.False(game.Sees("pay"));
        Pay(game, ring.itemList[1].Card);
        Assert.Equal([Trident], SampleAccount.Look(turn => turn.Of<Trial>().bought));
        // Both cards of the Trident have to show the purchase, not only the one that was tapped.
        Assert.Equal([Trident, Trident], ring.itemList.Where(item => item.Card.purchasedGo.On).Select(item => item.Card.Offer.equipId));
        Assert.Equal((9.99f, true), (AppData.Instance.payAddUp, ring.tryBtnGo.Get<Image>()!.grey));
    }

    [Fact]
    public void After_the_video_the_weapon_replaces_the_worn_one_for_one_run_and_is_then_offered()
    {
        // The server outlives the first world, so the second login at the end can only know the
        // trial from the account.
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        using (var game = GameWorld.Menu(server: server, has: turn => turn.Of<Equipment>().pieces.Add(new() { id = 900, equipmentId = Bow, isWorn = true })))
        {
            // The worn weapon is noted before the trial, to prove that it is missing during the
            // run and back after it.
            var (own, ring) = (TovikOptionsMgr.CarriedWeapon(), ShowRing(game));
            game.Tap("try");
            game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.TryEquipment));
            var card = ring.itemList[0].Card;
            // Once the video has been seen, the Sickle costs 4.99 with the normal 9.99 beside it.
            // The Trident has had no video and shows 9.99 alone.
            Assert.Equal(("$ 4.99", "$ 9.99", true), ($"{card.priceText}", $"{card.normalText}", card.normalText.Node.On));
            Assert.Equal(("$ 9.99", false), ($"{ring.itemList[1].Card.priceText}", ring.itemList[1].Card.normalText.Node.On));
            ring.Node.Destroy();
            SampleMenu.Open();
            game.Live(1);

            game.Through("start");
            // A weapon counts as carried when its skill has a number above 0, so the config's
            // skill id stands for the Sickle here.
            game.Until(() => TovikOptionsMgr.Instance.GetSkillNumByType(ConfigAssetsMgr.Instance._equipmentConfig[Sickle].tovikSkillId) > 0);
            Assert.Equal(0, TovikOptionsMgr.Instance.GetSkillNumByType(own));
            UIMgr.Instance.HideAllDlgAndTip();
            // The result is opened by hand, which ends the run without playing it through.
            UIMgr.Instance.ShowDlg(UIDlgId.Result, false);
            game.Live(2);
            // The news of a weapon never met before would come first.
            PlayerDataMgr.Instance.tobeSkillList.Clear();
            game.Through("return");
            game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.TryEquipmentBuy));
            Assert.Equal(own, TovikOptionsMgr.CarriedWeapon());
        }
        using (GameWorld.Menu(server: server))
            Assert.Equal((Sickle, TryEquipmentRecord.Used), (Record.equipmentId, Record.state));
    }

    [Fact]
    public void The_offer_after_the_run_sells_at_the_lower_price_and_only_once()
    {
        // The account already holds the Sickle as its trial weapon, so the offer needs neither
        // video nor run.
        using var game = GameWorld.Menu(12, has: turn => turn.Of<Trial>().weapon = Sickle);
        Offer();
        Pay(game, game.World.Scene.Components().OfType<TryEquipmentBuyTip>().Single().card);
        Assert.Equal((4.99f, false), (AppData.Instance.payAddUp, UIMgr.Instance.IsShowByTip(UITipId.TryEquipmentBuy)));
        Assert.Contains(EquipmentDataMgr.Instance.Pieces, piece => piece.equipmentIndex == Sickle);
        // The second offer is asked for in the same way, but the weapon is now owned and the tip
        // must not stay open.
        Offer();
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.TryEquipmentBuy));

        void Offer()
        {
            UIMgr.Instance.ShowTip(UITipId.TryEquipmentBuy, Sickle);
            game.Live(1);
        }
    }

    [Fact]
    public void A_video_whose_request_failed_is_not_shown_again()
    {
        using var game = GameWorld.Menu(12);
        ShowRing(game);
        Outage.Refuses(game, "try");
        // The failed request must leave no trial behind: the record's id is still 0.
        Assert.Equal(0, Record.equipmentId);
        game.Tap("try");
        // Only half a second passes after the second press, and by then the trial must already be
        // running.
        game.Live(0.5f);
        Assert.Equal(Sickle, PlayerDataMgr.Instance.GetTryId());
    }

    [Fact]
    public void A_weapon_that_comes_with_a_repaired_order_counts_as_bought_at_once()
    {
        using var game = GameWorld.Menu(12);
        var payId = ConfigAssetsMgr.Instance._TryEpqtConfig.GetInfoByEquipment(Trident)!.payId_normal;
        // The order arrives without any card or tap. Its pay id is all that leads back to the
        // Trident.
        SocketClientControl.Instance.Deliver(new("late", [], payId));
        Assert.Equal([Trident], Record.buyList);
    }

    [Fact]
    public void The_weapon_tells_about_itself_in_the_summary_and_above_the_offer()
    {
        // The trial weapon is set before the menu opens, because the role summary has to contain
        // its tryItem cell.
        using var game = GameWorld.Menu(12, UIMenuBar.MenuType.Equipment, turn => turn.Of<Trial>().weapon = Sickle);
        LookAt(UIRolePanel.Instance!.Node.Find<UIRoleGroup>()!.tryItem!.Node);
        UIMgr.Instance.ShowTip(UITipId.TryEquipmentBuy, Sickle);
        game.Live(1);
        LookAt(UIMgr.Instance.Node.Find<TryEquipmentBuyTip>()!.card.awardItem.Node);
        // Back has closed only the weapon's description; the offer beneath it must still be open.
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.TryEquipmentBuy));

        void LookAt(Node cell)
        {
            game.Tap(cell);
            game.Live(1);
            Assert.True(UIMgr.Instance.IsShowByTip(UITipId.ShowEquipment));
            game.World.Input.Command = Command.Back;
            game.Live(1);
            Assert.False(UIMgr.Instance.IsShowByTip(UITipId.ShowEquipment));
        }
    }

    private static UITryEquipmentGroup ShowRing(GameWorld game)
    {
        // The ring needs a moment of game time after it is made, before its cards are read or
        // tapped.
        var ring = Library.Template("TrialRing").Make(UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Level)!);
        game.Live(0.2f);
        return ring.Get<UITryEquipmentGroup>()!;
    }

    private static void Pay(GameWorld game, UITrialCard card)
    {
        game.Tap(card.buyButton.Node);
        game.Pay();
        // The purchase gets two seconds to arrive, so callers can check its results at once.
        game.Live(2);
    }
}
