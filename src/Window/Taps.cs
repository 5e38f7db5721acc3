using System.Numerics;
using System.Runtime.InteropServices;

namespace Tovik.Window;

/// <summary>
/// Hears from the system that the left button came down and how far the wheel was turned. The window library only keeps how
/// the button stands when a frame begins, and a touchpad's tap is over by then; of several notches it keeps the last.
/// </summary>
internal static unsafe partial class Taps
{
    private const int ButtonPress = 4;
    private const int Left = 1;
    private const int WheelUp = 4;
    private const int WheelDown = 5;
    private const int WheelLeft = 6;
    private const int WheelRight = 7;

    private const int TakenMessages = 3;
    private const uint WheelMessage = 0x20A;
    private const uint TiltMessage = 0x20E;
    private const float Notch = 120;

    private static delegate* unmanaged<nint, nint, byte*, int> translate;
    private static uint count;
    private static uint told;
    private static float turned;
    private static bool hearsWheel;

    /// <summary>Where it came down last, in pixels of the window. Null where the system doesn't tell.</summary>
    public static Vector2? Place { get; private set; }

    /// <summary>Begins to listen at the window that was just opened.</summary>
    public static void Listen()
    {
        if (OperatingSystem.IsLinux() && CurrentDisplay() is not 0 and var display)
            translate = Intercept(display, ButtonPress, &Hear);
        hearsWheel = translate != null || OperatingSystem.IsWindows() && Hook(TakenMessages, &Hear, 0, CurrentThread()) != 0;
        Came();
    }

    /// <summary>Whether the button came down since the last question.</summary>
    public static bool Came()
    {
        if (OperatingSystem.IsWindows())
            return (GetAsyncKeyState(Left) & 1) != 0;
        var before = told;
        told = OperatingSystem.IsMacOS() ? CountEvents(0, Left) : count;
        return told != before;
    }

    /// <summary>Notches of the wheel since the last question, away from the player. Null where the system doesn't tell.</summary>
    public static float? Turned()
    {
        var notches = turned;
        turned = 0;
        return hearsWheel ? notches : null;
    }

    [UnmanagedCallersOnly]
    private static int Hear(nint display, nint translated, byte* wire)
    {
        // The second byte of the event names the button; its place in the window follows after 24.
        if (wire[1] == Left)
        {
            count++;
            Place = new(*(short*)(wire + 24), *(short*)(wire + 26));
        }
        turned += wire[1] switch { WheelUp or WheelLeft => 1, WheelDown or WheelRight => -1, _ => 0 };
        return translate(display, translated, wire);
    }

    /// <summary>A message is its window, its kind and a word whose upper half says how far the wheel went.</summary>
    [UnmanagedCallersOnly]
    private static nint Hear(int code, nint taken, nint* message)
    {
        if (code == 0 && taken == 1 && (uint)message[1] is WheelMessage or TiltMessage)
            // A tilt to the right counts up, and a turn towards the player down; both lead on.
            turned += (short)(message[2] >> 16) / ((uint)message[1] == WheelMessage ? Notch : -Notch);
        return Next(0, code, taken, message);
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial nint CurrentDisplay();

    [LibraryImport("libX11.so.6", EntryPoint = "XESetWireToEvent")]
    private static partial delegate* unmanaged<nint, nint, byte*, int> Intercept(nint display, int kind, delegate* unmanaged<nint, nint, byte*, int> listener);

    [LibraryImport("user32.dll")]
    private static partial short GetAsyncKeyState(int key);

    [LibraryImport("user32.dll", EntryPoint = "SetWindowsHookExW")]
    private static partial nint Hook(int kind, delegate* unmanaged<int, nint, nint*, nint> listener, nint module, uint thread);

    [LibraryImport("user32.dll", EntryPoint = "CallNextHookEx")]
    private static partial nint Next(nint hook, int code, nint taken, nint* message);

    [LibraryImport("kernel32.dll", EntryPoint = "GetCurrentThreadId")]
    private static partial uint CurrentThread();

    [LibraryImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics", EntryPoint = "CGEventSourceCounterForEventType")]
    private static partial uint CountEvents(int source, uint kind);
}
