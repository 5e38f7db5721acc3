namespace Tovik.Bake.Fonts;

/// <summary>A font file of the npm packages and what it is for.</summary>
/// <param name="Language">The language whose characters it shapes; empty for all.</param>
/// <param name="Scale">Makes scripts of different build look equally big.</param>
internal sealed record FontFile(string Package, string Part, string Language, float Scale)
{
    /// <summary>As its package calls it, also once it is unpacked.</summary>
    public string Name => $"{Package}-{Part}-800-normal.woff";

    public byte[] Unpack(string modules) => Woff.Unpack(File.ReadAllBytes(Path.Combine(modules, "@fontsource", Package, "files", Name)));
}
