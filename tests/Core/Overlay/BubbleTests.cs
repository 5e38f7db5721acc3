/*
 * Checks when and where the overlay's small panels open and close: the bubble that describes an
 * item, and a help panel with its button. Show opens the bubble at a new widget and Make builds a
 * touchable part for the help test. Presses then go through the world's input, so what lies under
 * the point decides the outcome.
 */
using System.Numerics;

namespace Tovik.Tests.Core.Overlay;

public sealed class BubbleTests : OverlayWorld
{
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(530, -900, 1)]
    [InlineData(-530, 900, -1)]
    public void The_bubble_opens_where_there_is_room(float x, float y, int side)
    {
        Show(x, y);
        // Positions count from the middle of the canvas, so half its size is the furthest a bubble
        // may reach on either axis.
        var (body, arrow, edge) = (UI.itemShow.loadRect.Area!, UI.itemShow.dirRect.Area!, UI.GetCanvasSizeDelta() / 2);
        Assert.Equal(side, MathF.Sign(body.Middle.Y - y));
        // The arrow sits 50 from the widget on the bubble's side: for (530, -900) and side 1 that
        // is (530, -850).
        Assert.Equal(new(x, y + side * 50), arrow.Middle);
        Assert.True(MathF.Abs(body.Middle.X) + body.Extent.X / 2 <= edge.X && MathF.Abs(body.Middle.Y) + body.Extent.Y / 2 <= edge.Y);
    }

    [Fact]
    public void A_press_on_it_keeps_it_and_any_other_closes_it()
    {
        Show(0, 0);
        Tap(UI.itemShow.nameText.Node.Area!.Middle);
        Assert.True(UI.itemShow.Node.On);
        Tap(new Vector2(0, -400));
        Assert.False(UI.itemShow.Node.On);

        Show(0, 0);
        World.Input.Move(new(0, -400));
        // Turning the wheel away from the bubble closes it too, without a press.
        World.Input.Wheel = 1;
        Live(0.1f);
        Assert.False(UI.itemShow.Node.On);
    }

    [Fact]
    public void A_help_button_opens_and_closes_its_panel()
    {
        var (panel, button) = (Make<UIDirectionShow>(300), Make<UIDirectoryButton>(-300));
        // The node is switched off and on once directoryGo is set, so the button's enabling runs
        // with its panel known.
        button.directoryGo = panel.Node;
        (button.Node.On, button.Node.On) = (false, true);
        var clicks = button.Node.Add<Button>();
        clicks.Clicked += button.Btn_OnShowDirectoryClick;
        Assert.False(panel.Node.On);

        Tap(new Vector2(0, -300));
        Assert.True(panel.Node.On);
        Tap(new Vector2(0, 300));
        Assert.True(panel.Node.On);
        // The button lies outside the panel, so this press must not close the panel as a press
        // elsewhere and then open it again as a press on the button.
        Tap(new Vector2(0, -300));
        Live(0.2f);
        Assert.False(panel.Node.On);
        Tap(new Vector2(0, -300));
        Assert.True(panel.Node.On);
        Tap(new Vector2(0, 0));
        Assert.False(panel.Node.On);
    }

    private static void Show(float x, float y) =>
        UI.ShowPropItemDesHint(new() { boxTrans = PutWidget(new(x, y)), name = "Wooden Box", describe = "Holds a few things." });

    private static T Make<T>(float y) where T : Component, new()
    {
        var node = PutWidget(new(0, y));
        node.Area!.Size = new Vector2(200, 100);
        node.Add<Image>().touch = true;
        return node.Add<T>();
    }
}
