using System.Numerics;

namespace Tovik.Runtime.Device;

/// <summary>
/// The one finger and the stick. The window fills it, or a test; points are canvas units from the middle of the picture, y up.
/// </summary>
public sealed class Input
{
    public Vector2 Point { get; private set; }
    public bool Down { get; private set; }

    /// <summary>The finger came down in this frame.</summary>
    public bool Pressed { get; private set; }

    /// <summary>The finger went up in this frame.</summary>
    public bool Released { get; private set; }

    /// <summary>Keys or a gamepad: a direction of length 0 to 1.</summary>
    public Vector2 Stick { get; set; }

    /// <summary>What a key asked for in this frame.</summary>
    public Command Command { get; set; }

    /// <summary>Turns of the wheel in this frame.</summary>
    public float Wheel { get; set; }

    /// <summary>Letters typed in this frame; "\b" takes one back and "\n" ends the entry.</summary>
    public string Typed { get; set; } = "";

    /// <summary>Seconds for which the gamepad is asked to shake. The window does it and takes the wish away.</summary>
    public float Rumble { get; set; }

    public void Press(Vector2 point)
    {
        Point = point;
        Pressed |= !Down;
        Down = true;
    }

    public void Move(Vector2 point) => Point = point;

    public void Release()
    {
        Released |= Down;
        Down = false;
    }

    internal void Next()
    {
        Pressed = Released = false;
        Typed = "";
        Wheel = 0;
        Command = Command.None;
    }
}
