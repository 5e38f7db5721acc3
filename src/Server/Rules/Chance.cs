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

    /// <summary>One of the ids of a group, which comes as often as its percentage says.</summary>
    public int OneOf(IReadOnlyCollection<(int Percent, List<int> Ids)> groups)
    {
        var ids = Pick(groups, group => group.Percent).Ids;
        return ids[Between(0, ids.Count)];
    }

    /// <summary>One roll of a row of the probability table; item 0 is the share of nothing.</summary>
    public Item Roll(PropItemContent content) => Roll(content.itemList);

    /// <inheritdoc cref="Roll(PropItemContent)"/>
    public Item Roll(IReadOnlyCollection<PropItem> items)
    {
        var hit = Pick(items, item => item.weight);
        return new Item(hit.itemId, hit.number);
    }

    /// <summary>One of the numbers that a cell offers with their weights.</summary>
    public int Choose(IReadOnlyCollection<RandomParams> choices) => Pick(choices, choice => choice.params_2).params_1;
}
