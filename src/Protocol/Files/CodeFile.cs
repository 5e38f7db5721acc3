namespace Tovik.Protocol;

/// <summary>What a gift code brings, and the first and last day on which it does.</summary>
public sealed record CodeFile(List<Item> items, DateOnly? from = null, DateOnly? until = null) : IPosting
{
    public const int Longest = 32;

    public IEnumerable<string> Faults(string name, Func<int, bool> isItem)
    {
        if (name.Length > Longest || name != Plain(name))
            yield return $"a code is at most {Longest} letters and digits, without small ones";
        if (items.Count == 0)
            yield return "it brings nothing";
        foreach (var fault in IPosting.Unknown(items, isItem))
            yield return fault;
    }

    /// <summary>A code as the list has it, however it was typed.</summary>
    public static string Plain(string typed) => typed.Trim().ToUpperInvariant();
}
