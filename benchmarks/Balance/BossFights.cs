namespace Tovik.Benchmarks;

/// <summary>How long the fights against bosses last, and how much of each a boss is in the picture.</summary>
internal sealed class BossFights
{
    private const float Longest = 90;
    private const float LeastSeen = 0.8f;

    private readonly List<(float Lasted, float Seen)> fights = [];
    private bool isOn;

    /// <summary>The seconds that each of them took, from the shortest to the longest.</summary>
    public static List<float> Times(IEnumerable<TrialRun> runs) => [.. runs.SelectMany(run => run.Bosses.fights).Select(fight => fight.Lasted).Order()];

    /// <summary>Plays each stage as a hero who can't fall. False when a boss hides or a fight drags on.</summary>
    public static bool Measure(Series series)
    {
        Console.WriteLine("stage  fights  median time  longest  boss in the picture, on average and at least");
        var isKept = true;
        foreach (var trial in series.Main())
        {
            var runs = series.Play(seed => trial.Play(seed, false));
            var times = Times(runs);
            var seen = runs.SelectMany(run => run.Bosses.fights).Select(fight => fight.Seen / fight.Lasted).Order().ToList();
            Console.WriteLine($"{Series.Name(trial.Stage)} {times.Count,7} {times[times.Count / 2],10:0} s {times[^1],6:0} s {seen.Average() * 100,20:0} % {seen[0] * 100,7:0} %");
            isKept &= times[^1] <= Longest && seen.Average() >= LeastSeen;
        }
        return isKept;
    }

    /// <summary>Looks at a frame that took so many seconds.</summary>
    public void Look(float seconds)
    {
        var (isFight, isSeen) = (false, false);
        foreach (var node in EnemySpawnerMgr.Instance.m_enemyList)
            if (node.Get<Enemy>() is { IsLivingBoss: true })
                (isFight, isSeen) = (true, isSeen || World.Current.Drawn.Camera!.Sees(node.Position, 0));
        if (isFight && !isOn)
            fights.Add(default);
        isOn = isFight;
        if (isFight)
            fights[^1] = (fights[^1].Lasted + seconds, fights[^1].Seen + (isSeen ? seconds : 0));
    }
}
