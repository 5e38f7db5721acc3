namespace Tovik.Protocol;

/// <summary>The champions of the arena, who stand on every season's list beside the players.</summary>
/// <param name="targets">What a good player deals in a run, for each league.</param>
/// <param name="champions">The strongest first.</param>
public sealed record ChampionsFile(List<long> targets, List<ChampionFile> champions)
{
    private const int Champions = 30;
    private const int DaysOfWeek = 7;
    private const float Step = 0.925f;

    /// <summary>The scores are fixed beforehand. On Monday they have half of them, and each day brings a twelfth more.</summary>
    /// <param name="number">From 1.</param>
    /// <param name="day">From 0, Monday.</param>
    public long ScoreOf(int number, int league, int day) =>
        (long)(targets[league - 1] * 2 * MathF.Pow(Step, number - 1) * (DaysOfWeek - 1 + Math.Min(day, DaysOfWeek - 1)) / (2 * (DaysOfWeek - 1)));

    /// <summary>One line for each mistake.</summary>
    /// <param name="isItem">Whether there is an item of that id, and so its picture.</param>
    public IEnumerable<string> Faults(Func<int, bool> isItem)
    {
        if (champions.Count != Champions)
            yield return $"there are {Champions} champions, not {champions.Count}";
        if (targets.Count == 0 || !targets.SequenceEqual(targets.Where(target => target > 0).Distinct().Order()))
            yield return "each league has a higher target than the one before";
        foreach (var champion in champions)
            foreach (var id in (int[])[champion.avatar, champion.frame, champion.hero])
                if (!isItem(id))
                    yield return $"{champion.name}: there is no item {id}";
    }
}
