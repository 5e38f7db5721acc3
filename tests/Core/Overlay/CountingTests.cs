/*
 * Checks that labels and bars reach a new value in timed steps and end exactly on it. ShowCoin and
 * ShowFill make their first step within the call, and Live plays the rest.
 */
namespace Tovik.Tests.Core.Overlay;

public sealed class CountingTests : OverlayWorld
{
    /// <summary>
    /// The count starts from last and not from the shown text: 33 / 4 gives steps of 8, so 100
    /// becomes 108 first. With no steps the goal shows at once.
    /// </summary>
    [Theory]
    [InlineData("7", 100, 133, 4, "108")]
    [InlineData("", 100, 133, 4, "33")]
    [InlineData("7", 100, 133, 0, "133")]
    public void A_number_runs_up_and_ends_exact(string shown, int last, int value, int steps, string first)
    {
        GameTime.Scale = 0;
        var label = PutWidget(default).Add<Text>();
        label.text = shown;
        UIEffect.ShowCoin(label, label, last, value, steps, 0.1f);
        Assert.Equal(first, label.text);
        Live(0.5f);
        Assert.Equal("133", label.text);
    }

    [Fact]
    public void A_number_that_runs_down_goes_no_further_than_its_goal()
    {
        var label = PutWidget(default).Add<Text>();
        label.text = "103";
        UIEffect.ShowCoin(label, label, 103, 100, 10, 0.04f);
        // The distance of 3 is smaller than the 10 steps, so a whole step of one each time would
        // run past 100.
        Live(0.5f, () => Assert.NotEqual("99", label.text));
        Assert.Equal("100", label.text);
    }

    [Fact]
    public void A_bar_fills_in_steps()
    {
        GameTime.Scale = 0;
        var bar = PutWidget(default).Add<Image>();
        UIEffect.ShowFill(bar, bar, 2, 8, 10, 3, 0.1f);
        // From 2 to 8 in three steps is 2 a step, so the first shows 4 of 10 and the last 8 of 10.
        Assert.Equal(0.4f, bar.fill, 0.001);
        Live(0.4f);
        Assert.Equal(0.8f, bar.fill, 0.001);
    }
}
