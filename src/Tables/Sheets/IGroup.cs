namespace Tovik.Tables;

/// <summary>A few numbers that belong together: "1,5" in a cell or a reply. Numbers beyond those a record needs are ignored.</summary>
public interface IGroup<T> where T : IGroup<T>
{
    static abstract T Parse(List<string> list);

    static List<T> ParseAll(List<string> groups)
    {
        var parsed = new List<T>(groups.Count);
        foreach (var group in groups)
            parsed.Add(T.Parse(Common.ParseCommaStringToString(group, ',')));
        return parsed;
    }
}
