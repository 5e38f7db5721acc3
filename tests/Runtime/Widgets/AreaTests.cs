/*
 * Checks in numbers where nodes end up: by anchor and pivot, under a new parent, in a turned view,
 * and inside columns, grids and rows. A test builds its nodes in a WidgetWorld, changes them, lets
 * ticks pass where a layout has to run, and compares the result with places worked out by hand.
 * Edges are given as left, low, right, high, with zero in the middle of the canvas and y growing
 * upward. xUnit makes a new instance for each test, so no test sees the nodes of another.
 */
using System.Numerics;

namespace Tovik.Tests.Runtime.Widgets;

public sealed class AreaTests : IDisposable
{
    private readonly WidgetWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Widgets_hang_on_the_edges_of_a_display_of_any_height()
    {
        var bar = world.Put<Image>("bar", 0, 0, 0, 200).Node;
        (bar.Area!.Anchor, bar.Area.Pivot) = (new(0, 0, 1, 0), new(0.5f, 0));
        var corner = world.Put<Image>("corner", -20, -30, 100, 50).Node;
        (corner.Area!.Anchor, corner.Area.Pivot) = (new(1, 1, 1, 1), new(1, 1));
        var inner = world.Put<Image>("inner", 0, 0, -40, -40, bar).Node;
        inner.Area!.Anchor = new(0, 0, 1, 1);

        // The canvas comes out 1080 wide, so this display makes it 2340 high, with edges at 540
        // and 1170 from the middle.
        world.World.Display.Fit(540, 1170);

        // On a stretched axis the size is added to the anchored span: 0 keeps the bar at the full
        // 1080, and -40 leaves the inner one 20 short on each side.
        Assert.Equal(new(-540, -1170, 540, -970), WidgetWorld.Edges(bar));
        Assert.Equal(new(420, 1090, 520, 1140), WidgetWorld.Edges(corner));
        Assert.Equal(new(-520, -1150, 520, -990), WidgetWorld.Edges(inner));
    }

    [Fact]
    public void A_widget_keeps_its_place_on_the_screen_under_a_new_parent()
    {
        var from = world.Put<Image>("from", -300, 400, 200, 200).Node;
        var to = world.Put<Image>("to", 250, -100, 400, 300).Node;
        to.Scale = new(2);
        var icon = world.Put<Image>("icon", 30, 40, 50, 50, from).Node;

        icon.MoveTo(to);
        Assert.Equal(new(-270, 440), icon.Area!.Place);
        // It must also stay there when its new parent is laid out again.
        to.Area!.Size += new Vector2(10, 10);
        Assert.Equal(new(-270, 440), icon.Area.Place);
        // Seen from the new parent, (-270 - 250) / 2 = -260 and (440 + 100) / 2 = 270, as its
        // scale of 2 halves the distance.
        Assert.Equal(new(-260, 270), to.Area.ToLocal(icon.Area.Place));
    }

    [Fact]
    public void A_view_that_is_turned_shows_its_content_up_to_the_corners()
    {
        var view = world.Put<ScrollView>("view", 0, 0, 800, 400);
        view.Node.LocalRotation = Turn.Roll(-1);
        var page = world.Put<Image>("page", 0, 0, 800, 400, view.Node);
        world.Tick();

        foreach (ref readonly var seen in world.World.Canvases.Walk())
            if (seen.Widget == page)
                foreach (var corner in new Vector2[] { seen.Low, seen.High, new(seen.Low.X, seen.High.Y), new(seen.High.X, seen.Low.Y) })
                {
                    // Low and High are in the widget's own space, so they go through Place before
                    // they are compared with Clip, whose X, Y, Z and W are left, low, right and
                    // high.
                    var at = Vector2.Transform(corner, seen.Place);
                    Assert.InRange(at.X, seen.Clip.X - 0.1f, seen.Clip.Z + 0.1f);
                    Assert.InRange(at.Y, seen.Clip.Y - 0.1f, seen.Clip.W + 0.1f);
                }
    }

