/*
 * Checks the small bubbles that open beside a box and explain it or list its awards. They have to
 * lie wholly on the canvas wherever the box is, and they close on a press outside them. Box places
 * the node a bubble belongs to, and Press plays a whole touch.
 */
using System.Numerics;
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Game.Items;

public sealed class BubbleTests : ScreenWorld
{
    public BubbleTests() => UI.ChangeWindow(UIWindowID.None);

    private static Node Box(float x, float y)
    {
        var box = UI.Node.Add(new Node("Box"));
        Area.Of(box).Offset = new(x, y);
        return box;
    }

    private void Press(Vector2 point)
    {
        // Time runs between press and release, so that both are met by an update instead of
        // cancelling each other.
        World.Input.Press(point);
        Live(0.02f);
        World.Input.Release();
        Live(0.02f);
    }

    private void AssertInside(Area area)
    {
        // The middle of the canvas is the origin, so half its size is the limit on each side.
        var edge = World.Display.Canvas / 2;
        var (low, high) = (area.Place + area.Low, area.Place + area.High);
        Assert.True(low.X >= -edge.X && low.Y >= -edge.Y && high.X <= edge.X && high.Y <= edge.Y, $"{low} {high}");
    }

    [Fact]
    public void Words_stay_until_the_player_presses_elsewhere()
    {
        UI.ShowTip(UITipId.ShowDescribe, new UIMgr.DescribeClass { boxTrans = Box(-500, 0), describe = "Sparkles." });
        Live(0.3f);
        var bubble = UI.uiTips.First(t => t.tip == UITipId.ShowDescribe).Get<ShowDescribeTip>()!.loadRect.Area!;
        AssertInside(bubble);
        // A press on the bubble itself keeps it open; 600 units higher is outside and closes it.
        Press(bubble.Middle);
        Assert.True(UI.IsShowByTip(UITipId.ShowDescribe));
        Press(bubble.Middle + new Vector2(0, 600));
        Assert.False(UI.IsShowByTip(UITipId.ShowDescribe));
    }

    [Fact]
    public void A_box_in_a_corner_still_shows_all_that_is_in_it()
    {
        // The box sits close to the upper right corner, so a bubble simply centred on it would run
        // over the edge.
        var box = new ScoreAwardClass { titleId = 1022012, boxTrans = Box(530, 900), itemList = [.. Enumerable.Range(1, 4).Select(i => new PropItem { itemId = i, number = i })] };
        UI.ShowTip(UITipId.ShowAward, box);
        Live(0.3f);
        var tip = UI.uiTips.First(t => t.tip == UITipId.ShowAward).Get<ShowAwardTip>()!;
        AssertInside(tip.loadRect.Area!);
        Assert.Equal(["x1", "x2", "x3", "x4"], tip.groupTrans.Children.Select(c => c.Get<UIAwardItem>()!.numberText!.text));
        Press(new(-400, -700));
        Assert.False(UI.IsShowByTip(UITipId.ShowAward));
    }
}
