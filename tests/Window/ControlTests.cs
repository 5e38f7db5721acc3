/*
 * Sends real mouse and keyboard input to a visible window and checks that nothing is lost or
 * doubled between two frames. Do sets up world, window and canvas, lets the test add its
 * components, then runs each action as one xdotool process. No frame is run while that process
 * works, so all the input of one action string falls between two frames. The tests need xdotool
 * and a display.
 */
using System.Diagnostics;
using Tovik.Window;

namespace Tovik.Tests.Window;

/// <summary>
/// xUnit does not run tests of one collection in parallel, which keeps those of this collection
/// from taking each other's mouse and focus.
/// </summary>
[Collection("Window")]
[Trait("Category", "Window")]
public sealed class ControlTests
{
    /// <summary>
    /// Each string is one batch between frames. In "mouseup 1 mousedown 1" the button is down
    /// before and after, so comparing its state per frame would miss the second press.
    /// </summary>
    [Theory]
    [InlineData(1, "click --delay 0 1")]
    [InlineData(1, "key --delay 0 Escape")]
    [InlineData(2, "mousedown 1", "mouseup 1 mousedown 1", "mouseup 1")]
    [InlineData(2, "mousedown 1", "mouseup 1 click --delay 0 1")]
    public void Each_press_counts_once_however_much_happens_between_two_frames(int presses, params string[] actions)
    {
        var clicks = 0;
        Do(canvas => canvas.Add<Button>().Clicked += () => clicks++, actions);
        Assert.Equal(presses, clicks);
    }

    [Fact]
    public void A_flick_between_two_frames_begins_where_the_button_came_down()
    {
        Swiped? swiped = null;
        Do(canvas => (_, swiped) = (canvas.Add<Button>(), canvas.Add<Swiped>()), "mousedown 1 mousemove_relative 0 240 mouseup 1");
        // 240 pixels in a window of 540 are 480 canvas units, negative because the way leads down.
        // The full length shows that the drag starts at the press, not at the first frame that
        // sees it.
        Assert.Equal(-480, swiped!.Way, 1f);
    }

    [Fact]
    public void Each_notch_of_a_quick_turn_of_the_wheel_counts()
    {
        // Buttons 5 and 7 turn forward, 4 and 6 back: 4 - 1 + 3 - 1 = 5. There are ten pages of
        // 1000 units, so no limit hides a lost notch.
        var list = new ScrollView { pages = true };
        Do(canvas =>
        {
            var node = new Node("list");
            Area.Of(node).Size = new(1080, 1000);
            Area.Of(node.Add(new Node("pages"))).Size = new(1080, 10_000);
            node.Add(list);
            canvas.Add(node);
        }, "click --repeat 4 --delay 0 5 click --delay 0 4 click --repeat 3 --delay 0 7 click --delay 0 6");
        Assert.Equal(5, list.Page);
    }

    /// <summary>Does it, one after the other, with a real mouse and keyboard, in the middle of a window.</summary>
    private static void Do(Action<Node> prepare, params string[] actions)
    {
        Library.Open();
        using var world = new World();
        // An earlier window on the same world is closed first, so the input also has to reach a
        // second one.
        new GameWindow(world, "Earlier", 540, 960, hidden: true, silent: true).Dispose();
        using var window = new GameWindow(world, "Controls", 540, 960, silent: true);
        var canvas = world.Scene.Add(new Node("canvas"));
        canvas.Add<Canvas>();
        prepare(canvas);
        window.Next();
        // Waits until the window is visible and puts the mouse inside it; the later actions act
        // wherever the mouse is.
        Let("search --sync --onlyvisible --name ^Controls$ mousemove --window %1 200 300");
        foreach (var action in actions)
            Let(action);

        void Let(string words)
        {
            using (var hand = Process.Start("xdotool", words))
                Assert.True(hand.WaitForExit(60_000), $"xdotool {words} does not end");
            // The frames run only after the process has ended, so that the batch is handled before
            // the next one starts.
            for (var frame = 0; frame < 10; frame++)
                window.Next();
        }
    }

    private sealed class Swiped : Component, IDrag
    {
        public float Way { get; private set; }

        /// <summary>
        /// Moves are summed, as one drag may be reported in several parts.
        /// </summary>
        public void OnDrag(Pointer pointer) => Way += pointer.Move.Y;
    }
}
