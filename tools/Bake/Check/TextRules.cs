using System.Reflection;
using System.Text.RegularExpressions;

namespace Tovik.Bake.Check;

/// <summary>Every text is there in every language, with the same places for numbers.</summary>
internal static partial class TextRules
{
    /// <summary>Texts that the code asks for by a constant whose name ends in "Text".</summary>
    private static readonly (string Name, int Id)[] Named = [.. new[] { typeof(UIMgr), typeof(Player) }.SelectMany(type => type.Assembly.GetTypes())
        .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        .Where(field => field.IsLiteral && field.FieldType == typeof(int) && field.Name.EndsWith("Text", StringComparison.Ordinal))
        .Select(field => ($"{field.DeclaringType!.Name}.{field.Name}", (int)field.GetRawConstantValue()!))];

    /// <summary>Texts with their places for numbers, where the code fills these.</summary>
    private static readonly (string Numbers, int[] Ids)[] Needed =
    [
        ("", [1020108, 1020109, 1022019, 1022020, 1040001, 1040002, 1040003, 9010007, 4010000, 4010001]),
        ("", [2012000, 2012001, 2012002, 2012003, 2012004, 2012005]),
        ("0", [6000027, 1022017, 1022018, 1022029, 9010039]),
        ("", [1012013, 9010004, 9010009]),
        ("", [1012012, 1014004, 1014017, 1014019, 1022012, 2011103, 2011104, 2011105, 3010013]),
        ("0,1", [9510001, 9510002]),
        ("0", [1016003, 1040021]),
        ("0,1", [1012014, 1040011, 1040012, 1040013, 1040014]),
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
                c.At(table, id).Need(text == null || Placeholders(text) == numbers, $"takes the numbers \"{numbers}\": \"{text}\"");
            }
        foreach (var (name, id) in Named)
            c.At(table, id).Need(table.GetText(id, Enums.LanguageType.English) != null, $"is missing, and {name} asks for it");
        c.Each(table, (row, at) =>
        {
            var numbers = Placeholders(row.language_English);
            foreach (var language in Languages)
            {
                var text = row.GetText(language);
                at.Need(text.Trim() != "", $"has no {language} text");
                at.Need(Placeholders(text) == numbers, $"the {language} text takes other numbers than the English one: \"{text}\"");
            }
        });
    }

    [GeneratedRegex(@"\{(\d+)(:[^}]*)?\}")]
    private static partial Regex Placeholder();
}
