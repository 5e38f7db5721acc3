/*
 * Checks the dialogs of the timed boxes: unlocking, paying to open early, raising a box, and the
 * refusals when there is no server or no room for a pet. Open gives the account its boxes and
 * starts the first one, and Show brings up the dialog for a box by its instance id. Tests change
 * the account through SampleAccount and read the client's view through Data, so a result is often
 * compared on both sides. Time passes only by the server's clock, which the client is made to
 * follow.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Boxes;

public sealed class TimeBoxScreenTests
{
    private static BoxStageDataMgr Data => BoxStageDataMgr.Instance;

    /// <summary>
    /// The amount in the server's ledger, not the one the client displays, so that a test can set
    /// the two against each other.
    /// </summary>
    private static int Diamonds => SampleAccount.Look(turn => turn.Ledger.Held(1));

    /// <summary>There is a place for one more pet.</summary>
    /// <param name="boxes">The first of them ripens.</param>
    private static GameWorld Open(params int[] boxes)
    {
        var game = GameWorld.Menu(14, has: turn =>
        {
            turn.Ledger.Grant(1, 1000);
            turn.Of<Tovik.Server.Pets>().cells = turn.Of<Tovik.Server.Pets>().owned.Count + 1;
            // Instance ids count from 1 in the order given: Open(501, 503) makes box 501 the one
            // called "1" and 503 the one called "2".
            turn.Of<BoxStages>().boxes = [.. boxes.Select((id, at) => new TimeBox { boxId = id, boxInsId = $"{at + 1}" })];
            // With the first box already ripening, a second one finds no free place, and its
            // dialog shows the warning instead of the start button.
            turn.Of<BoxStages>().Operate(turn, "1", BoxOperation.Unlock);
        });
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        return game;
    }

    /// <summary>
    /// The argument is the instance id, such as "2", not the box's kind, such as 503.
    /// </summary>
    private static void Show(GameWorld game, string box)
    {
        UIMgr.Instance.ShowDlg(UIDlgId.TimeBoxShow, box);
        game.Live(0.3f);
    }

    [Fact]
    public void A_box_without_a_free_place_is_opened_for_diamonds_and_feeds_the_egg()
    {
        using var game = Open(501, 503);
        Show(game, "2");
        var dialog = UIMgr.Instance.Node.Find<TimeBoxShowDlg>()!;
        Assert.Equal((true, false), (dialog.warningGo.On, dialog.btnGo_startLocked.On));
        // All three are read before the box is opened, because its record leaves the list
        // afterwards.
        var (price, before, egg) = (Data.GetTimeBoxRecordByBoxId("2")!.Price, Diamonds, Data.geRecord.curGoldEggScore);
        Assert.Equal(15, price);
        game.Tap("details");
        game.Live(0.3f);
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.TimeBoxDetails));
        UIMgr.Instance.HideTip(UITipId.TimeBoxDetails);
        game.Live(0.3f);

        game.Tap("openNow");
        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.OpenTimeBox));
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.TimeBoxShow));
        game.Notice();
        game.Tap("showAll");
        game.Live(3);
        game.Tap("close");
        game.Live(0.5f);

        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.OpenTimeBox));
        // The price of 15 must be gone from the server's ledger and from the client's counter
        // alike.
        Assert.Equal((before - price, before - price), (Diamonds, CurrencyMgr.Instance.GetTokensById(1)));
        Assert.Equal(egg + 15, Data.geRecord.curGoldEggScore);
        Assert.Single(Data.Boxes);
    }

    /// <summary>
    /// Four presses of Confirm on a locked box must not open it for diamonds, so both boxes are
    /// still there at the end.
    /// </summary>
    [Fact]
    public void Enter_pressed_on_pays_for_no_box_that_is_not_ready()
    {
        using var game = Open(501, 503);
        Press(Command.Next);
        Show(game, "2");
        for (var i = 0; i < 4; i++)
            Press(Command.Confirm);
        Assert.Equal(2, Data.Boxes.Count);

        void Press(Command command)
        {
            // A command is taken up while the game runs, so each press is followed by 0.7 seconds
            // of play before the next.
            game.World.Input.Command = command;
            game.Live(0.7f);
        }
    }

    [Fact]
    public void VIP_shortens_the_time_that_a_locked_box_promises()
    {
        using var game = Open(503);
        // Undoes the unlocking done by Open, so that the box is locked again and its dialog states
        // the full time.
        SampleAccount.Change(turn => turn.Of<BoxStages>().boxes[0].seconds = 0);
        SampleAccount.Vip(5);
        Show(game, "1");
        Assert.Contains("2 h 24 min", game.Words);
        game.Tap("unlock");
        game.Live(0.3f);
        // The promised 2 h 24 min is 2 × 3600 + 24 × 60 = 8640 seconds, and the unlocked box must
        // start from just that.
        Assert.Equal(8640, Data.Boxes[0].SecondsLeft!.Value, 5);
    }

    /// <summary>
    /// Tries both ways to a box, the dialog's button and a tap on the box in the level panel, and
    /// expects the same refusal from each.
    /// </summary>
    [Fact]
    public void Without_a_place_for_its_pet_no_box_is_opened_and_places_are_offered()
    {
        using var game = Open(501, 503);
        var line = new FlakyLine();
        SampleAccount.Change(turn =>
        {
            // As many places as pets leaves no room, and the end of the first box's pause is set
            // to now so that a tap on it would otherwise open it.
            turn.Of<Tovik.Server.Pets>().cells = turn.Of<Tovik.Server.Pets>().owned.Count;
            turn.Of<BoxStages>().boxes[0].pause.until = turn.Now;
        });
        Show(game, "2");
        game.Tap("openNow");
        Refuses();

        EventManager.Instance.OnLevelPanelClickEvent.Raise(Enums.LevelPanelType.BoxStage);
        game.Live(0.4f);
        game.Tap(UIMgr.Instance.Node.Find<UILevelAtBox>()!.boxList[0].Node);
        Refuses();

        // One more place is the only change, so the same tap now opening the box shows that the
        // lack of room was what held it back.
        SampleAccount.Change(turn => turn.Of<Tovik.Server.Pets>().cells++);
        game.Tap(UIMgr.Instance.Node.Find<UILevelAtBox>()!.boxList[0].Node);
        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.OpenTimeBox));

        void Refuses()
        {
            game.Live(0.3f);
            Assert.True(UIMgr.Instance.IsShowByTip(UITipId.PetCellResidue));
            // The refusal comes from the client itself: no box operation may have reached the
            // line.
            Assert.Empty(line.Heard(Op.StageBoxOperate));
            // Clears the screen so that the second refusal has to bring up its own tip.
            UIMgr.Instance.HideAllDlgAndTip();
        }
    }

    [Fact]
    public void Its_dialog_closes_as_soon_as_it_is_ready()
    {
        using var game = Open(501);
        // Set on the client's record alone. One hour remains, the clock then moves two, and the
        // dialog must close without a tap while the price falls to 0.
        Data.Boxes[0].readyAt = Moments.In(3600);
        Show(game, "1");
        Assert.True(game.Sees("hasten"));
        game.Server.Clock.Move(TimeSpan.FromHours(2));
        game.Live(1);
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.TimeBoxShow));
        Assert.Equal(0, Data.GetTimeBoxRecordByBoxId("1")!.Price);
    }

    /// <summary>As at midnight, or when the account is taken anew. A second video would bring nothing.</summary>
    [Fact]
    public void Its_dialog_follows_the_box_into_a_new_list()
    {
        using var game = Open(501, 502);
        Show(game, "2");
        // Replaces the client's list while the dialog is open. A dialog that kept its old record
        // would not see the box turn from 502 into 503.
        Loads.Instance.Fetch(Op.GetStageBoxData);
        game.Live(0.3f);
        game.Tap("raise");
        game.Until(() => Data.GetTimeBoxRecordByBoxId("2")!.boxId == 503);
        Assert.False(game.Sees("raise"));
    }

    [Theory]
    [InlineData("unlock", 503)]
    [InlineData("openNow", 501, 503)]
    public void Without_a_server_a_box_stays_as_it_is(string button, params int[] boxes)
    {
        using var game = Open(boxes);
        // Open has started the only box, so it is put back to locked for "unlock". With two boxes
        // the second is locked already.
        if (boxes.Length == 1)
            SampleAccount.Change(turn => turn.Of<BoxStages>().boxes[0].seconds = 0);
        // The number of boxes is also the instance id of the last one, the same box that Boxes[^1]
        // checks below.
        Show(game, $"{boxes.Length}");
        var before = Diamonds;
        Outage.Refuses(game, button);
        Assert.Equal((before, boxes.Length, BoxState.Locked), (Diamonds, Data.Boxes.Count, Data.Boxes[^1].state));
        Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.TimeBoxShow));
    }
}
