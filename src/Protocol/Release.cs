namespace Tovik.Protocol;

/// <summary>The versions of this build, and the bundles that can replace its content.</summary>
public static class Release
{
    /// <summary>The version of the built-in tables. Only a bundle with a higher one is used.</summary>
    public const int TablesVersion = 19;

    public const string TablesBundle = "tables";
    public const string TemplatesBundle = "templates";

    /// <summary>Three whole numbers, set in Directory.Build.props.</summary>
    public static string AppVersion { get; } = typeof(Release).Assembly.GetName().Version!.ToString(3);

    public static IReadOnlyList<string> Bundles { get; } = [TablesBundle, TemplatesBundle];
}
