using System.Numerics;
using Raylib_cs;

namespace Tovik.Window;

/// <summary>All gamepads as one: whichever is used is heard, while the player looks at the window.</summary>
internal sealed class Gamepads
{
    private const int Most = 4;
    private const float DeadZone = 0.3f;

    private readonly Pad[] pads = new Pad[Most];
    private uint pushed;
    private int? used;

    /// <summary>The stick or the cross of one that is steered with.</summary>
    public Vector2 Stick { get; private set; }

    /// <summary>The one that was used last has dropped out in this frame.</summary>
    public bool Lost { get; private set; }

    /// <param name="watched">The window has the focus: what is pressed meanwhile is meant for another one.</param>
    public void Read(bool watched)
    {
        Begin();
        for (var place = 0; place < Most; place++)
            Hear(place, Raylib.IsGamepadAvailable(place) ? (Buttons(place), Tilt(place)) : null, watched);
    }

    public bool Pushed(GamepadButton button) => (pushed & 1u << (int)button) != 0;

    /// <summary>The player has gone over to mouse or keys, and a gamepad that lies unused may fall asleep.</summary>
    public void Leave() => used = null;

    internal void Begin() => (pushed, Stick, Lost) = (0, Vector2.Zero, false);

    /// <param name="state">The buttons that are down, as bits, and the stick. Null for none.</param>
    internal void Hear(int place, (uint Buttons, Vector2 Stick)? state, bool watched)
    {
        ref var pad = ref pads[place];
        if (state is not var (buttons, stick))
        {
            Lost |= used == place;
            used = used == place ? null : used;
            pad = default;
            return;
        }
        var fresh = watched ? buttons & ~pad.Buttons : 0;
        // A stick that was pushed for another window, or never rests, counts once it was let go.
        pad = new(buttons, stick == Vector2.Zero || pad.Rested && watched);
        pushed |= fresh;
        var steers = pad.Rested && stick != Vector2.Zero;
        if (steers && Stick == Vector2.Zero)
            Stick = stick;
        if (steers || fresh != 0)
            used = place;
    }

    private static uint Buttons(int place)
    {
        var buttons = 0u;
        for (var button = GamepadButton.LeftFaceUp; button <= GamepadButton.RightThumb; button++)
            if (Raylib.IsGamepadButtonDown(place, button))
                buttons |= 1u << (int)button;
        return buttons;
    }

    private static Vector2 Tilt(int place)
    {
        var cross = new Vector2(
            Side(place, GamepadButton.LeftFaceRight) - Side(place, GamepadButton.LeftFaceLeft),
            Side(place, GamepadButton.LeftFaceUp) - Side(place, GamepadButton.LeftFaceDown));
        var stick = new Vector2(Raylib.GetGamepadAxisMovement(place, GamepadAxis.LeftX), -Raylib.GetGamepadAxisMovement(place, GamepadAxis.LeftY));
        return cross != Vector2.Zero ? cross : stick.Length() < DeadZone ? Vector2.Zero : stick;
    }

    private static int Side(int place, GamepadButton button) => Raylib.IsGamepadButtonDown(place, button) ? 1 : 0;

    private readonly record struct Pad(uint Buttons, bool Rested);
}
