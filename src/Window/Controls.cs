using System.Numerics;
using System.Text;
using Raylib_cs;
using Tovik.Runtime;

namespace Tovik.Window;

/// <summary>Mouse, keys and gamepad as the game's one finger, its stick and its typed letters.</summary>
internal sealed class Controls(World world)
{
    private const float DeadZone = 0.2f;

    private readonly StringBuilder typed = new();

    public void Read()
    {
        var input = world.Input;
        var scale = Raylib.GetWindowScaleDPI();
        var at = world.Display.ToCanvas(Raylib.GetMousePosition() * (Raylib.GetRenderWidth() == Raylib.GetScreenWidth() ? Vector2.One : scale));
        input.Move(at);
        if (Raylib.IsMouseButtonPressed(MouseButton.Left))
            input.Press(at);
        // A button let go outside the window is let go as well.
        if (input.Down && !Raylib.IsMouseButtonDown(MouseButton.Left))
            input.Release();
        input.Wheel = Raylib.GetMouseWheelMove();
        input.Stick = Stick();
        Type(input);
    }

    private void Type(Runtime.Device.Input input)
    {
        for (var letter = Raylib.GetCharPressed(); letter > 0; letter = Raylib.GetCharPressed())
            typed.Append(new Rune(letter).ToString());
        if (Hit(KeyboardKey.Backspace))
            typed.Append('\b');
        if (Hit(KeyboardKey.Enter) || Hit(KeyboardKey.KpEnter))
            typed.Append('\n');
        if (typed.Length == 0)
            return;
        input.Typed = typed.ToString();
        typed.Clear();
    }

    private static Vector2 Stick()
    {
        var stick = new Vector2(
            Side(KeyboardKey.Right, KeyboardKey.D) - Side(KeyboardKey.Left, KeyboardKey.A),
            Side(KeyboardKey.Up, KeyboardKey.W) - Side(KeyboardKey.Down, KeyboardKey.S));
        if (stick == Vector2.Zero && Raylib.IsGamepadAvailable(0))
        {
            stick = new(Raylib.GetGamepadAxisMovement(0, GamepadAxis.LeftX), -Raylib.GetGamepadAxisMovement(0, GamepadAxis.LeftY));
            if (stick.Length() < DeadZone)
                stick = Vector2.Zero;
        }
        return stick.Length() > 1 ? Vector2.Normalize(stick) : stick;
    }

    private static int Side(KeyboardKey arrow, KeyboardKey letter) => Raylib.IsKeyDown(arrow) || Raylib.IsKeyDown(letter) ? 1 : 0;

    private static bool Hit(KeyboardKey key) => Raylib.IsKeyPressed(key) || Raylib.IsKeyPressedRepeat(key);
}
