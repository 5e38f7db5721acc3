/*
 * Checks the tip that blocks the screen while the game waits for something. The constructor puts a
 * button under it and counts the clicks that get through, so taps shows whether the tip holds them
 * back.
 */
namespace Tovik.Tests.Core.Screens;

public sealed class WaitingTests : ScreenWorld
{
    private readonly NewUITip tip;
    private int taps;

    public WaitingTests()
    {
        tip = UI.uiTips.First(t => t.tip == UITipId.Waiting);
        UI.ChangeWindow(UIWindowID.None);
        var below = UI.uiWindows[0].Node;
        // The window is switched on directly, and its button lies in the middle, where Tap
        // presses.
        below.On = true;
        var button = below.Add(new Node("Button"));
        Area.Of(button).Size = new(300);
        button.Add<Button>().Clicked += () => taps++;
    }

    private Node Spinner => tip.Get<WaitingTip>()!.iconTrans;

    private void Tap()
    {
        World.Input.Press(default);
        // A frame passes between press and release, so the input sees both.
        Live(0.02f);
        World.Input.Release();
        Live(0.02f);
    }

    [Fact]
    public void It_takes_every_tap_until_its_time_is_over()
    {
        UI.ShowTip(UITipId.Waiting, 5);
        Tap();
        Assert.Equal((0, false), (taps, Spinner.On));
        Live(1.1f);
        Assert.True(Spinner.On);
        // This brings the time to about 4.7 of the 5 seconds, and the next step takes it just past
        // the end.
        Live(3.6f);
        Assert.True(tip.Node.On);
        Live(0.3f);
        Assert.False(tip.Node.On);
        Tap();
        Assert.Equal(1, taps);
    }

    [Fact]
    public void A_short_wait_shows_no_spinner_and_a_stopped_game_waits_on()
    {
        UI.ShowTip(UITipId.Waiting);
        Live(0.8f);
        Assert.False(Spinner.On);
        UI.HideTip(UITipId.Waiting);
        Tap();
        Assert.Equal(1, taps);

        World.Clock.Scale = 0;
        UI.ShowTip(UITipId.Waiting, 2);
        Live(4);
        // The tip's two seconds count game time and never run out here, but the spinner's delay of
        // about a second runs on real time.
        Assert.Equal((true, true), (tip.Node.On, Spinner.On));
    }
}
