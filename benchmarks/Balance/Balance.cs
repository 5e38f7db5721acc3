namespace Tovik.Benchmarks;

/// <summary>
/// Plays every stage many times with a player of average skill, as strong as one is who gets there, and tells how often he
/// wins. The shares should fall smoothly.
/// </summary>
internal static class Balance
{
    /// <summary>Arguments: runs of each stage, first stage, last stage, threads.</summary>
    public static void Measure(string[] args)
    {
        Console.WriteLine("stage   won  wanted  median time   of  level  kills  in 40 s  first evolved  evolved  HP lost");
        foreach (var (stage, runs) in Play(args, isMortal: true))
            Console.WriteLine($"{Name(stage)} {runs.Count(run => run.Won) * 100 / runs.Length,5} % {Wanted(stage) * 100,5:0} % {Median(runs, run => run.Time),10:0} s {Course(runs)} {Median(runs, run => run.Lost) * 100,6:0} %");
    }

    /// <summary>
    /// The same arguments. The hero can't fall, so every run tells how much harder the hits might have been before he would
    /// have: one pass finds the power for the wanted share of wins.
    /// </summary>
    public static void Tune(string[] args)
    {
        Console.WriteLine("stage  wanted  multiply power by  wins now  ends at   of  level  kills  in 40 s  first evolved  evolved");
        foreach (var (stage, runs) in Play(args, isMortal: false, firstSeed: 1001))
        {
            var borne = runs.Select(run => run.Bearable()).OrderDescending().ToList();
            var at = Math.Clamp(Wanted(stage) * runs.Length - 0.5f, 0, runs.Length - 1);
            var factor = float.Lerp(borne[(int)at], borne[(int)MathF.Ceiling(at)], at % 1);
            Console.WriteLine($"{Name(stage)} {Wanted(stage) * 100,6:0} % {factor,18:0.00} {borne.Count(b => b > 1) * 100 / runs.Length,7} % {Median(runs, run => run.Lasted),6:0} s {Course(runs)}");
        }
    }

    /// <summary>A win at the first or second try in the first three chapters, later at the second or third.</summary>
    private static float Wanted(StageInfo stage) =>
        stage.stageId <= 10 ? float.Lerp(0.95f, 0.52f, (stage.stageId - 1) / 9f) : float.Lerp(0.52f, 0.34f, (stage.stageId - 10) / 20f);

    private static IEnumerable<(StageInfo Stage, TrialRun[] Runs)> Play(string[] args, bool isMortal, int firstSeed = 1)
    {
        int Number(int at, int usual) => args.Length > at ? int.Parse(args[at]) : usual;
        var stages = new ConfigAssetsMgr()._stageConfig;
        var threads = new ParallelOptions { MaxDegreeOfParallelism = Number(3, Environment.ProcessorCount) };
        for (var stage = Number(1, 1); stage <= Number(2, stages.MaxStageNum()); stage++)
        {
            var runs = new TrialRun[Number(0, 100)];
            Parallel.For(0, runs.Length, threads, i => runs[i] = TrialRun.Play(stage, (ulong)(firstSeed + i), isMortal));
            yield return (stages[stage], runs);
        }
    }

    private static string Name(StageInfo stage) => $"{stage.chapterId,2}-{stage.unitId}";

    private static string Course(TrialRun[] runs)
    {
        var first = Median(runs, run => run.FirstEvolved ?? float.PositiveInfinity);
        return $"{runs[0].Goal,4:0} {Median(runs, run => run.Level),6} {Median(runs, run => run.Kills),6} {Median(runs, run => run.OpeningKills),8} " +
            $"{(float.IsFinite(first) ? $"{first:0} s" : "none"),14} {runs.Average(run => run.Evolved),8:0.0}";
    }

    private static float Median(TrialRun[] runs, Func<TrialRun, float> value) => runs.Select(value).Order().ElementAt(runs.Length / 2);
}
