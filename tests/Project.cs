namespace Tovik.Tests;

/// <summary>The folders of the project that is tested.</summary>
internal static class Project
{
    public static string Root { get; } = FindRoot();
    public static string Content => Path.Combine(Root, "content");

    /// <summary>The game, as a player starts it.</summary>
    public static string Program => Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "Tovik.Tovik.exe" : "Tovik.Tovik");

    private static string FindRoot()
    {
        var root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Tovik.slnx")))
            root = Path.GetDirectoryName(root)!;
        return root;
    }
}
