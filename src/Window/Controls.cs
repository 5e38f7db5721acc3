using System.Numerics;
using System.Text;
using Raylib_cs;
using Tovik.Runtime;
using Tovik.Runtime.Device;

namespace Tovik.Window;

/// <summary>Mouse, keys and gamepad as the game's one finger, its stick, its commands and its typed letters.</summary>
internal sealed class Controls(World world)
{
    private readonly StringBuilder typed = new();
    private readonly Gamepads pads = new();

    /// <summary>The keys that came down in this frame, also those that are up again.</summary>
    private readonly List<KeyboardKey> struck = [];
    private bool tapped;

    /// <summary>The gamepad with which the player steers has dropped out.</summary>
    public bool LostPad => pads.Lost;

    public void Read()
    {
        var input = world.Input;
        struck.Clear();
        for (var key = Raylib.GetKeyPressed(); key > 0; key = Raylib.GetKeyPressed())
            struck.Add((KeyboardKey)key);
        pads.Read(Raylib.IsWindowFocused());
        Point(input);
        if (input.Down || struck.Count > 0)
            pads.Leave();
        input.Wheel = Taps.Turned() ?? Raylib.GetMouseWheelMove();
        input.Stick = Stick();
        input.Command = Ordered();
        Type(input);
    }

    /// <summary>Nobody looks at the window: what is pressed meanwhile isn't meant for it, also when it is still down later.</summary>
    public void Ignore()
    {
        pads.Read(watched: false);
        Taps.Came();
    }

    private void Point(Input input)
    {
        var scale = Raylib.GetRenderWidth() == Raylib.GetScreenWidth() ? Vector2.One : Raylib.GetWindowScaleDPI();
        var at = world.Display.ToCanvas(Raylib.GetMousePosition() * scale);
        input.Move(at);
        bool down = Raylib.IsMouseButtonDown(MouseButton.Left);
        var presses = tapped || Raylib.IsMouseButtonPressed(MouseButton.Left);
        // A press that the library hasn't seen a frame after the system was a quick one; its release comes with the next frame.
        // One that comes before the last was let go in the game waits for that.
        tapped = Taps.Came() && (!down || input.Down) && Raylib.IsCursorOnScreen() || presses && input.Down;
        if (presses && !input.Down)
            // A quick hand has gone on since.
            input.Press(Taps.Place is { } place ? world.Display.ToCanvas(place * scale) : at);
        // A button let go outside the window is let go as well.
        else if (input.Down && (!down || tapped))
            input.Release();
    }

    private Command Ordered()
    {
        if (Struck(KeyboardKey.Escape) || pads.Pushed(GamepadButton.RightFaceRight) || pads.Pushed(GamepadButton.MiddleRight))
            return Command.Back;
        if (Struck(KeyboardKey.Enter) || Struck(KeyboardKey.KpEnter) || Struck(KeyboardKey.Space) || pads.Pushed(GamepadButton.RightFaceDown))
            return Command.Confirm;
        if (Struck(KeyboardKey.Tab))
            return Raylib.IsKeyDown(KeyboardKey.LeftShift) || Raylib.IsKeyDown(KeyboardKey.RightShift) ? Command.Previous : Command.Next;
        return pads.Pushed(GamepadButton.RightTrigger1) ? Command.Next : pads.Pushed(GamepadButton.LeftTrigger1) ? Command.Previous : Command.None;
    }

    private void Type(Input input)
    {
        for (var letter = Raylib.GetCharPressed(); letter > 0; letter = Raylib.GetCharPressed())
            typed.Append(new Rune(letter).ToString());
        if (Struck(KeyboardKey.Backspace) || Raylib.IsKeyPressedRepeat(KeyboardKey.Backspace))
            typed.Append('\b');
        if (Struck(KeyboardKey.Enter) || Struck(KeyboardKey.KpEnter))
            typed.Append('\n');
        if (typed.Length == 0)
            return;
        input.Typed = typed.ToString();
        typed.Clear();
    }

    private Vector2 Stick()
    {
        var stick = new Vector2(
            Side(KeyboardKey.Right, KeyboardKey.D) - Side(KeyboardKey.Left, KeyboardKey.A),
            Side(KeyboardKey.Up, KeyboardKey.W) - Side(KeyboardKey.Down, KeyboardKey.S));
        if (stick == Vector2.Zero)
            stick = pads.Stick;
        return stick.Length() > 1 ? Vector2.Normalize(stick) : stick;
    }

    private int Side(KeyboardKey arrow, KeyboardKey letter) => Held(arrow) || Held(letter) ? 1 : 0;

    private bool Held(KeyboardKey key) => Raylib.IsKeyDown(key) || Struck(key);

    private bool Struck(KeyboardKey key) => struck.Contains(key);
}
