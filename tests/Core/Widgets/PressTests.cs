/*
 * Checks how ButtonExtension tells clicks, double clicks and long presses apart. The handlers
 * write what they are told into one list, so order and number are checked together.
 */
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Core.Widgets;

public sealed class PressTests : ScreenWorld
{
    private readonly List<string> told = [];
    private readonly ButtonExtension button;

    public PressTests()
    {
        UI.ChangeWindow(UIWindowID.None);
        var node = UI.Node.Add(new Node("Button"));
        Area.Of(node).Size = new(200);
        node.Add<Zone>();
        button = node.Add<ButtonExtension>();
        button.onClick += () => told.Add("click");
        button.onDoubleClick += () => told.Add("double");
        button.onPress += () => told.Add("press");
    }

    private void Press(float seconds)
    {
        // The press lands on the origin, where the button lies.
        World.Input.Press(default);
        Live(seconds);
        World.Input.Release();
        Live(0.02f);
    }

    [Fact]
    public void Two_quick_clicks_are_one_double_click()
    {
        Press(0.1f);
        Live(0.1f);
        Press(0.1f);
        // Nothing is told right after the second release; the result comes during the wait that
        // follows.
        Assert.Empty(told);
        Live(0.5f);
        Press(0.1f);
        Live(0.6f);
        Assert.Equal(["double", "click"], told);
    }

    [Fact]
    public void A_long_press_swallows_its_click()
    {
        button.responseOnceByPress = true;
        // Holding for 1.4 s must give one press, and the release no click.
        Press(1.4f);
        Live(0.6f);
        Assert.Equal(["press"], told);
    }
}
