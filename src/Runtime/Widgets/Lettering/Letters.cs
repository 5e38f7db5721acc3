using Tovik.Runtime.Drawing;

namespace Tovik.Runtime.Widgets.Lettering;

/// <summary>How wide letters are, as a share of their size.</summary>
internal static class Letters
{
    /// <summary>Letters that no font has, and all of them where no content is open.</summary>
    private const float Unknown = 0.56f;

    public static float Advance(int code, string language) =>
        Fonts.Find(code, language)?.Advance(code) ?? (code >= 0x2E80 ? 1 : Unknown);

    /// <summary>What is added between two letters that follow each other.</summary>
    public static float Kerning(int left, int right, string language) =>
        Fonts.Find(left, language) is { } font && font.Has(right) ? font.Kerning(left, right) : 0;
}
