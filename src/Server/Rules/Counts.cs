namespace Tovik.Server;

/// <summary>All that an account has ever done, kept from its first day so that later goals start from the truth.</summary>
public sealed class Counts : ICounting
{
    public Dictionary<Enums.TaskOverAllType, long> totals = [];

    /// <summary>Each item that was ever granted.</summary>
    public HashSet<int> won = [];

    public long Total(Enums.TaskOverAllType what) => totals.GetValueOrDefault(what);

    public void Count(Turn turn, Enums.TaskOverAllType what, int number) => totals[what] = TaskRoutes.Add(what, Total(what), number);
}
