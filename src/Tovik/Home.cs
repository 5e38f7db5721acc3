namespace Tovik;

/// <summary>Where the player's data lies.</summary>
internal static class Home
{
    public static string Folder => Environment.GetEnvironmentVariable("TOVIK_HOME") is { Length: > 0 } chosen
        ? Path.GetFullPath(chosen)
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Tovik");
}
