/*
 * Uses up a page's free button by keyboard and checks that pressing Enter again does not lead to
 * the button with a price beside it.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;

namespace Tovik.Tests.Game.Online;

public sealed class LastVideoTests
{
    [Theory]
    [InlineData("TimeBoxScreen", "hasten", "openNow")]
    [InlineData("TreeScreen", "waterFree", "waterSpirit")]
    public void Whoever_goes_on_with_Enter_after_the_last_one_of_the_day_comes_to_no_price(string page, string free, string price)
    {
        using var game = GameWorld.Menu(8);
        Tour.Find(page)!.Open();
        game.Live(1.5f);
        Press(Command.Next);
        game.World.Keys.LeadTo(UIMgr.Instance.Node.Find(free)!);
        game.Live(0.5f);
        Assert.True(game.Sees(price));
        // Nine presses at most, fewer if the price goes out of sight.
        for (var i = 0; i < 9 && game.Sees(price); i++)
        {
            Assert.NotEqual(price, game.World.Keys.Highlighted?.Name);
            Press(Command.Confirm);
        }

        void Press(Command command)
        {
            game.World.Input.Command = command;
            game.Live(1);
            // A press may start a video, which must end before the highlight counts.
            game.Until(() => VideoScreen.Playing == null);
            game.Live(1);
        }
    }
}
