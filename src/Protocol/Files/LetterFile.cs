namespace Tovik.Protocol;

/// <summary>A letter to every player.</summary>
/// <param name="day">The day of the account on which it comes; the first is 1.</param>
/// <param name="title">In each language.</param>
/// <param name="from">The first day on which it may come.</param>
/// <param name="until">The last one.</param>
public sealed record LetterFile(
    int day, LetterKind kind, List<Item> items, Dictionary<string, string> title, Dictionary<string, string> content, DateOnly? from = null, DateOnly? until = null) : IPosting
{
    public IEnumerable<string> Faults(string name, Func<int, bool> isItem)
    {
        if (day < 1)
            yield return "its first day is 1";
        if (!Enum.IsDefined(kind) || kind == LetterKind.Notice != (items.Count == 0))
            yield return "kinds 0 and 1 enclose items, kind 2 none";
        foreach (var (key, texts) in new[] { (nameof(title), title), (nameof(content), content) })
            foreach (var language in MailLanguages.Codes.Where(language => string.IsNullOrWhiteSpace(texts.GetValueOrDefault(language))))
                yield return $"its {key} is missing in {language}";
        foreach (var fault in IPosting.Unknown(items, isItem))
            yield return fault;
    }
}
