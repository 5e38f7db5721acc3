using System.Globalization;

namespace Tovik.Game;

/// <summary>The words of a perk with its number in them. Texts mark what matters by brackets.</summary>
public static class PerkText
{
    /// <param name="color">Of what matters; without one it looks like the rest.</param>
    public static string Of(int entryId, string? color = null) =>
        ConfigAssetsMgr.Instance._entryConfig.GetInfo(entryId) is { } entry ? Of(entry.desId, entry.value, color) : "";

    public static string Of(int textId, int value, string? color) =>
        string.Format(CultureInfo.InvariantCulture, LanguageMgr.GetMessageByTextId(textId), value)
            .Replace("[", color == null ? "" : $"<color={color}>", StringComparison.Ordinal)
            .Replace("]", color == null ? "" : "</color>", StringComparison.Ordinal);
}
