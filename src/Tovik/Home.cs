using System.Runtime.InteropServices;

namespace Tovik;

/// <summary>What the system knows about the player.</summary>
internal static class Home
{
    /// <summary>Where his data lies.</summary>
    public static string Folder => Environment.GetEnvironmentVariable("TOVIK_HOME") is { Length: > 0 } chosen
        ? Path.GetFullPath(chosen)
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Tovik");

    /// <summary>His language, such as "ko_KR", or nothing when the system doesn't say.</summary>
    public static string Locale =>
        ((string[])["LC_ALL", "LC_MESSAGES", "LANG"])
            .Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => value is { Length: > 0 })?.Split('.')[0]
        ?? (OperatingSystem.IsWindows() ? OfWindows() : "");

    private static string OfWindows()
    {
        var name = new char[85];
        return new string(name, 0, Math.Max(0, GetUserDefaultLocaleName(name, name.Length) - 1));
    }

    [DllImport("kernel32.dll", CharSet = CharSet.Unicode)]
    private static extern int GetUserDefaultLocaleName([Out] char[] name, int length);
}
