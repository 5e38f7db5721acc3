namespace Tovik.Server;

/// <summary>A list of the season's tasks: what was done since it began, and what was claimed.</summary>
public sealed class SeasonGoals
{
    /// <summary>By mission.</summary>
    public SortedDictionary<int, long> done = [];
    public List<int> claimed = [];

    public long DoneOf(int mission) => done.GetValueOrDefault(mission);

    public void Add(int mission, long number) => done[mission] = DoneOf(mission) + number;
}
