namespace Tovik.Protocol;

/// <summary>The languages as letters name them.</summary>
public static class MailLanguages
{
    /// <summary>In the order of the languages' ids, which begin at 1.</summary>
    public static IReadOnlyList<string> Codes { get; } = ["zh-CN", "us", "zh-TW", "ko", "vi", "ja"];

    private const int English = 2;

    public static string CodeOf(int languageId) => Codes[(languageId >= 1 && languageId <= Codes.Count ? languageId : English) - 1];

    /// <summary>The id of a language; English for an unknown code.</summary>
    public static int IdOf(string code) => Codes.Index().Where(known => known.Item == code).Select(known => known.Index + 1).FirstOrDefault(English);
}
