/*
 * Checks that a screen's first frame, drawn by the window itself after a single tick, equals byte
 * for byte the picture captured right after it.
 */
using Tovik.Samples;

namespace Tovik.Tests.Window;

public sealed class OpeningTests : WindowTest
{
    [Theory]
    [InlineData("OfflineScreen")]
    [InlineData("ShopPage")]
    [InlineData("RaffleScreen")]
    public void A_page_is_whole_in_the_first_frame_that_shows_it(string name)
    {
        Tour.Prepare(World);
        Tour.Find(name)!.Open();
        World.Tick(1 / 60f);
        using var first = DrawFrame();
        using var settled = Draw();
        Assert.Equal(settled.Bytes, first.Bytes);
    }
}
