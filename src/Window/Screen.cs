using System.Runtime.InteropServices;

namespace Tovik.Window;

/// <summary>Asks for a display before a window is opened: without one the window library breaks off the whole program.</summary>
internal static partial class Screen
{
    /// <summary>The program's one seat at the display, which has only 256.</summary>
    private static nint seat;

    public static void Check()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            // It stays open: a virtual display starts anew when its last guest leaves, and would turn the window away.
            if (seat == 0)
                seat = Open(0);
            if (seat != 0)
                return;
        }
        catch (DllNotFoundException)
        {
        }
        throw new InvalidOperationException("No window can be opened: there is no X display. On a machine without a screen xvfb-run gives one.");
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    private static partial nint Open(nint name);
}
