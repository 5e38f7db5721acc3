using System.Numerics;
using System.Runtime.InteropServices;

namespace Tovik.Window;

/// <summary>
/// Hears from the system that the left button came down. The window library only keeps how the button stands when a frame
/// begins, and a touchpad's tap is over by then.
/// </summary>
internal static unsafe partial class Taps
{
    private const int ButtonPress = 4;
    private const int Left = 1;

    private static delegate* unmanaged<nint, nint, byte*, int> translate;
    private static uint count;
    private static uint told;

    /// <summary>Where it came down last, in pixels of the window. Null where the system doesn't tell.</summary>
    public static Vector2? Place { get; private set; }

    /// <summary>Begins to listen at the window that was just opened.</summary>
    public static void Listen()
    {
        if (OperatingSystem.IsLinux() && CurrentDisplay() is not 0 and var display)
            translate = Intercept(display, ButtonPress, &Hear);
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

    [UnmanagedCallersOnly]
    private static int Hear(nint display, nint translated, byte* wire)
    {
        // The second byte of the event names the button; its place in the window follows after 24.
        if (wire[1] == Left)
        {
            count++;
            Place = new(*(short*)(wire + 24), *(short*)(wire + 26));
        }
        return translate(display, translated, wire);
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial nint CurrentDisplay();

    [LibraryImport("libX11.so.6", EntryPoint = "XESetWireToEvent")]
    private static partial delegate* unmanaged<nint, nint, byte*, int> Intercept(nint display, int kind, delegate* unmanaged<nint, nint, byte*, int> listener);

    [LibraryImport("user32.dll")]
    private static partial short GetAsyncKeyState(int key);

    [LibraryImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics", EntryPoint = "CGEventSourceCounterForEventType")]
    private static partial uint CountEvents(int source, uint kind);
}
