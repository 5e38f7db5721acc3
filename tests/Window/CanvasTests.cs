/*
 * Draws widgets on a canvas and compares single pixels of the picture. Put hangs a widget below
 * the shared canvas, Made builds one for another parent, and Draw renders the scene into a bitmap.
 * Sizes are in canvas units, 1080 to the width of the game, so in the usual picture of 540 by 960
 * one pixel is two units and the middle is at 270, 480. Offsets count upwards, pixel rows
 * downwards.
 */
using System.Numerics;
using SkiaSharp;

namespace Tovik.Tests.Window;

public sealed class CanvasTests : WindowTest
{
    private static readonly SKColor Red = new(255, 0, 0);
    private static readonly SKColor Blue = new(0, 0, 255);

    private readonly Node canvas = new("Canvas");

    public CanvasTests()
    {
        // Places without a widget are compared with black, so the fog must not colour them.
        World.Drawn.Fog = Color.Black;
        canvas.Add(new Canvas());
        World.Scene.Add(canvas);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1080, 1920)]
    [InlineData(540, 1200)]
    public void A_corner_stays_a_corner_at_any_size(int width, int height)
    {
        // Anchored at the upper right, the square covers the outer 100 units both ways. Its middle
        // is 50 units from the edges, and 110 is just outside.
        Put(new Image { color = new(1, 0, 0) }, new(1, 1), new(-50, -50), new(100, 100));
        using var seen = Draw(width, height);
        // The scale follows the width alone: the taller window of 540 by 1200 has the same unit as
        // that of 540 by 960.
        var unit = width / 1080f;
        Near(Red, seen.GetPixel(width - (int)(50 * unit), (int)(50 * unit)));
        Near(SKColors.Black, seen.GetPixel(width - (int)(110 * unit), (int)(50 * unit)));
        Near(SKColors.Black, seen.GetPixel(width - (int)(50 * unit), (int)(110 * unit)));
    }

    [Fact]
    public void Beside_the_game_a_wide_window_goes_on_with_a_scene_that_spans_it()
    {
        // At 960 pixels of height the game is 540 wide and spans x from 330 to 870. So 335 lies
        // just inside it, and 100 lies beside it, where the scene goes on but darker.
        var scene = Put(new Image { color = new(1, 0, 0) }, new(0.5f, 0.5f), default, new(4000, 4000));
        using (var seen = Draw(1200, 960))
        {
            Near(Red, seen.GetPixel(600, 480));
            Near(Red, seen.GetPixel(335, 480));
            Assert.True(seen.GetPixel(100, 480) is { Red: > 120 and < 250, Green: 0, Blue: 0 });
        }
        // 900 units are less than the game's 1080, so the scene no longer spans it and must not be
        // continued at the sides.
        scene.Area!.Size = new(900, 4000);
        using var narrow = Draw(1200, 960);
        Assert.True(narrow.GetPixel(100, 480) is { Red: < 60, Blue: > 20 });
    }

    [Fact]
    public void Later_widgets_lie_above_earlier_ones_and_masks_cut_them_off()
    {
        Put(new Image { color = new(1, 0, 0) }, new(0.5f, 0.5f), default, new(400, 400));
        var mask = Put(new Mask(), new(0.5f, 0.5f), default, new(200, 200));
        // The mask is 100 pixels wide, so the blue bar shows at 45 from the middle and is cut at
        // 55. The bar is only 50 high: 30 below the middle the red shows, as the mask itself
        // paints nothing.
        mask.Add(Made(new Image { color = new(0, 0, 1) }, new(0.5f, 0.5f), default, new(400, 100)));
        using var seen = Draw();
        Near(Blue, seen.GetPixel(270, 480));
        Near(Blue, seen.GetPixel(270 + 45, 480));
        Near(Red, seen.GetPixel(270 + 55, 480));
        Near(Red, seen.GetPixel(270, 480 + 30));
    }

    /// <summary>
    /// Right and Left name the way the fill grows, so half of Right is the left half. Clock starts
    /// at the top and covers the right half first.
    /// </summary>
    [Theory]
    [InlineData(Filling.Right, true, false, true, false)]
    [InlineData(Filling.Left, false, true, false, true)]
    [InlineData(Filling.Up, false, false, true, true)]
    [InlineData(Filling.Clock, false, true, false, true)]
    [InlineData(Filling.CounterClock, true, false, true, false)]
    public void Half_a_fill_shows_half_a_picture(Filling filling, bool upperLeft, bool upperRight, bool lowerLeft, bool lowerRight)
    {
        Put(new Image { color = new(1, 0, 0), fill = 0.5f, filling = filling }, new(0.5f, 0.5f), default, new(400, 400));
        using var seen = Draw();
        // The picture is 200 pixels wide and high, so 50 from the middle is the centre of each
        // quarter.
        bool Shown(int x, int y) => seen.GetPixel(270 + x * 50, 480 + y * 50).Red > 128;
        Assert.Equal((upperLeft, upperRight, lowerLeft, lowerRight), (Shown(-1, -1), Shown(1, -1), Shown(-1, 1), Shown(1, 1)));
    }

    [Fact]
    public void The_outline_of_a_low_button_has_no_nick()
    {
        // 132 units are 66 pixels, so the button begins at column 237, and the four columns
        // compared below hold its left edge.
        Put(new Image { picture = Pictures.Find("skins/violetButton") }, new(0.5f, 0.5f), default, new(132, 132));
        using var seen = Draw();
        // Beside the picture's border, and beside its middle.
        for (var x = 237; x < 241; x++)
            Near(seen.GetPixel(x, 471), seen.GetPixel(x, 477));
    }

    [Fact]
    public void Figures_stand_between_the_widgets_and_not_on_the_field()
    {
        Put(new Image { color = new(1, 0, 0) }, new(0.5f, 0.5f), default, new(600, 600));
        var showcase = Put(new Showcase(), new(0.5f, 0.5f), default, new(400, 400));
        // Size 5 at scale 40 makes 200 units, or 100 pixels. The figure stands on its position, so
        // it is blue above the middle and leaves the red visible below it.
        var figure = Made(new Sprite { picture = Pictures.Find("skins/plain"), size = 5, tint = new(0, 0, 1) }, new(0.5f, 0.5f), default, default);
        figure.Scale = new(40);
        showcase.Add(figure);
        // This bar comes after the showcase and covers the upper part of the figure, which shows
        // that figures take their turn among the widgets.
        Put(new Image { color = new(0, 1, 0) }, new(0.5f, 0.5f), new(0, 150), new(600, 100));
        using var seen = Draw();
        // A figure in a showcase must not be registered with the field too, or it would be drawn
        // there as well.
        Assert.Empty(World.Drawn.Visuals);
        Near(Blue, seen.GetPixel(270, 480 - 25));
        Near(Red, seen.GetPixel(270, 480 + 25));
        Near(new(0, 255, 0), seen.GetPixel(270, 480 - 75));
    }

    [Fact]
    public void Letters_are_drawn_in_their_colours_inside_their_outline()
    {
        var style = new TextStyle { size = 300, outline = new(0, 0, 1), outlineWidth = 60 };
        Put(new Text { text = "I<color=#00ff00>I</color>", style = style, color = new(1, 0, 0) }, new(0.5f, 0.5f), default, new(900, 400));
        using var seen = Draw();
        var line = Enumerable.Range(0, 540).Select(x => seen.GetPixel(x, 480)).ToList();
        // Only exact matches count, so the blended pixels at the edges are passed over. A missing
        // colour gives -1, which the chain of comparisons below rejects.
        int First(SKColor color) => line.FindIndex(c => c == color);
        Assert.True(0 <= First(Blue) && First(Blue) < First(Red) && First(Red) < First(new(0, 255, 0)), string.Join(" ", line.Distinct()));
    }

    /// <summary>
    /// Widgets are added in the order of the calls, which is also the order in which they cover
    /// each other.
    /// </summary>
    private Node Put(Component widget, Vector2 anchor, Vector2 at, Vector2 size)
    {
        var node = Made(widget, anchor, at, size);
        canvas.Add(node);
        return node;
    }

    private static Node Made(Component widget, Vector2 anchor, Vector2 at, Vector2 size)
    {
        var node = new Node("Widget");
        var area = Area.Of(node);
        (area.Anchor, area.Offset, area.Size) = (new(anchor, anchor.X, anchor.Y), at, size);
        node.Add(widget);
        return node;
    }
}
