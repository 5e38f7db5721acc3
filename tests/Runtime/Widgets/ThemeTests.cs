using Tovik.Runtime.Content;

namespace Tovik.Tests.Runtime.Widgets;

public sealed class ThemeTests : IDisposable
{
    private readonly WidgetWorld world = new();

    public ThemeTests() => Library.Open();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Every_piece_of_the_theme_can_be_made_and_is_seen()
    {
        var pieces = Library.Group("theme").ToArray();
        Assert.Contains(pieces, p => p.Name == "GoldButton");
        foreach (var piece in pieces)
        {
            var made = piece.Make(world.Canvas);
            world.Tick(2);
            Assert.False(world.World.Canvases.Walk().IsEmpty);
            made.Destroy();
        }
    }
}
