using System.Runtime.InteropServices;

namespace Tovik.Window;

/// <summary>Has large pieces of memory go back to the system as soon as they are free.</summary>
internal static partial class Memory
{
    private const int MappedFrom = -3;
    private const int Large = 1 << 20;

    /// <summary>Drivers that draw by software keep pages of pictures in the program's own memory, which would only ever grow.</summary>
    public static void Share()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            Set(MappedFrom, Large);
        }
        catch (EntryPointNotFoundException)
        {
            // Not every system's library can be told.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int what, int value);
}
