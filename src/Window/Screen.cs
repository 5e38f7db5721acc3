using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tovik.Window;

/// <summary>Looks before a window is opened whether there can be one: else the window library breaks off the whole program.</summary>
internal static partial class Screen
{
    /// <summary>The program's one seat at the display, which has only 256.</summary>
    private static nint seat;

    public static void Check()
    {
        if (!NativeLibrary.TryLoad(Raylib.NativeLibName, typeof(Raylib).Assembly, null, out _))
            throw new InvalidOperationException($"No window can be opened: the window library has no file for {RuntimeInformation.OSDescription} on {RuntimeInformation.ProcessArchitecture}.");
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
