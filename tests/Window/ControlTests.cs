using System.Diagnostics;
using Tovik.Window;

namespace Tovik.Tests.Window;

[Collection("Window")]
[Trait("Category", "Window")]
public sealed class ControlTests
{
    [Theory]
    [InlineData("click --delay 0 1")]
    [InlineData("key --delay 0 Escape")]
    public void A_press_that_begins_and_ends_between_two_frames_counts_once(string press)
    {
        Library.Open();
        using var world = new World();
        new GameWindow(world, "Earlier", 540, 960, hidden: true, silent: true).Dispose();
        using var window = new GameWindow(world, "Controls", 540, 960, silent: true);
        var canvas = world.Scene.Add(new Node("canvas"));
        canvas.Add<Canvas>();
        var clicks = 0;
        canvas.Add<Button>().Clicked += () => clicks++;
        Do("search --sync --onlyvisible --name ^Controls$ mousemove --window %1 200 300");
        Do(press);
        Assert.Equal(1, clicks);

        void Do(string words)
        {
            using (var hand = Process.Start("xdotool", words))
                Assert.True(hand.WaitForExit(60_000), $"xdotool {words} does not end");
            for (var frame = 0; frame < 10; frame++)
                window.Next();
        }
    }
}
