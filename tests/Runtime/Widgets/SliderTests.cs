/*
 * Drives a slider and a toggle with a simulated finger and collects what their Changed events
 * report in one shared list. Each test builds its widgets in a fresh WidgetWorld, where every
 * press, move and release runs a frame.
 */
namespace Tovik.Tests.Runtime.Widgets;

public sealed class SliderTests : IDisposable
{
    private readonly WidgetWorld world = new();
    private readonly List<object> said = [];

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_slider_follows_the_finger_and_tells_when_code_sets_it_too()
    {
        var bar = world.Put<Image>("bar", 100, 0, 400, 60);
        var slider = bar.Node.Add<Slider>();
        (slider.high, slider.steps, slider.bar) = (10, true, bar);
        slider.Changed += value => said.Add(value);

        // The bar spans x from -100 to 300, so 0 gives 2.5, reported as 2; 130 gives 5.75,
        // reported as 6; 900 lies beyond the end and gives 10.
        world.Press(0, 0);
        world.Move(130, 0);
        world.Move(900, 500);
        world.Release();
        slider.Value = 4;
        // 4.2 lands on step 4 again, so no fifth value is reported.
        slider.Value = 4.2f;

        Assert.Equal([2f, 6f, 10f, 4f], said);
        Assert.Equal(0.4f, bar.fill);
    }

    [Fact]
    public void A_toggle_shows_the_mark_of_its_state()
    {
        var field = world.Put<Image>("field", 0, 0, 100, 100);
        var toggle = field.Node.Add<Toggle>();
        toggle.onMark = world.Put<Image>("on", 0, 0, 50, 50, field.Node).Node;
        toggle.offMark = world.Put<Image>("off", 0, 0, 50, 50, field.Node).Node;
        toggle.Changed += value => said.Add(value);

        world.Tap(10, 10);
        Assert.Equal((true, false), (toggle.onMark.On, toggle.offMark.On));
        // Setting the state that it already has stays silent; only the two taps are heard.
        toggle.Value = true;
        world.Tap(10, 10);
        Assert.Equal([true, false], said);
        Assert.True(toggle.offMark.On);
    }
}
