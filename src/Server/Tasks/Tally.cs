namespace Tovik.Server;

/// <summary>
/// What was done since a list of tasks began. The list notes the totals of that moment and never counts for itself,
/// so a battle changes one section, however many lists ask.
/// </summary>
public sealed class Tally
{
    /// <summary>What was done before, by event.</summary>
    public Dictionary<Enums.TaskOverAllType, long> before = [];

    /// <summary>The totals at its end; null while it counts.</summary>
    public Dictionary<Enums.TaskOverAllType, long>? after;

    /// <summary>Begins now.</summary>
    public static Tally Begin(Turn turn, TaskList list) => new() { before = Totals(turn, list) };

    /// <summary>What is done from now on counts for others.</summary>
    public void End(Turn turn, TaskList list) => after ??= Totals(turn, list);

    /// <summary>Goes on from where it has ended, since the date was wrong.</summary>
    public void Resume(Turn turn, TaskList list)
    {
        if (after == null)
            return;
        before = Totals(turn, list).ToDictionary(now => now.Key, now => now.Value - after.GetValueOrDefault(now.Key) + before.GetValueOrDefault(now.Key));
        after = null;
    }

    /// <summary>How far a task stands that counts this; of a record, the highest ever.</summary>
    public int Since(Turn turn, Enums.TaskOverAllType what)
    {
        var total = after == null ? turn.Of<Counts>().Total(what) : after.GetValueOrDefault(what);
        return (int)Math.Min(TaskRoutes.IsRecord(what) ? total : total - before.GetValueOrDefault(what), int.MaxValue);
    }

    /// <summary>The same by the number that a list has for it.</summary>
    public int Since(Turn turn, TaskList list, int number) => TaskRoutes.EventOf(list, number) is { } what ? Since(turn, what) : 0;

    private static Dictionary<Enums.TaskOverAllType, long> Totals(Turn turn, TaskList list) =>
        TaskRoutes.EventsOf(list).Where(what => turn.Of<Counts>().Total(what) > 0).ToDictionary(what => what, turn.Of<Counts>().Total);
}
