namespace Tovik.Tests.Tables;

internal static class Rows
{
    /// <summary>A table of these lines, below a heading.</summary>
    public static T Of<T>(params string[] lines) where T : AbstractConfig, new()
    {
        var table = new T();
        table.reset(Sheet.Parse(typeof(T).Name + ".csv", "heading\n" + string.Join('\n', lines)));
        return table;
    }
}
