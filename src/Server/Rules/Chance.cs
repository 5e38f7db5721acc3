namespace Tovik.Server;

/// <summary>The one source of a server's draws. With a seed they repeat; secrets never come from here.</summary>
public sealed class Chance(int? seed = null)
{
    private readonly Random random = seed is { } known ? new(known) : new();

    /// <summary>The upper bound is never drawn.</summary>
    public int Between(int least, int bound)
    {
        lock (random)
            return random.Next(least, bound);
    }

    /// <summary>One of the rows, each as often as its weight says.</summary>
    public T Pick<T>(IReadOnlyCollection<T> rows, Func<T, int> weight)
    {
        var left = Between(0, rows.Sum(weight));
        return rows.First(row => (left -= weight(row)) < 0);
    }

    /// <summary>One roll of a row of the probability table; item 0 is the share of nothing.</summary>
    public Item Roll(PropItemContent content)
    {
        var hit = Pick(content.itemList, item => item.weight);
        return new Item(hit.itemId, hit.number);
    }
}
