/*
 * Plays the surprise box event in a simulated game with its own server, then compares what the
 * client's SurpriseBoxDataMgr and the page show with what the test set up. A test writes the
 * account's SurpriseBoxes in the callback of Open, which runs before the lists are fetched and the
 * dialog is opened from its menu button. After that it works by tapping named buttons, and Close
 * waits for the award that a box brings. Most checks read the client's data, so they hold only
 * once the server's answer has arrived.
 */
using Tovik.Server;
using Tovik.Tests.Game.Online;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests.Game.Boxes;

public sealed class SurpriseBoxScreenTests
{
    private static SurpriseBoxDataMgr Data => SurpriseBoxDataMgr.Instance;

    /// <summary>The fifth day of the event.</summary>
    private static GameWorld Open(Action<Turn>? has = null)
    {
        // The callback has runs last, so a test can still replace the first day set here, as the
        // one about boxes after the event does.
        var game = GameWorld.Menu(8, has: turn =>
        {
            turn.Of<Schedule>().firstDays[7] = new(turn.Today.Date.AddDays(-20));
            turn.Of<Schedule>().Running(turn);
            turn.Ledger.Grant(PayInfo.Token, 100_000);
            has?.Invoke(turn);
        });
        // The client reads its time from the server's clock, so moving that one clock ages both
        // sides together. The lists are fetched after this, under the shared time.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(0.3f);
        game.Tap("SurpriseBoxButton");
        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.SurpriseBoxDlg));
        game.Live(0.3f);
        return game;
    }

    /// <summary>
    /// Fails if no award appears within the limit of 40. The pause after hiding lets the page
    /// settle before the next tap.
    /// </summary>
    private static void Close(GameWorld game)
    {
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award), 40);
        UIMgr.Instance.HideTip(UITipId.Award);
        game.Live(0.6f);
    }

    [Fact]
    public void The_box_of_the_day_opens_once_and_lights_its_reward()
    {
        using var game = Open(turn =>
        {
            // One box was opened, yesterday, so today's is still due and collecting it makes two
            // days.
            var boxes = turn.Of<SurpriseBoxes>();
            (boxes.opened, boxes.firstOpened, boxes.lastOpened) = (1, new(turn.Today.Date.AddDays(-1)), new(turn.Today.Date.AddDays(-1)));
        });
        Assert.True(Data.IsCheckRedPoint());
        game.Tap("openDaily");
        Close(game);
        Assert.Equal((2, false), (Data.Days.collectionDays, game.Sees("openDaily")));

        // Read only after the daily box is closed, so that the 3000 is the reward's alone and not
        // mixed with the box's contents.
        var gold = CurrencyMgr.Instance.GetTokensById(2);
        game.Tap("reward1");
        Close(game);

        Assert.Equal(gold + 3000, CurrencyMgr.Instance.GetTokensById(2));
        Assert.False(Data.IsCheckRedPoint());
    }

    [Fact]
    public void A_discount_box_brings_its_contents_and_the_chance_for_a_missed_day()
    {
        using var game = Open(turn =>
        {
            // One box opened over three days, the last of them today, leaves a missed day but no
            // chance to make up for it. The first press of catchUp can therefore only explain
            // itself with remedyTip.
            var boxes = turn.Of<SurpriseBoxes>();
            (boxes.opened, boxes.firstOpened, boxes.lastOpened) = (1, new(turn.Today.Date.AddDays(-2)), turn.Today);
        });
        game.Tap("catchUp");
        game.Live(0.2f);
        Assert.True(game.Sees("remedyTip"));
        UIMgr.Instance.Node.Find<SurpriseBoxDlg>()!.Btn_OnRemedyCloseClick();
        game.Live(0.3f);

        game.Tap("buy");
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.TokensBuy));
        WindowNodeControl.Instance!.NewCreateOrder(PayWith.Tokens);
        // The chance arrives with the server's answer to the order, so the payment tip is hidden
        // only once the data shows it.
        game.Until(() => Data.Days.chances == 1);
        UIMgr.Instance.HideTip(UITipId.TokensBuy);
        Close(game);
        // The box already opened stands at 2, the one that the new chance can fetch at 1, and the
        // two after it at 0.
        Assert.Equal([2, 1, 0, 0], Data.previewBoxData.Take(4).Select(box => box.pickupState));

        game.Tap("catchUp");
        Close(game);

        // Catching up uses the one chance and counts as a second collected day.
        Assert.Equal((0, 2), (Data.Days.chances, Data.Days.collectionDays));
    }

    [Theory]
    [InlineData("catchUp")]
    [InlineData("next1")]
    [InlineData("reward1")]
    public void Without_a_server_nothing_is_opened_and_the_next_press_works(string button)
    {
        using var game = Open(turn =>
        {
            // One account that serves all three buttons: a chance for catchUp, two opened boxes
            // for reward1 and a following box due today for next1.
            var boxes = turn.Of<SurpriseBoxes>();
            (boxes.opened, boxes.firstOpened, boxes.lastOpened, boxes.chances) = (2, new(turn.Today.Date.AddDays(-2)), turn.Today, 1);
            boxes.bought = [702];
            boxes.following = [new() { boxId = 706, ready = turn.Today }];
        });
        var before = Holdings.All();
        // The refused press must leave the holdings equal. The plain press after it must change
        // them, which also shows that the button was not left locked.
        Outage.Refuses(game, button);
        Assert.Equal(before, Holdings.All());

        game.Tap(button);
        Close(game);

        Assert.NotEqual(before, Holdings.All());
    }

    /// <summary>Its last minute runs out while the dialog is open.</summary>
    [Fact]
    public void It_closes_with_its_event()
    {
        using var game = Open();
        // Twelve days on from the twentieth day after the first lies past the event's end. The
        // dialog has to notice this by itself, since nothing is tapped.
        game.Server.Clock.Move(TimeSpan.FromDays(12));
        game.Until(() => !UIMgr.Instance.IsShowByDlg(UIDlgId.SurpriseBoxDlg));
        Assert.False(Data.IsOpen || Data.IsCheckRedPoint());
    }

    [Fact]
    public void The_boxes_that_follow_a_purchase_are_there_after_the_event()
    {
        using var game = Open(turn =>
        {
            // Thirty-five days back puts the event behind the player, while two following boxes
            // are still due.
            turn.Of<Schedule>().firstDays[7] = new(turn.Today.Date.AddDays(-35));
            turn.Of<SurpriseBoxes>().following = [new() { boxId = 706, ready = turn.Today }, new() { boxId = 710, ready = turn.Today }];
        });
        var before = Holdings.All();
        game.Tap("next1");
        Close(game);
        Assert.NotEqual(before, Holdings.All());
        Assert.False(game.Sees("openDaily"));
        // The last one closes the page, and is still shown.
        game.Tap("next2");
        Close(game);
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.SurpriseBoxDlg));
    }

    [Fact]
    public void The_bubble_goes_with_its_contents_to_the_box_that_is_tapped()
    {
        using var game = Open();
        // Held once and used for both taps, because the same bubble is refilled and moved: six
        // entries for the daily box, then four for the first tier.
        var bubble = UIMgr.Instance.Node.Find<SurpriseBoxDlg>()!.boxTip;
        game.Tap("daily");
        Assert.Equal(6, bubble.boxTipList.Children.Count);
        var place = bubble.boxTipCenter.Position;
        game.Tap("tier1");
        game.Live(0.3f);
        Assert.Equal((true, 4, true), (bubble.Node.On, bubble.boxTipList.Children.Count, place != bubble.boxTipCenter.Position));
    }
}
