using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>Many runs on each of some stages.</summary>
/// <param name="args">Runs of each stage, first stage, last stage, threads.</param>
internal sealed class Series(string[] args, int firstSeed = 1)
{
    public const string CourseHeading = "  of  level  kills  in 40 s  first evolved  evolved  gold";

    public int First => Number(1, 1);

    public static string Name(StageInfo stage) => $"{stage.chapterId,2}-{stage.unitId}";

    public static float Median(TrialRun[] runs, Func<TrialRun, float> value) => runs.Select(value).Order().ElementAt(runs.Length / 2);

    public static string Course(TrialRun[] runs)
    {
        var first = Median(runs, run => run.FirstEvolved ?? float.PositiveInfinity);
        return $"{runs[0].Goal,4:0} {Median(runs, run => run.Level),6} {Median(runs, run => run.Kills),6} {Median(runs, run => run.OpeningKills),8} " +
            $"{(float.IsFinite(first) ? $"{first:0} s" : "none"),14} {runs.Average(run => run.Evolved),8:0.0} {Median(runs, run => run.Gold),5}";
    }

    public IEnumerable<StageInfo> Stages(StageConfig all) => all.Rows.Where(stage => stage.stageId >= First && stage.stageId <= Number(2, int.MaxValue));

    public TrialRun[] Play(Func<int, TrialRun> play)
    {
        var runs = new TrialRun[Number(0, 100)];
        Parallel.For(0, runs.Length, new() { MaxDegreeOfParallelism = Number(3, Environment.ProcessorCount) }, i => runs[i] = play(firstSeed + i));
        return runs;
    }

    /// <summary>A daily stage grows with the player, so it is played by turns from every stage on which it is open.</summary>
    public IEnumerable<(StageInfo Stage, TrialRun[] Runs)> PlayDaily(bool isMortal)
    {
        var players = Life.Arrivals().Where(player => player.Stage > GameParam.UnLockChapter_DailyStage).ToList();
        foreach (var stage in Stages(ConfigAssetsMgr.BuiltIn._dailyStageConfig))
            yield return (stage, Play(seed => TrialRun.OnDaily(players[seed % players.Count], stage, seed, isMortal)));
    }

    /// <summary>Each box stage waits for who has just come to a certain stage.</summary>
    public IEnumerable<(StageInfo Stage, TrialRun[] Runs)> PlayBoxes(bool isMortal)
    {
        var players = Life.Arrivals().ToList();
        foreach (var stage in Stages(ConfigAssetsMgr.BuiltIn._boxStageConfig))
        {
            var player = players[Math.Min(Pace.StageForBoxes(stage.stageId), players.Count) - 1];
            yield return (stage, Play(seed => TrialRun.OnBoxes(player, stage, seed, isMortal)));
        }
    }

    /// <summary>He comes to each difficulty of a challenge when his life lets him.</summary>
    public IEnumerable<(StageInfo Stage, Enums.StageType Difficulty, TrialRun[] Runs)> PlayChallenges()
    {
        var players = Life.Arrivals().ToList();
        foreach (var stage in Stages(ConfigAssetsMgr.BuiltIn._stageConfig).Where(stage => stage.isHaveChallenge))
            for (var difficulty = Enums.StageType.Challenge_One; difficulty <= Enums.StageType.Challenge_Three; difficulty++)
            {
                var player = players[Math.Min(stage.stageId + Life.ChallengesAfter[(int)difficulty - 1], players.Count - 1)];
                var level = difficulty;
                yield return (stage, difficulty, Play(seed => TrialRun.OnChallenge(player, stage, level, seed)));
            }
    }

    /// <summary>He comes to the first arena when the season opens, and rises by a league with each stage that he passes after it.</summary>
    public IEnumerable<(StageInfo Arena, TrialRun[] Runs)> PlaySeason(bool isMortal)
    {
        var players = Life.Arrivals().ToDictionary(player => player.Stage);
        foreach (var arena in Stages(ConfigAssetsMgr.BuiltIn._SeasonStageConfig))
            yield return (arena, Play(seed => TrialRun.OnSeason(players[GameParam.UnLockChapter_SeasonRank + arena.stageId], arena, seed, isMortal)));
    }

    private int Number(int at, int usual) => args.Length > at ? int.Parse(args[at]) : usual;
}
