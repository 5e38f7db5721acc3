/*
 * Checks the table of texts in three passes and reports through the Inspection. First the ids
 * listed by hand in Needed must have an English text with exactly the listed places. Then the ids
 * that reflection finds in the assemblies of UIMgr and Player must have an English text. Last,
 * each row is compared, language by language, with its own English text. IdsOf feeds the second
 * pass, Placeholders serves the other two.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Tovik.Bake.Check;

/// <summary>Every text is there in every language, with the same places for numbers.</summary>
internal static partial class TextRules
{
    /// <summary>Texts that the code asks for by a constant whose name ends in "Text", or by a list of them.</summary>
    private static readonly (string Name, int Id)[] Named = [.. new[] { typeof(UIMgr), typeof(Player) }.SelectMany(type => type.Assembly.GetTypes())
        .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        .SelectMany(field => IdsOf(field), (field, id) => ($"{field.DeclaringType!.Name}.{field.Name}", id))];

    /// <summary>Texts with their places for numbers, where the code fills these.</summary>
    private static readonly (string Numbers, int[] Ids)[] Needed =
    [
        ("", [1020108, 1020109, 1022019, 1022020, 1040001, 1040002, 1040003, 9010007, 4010000, 4010001]),
        ("", [1017002, 1017003, 1017004, 1017005, 1018009, 9620008]),
        ("0", [6000027, 1022017, 1022018, 1022029, 9010039]),
        ("", [1012013, 9010004, 9010009]),
        ("", [1012012, 1014004, 1014017, 1014019, 1022012, 2011103, 2011104, 2011105, 3010013]),
        ("0,1", [9510001, 9510002]),
        ("0", [1016003, 1040021]),
        ("0,1", [1012014, 1040011, 1040012, 1040013, 1040014]),
        // The server's letters.
        ("", [9631030, 9631031, 9636059, 9650009, 9650014]),
        ("0,1", [9650010, 9650015]),
        ("0,1,2", [9650011]),
    ];

    private static readonly Enums.LanguageType[] Languages = Enum.GetValues<Enums.LanguageType>();

    /// <summary>Which numbers a text takes, such as "0,1".</summary>
    public static string Placeholders(string text) =>
        string.Join(',', Placeholder().Matches(text).Select(match => match.Groups[1].Value).Distinct().Order(StringComparer.Ordinal));

    public static void Look(Inspection c)
    {
        var table = c.Tables._languageConfig;
        foreach (var (numbers, ids) in Needed)
            foreach (var id in ids)
            {
                var text = table.GetText(id, Enums.LanguageType.English);
                c.At(table, id).Need(text != null, "is missing");
                // A missing text was reported just above, so null passes here and gives one
                // complaint, not two. The comparison is by string, so Needed must be written as
                // Placeholders returns it: sorted, with commas and no blanks.
                c.At(table, id).Need(text == null || Placeholders(text) == numbers, $"takes the numbers \"{numbers}\": \"{text}\"");
            }
        // The third argument is the largest key below the id, or 0 if there is none: with the keys
        // 10, 20 and 40, a missing 30 is placed by 20.
        foreach (var (name, id) in Named)
            // It belongs below the number before it.
            c.At(table, id, table.Keys.Where(key => key < id).DefaultIfEmpty().Max()).Need(table.GetText(id, Enums.LanguageType.English) != null, $"is missing, and {name} asks for it");
        c.Each(table, (row, at) =>
        {
            var numbers = Placeholders(row.language_English);
            // English is among the languages and agrees with itself on numbers, so for it only the
            // check for blank text can fail.
            foreach (var language in Languages)
            {
                var text = row.GetText(language);
                at.Need(text.Trim() != "", $"has no {language} text");
                at.Need(Placeholders(text) == numbers, $"the {language} text takes other numbers than the English one: \"{text}\"");
            }
        });
    }

    /// <summary>
    /// A constant 500 with a SeriesAttribute of length 3 yields 500, 501 and 502, without the
    /// attribute just 500. Arrays are read from the static field itself, so their elements may be
    /// any ids.
    /// </summary>
    private static IEnumerable<int> IdsOf(FieldInfo field) => field switch
    {
        { IsLiteral: true } when field.FieldType == typeof(int) && field.Name.EndsWith("Text", StringComparison.Ordinal) =>
            Enumerable.Range((int)field.GetRawConstantValue()!, field.GetCustomAttribute<SeriesAttribute>()?.Length ?? 1),
        { IsInitOnly: true } when field.FieldType == typeof(int[]) && field.Name.EndsWith("Texts", StringComparison.Ordinal) => (int[])field.GetValue(null)!,
        _ => [],
    };

    /// <summary>
    /// Group 1 is the number alone, so a format does not matter: "{1} of {0:N0}" gives "0,1".
    /// </summary>
    [GeneratedRegex(@"\{(\d+)(:[^}]*)?\}")]
    private static partial Regex Placeholder();
}
