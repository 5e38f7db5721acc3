/*
 * Checks the handwritten JSON files that the server gives out: bulletin, tuning, letters, codes
 * and champions. Look reads one file into its type and puts the file's path before each finding of
 * the rules it was handed. Bulletin and Tuning are such rules, and Postings serves letters and
 * codes alike. Find joins the findings of all five files, and Run throws them as one exception,
 * after loading the tables that tell which items exist.
 */
using System.Text.Json;
using Tovik.Protocol;

namespace Tovik.Bake.Check;

/// <summary>Reads the files of content/server as the game does, and asks more of them than it would.</summary>
public static class ServerFileCheck
{
    /// <summary>The shop keeps a limit for each of its popups.</summary>
    private const int Popups = 6;

    public static void Run(Workshop workshop)
    {
        var tables = new ConfigTables();
        tables.Load(workshop.Content);
        // A raffle's score has a row among the items, but must not be given by a file, so it is
        // ruled out here.
        if (Find(workshop.Content, id => tables._itemConfig.GetInfo(id) != null && !RaffleRules.IsScore(tables, id)) is { Count: > 0 } findings)
            throw new SheetException(string.Join('\n', findings));
    }

    /// <summary>One line for each mistake in a content folder.</summary>
    /// <param name="isItem">Whether there is an item of that id that a file may give.</param>
    public static List<string> Find(string content, Func<int, bool> isItem) =>
    [
        .. Look<BulletinFile>(content, Path.GetFileName(Addresses.Bulletin), Bulletin), .. Look<TuningFile>(content, Path.GetFileName(Addresses.PopupConfig), Tuning),
        .. Look<Dictionary<string, LetterFile>>(content, "Mails", letters => Postings(letters, isItem)), .. Look<Dictionary<string, CodeFile>>(content, "Codes", codes => Postings(codes, isItem)),
        .. Look<ChampionsFile>(content, "Champions", champions => champions.Faults(isItem)),
    ];

    /// <summary>
    /// The entry's own faults come first, then the order of its dates; equal dates pass. Each fault
    /// is led by the key of its entry, since one file holds many.
    /// </summary>
    private static IEnumerable<string> Postings<T>(Dictionary<string, T> list, Func<int, bool> isItem) where T : IPosting =>
        list.SelectMany(entry => entry.Value.Faults(entry.Key, isItem).Concat(entry.Value.from > entry.Value.until ? ["it ends before it begins"] : []), (entry, fault) => $"{entry.Key}: {fault}");

    private static IEnumerable<string> Look<T>(string content, string name, Func<T, IEnumerable<string>> rules)
    {
        var file = Path.Combine(content, "server", $"{name}.json");
        if (!File.Exists(file))
            return [$"{file}: is missing"];
        try
        {
            // Reading happens at once, within the try. Rules written with yield run only when the
            // caller goes through the result, so an exception thrown by them would not be caught
            // here.
            return rules(Wire.ReadHandwritten<T>(File.ReadAllText(file))).Select(finding => $"{file}: {finding}");
        }
        catch (FormatException error)
        {
            return [$"{file}({(error.InnerException as JsonException)?.LineNumber + 1 ?? 1}): {error.Message}"];
        }
    }

    private static IEnumerable<string> Bulletin(BulletinFile file)
    {
        var notices = file.android;
        if (!long.TryParse(notices.open_status, out _))
            yield return "open_status is 0 or the opening time in Unix seconds";
        if (!int.TryParse(notices.status, out _))
            yield return "status is a whole number";
        if (notices.whitelist != "" && !(Version.TryParse(notices.whitelist, out var version) && version is { Build: >= 0, Revision: < 0 }))
            yield return "whitelist is empty or a version of three whole numbers";
        // A language that is absent and one whose text is only blanks are reported alike.
        foreach (var (key, texts) in new[] { ("open_info", notices.open_info), ("info", notices.info) })
            foreach (var language in Notices.Languages.Where(language => string.IsNullOrWhiteSpace(texts.GetValueOrDefault(language))))
                yield return $"{key} has no text in {language}";
    }

    private static IEnumerable<string> Tuning(TuningFile file)
    {
        if (WholeNumbers(file.ModeSort) is null)
            yield return "ModeSort is whole numbers with / between them";
        // Null, for a list with something else in it, does not match the pattern either and is
        // reported too. More than six numbers pass.
        if (WholeNumbers(file.PopupLimit) is not >= Popups)
            yield return $"PopupLimit is {Popups} whole numbers with / between them";
        if (file.Limit_N_Min <= 0 || file.Limit_N_Min > file.Limit_N_Max)
            yield return "Limit_N_Min is above 0 and not above Limit_N_Max";
        (string Key, int? Value)[] chances =
        [
            (nameof(file.SecretShop_P), file.SecretShop_P), (nameof(file.StartPowerUp), file.StartPowerUp),
            (nameof(file.InsideLevelUp_Red), file.InsideLevelUp_Red), (nameof(file.InsideLevelUp_Normal), file.InsideLevelUp_Normal),
        ];
        // A chance without a value fails the pattern as well, so leaving one out is a finding.
        foreach (var (key, _) in chances.Where(chance => chance.Value is not (>= 0 and <= 100)))
            yield return $"{key} is a chance from 0 to 100";
    }

    /// <summary>How many the list has; null when something else stands in it.</summary>
    private static int? WholeNumbers(string list) =>
        Common.ParseCommaStringToString(list, '/') is var parts && parts.TrueForAll(part => int.TryParse(part, out _)) ? parts.Count : null;
}
