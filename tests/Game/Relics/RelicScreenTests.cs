/*
 * Drives the relic page by taps and compares it with the client's data and the server's account. A
 * test opens the menu with some items granted, presses buttons by name and lets each answer arrive
 * before the next. Several tests take the server away, delay it or lose its answer, to show that
 * the page ends up with what the server holds. Back, Press and Reopen act as the player would, so
 * a button that is covered or missing makes a test fail.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests.Game;

public sealed class RelicScreenTests
{
    private const int Sun = 81101, Roar = 81104, Buckler = RelicId.Buckler;
    private const int RoarShards = 82104, BucklerShards = 82221, Arcana = 18;

    private static AltarDataMgr Altar => AltarDataMgr.Instance;

    private static UIRelicsPanel Page => UIRolePanel.Instance!.Node.Find<UIRelicsPanel>()!;

    [Fact]
    public void The_chest_of_stage_24_fills_a_slot_and_raises_the_altar_twice()
    {
        using var game = Open();
        // The chest is claimed behind the client's back, directly on the server, so the page has
        // to be opened again before its markers can show it.
        SampleAccount.Server.Realm.Visit(SampleAccount.Name).Ask(Op.GetChapterReward, new { index = ConfigAssetsMgr.Instance._stageRewardConfig.GetInfoList(24).Single().indexId });
        SampleAccount.Change(_ => { });
        Reopen(game);
        Assert.True(Page.altarRedPointGo.On && Page.slotList[0].redPointGo.On);

        Press(game, "Slot_101");
        Assert.Equal((true, false), (game.Sees("putOn"), game.Sees("swap")));
        // Puts the relic on, then opens the altar's dialog and raises it twice, from level 1 to 3.
        Press(game, "putOn", "altar", "raiseAltar", "raiseAltar");
        Assert.Equal((Roar, 3), (Page.slotList[0].RelicsId, SampleAccount.Look(turn => turn.Of<Tovik.Server.Relics>().altarLevel)));
        Assert.Contains("26 <color=#8ce452>+8</color>", game.Words);
        // The slot is filled and the Arcana left do not pay for another level, so both markers are
        // out.
        Assert.False(Page.altarRedPointGo.On || Page.slotList[0].redPointGo.On);

        Press(game, "raiseAltar");
        // One more press asks for too much and brings up what is lacking instead of raising the
        // altar.
        Assert.Contains(game.Words, word => word.StartsWith("Lesser Arcana: "));
    }

    [Fact]
    public void A_passive_relic_shows_the_numbers_of_its_level_everywhere_and_all_is_kept()
    {
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        // The relic starts at level 1 and is raised twice, so the texts must carry the numbers of
        // level 3.
        var third = ConfigAssetsMgr.BuiltIn._RelicsConfig.GetInfo(Buckler, 3)!;
        object before;
        using (var game = Open(turn => Give(turn, (Buckler, 1), (BucklerShards, 100), (Arcana, 7)), server))
        {
            var skill = $"Blocks {third.skillParams[0]} shots in every battle.";
            Press(game, "altar", "raiseAltar");
            Back(game);
            Press(game, "Slot_201", "info", "raise", "raise");
            Assert.False(game.Sees("wear"));
            // The text is on screen twice while the relic's details are open, and once when the
            // page alone is left.
            Assert.Equal(2, game.Words.Count(skill.Equals));
            Back(game);
            Press(game, "putOn");
            Assert.False(UIMgr.Instance.IsHaveDlgOrTip());
            Assert.Single(game.Words, skill.Equals);
            // Taken before the first game closes; the second one has this server as its only
            // source.
            before = State();
        }
        using var again = Open(server: server);
        Assert.Equal(before, State());
        Assert.Equal((3, Buckler), (Altar.GetRelicsRecord(Buckler).lv, Page.slotList[3].RelicsId));

        // A tuple compares by its values, so the states of two separate games can be set side by
        // side.
        static object State() => (Altar.altarLv, Held(BucklerShards), Held(Arcana), Page.passiveShowList[0].text);
    }

    [Theory]
    [InlineData(19, false)]
    [InlineData(20, true)]
    public void A_relic_with_enough_shards_trembles_and_a_tap_unlocks_it(int shards, bool unlocks)
    {
        using var game = Open(turn => Give(turn, (RoarShards, shards)));
        // The cell trembles from 20 shards on, which is the price of unlocking.
        Assert.Equal(unlocks, Cell(Roar).loadImage.Get<Animator>()!.IsPlaying);
        Press(game, $"Relic_{Roar}");
        // With 20 the tap unlocks at once and shows the award. With 19 it opens the details, where
        // the unlock button is still waiting.
        Assert.Equal((unlocks, unlocks, !unlocks), (Altar.GetRelicsRecord(Roar).isUnlocked, UIMgr.Instance.IsShowByTip(UITipId.Award), game.Sees("unlock")));
        Assert.Equal(unlocks ? ("Lv.1", 0) : ("19/20", 19), (Cell(Roar).levelText.text, Held(RoarShards)));
    }

    [Fact]
    public void The_list_opens_at_the_passive_relics_when_only_they_have_something_to_do()
    {
        using var game = Open(turn => Give(turn, (BucklerShards, 20)));
        // No tab is pressed first, so the tap can reach the cell only if the passive list is the
        // one in view.
        Press(game, $"Relic_{Buckler}");
        Assert.True(Altar.GetRelicsRecord(Buckler).isUnlocked);
    }

    [Fact]
    public void Unlocked_in_its_tip_a_relic_can_be_put_on_at_once_and_taken_off_again()
    {
        using var game = Open(turn => Give(turn, (RoarShards, 20)));
        RelicsShowTip.Open(Roar, RelicView.List);
        game.Live(1);
        Press(game, "unlock");
        // The award lies over the relic's tip and would take the next tap.
        game.Dismiss(UITipId.Award);
        Press(game, "wear");
        Assert.Equal(Roar, Page.slotList[0].RelicsId);
        Press(game, $"Relic_{Roar}", "takeOff");
        Assert.Equal(0, Page.slotList[0].RelicsId);

        RelicsShowTip.Open(Roar, RelicView.Reward);
        // The award is shown after the relic's tip, yet the tip must stay on top of it. In this
        // view it offers no buttons.
        UIMgr.Instance.ShowTip(UITipId.Award, new List<PropItem> { new() { itemId = Roar, number = 1 } });
        game.Live(1);
        Assert.NotNull(game.World.Pointer.Top(default)!.Node.Up<RelicsShowTip>());
        Assert.DoesNotContain(["wear", "takeOff", "raise", "unlock"], game.Sees);
    }

    [Fact]
    public void A_taken_slot_offers_to_swap_for_what_fits_and_a_closed_one_says_when_it_opens()
    {
        using var game = Open(turn => Give(turn, (Sun, 1), (Roar, 1), (Buckler, 1)));
        Assert.Equal([Sun, Roar], Page.groupTrans_Active.Children.Take(2).Select(cell => cell.Get<UIRelicsItem>()!.RelicsId));
        Press(game, "Slot_102");
        // At the altar's first level the second active slot is closed, and a tap says when it
        // opens.
        Assert.Contains("Opens at Lv-6", game.Words);
        Press(game, "Slot_101", "putOn", "Slot_101");
        // With the Sun in the slot there is nothing to put on, only to swap, and a passive relic
        // is not among the choices for an active slot.
        Assert.Equal((false, false), (game.Sees("putOn"), game.Sees($"Choice_{Buckler}")));
        Press(game, "swap");
        // Swapping takes the Sun off and puts Roar in its place.
        Assert.Equal((0, 101), (Altar.GetRelicsRecord(Sun).slotId, Altar.GetRelicsRecord(Roar).slotId));
    }

    [Fact]
    public void An_answer_that_comes_after_the_dialog_was_closed_still_counts()
    {
        using var game = Open(turn => Give(turn, (Arcana, 6)));
        // Set up once the page is open, it holds requests back until the test answers them.
        var server = new ScriptedServer();
        // Without this the game would wait for the answer, and the dialog could not be closed
        // before it.
        game.WaitsForAnswers = false;
        Press(game, "altar", "raiseAltar");
        Back(game);
        // The answer names the 6 Arcana charged. With the dialog gone, level and wallet must still
        // take it in.
        server.Requests.Single().Answer((int)Op.AltarLevelUp, """{"items":[{"id":18,"num":6}]}""");
        game.Live(1);
        Assert.Equal(("Lv.2", 0), (Page.altarLvText.text, Held(Arcana)));
    }

    [Theory]
    [InlineData("altar", "raiseAltar")]
    [InlineData("Slot_101", "putOn")]
    [InlineData("Relic_81104", "raise")]
    [InlineData("Relic_81104", "wear")]
    public void Without_the_server_nothing_changes_and_the_button_works_once_it_is_back(string opener, string button)
    {
        using var game = Open(turn => Give(turn, (Roar, 1), (RoarShards, 10), (Arcana, 6)));
        var before = State();
        Press(game, opener);
        // Presses the button while the server cannot be reached; the same button must then work
        // without the page being opened again.
        Outage.Refuses(game, button);
        Assert.Equal(before, State());
        Press(game, button);
        Assert.NotEqual(before, State());

        // Holds a value for each of the four buttons that changes when it succeeds.
        static object State() => (Altar.altarLv, Altar.GetRelicsRecord(Roar).lv, Altar.GetRelicsRecord(Roar).slotId, Held(RoarShards), Held(Arcana));
    }

    [Fact]
    public void When_only_the_answer_was_lost_the_list_brings_the_truth()
    {
        using var game = Open(turn => Give(turn, (Roar, 1)));
        Press(game, "Slot_101");
        // The server carries the request out and just its answer is lost, so the client has to
        // fetch the list to learn that the relic is worn.
        Outage.Refuses(game, "putOn", losesAnswerOnly: true);
        Assert.Equal(Roar, Page.slotList[0].RelicsId);
        Assert.False(game.Sees("putOn"));
    }

    [Fact]
    public void The_shards_of_a_level_whose_answer_was_lost_are_gone_too()
    {
        using var game = Open(turn => Give(turn, (Roar, 1), (RoarShards, 13)));
        Press(game, "Relic_81104");
        Outage.Refuses(game, "raise", losesAnswerOnly: true);
        // The level costs 10 of the 13 shards. Taking over the new level without the new balance
        // would leave 13 on show.
        Assert.Equal((2, 3), (Altar.GetRelicsRecord(Roar).lv, CurrencyMgr.Instance.GetTokensById(RoarShards)));
    }

    private static GameWorld Open(Action<Turn>? has = null, TestServer? server = null)
    {
        var game = GameWorld.Menu(25, UIMenuBar.MenuType.Equipment, has, server);
        Press(game, "RelicsPageTab");
        return game;
    }

    /// <summary>
    /// Going to the other tab and back makes the page read its state anew.
    /// </summary>
    private static void Reopen(GameWorld game) => Press(game, "EquipmentPageTab", "RelicsPageTab");

    private static void Give(Turn turn, params (int Id, int Number)[] items) => turn.Ledger.Grant(items.Select(item => new Item(item.Id, item.Number)));

    private static int Held(int itemId) => CurrencyMgr.Instance.GetTokensById(itemId);

    private static UIRelicsItem Cell(int relic) => Page.Node.Find($"Relic_{relic}")!.Get<UIRelicsItem>()!;

    private static void Back(GameWorld game)
    {
        // Sends the device's back command, which closes the topmost dialog or tip.
        game.World.Input.Command = Tovik.Runtime.Device.Command.Back;
        game.Live(1);
    }

    private static void Press(GameWorld game, params string[] buttons)
    {
        foreach (var button in buttons)
        {
            game.Tap(button);
            // Gives a dialog time to open and an answer time to arrive before the next button is
            // looked for.
            game.Live(0.8f);
        }
    }
}
