/*
 * Carries one text in six languages, keyed by textId and not by the row's number. Parse turns the
 * written line breaks into real ones, so GetText only has to pick a field.
 */
namespace Tovik.Tables;

/// <summary>A text in all languages. The sheet writes a line break as \n.</summary>
public sealed record LanguageInfo : IKeyedRow<LanguageInfo>
{
    public int index;
    public int textId;
    public string language_Chinese = "";
    public string language_English = "";
    public string language_zh_hk = "";
    public string language_Korean = "";
    public string language_Vietnamese = "";
    public string language_Japan = "";

    public int Key => textId;

    /// <summary>
    /// A language without a case gives an empty string; null comes only from LanguageConfig, when
    /// the id is unknown.
    /// </summary>
    public string GetText(Enums.LanguageType language) => language switch
    {
        Enums.LanguageType.Chinese => language_Chinese,
        Enums.LanguageType.English => language_English,
        Enums.LanguageType.TraditionalChinese => language_zh_hk,
        Enums.LanguageType.Korean => language_Korean,
        Enums.LanguageType.Vietnamese => language_Vietnamese,
        Enums.LanguageType.Japanese => language_Japan,
        _ => "",
    };

    public static LanguageInfo Parse(Cells c) => new()
    {
        index = c.Number,
        textId = c.Int(0),
        language_Chinese = Lines(c, 1),
        language_English = Lines(c, 2),
        language_zh_hk = Lines(c, 3),
        language_Korean = Lines(c, 4),
        language_Vietnamese = Lines(c, 5),
        language_Japan = Lines(c, 6),
    };

    /// <summary>
    /// Two characters, backslash and n, become one, so a cell of four such as a\nb ends up with
    /// three.
    /// </summary>
    private static string Lines(Cells c, int column) => c.Text(column).Replace("\\n", "\n");
}
