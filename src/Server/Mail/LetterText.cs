using System.Globalization;

namespace Tovik.Server;

/// <summary>Words that are said in a language only when the player asks for his letters.</summary>
public sealed class LetterText
{
    /// <summary>A text with places for the numbers; 0 when the words are written out.</summary>
    public int textId;
    public List<int> numbers = [];

    /// <summary>Names by their text ids, for the places after the numbers.</summary>
    public List<int> names = [];

    /// <summary>By the languages' codes.</summary>
    public Dictionary<string, string> words = [];

    public static LetterText Of(int textId, params List<int> numbers) => new() { textId = textId, numbers = numbers };

    public string In(Turn turn, int languageId) => textId == 0
        ? words.GetValueOrDefault(MailLanguages.CodeOf(languageId), "")
        : string.Format(CultureInfo.InvariantCulture, turn.Tables._languageConfig.GetText(textId, (Enums.LanguageType)languageId) ?? "", [.. numbers.Cast<object>(), .. names.Select(name => turn.Tables._languageConfig.GetText(name, (Enums.LanguageType)languageId) ?? "")]);
}
