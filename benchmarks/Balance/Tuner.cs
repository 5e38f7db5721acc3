using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>
/// The hero can't fall, so every run tells how much harder the hits might have been before he would have: one pass finds the
/// power for the wanted share of wins. He has lived at the wanted pace until then. What helps only a hero near death never
/// acts here, so from the altar on the factor is too low: prove it with the balance.
/// </summary>
internal static class Tuner
{
    /// <summary>Other runs than those that prove the balance.</summary>
    public const int FirstSeed = 1001;

    private const string Heading = $"stage  wanted  multiply power by  wins now  ends at {Series.CourseHeading}";

    public static void Tune(Series series)
    {
        Console.WriteLine(Heading);
        using var life = new Life();
        foreach (var stage in series.Stages(ConfigAssetsMgr.BuiltIn._stageConfig))
        {
            life.Reach(stage.stageId);
            var player = life.Now;
            Advise(Series.Name(stage), Pace.Share(stage.stageId), series.Play(seed => TrialRun.OnStage(player, seed, isMortal: false)));
        }
    }

    public static void TuneDaily(Series series)
    {
        Console.WriteLine(Heading);
        foreach (var (stage, runs) in series.PlayDaily(isMortal: false))
            Advise($"{stage.stageId,4}", Pace.DailyShare, runs);
    }

    public static void TuneBoxes(Series series)
    {
        Console.WriteLine(Heading);
        foreach (var (stage, runs) in series.PlayBoxes(isMortal: false))
            Advise($"{stage.stageId,4}", Pace.BoxShare, runs);
    }

    public static void TuneSeason(Series series)
    {
        Console.WriteLine(Heading);
        foreach (var (arena, runs) in series.PlaySeason(isMortal: false))
            Advise($"{arena.stageId,4}", Pace.SeasonShare(arena.stageId), runs);
    }

    private static void Advise(string stage, float wanted, TrialRun[] runs)
    {
        var borne = runs.Select(run => run.Bearable()).OrderDescending().ToList();
        var at = Math.Clamp(wanted * runs.Length - 0.5f, 0, runs.Length - 1);
        var factor = float.Lerp(borne[(int)at], borne[(int)MathF.Ceiling(at)], at % 1);
        Console.WriteLine($"{stage} {wanted * 100,6:0} % {factor,18:0.00} {borne.Count(b => b > 1) * 100 / runs.Length,7} % {Series.Median(runs, run => run.Lasted),6:0} s {Series.Course(runs)}");
    }
}
