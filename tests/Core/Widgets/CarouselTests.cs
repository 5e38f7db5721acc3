/*
 * Checks how a LoopScrollView lays out its ring of cards and turns it. Put builds the cards and
 * the ring, clicks start a slide, Live lets it finish, and Look turns the result into one
 * comparable string.
 */
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Core.Widgets;

public sealed class CarouselTests : ScreenWorld
{
    private readonly List<Node> cards = [];

    private LoopScrollView Put(int count)
    {
        var around = UI.Node.Add(new Node("Ring"));
        Area.Of(around);
        for (var i = 0; i < count; i++)
        {
            cards.Add(around.Add(new Node($"{i}")));
            Area.Of(cards[i]).Size = new(100);
        }
        var ring = around.Add<LoopScrollView>();
        ring.InitList(cards, 100);
        return ring;
    }

    /// <summary>
    /// Gives offset, scale and alpha for each card in list order, not in order on the screen.
    /// </summary>
    private string Look => string.Join(' ', cards.Select(c => FormattableString.Invariant($"{c.Area!.Offset.X:0}:{c.Scale.X:0.0}:{c.Get<Group>()!.alpha:0.0}")));

    [Fact]
    public void The_card_in_the_middle_is_the_largest_and_the_last_comes_back_first()
    {
        var ring = Put(5);
        Assert.Equal("-220:0.7:0.4 -110:0.8:0.6 0:1.0:1.0 110:0.8:0.6 220:0.7:0.4", Look);
        ring.Btn_OnRightClick();
        // The last card jumps from 220 to -220 at once, before any tick; the others slide 110 to
        // the right, which puts card 1 in the middle.
        Assert.Equal((-220, 1), (cards[4].Area!.Offset.X, ring.GetCurIndex()));
        Live(0.3f);
        Assert.Equal("-110:0.8:0.7 0:1.0:1.0 110:0.8:0.7 220:0.7:0.4 -220:0.7:0.4", Look);
        // Two clicks without a tick between them must both count, which brings card 3 to the
        // middle.
        ring.Btn_OnLeftClick();
        ring.Btn_OnLeftClick();
        Live(0.3f);
        Assert.Equal("220:0.7:0.4 -220:0.7:0.4 -110:0.8:0.7 0:1.0:1.0 110:0.8:0.7", Look);
    }

    [Fact]
    public void A_single_card_stays_where_it_is()
    {
        var ring = Put(1);
        ring.Btn_OnLeftClick();
        Live(0.3f);
        Assert.Equal("0:1.0:1.0", Look);
    }
}
