using System.Text.RegularExpressions;

namespace Tovik.Game;

/// <summary>The words of a perk with its number in them. Texts mark what matters by brackets; in one without any it is the number.</summary>
public static partial class PerkText
{
    /// <summary>The green of all that is gained.</summary>
    public const string Accent = "#8ce452";

    public static readonly Color Asleep = new(0.6f, 0.58f, 0.7f);

    /// <summary>What the next level adds.</summary>
    public static string Gain(int gain) => $"<color={Accent}>+{Common.ConvertIntToString(gain)}</color>";

    /// <summary>Only a perk that is awake has its number in green.</summary>
    public static string Of(int entryId, bool isAwake) => Of(entryId, isAwake ? Accent : null);

    /// <param name="color">Of what matters; without one it looks like the rest.</param>
    public static string Of(int entryId, string? color = null) =>
        ConfigAssetsMgr.Instance._entryConfig.GetInfo(entryId) is { } entry ? Of(entry.desId, entry.value, color) : "";

    public static string Of(int textId, int value, string? color) =>
        string.Format(LanguageMgr.Numbers, Marked(LanguageMgr.GetMessageByTextId(textId)), value)
            .Replace("[", color == null ? "" : $"<color={color}>", StringComparison.Ordinal)
            .Replace("]", color == null ? "" : "</color>", StringComparison.Ordinal);

    private static string Marked(string text) => text.Contains('[') ? text : Number().Replace(text, "[$0]");

    [GeneratedRegex(@"[+-]?\{0\}%?")]
    private static partial Regex Number();
}
