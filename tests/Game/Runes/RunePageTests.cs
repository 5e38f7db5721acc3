/*
 * Drives the rune page and its merge, change and slot screens by taps and compares what the game
 * then holds with what the server has stored. Open grants the runes in the order given, so a test
 * can name a rune by its place in that list. Known and OnServer describe the same runes from the
 * two sides in the same form, which is why they can be compared directly. FlakyLine and Outage
 * stand between game and server where a test needs a late, lost or refused answer.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game;

public sealed class RunePageTests
{
    /// <summary>
    /// Adding 1 to an id gives the same rune one level higher: three of 710101 merge into 710102.
    /// TopBoomerang is at the upper end, and three of it do not merge.
    /// </summary>
    private const int Boomerang = 710101, Rocket = 710201, Thunder = 710301, Football = 712101, Blades = 720501, TopBoomerang = 710108;
    /// <summary>
    /// One above the limit, because a highest stage equal to the limit still leaves the runes
    /// locked, as the end of the first test shows.
    /// </summary>
    private const int Unlocked = GameParam.UnLockChapter_Rune + 1;

    private static RuneDataMgr Owned => RuneDataMgr.Instance;

    /// <summary>
    /// Id, row and slot in this order, as in OnServer. Slot 0 means that the rune is not worn.
    /// </summary>
    private static List<(int Id, int Row, int Slot)> Known => [.. Owned.GetRuneDic().Values.Select(rune => (rune.onlyId, rune.runeIndex, rune.positionId))];

    private static List<(int Id, int Row, int Slot)> OnServer => SampleAccount.Look(turn => turn.Of<Runes>().owned.ConvertAll(rune => (rune.id, rune.runeId, rune.slot)));

    [Fact]
    public void Runes_from_a_chest_call_to_their_page_before_it_is_opened()
    {
        using var game = GameWorld.Menu(Unlocked);
        var chest = ConfigAssetsMgr.Instance._stageRewardConfig.Rows.First(row => row.passAward.Exists(award => Tovik.Tables.Items.KindOf(award.itemId) == ItemKind.Rune));
        Assert.False(Owned.CheckRuneRedPoint());
        ServerSystem.GetChapterReward(chest.indexId).Ask();
        game.Until(Owned.CheckRuneRedPoint);
        Assert.Equal(OnServer, Known);
        // Puts the player back to the limit itself. He still owns the runes, but the red mark has
        // to go out.
        SampleAccount.Change(turn => turn.Of<Stages>().highest = GameParam.UnLockChapter_Rune);
        Assert.False(Owned.CheckRuneRedPoint());
    }

    [Fact]
    public void Of_equal_runes_the_worn_one_rises_in_its_slot_and_is_still_there_after_a_restart()
    {
        // The server is made outside both games, so the second one starts from what the first one
        // has stored.
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        using (var game = Open(server, (Boomerang, 0), (Boomerang, 2), (Boomerang, 0), (Rocket, 0), (TopBoomerang, 0)))
        {
            var power = PlayerDataMgr.Instance.GetPlayerPower();
            game.Press("merge");
            Assert.Equal([1, 2, 3, 5, 4], Listed<RuneComposeDlg>().Select(cell => cell.m_OnlyId));
            Assert.Empty(UIMgr.Instance.Node.Find<RuneComposeDlg>()!.Node.FindAll<UIEquipmentItem>());
            // Only 1 and 2 stay picked: 5 is refused as it cannot be merged further, and 4 because
            // it is a different rune from 1, which was picked before it.
            Pick<RuneComposeDlg>(game, 5, 1, 4, 2);
            Assert.Equal([1, 2], UIMgr.Instance.Node.Find<RuneComposeDlg>()!.Picked);
            Assert.False(game.Sees("mergePicked"));
            Pick<RuneComposeDlg>(game, 3);
            game.Press("mergePicked");
            Assert.True(UIMgr.Instance.IsShowByTip(UITipId.NormalCompose));
            // The merged rune was worn, so its rise has to show in the player's power at once.
            Assert.True(PlayerDataMgr.Instance.GetPlayerPower() > power);
            Assert.Equal(OnServer, Known);
        }
        // Rune 2 survives with its id and its slot because it was the worn one, while 1 and 3 are
        // used up.
        using (GameWorld.Menu(Unlocked, server: server))
            Assert.Equal([(2, Boomerang + 1, 2), (4, Rocket, 0), (5, TopBoomerang, 0)], Known);
    }

    [Fact]
    public void Three_taps_along_the_row_fill_the_bench()
    {
        using var game = Open(null, (Blades, 0), (Blades, 0), (Blades, 0), (Rocket, 0));
        game.Press("merge");
        for (var place = 0; place < 3; place++)
            game.Tap(Listed<RuneComposeDlg>().ElementAt(place).Node);
        Assert.True(game.Sees("mergePicked"));
    }

    /// <summary>
    /// Two copies are too few, and three of the top level have nothing to become. Nine merge twice
    /// over, to three and then to one, which is why a single rune is left.
    /// </summary>
    [Theory]
    [InlineData(Boomerang, 2, false)]
    [InlineData(TopBoomerang, 3, false)]
    [InlineData(Boomerang, 9, true)]
    public void Quick_merge_is_offered_exactly_when_it_merges_something(int row, int copies, bool merges)
    {
        using var game = Open(null, [.. Enumerable.Repeat((row, 0), copies)]);
        var line = new FlakyLine();
        game.Press("merge");
        Assert.Equal(!merges, UIMgr.Instance.Node.Find<RuneComposeDlg>()!.fastComposeImage.grey);
        game.Press("quickMerge");
        // A press that merges nothing must not reach the server either.
        Assert.Equal((merges, merges), (line.Heard(Op.RuneCompose_Fast).Count > 0, UIMgr.Instance.IsShowByTip(UITipId.ComposeOver)));
        Assert.Equal(merges ? 1 : copies, Known.Count);
        Assert.Equal(OnServer, Known);
    }

    [Fact]
    public void A_merge_is_booked_when_its_dialog_is_closed_before_the_answer()
    {
        using var game = Open(null, (Blades, 0), (Blades, 0), (Blades, 0));
        var line = new FlakyLine();
        game.Press("merge");
        // Held only once the dialog is open, so that the merge request is what waits while
        // everything is closed.
        line.HoldAll(game);
        game.Press("quickMerge");
        UIMgr.Instance.HideAllDlgAndTip();
        line.Release();
        Assert.Equal([(1, Blades + 1, 0)], Known);
        // The page behind has to show the one merged rune, and the late answer must not open a
        // dialog or tip again.
        Assert.Equal((1, false), (Listed<UIRunePanel>().Count, UIMgr.Instance.IsHaveDlgOrTip()));
    }

    [Fact]
    public void A_rune_goes_into_the_first_free_slot_of_its_type_unless_its_weapon_has_one_or_all_are_full()
    {
        // Slots 1 and 3 are taken. Rune 3 is turned down because its weapon already has rune 1,
        // rune 4 gets the gap at slot 2, and rune 5 then finds none left.
        using var game = Open(null, (Boomerang, 1), (Rocket, 3), (Boomerang + 1, 0), (Thunder, 0), (Football, 0));
        PutOn(3);
        Assert.Contains("A rune for this weapon is already set", game.Words);
        PutOn(4);
        // Looked at just 0.05 after the tap, while the slot that was filled is still drawn
        // enlarged.
        Assert.Equal([2], Slots().Where(slot => slot.m_RuneItem.Node.Scale.X > 1).Select(slot => slot.positionId));
        PutOn(5);
        Assert.Contains("No free slot left", game.Words);
        Assert.Equal([1, 3, 0, 2, 0], OnServer.Select(rune => rune.Slot));
        Assert.Equal(OnServer, Known);

        void PutOn(int onlyId)
        {
            // Closes what the last attempt left open, since it would lie over the list.
            UIMgr.Instance.HideAllDlgAndTip();
            game.Live(0.5f);
            Pick<UIRunePanel>(game, onlyId);
            game.Tap("putOn");
            game.Live(0.05f);
        }
    }

    [Fact]
    public void A_slot_lists_what_fits_it_and_its_rune_can_be_swapped_and_taken_off()
    {
        // Thunder alone can go into slot 3, because the spare Boomerang and Rocket belong to
        // weapons that are worn in slots 1 and 2. Blades is of the other type and marks slots 4 to
        // 6.
        using var game = Open(null, (Boomerang, 1), (Rocket, 2), (Boomerang + 2, 0), (Rocket + 1, 0), (Blades, 0), (Thunder, 0));
        Assert.Equal([3, 4, 5, 6], Slots().Where(slot => slot.redPointGo.On).Select(slot => slot.positionId));
        game.Press("runeSlot3");
        Assert.Equal([6], Listed<RuneChangeTip>().Select(cell => cell.m_OnlyId));
        game.Press("setRune");

        game.Press("runeSlot1");
        Assert.False(game.Sees("putOn"));
        game.Press("exchange");
        // Rune 3 is for the same weapon as the one it replaces, so it is allowed here. Rune 4 is
        // not, as its weapon is still worn in slot 2.
        Assert.Equal([3], Listed<RuneChangeTip>().Select(cell => cell.m_OnlyId));
        game.Press("swapRune");
        game.Press("runeSlot2");
        game.Press("takeOff");

        Assert.False(UIMgr.Instance.IsHaveDlgOrTip());
        // Rune 6 went into slot 3, rune 3 took slot 1 from rune 1, and rune 2 was taken off.
        Assert.Equal([0, 0, 1, 0, 0, 3], OnServer.Select(rune => rune.Slot));
        Assert.Equal(OnServer, Known);
        Assert.Contains(11009, Loadout.Owned(Enums.StageType.Normal).Entries);
    }

    [Fact]
    public void A_slow_line_neither_mixes_up_the_reports_nor_brings_an_old_list_back()
    {
        using var game = Open(null, (Boomerang, 2), (Boomerang + 1, 0));
        var line = new FlakyLine();
        line.HoldAll(game);
        // This list is asked for before the changes, so it may still show rune 1 in slot 2. It
        // must not undo them when it arrives.
        Loads.Instance.Fetch(Op.GetRuneData);
        game.Press("runeSlot2");
        game.Press("takeOff");
        Pick<UIRunePanel>(game, 2);
        game.Press("putOn");
        // Only the first report is out: slot 2 is now empty. The id is the slot here, as the rune
        // taken off was number 1. The report for putting on rune 2 waits until this one is
        // answered.
        Assert.Equal(["""{"id":2,"runeId":0}"""], line.Heard(Op.RuneWearUp));
        line.Release();
        Assert.Equal([(1, Boomerang, 0), (2, Boomerang + 1, 1)], Known);
        Assert.Equal(OnServer, Known);
    }

    [Fact]
    public void Without_a_server_no_rune_stays_on_or_is_merged()
    {
        using var game = Open(null, (Blades, 0), (Blades, 0), (Blades, 0));
        Pick<UIRunePanel>(game, 1);
        Outage.Refuses(game, "putOn");
        game.Press("merge");
        Outage.Refuses(game, "quickMerge");
        // Three zeros check both things at once: nothing is worn, and all three runes are still
        // there.
        Assert.Equal([0, 0, 0], Known.Select(rune => rune.Slot));
    }

    [Fact]
    public void After_a_lost_answer_he_sees_what_the_server_has_merged()
    {
        using var game = Open(null, (Blades, 0), (Blades, 0), (Blades, 0));
        game.Press("merge");
        // Here the merge is booked and only its answer goes missing, so the dialog has to end up
        // with the one rune that is left.
        Outage.Refuses(game, "quickMerge", losesAnswerOnly: true);
        Assert.Equal([1], Listed<RuneComposeDlg>().Select(cell => cell.m_OnlyId));
    }

    /// <summary>
    /// Rune 4 is missing from the expected lists because it is worn, and the page lists only what
    /// is not.
    /// </summary>
    [Theory]
    [InlineData(EquipmentOrder.Quality, 2, 3, 1)]
    [InlineData(EquipmentOrder.Kind, 3, 1, 2)]
    [InlineData(EquipmentOrder.Level, 2, 3, 1)]
    public void The_page_follows_the_order_of_the_equipment(int sortId, params int[] listed)
    {
        using var game = Open(null, (Rocket, 0), (Blades + 4, 0), (Thunder + 1, 0), (Boomerang, 1));
        EquipmentDataMgr.Instance.SetSortId(sortId);
        // The order was set behind the page's back, so the way over the other tab and back makes
        // it list its runes again.
        game.Press("EquipmentPageTab");
        game.Press("RunePageTab");
        Assert.Equal(listed, Listed<UIRunePanel>().Select(cell => cell.m_OnlyId));
    }

    /// <summary>The rune page of a player who has these runes. They count from 1.</summary>
    private static GameWorld Open(TestServer? server, params (int Row, int Slot)[] runes)
    {
        var game = GameWorld.Menu(Unlocked, UIMenuBar.MenuType.Equipment, server: server, has: turn =>
        {
            foreach (var (row, slot) in runes)
            {
                // Grant appends the new rune, so the slot has to be set on the last entry before
                // the next grant follows.
                turn.Ledger.Grant(row, 1);
                turn.Of<Runes>().owned[^1].slot = slot;
            }
        });
        game.Press("RunePageTab");
        return game;
    }

    private static List<UIRuneWearItem> Slots() => UIMgr.Instance.Node.Find<UIRunePanel>()!.wearList;

    /// <summary>
    /// Reads the cells at the moment of the call. The screen must have been opened before, or there
    /// is no node to search.
    /// </summary>
    private static List<UIRuneItem> Listed<TScreen>() where TScreen : Component => GearPage.Cells<UIRuneItem>(UIMgr.Instance.Node.Find<TScreen>()!.Node);

    private static void Pick<TScreen>(GameWorld game, params int[] ids) where TScreen : Component
    {
        foreach (var onlyId in ids)
        {
            // Single fails if the rune is not listed or is listed twice. The cells are looked up
            // again for each id, as a tap may have rebuilt them.
            game.Tap(Listed<TScreen>().Single(cell => cell.m_OnlyId == onlyId).Node);
            game.Live(0.7f);
        }
    }
}
