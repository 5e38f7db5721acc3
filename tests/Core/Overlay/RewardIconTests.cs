/*
 * Checks the bursts of icons that fly from a reward to its counter. CreateCurrencyEffect picks the
 * set of icons by item id and CreateEffect takes a set directly. Flying lists the icons in the air
 * and Sounding counts the channels that play, so a test can look at a burst midway and again once
 * it has landed.
 */
using System.Numerics;

namespace Tovik.Tests.Core.Overlay;

public sealed class RewardIconTests : OverlayWorld
{
    [Fact]
    public void Diamonds_burst_in_a_ring_and_reach_their_counter_while_the_game_stands_still()
    {
        GameTime.Scale = 0;
        var set = UI.diamondInfo;
        var (counter, middle) = (set.endPositionGo, new Vector2(100, -200));
        UI.CreateCurrencyEffect(1, PutWidget(middle));
        Live(0.33f);
        var ring = Flying();
        Assert.Equal(set.num, ring.Count);
        // At 0.33 seconds the icons have spread but not yet left for the counter, so their
        // distance from the middle must lie between the set's two radii, give or take 1.
        Assert.All(ring, icon => Assert.InRange(Vector2.Distance(icon.Area!.Offset, middle), set.radiusMin - 1, set.radiusMax + 1));
        // The first icon stands straight above the middle.
        Assert.True(ring[0].Area!.Offset.Y > middle.Y && MathF.Abs(ring[0].Area!.Offset.X - middle.X) < 1);
        var largest = 1f;
        // The counter swells and shrinks back before the time is over, so its peak has to be
        // caught while the frames pass.
        Live(1.2f, () => largest = Math.Max(largest, counter.Scale.X));
        Assert.Empty(Flying());
        Assert.InRange(largest, 1.3f, 1.5f);
        Assert.Equal(1, counter.Scale.X, 0.001);
    }

    [Fact]
    public void Icons_fly_again_in_the_next_burst()
    {
        var from = PutWidget(default);
        UI.CreateCurrencyEffect(2, from);
        Live(1.5f);
        var objects = UI.Node.Children.Count;
        UI.CreateCurrencyEffect(2, from);
        Assert.Equal(UI.goldInfo.num, Flying().Count);
        // Landed icons stay as children that are switched off, and a second burst of the same size
        // must add no new ones.
        Assert.Equal(objects, UI.Node.Children.Count);
    }

    [Fact]
    public void Each_arriving_icon_is_told()
    {
        var arrived = 0;
        UI.CreateEffect(UI.powInfo, PutWidget(default), () => arrived++);
        Live(1.5f);
        // The callback runs once for each icon, not once for the burst.
        Assert.Equal(UI.powInfo.num, arrived);
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(6), InlineData(7), InlineData(12), InlineData(13), InlineData(36), InlineData(37)]
    [InlineData(38), InlineData(39), InlineData(997), InlineData(998), InlineData(999), InlineData(10009)]
    public void An_item_with_a_counter_has_icons_and_a_sound(int itemId)
    {
        UI.CreateCurrencyEffect(itemId, PutWidget(default));
        Assert.NotEmpty(Flying());
        // However many icons fly, only one sound plays.
        Assert.Equal(1, Sounding());
    }

    [Fact]
    public void Other_items_show_and_play_nothing()
    {
        // Item 3 has no counter, and even a set handed in with the call doesn't make it fly.
        UI.CreateCurrencyEffect(3, PutWidget(default), UI.goldInfo);
        Assert.Empty(Flying());
        Assert.Equal(0, Sounding());
    }

    private static List<Node> Flying() => [.. UI.Node.Children.Where(n => n.On && n.Name.StartsWith("Flying"))];

    private int Sounding() => World.Scene.Find("Sounds")!.FindAll<Tovik.Runtime.Sounds.Channel>().Count(c => c.Playing);
}
