namespace Tovik.Server;

/// <summary>A count for each item id, in the order in which they first came.</summary>
public sealed class Stock : Dictionary<int, int>
{
    public int Held(int id) => this.GetValueOrDefault(id);

    public void Change(int id, int by) => this[id] = Balances.Add(Held(id), by);

    public List<Item> List() => [.. this.Select(entry => new Item(entry.Key, entry.Value))];
}