    [Fact]
    public void A_column_skips_inactive_children_and_follows_their_order()
    {
        var column = world.Put<Column>("column", 0, 0, 300, 600);
        (column.spacing, column.padding, column.align) = (10, new(0, 0, 0, 20), Align.Top);
        var cells = Enumerable.Range(0, 3).Select(i => world.Put<Image>($"{i}", 0, 0, 100, 50, column.Node).Node).ToArray();

        world.Tick();
        // The column's top is at 300. Less 20 of padding and half a cell of 50 that gives 255, and
        // each further cell is 50 + 10 lower.
        Assert.Equal([255, 195, 135], cells.Select(c => c.Area!.Place.Y));

        cells[0].On = false;
        cells[2].Index = 0;
        world.Tick();
        Assert.Equal([255, 195], new[] { cells[2], cells[1] }.Select(c => c.Area!.Place.Y));

        column.Enabled = false;
        cells[0].On = true;
        world.Tick();
        // While the column is disabled nothing is laid out, so the cell that came back has not
        // pushed the others down yet.
        Assert.Equal(255, cells[2].Area!.Place.Y);
        column.Enabled = true;
        world.Tick();
        Assert.Equal([195, 135, 255], cells.Select(c => c.Area!.Place.Y));
    }

    [Fact]
    public void A_grid_grows_with_its_cells_and_moves_what_stands_below_it()
    {
        var column = world.Put<Column>("column", 0, 0, 500, 0);
        (column.fit, column.spacing) = (true, 10);
        var grid = world.Put<Grid>("grid", 0, 0, 500, 0, column.Node);
        (grid.cell, grid.spacing, grid.fit) = (new(100, 100), new(20, 20), true);
        var below = world.Put<Image>("below", 0, 0, 500, 40, column.Node).Node;
        for (var i = 0; i < 5; i++)
            world.Put<Image>($"{i}", 0, 0, 1, 1, grid.Node);

        world.Tick();

        // Four cells of 100 with gaps of 20 go into 500; the fifth begins a new line.
        Assert.Equal(220, grid.Node.Area!.Extent.Y);
        // 220 for the grid, 10 of spacing and 40 for the image below. The column grows around its
        // middle, so its top is at 135.
        Assert.Equal(270, column.Node.Area!.Extent.Y);
        Assert.Equal(new(-230, -85, -130, 15), WidgetWorld.Edges(grid.Node.Children[4]));
        Assert.Equal(new(-250, -135, 250, -95), WidgetWorld.Edges(below));

        grid.Node.Children[0].Destroy();
        world.Tick();
        Assert.Equal(100, grid.Node.Area.Extent.Y);
    }

    [Fact]
    public void A_row_with_a_text_keeps_icon_and_price_together_in_the_middle()
    {
        var row = world.Put<Row>("row", 0, 0, 400, 60);
        var icon = world.Put<Image>("icon", 0, 0, 50, 50, row.Node).Node;
        var price = world.Put<Text>("price", 0, 0, 0, 50, row.Node);
        (price.fit, price.wrap, price.text) = (true, false, "5");
        world.Tick();
        // Left edge of the icon and right edge of the price cancel out when the pair is centred.
        Assert.Equal(0, WidgetWorld.Edges(icon).X + WidgetWorld.Edges(price.Node).Z, 0.01f);
        var before = icon.Area!.Place.X;

        price.Write(123456);
        world.Tick();
        Assert.True(icon.Area.Place.X < before - 20);
        Assert.Equal(0, WidgetWorld.Edges(icon).X + WidgetWorld.Edges(price.Node).Z, 0.01f);

        // A longer one shrinks in place of pushing the icon out.
        (price.smallest, price.text) = (10, new string('8', 30));
        world.Tick(2);
        Assert.Equal((-200, 200), (WidgetWorld.Edges(icon).X, WidgetWorld.Edges(price.Node).Z));
        // The icon takes 50 of the 400, which leaves at most 350 for the text.
        Assert.InRange(price.Measured.X, 330, 350);
        price.text = "5";
        world.Tick();
        Assert.Equal(before, icon.Area.Place.X, 0.01f);
    }
}
