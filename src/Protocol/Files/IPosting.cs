namespace Tovik.Protocol;

/// <summary>An entry of a list that the server's operator writes by hand.</summary>
public interface IPosting
{
    /// <summary>The first and the last day on which it counts.</summary>
    DateOnly? from { get; }
    DateOnly? until { get; }

    /// <summary>One line for each mistake.</summary>
    /// <param name="name">The entry's key in the file.</param>
    /// <param name="isItem">Whether there is an item of that id.</param>
    IEnumerable<string> Faults(string name, Func<int, bool> isItem);

    protected static IEnumerable<string> Unknown(List<Item> items, Func<int, bool> isItem) =>
        items.Where(item => item.num <= 0 || !isItem(item.id)).Select(item => $"there is no item {item.id} to give {item.num} times");
}
