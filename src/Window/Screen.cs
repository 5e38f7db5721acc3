using System.Runtime.InteropServices;

namespace Tovik.Window;

/// <summary>Asks for a display before a window is opened: without one the window library breaks off the whole program.</summary>
internal static partial class Screen
{
    public static void Check()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            var display = Open(0);
            if (display != 0)
            {
                _ = Close(display);
                return;
            }
        }
        catch (DllNotFoundException)
        {
        }
        throw new InvalidOperationException("No window can be opened: there is no X display. On a machine without a screen xvfb-run gives one.");
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    private static partial nint Open(nint name);

    [LibraryImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    private static partial int Close(nint display);
}
