using Tovik.Runtime.Content;
using Tovik.Runtime.Widgets;

namespace Tovik.Tests.Runtime.Widgets;

public sealed class ThemeTests : IDisposable
{
    private readonly WidgetWorld world = new();

    public ThemeTests() => Library.Open();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Every_piece_of_the_theme_can_be_made_and_shows_something()
    {
        var pieces = Library.Group("theme").ToArray();
        Assert.Contains(pieces, p => p.Name == "GoldButton");
        foreach (var piece in pieces)
        {
            var made = piece.Make(world.Canvas);
            world.Tick(2);
            Assert.Contains(world.World.Canvases.Walk().ToArray(), seen => seen.Widget is Image { picture: not null });
            made.Destroy();
        }
    }
}
