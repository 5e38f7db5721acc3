/*
 * Checks the overlay's short messages, banners and flashes: how long they stay, what replaces them
 * and which clock they follow. Messages and flashes run on real time, while the banners of a run
 * wait for the game's time. The tests create them through the overlay, pass time with Live and
 * look at what is still visible.
 */
namespace Tovik.Tests.Core.Overlay;

public sealed class MessageTests : OverlayWorld
{
    [Fact]
    public void A_message_rises_and_goes_while_the_game_stands_still()
    {
        GameTime.Scale = 0;
        UI.ShowCommonTipsEffect(PutWidget(new(0, -300)), "Welcome back");
        var line = Assert.Single(Seen<ShowTitleText>());
        Assert.Equal("Welcome back", line.hintText.text);
        Live(0.98f);
        // The message starts at the widget's height of -300, rises 100 in about a second and is
        // gone by 1.04 seconds.
        Assert.Equal(-200, line.Node.Area!.Offset.Y, 0.5);
        Live(0.06f);
        Assert.Empty(Seen<ShowTitleText>());
    }

    [Fact]
    public void A_failure_stands_still_to_be_read_and_takes_the_place_of_whatever_was_said_before()
    {
        UI.ShowCommonTipsEffect(null, "Done");
        UI.ShowCommonTipsEffect_Other(null, "Not enough gold");
        UI.ShowCommonTipsEffect_Other(null, "No connection");
        Live(0.98f);
        // Of three messages only the last is left, so a failure removes the plain message as well
        // as an earlier failure. It stays at 180 and lasts about two seconds.
        var line = Assert.Single(Seen<ShowTitleText>());
        Assert.Equal(("No connection", 180), (line.hintText.text, line.Node.Area!.Offset.Y));
        Live(0.98f);
        Assert.Single(Seen<ShowTitleText>());
        Live(0.1f);
        Assert.Empty(Seen<ShowTitleText>());
    }

    [Fact]
    public void A_banner_leaves_with_its_run()
    {
        UI.CreateEnemyWarning("They are coming");
        Assert.Single(Seen<ShowHint>());

        UI.ClearBox();

        Assert.Empty(Seen<ShowHint>());
    }

    [Fact]
    public void A_run_begins_once_its_stamina_was_shown()
    {
        var began = 0;
        UI.CreatePowerEffect(() => began++, 5);
        // The second call checks that no callback is needed. The first one's callback must run
        // exactly once, between 0.66 and 0.74 seconds.
        UI.CreatePowerEffect(null, 5);
        Assert.Equal("-5", Seen<ShowTitleText>()[0].hintText.text);
        Live(0.66f);
        Assert.Equal(0, began);
        Live(0.08f);
        Assert.Equal(1, began);
        Assert.Empty(Seen<ShowTitleText>());
    }

    [Fact]
    public void Flashes_end_even_in_a_pause_but_the_banners_of_the_run_wait_unseen()
    {
        // The overlay has children of its own, so the effects are counted against this number,
        // which must be reached again at the end.
        var before = UI.Node.Children.Count;
        GameTime.Scale = 0;
        World.Scene.Add(new Node("Run")).Add<GameInsideData>();
        UI.CreateEnemyWarning("A horde is coming!");
        UI.CreateFlashBoom();
        UI.ShowStageHintEffect(null, 1);
        UI.ShowStageHintEffect(8001, 0);
        Assert.Equal(before + 4, UI.Node.Children.Count);
        Live(3.6f);
        var banners = UI.Node.FindAll<Banner>();
        // 3.6 seconds have passed, but none of them in the game, so both banners are still there
        // with an alpha of zero.
        Assert.Equal([0, 0], banners.Select(banner => banner.Get<Group>()!.alpha));
        GameTime.Scale = 1;
        Live(1);
        // One after the other.
        Assert.Equal([1, 0], banners.Select(banner => banner.Get<Group>()!.alpha));
        Live(3);
        // After four seconds of game time the first banner is gone and the second has taken its
        // turn. Three more seconds end that one too.
        Assert.Equal(1, Assert.Single(UI.Node.FindAll<Banner>()).Get<Group>()!.alpha);
        Live(3);
        Assert.Equal(before, UI.Node.Children.Count);
    }

    [Fact]
    public void Nothing_but_the_bubble_takes_a_press()
    {
        UI.CreateEnemyWarning("A horde is coming!");
        UI.CreateFlashBoom();
        UI.ShowCommonTipsEffect(null, "Not enough gold");
        UI.CreateCurrencyEffect(1, PutWidget(default));
        UI.CreateBoxHint(default, default);
        // A visible widget that took touches would catch presses meant for the screen below it.
        Assert.DoesNotContain(Seen<Widget>(), w => w.touch);
    }
}
