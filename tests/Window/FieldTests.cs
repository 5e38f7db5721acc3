/*
 * Renders figures, marks and particles on the field and compares pixels, mainly to pin what covers
 * what. The constructor sets the one camera, Stand places a white figure of size 10 that the tint
 * colours, and At finds the pixel in which a point of the field appears. The scene lives on
 * between the draws of a test, so later steps build on earlier ones.
 */
using System.Numerics;
using SkiaSharp;

namespace Tovik.Tests.Window;

public sealed class FieldTests : WindowTest
{
    private static readonly Picture White = Pictures.Find("skins/plain")!;

    public FieldTests()
    {
        World.Drawn.Fog = Color.Black;
        // The pitch is the arctangent of 100 / 75, so the camera looks at the origin, the middle
        // of the picture.
        World.Scene.Add(new Node("Camera") { LocalPosition = new(0, 100, -75), LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 0.927f, 0) }).Add(new Camera());
    }

    [Fact]
    public void The_nearer_figure_hides_the_farther_one_whoever_came_first()
    {
        // The nearer figure is added first, so drawing in the order of arrival would hide it. The
        // second probe lies above its head, where the farther one still shows.
        Stand(new(0, 0, -2), new() { tint = new(1, 0, 0) });
        Stand(new(0, 0, 2), new() { tint = new(0, 0, 1) });
        using var seen = Draw();
        Near(new(255, 0, 0), At(seen, new(0, 0, -1)));
        Near(new(0, 0, 255), At(seen, new(0, 0, 12)));
    }

    [Fact]
    public void Parts_of_a_figure_and_lifted_ones_keep_their_order()
    {
        // Both stand at one place and the red one came first; only its small lead keeps it in
        // front.
        Stand(default, new() { tint = new(1, 0, 0), ahead = 0.1f });
        Stand(default, new() { tint = new(0, 0, 1) });
        using var parts = Draw();
        Near(new(255, 0, 0), At(parts, new(0, 0, 1)));
        // The green figure is farther away, yet its order outranks the distance.
        Stand(new(0, 0, 2), new() { tint = new(0, 1, 0), order = 1 });
        using var lifted = Draw();
        Near(new(0, 255, 0), At(lifted, new(0, 0, 3)));
    }

    [Fact]
    public void Figures_at_the_same_place_keep_their_order_when_others_go()
    {
        Stand(new(5, 0, 20), new());
        Stand(default, new() { tint = new(1, 0, 0) });
        Stand(default, new() { tint = new(0, 0, 1) });
        Near(new(0, 0, 255), Middle());
        // The figures share one name, so this removes the one placed first, off to the side. The
        // two that overlap must not swap when the list closes up.
        World.Scene.Roots.First(r => r.Name == "Figure").Destroy();
        Near(new(0, 0, 255), Middle());
    }

    /// <summary>
    /// Each step takes back the effect before it, so one effect is seen at a time. Full grey leaves
    /// the figure red because it works on the picture, which is white, and not on the tint. Half a
    /// tint over black gives 128.
    /// </summary>
    [Fact]
    public void Effects_change_the_colours()
    {
        var sprite = Stand(default, new() { tint = new(1, 0, 0), flash = 1, flashColor = new(0, 1, 0) });
        Near(new(0, 255, 0), Middle());
        (sprite.flash, sprite.grey) = (0, 1);
        Near(new(255, 0, 0), Middle());
        (sprite.grey, sprite.dissolve) = (0, 0.99f);
        Near(SKColors.Black, Middle());
        (sprite.dissolve, sprite.tint) = (0, new(1, 0, 0, 0.5f));
        Near(new(128, 0, 0), Middle());
    }

    [Fact]
    public void Scenery_lets_the_eye_through_to_what_it_looks_at()
    {
        // At z -2 the tree stands between the camera and the origin it looks at and is partly
        // see-through; moved behind that point it is solid.
        var tree = Stand(new(0, 0, -2), new() { tint = new(1, 0, 0), yields = true });
        Assert.InRange(Middle().Red, 60, 180);
        tree.Node.Position = new(0, 0, 2);
        Near(new(255, 0, 0), Middle());
    }

    [Fact]
    public void Light_is_added_to_what_is_behind_it()
    {
        Stand(new(0, 0, 2), new() { tint = new(1, 0, 0) });
        Stand(default, new() { tint = new(0, 0, 1), glow = true });
        using var seen = Draw();
        // Blue light added to the red behind it gives 255, 0, 255; covering would give plain blue.
        Near(new(255, 0, 255), At(seen, new(0, 0, 3)));
    }

    [Fact]
    public void A_field_that_stands_still_looks_the_same_until_something_changes()
    {
        // The green crowd fills 20 rows of 25 behind the middle, so a repeated draw has many
        // figures to keep in order.
        for (var i = 0; i < 500; i++)
            Stand(new(i % 25 - 12, 0, 10 + i / 25), new() { tint = new(0, 1, 0) });
        var figure = Stand(default, new() { tint = new(1, 0, 0) });
        var pictures = Enumerable.Range(0, 3).Select(_ => Colors()).ToList();
        Assert.Contains(pictures[0], p => p.Red > 128);
        // The pictures must match exactly, pixel by pixel. The new tint afterwards shows that an
        // unchanged picture is not simply kept.
        Assert.All(pictures, seen => Assert.Equal(pictures[0], seen));
        figure.tint = new(0, 0, 1);
        Near(new(0, 0, 255), Middle());

        SKColor[] Colors()
        {
            using var seen = Draw();
            return seen.Pixels;
        }
    }

    [Theory]
    [InlineData("effects/glow")]
    [InlineData("places/mist")]
    [InlineData("effects/smoke")]
    [InlineData("effects/burning")]
    public void A_picture_that_is_worked_out_looks_as_it_was_drawn(string name)
    {
        var sprite = Stand(default, new() { tint = new(1, 0.5f, 0) });
        (sprite.picture, sprite.size) = (Pictures.Find(name), 40);
        using var workedOut = Draw();
        // Far too little to be seen, but now the picture itself has to be looked up.
        sprite.grey = 0.001f;
        using var drawn = Draw();
        // Without this, two empty pictures would agree and the comparison would prove nothing.
        Assert.Contains(drawn.Pixels, p => p.Red > 100);
        foreach (var (expected, seen) in drawn.Pixels.Zip(workedOut.Pixels))
            Near(expected, seen, by: 6);
    }

    [Fact]
    public void A_big_figure_is_drawn_as_long_as_its_head_is_in_the_picture()
    {
        const int Size = 40;
        var (figure, camera) = (Stand(default, new() { tint = new(1, 0, 0) }), World.Drawn.Camera!);
        figure.size = Size;
        // The camera's own up is used, so the figure slides straight down the picture without
        // coming nearer.
        var up = Vector3.Transform(Vector3.UnitY, camera.Node.Rotation);
        while (camera.Sees(figure.Node.Position, 0))
            figure.Node.Position -= up;
        // After the loop the foot is just below the picture. Another 30 of its 40 units down
        // leaves the top quarter in view, which must still be drawn although the position is well
        // outside.
        figure.Node.Position -= up * (Size * 0.75f);
        using var seen = Draw();
        Near(new(255, 0, 0), seen.GetPixel(seen.Width / 2, seen.Height - 5));
    }

    [Fact]
    public void Right_is_right_and_far_is_up()
    {
        World.Scene.Add(new Node("Mark") { LocalPosition = new(10, 0, 10) }).Add(new Mark { picture = White, size = new(4, 4), tint = new(1, 0, 0) });
        using var seen = Draw();
        // The mark is at x 10 and z 10, so it belongs right of column 270 and above row 480. Any
        // is asked as well, since All is true of an empty set.
        var reds = from x in Enumerable.Range(0, seen.Width) from y in Enumerable.Range(0, seen.Height) where seen.GetPixel(x, y).Red > 128 select (x, y);
        Assert.True(reds.Any() && reds.All(p => p.x > 270 && p.y < 480));
    }

    [Fact]
    public void Particles_fly_from_their_emitter_and_end()
    {
        var node = World.Scene.Add(new Node("Emitter"));
        // The particles end white and keep their size, so they stay visible to the end of their
        // life and the bright pixels vanish only when they do.
        node.Add(new Emitter { pictures = [White], burst = 20, life = new(0.5f, 0.5f), speed = new(5, 5), size = new(2, 2), end = Color.White, grow = 1 });
        bool Any()
        {
            using var seen = Draw();
            return seen.Pixels.Any(p => p.Red > 128);
        }
        Assert.True(Any());
        // Six ticks of 0.1 s outlast the life of 0.5 s. Switching the node off and on afterwards
        // starts a new burst.
        for (var i = 0; i < 6; i++)
            World.Tick(0.1f);
        Assert.False(Any());
        (node.On, node.On) = (false, true);
        Assert.True(Any());
    }

    /// <summary>
    /// Picture and size are overwritten here, so a test that wants others has to set them on the
    /// returned sprite.
    /// </summary>
    private Sprite Stand(Vector3 at, Sprite sprite)
    {
        (sprite.picture, sprite.size) = (White, 10);
        World.Scene.Add(new Node("Figure") { LocalPosition = at }).Add(sprite);
        return sprite;
    }

    /// <summary>
    /// A point slightly behind the foot appears inside a figure that stands at the origin.
    /// </summary>
    private SKColor Middle()
    {
        using var seen = Draw();
        return At(seen, new(0, 0, 3));
    }

    private SKColor At(SKBitmap seen, Vector3 point)
    {
        // The view counts its height from the bottom and the bitmap its rows from the top, hence 1
        // - Y.
        var view = World.Drawn.Camera!.ToViewport(point);
        return seen.GetPixel((int)(view.X * seen.Width), (int)((1 - view.Y) * seen.Height));
    }
}
