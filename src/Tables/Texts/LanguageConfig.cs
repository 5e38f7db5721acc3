namespace Tovik.Tables;

/// <summary>All texts of the game.</summary>
public sealed class LanguageConfig : KeyedConfig<LanguageInfo>
{
    /// <summary>The text in a language; null when there is no such text.</summary>
    public string? GetText(int textId, Enums.LanguageType language) => GetInfo(textId)?.GetText(language);
}
