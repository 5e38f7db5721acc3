/*
 * Tests how pads in several places merge into one button state, one stick and one Lost signal.
 * Each call of Frame plays one frame on the shared Gamepads: Begin first, then Hear once per
 * place, with null for a pad that isn't there. The order of the frames matters, because each
 * assertion rests on what the earlier ones left behind.
 */
using System.Numerics;
using Raylib_cs;
using Tovik.Window;

namespace Tovik.Tests.Window;

public sealed class GamepadTests
{
    private static readonly Vector2 Up = new(0, 1);

    private readonly Gamepads pads = new();

    [Fact]
    public void Whichever_is_used_is_heard_but_not_what_was_meant_for_another_window()
    {
        Frame(true, (0, default), (0, default));
        Frame(true, (0, default), (Bit(GamepadButton.RightFaceDown), Up));
        Assert.Equal((true, Up), (pads.Pushed(GamepadButton.RightFaceDown), pads.Stick));

        Frame(false, (0, default), (0, default));
        Frame(false, (Bit(GamepadButton.MiddleRight), Up));
        Assert.Equal((false, default), (pads.Pushed(GamepadButton.MiddleRight), pads.Stick));
        // Still down when he comes back.
        Frame(true, (Bit(GamepadButton.MiddleRight), Up));
        Assert.Equal((false, default), (pads.Pushed(GamepadButton.MiddleRight), pads.Stick));
        // Input held since the unwatched frames counts again only after a frame with button and
        // stick at rest.
        Frame(true, (0, default));
        Frame(true, (Bit(GamepadButton.MiddleRight), Up));
        Assert.Equal((true, Up), (pads.Pushed(GamepadButton.MiddleRight), pads.Stick));
    }

    [Fact]
    public void Only_the_one_that_is_played_with_is_missed()
    {
        Frame(true, (0, default), (0, default));
        Frame(true, (0, Up), (0, default));
        Frame(true, (0, default), null);
        Assert.False(pads.Lost);
        // Place 0 was the one played with, so its loss is told, and for one frame only.
        Frame(true, null, null);
        Assert.True(pads.Lost);
        Frame(true, null, null);
        Assert.False(pads.Lost);

        Frame(true, (0, default));
        Frame(true, (0, Up));
        pads.Leave();
        // Without the cast a lone null would be taken for the whole params array, and
        // states.Length would throw.
        Frame(true, (ValueTuple<uint, Vector2>?)null);
        Assert.False(pads.Lost);
    }

    private static uint Bit(GamepadButton button) => 1u << (int)button;

    private void Frame(bool watched, params (uint Buttons, Vector2 Stick)?[] states)
    {
        pads.Begin();
        for (var place = 0; place < states.Length; place++)
            pads.Hear(place, states[place], watched);
    }
}
