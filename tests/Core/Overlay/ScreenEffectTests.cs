/*
 * Checks two effects that screens bring along themselves: ExpIconItem, which sends icons from one
 * point to another, and UIMoveTween, which moves a node along a list of points and back.
 */
using System.Numerics;

namespace Tovik.Tests.Core.Overlay;

public sealed class ScreenEffectTests : OverlayWorld
{
    [Fact]
    public void A_screens_own_icons_reach_their_end()
    {
        var burst = PutWidget(default).Add<ExpIconItem>();
        (burst.item, burst.target) = (Library.Template("FlyingGold"), burst.Node);
        (burst.startPoint, burst.endPoint) = (PutWidget(new(0, -300)), PutWidget(new(200, 400)));
        var arrived = 0;
        // A burst of zero makes no icon and never calls back, so only the six of the next call are
        // counted.
        burst.Create(0, () => arrived++);
        burst.Create(6, () => arrived++);
        Assert.Equal(6, burst.Node.Children.Count);
        Live(1);
        Assert.Equal((6, 0), (arrived, burst.Node.Children.Count));
        Assert.Equal(1, burst.endPoint.Scale.X, 0.001);
    }

    [Fact]
    public void A_decoration_wanders_forth_and_back()
    {
        var path = new UIMoveTween { posList = [new(0, 0, 0), new(100, 0, 0), new(100, 100, 0)], moveTime = 2 };
        var node = PutWidget(new(-50, 0));
        node.Add(path);
        Live(2);
        Assert.True(Vector2.Distance(new(100, 100), node.Area!.Offset) < 1, $"{node.Area.Offset}");
        Live(1.98f);
        // The way back ends at the first point of the list, not at (-50, 0) where the node was
        // put. The last 0.02 seconds are missing, hence the wider tolerance.
        Assert.True(Vector2.Distance(default, node.Area!.Offset) < 5, $"{node.Area.Offset}");
    }
}
