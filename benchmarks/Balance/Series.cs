using Tovik.Samples;
using Tovik.Server;

namespace Tovik.Benchmarks;

/// <summary>Many runs on each of some stages.</summary>
/// <param name="args">Runs of each stage, first stage, last stage, threads.</param>
internal sealed class Series(string[] args)
{
    /// <summary>So many players take turns, each with a luck of his own: one whose belt revives him wins twice as often as others of his strength.</summary>
    public const int Lives = 10;

    private const int Leap = 7;

    public const string CourseHeading = "  of  level  kills  in 40 s  first evolved  evolved  gold";

    /// <summary>People fare worse on these than this player, so he has to win more of them than of their neighbours.</summary>
    private static readonly Dictionary<int, float> Eased = new() { [11] = 0.85f, [17] = 0.7f, [23] = 0.7f, [25] = 0.5f, [28] = 0.45f };

    private static readonly Lazy<List<Arrival>[]> Players = new(() => [.. Enumerable.Range(1, Lives).AsParallel().AsOrdered().Select(luck => Life.Arrivals(luck: luck).ToList())]);

    public int Runs => Number(0, 100);
    public int First => Number(1, 1);

    public static string Name(StageInfo stage) => $"{stage.chapterId,2}-{stage.unitId}";

    public static float Wanted(StageInfo stage) => Eased.GetValueOrDefault(stage.stageId, Pace.Share(stage.stageId));

    public static float Median(TrialRun[] runs, Func<TrialRun, float> value) => runs.Select(value).Order().ElementAt(runs.Length / 2);

    public static string Course(TrialRun[] runs)
    {
        var first = Median(runs, run => run.FirstEvolved ?? float.PositiveInfinity);
        return $"{runs[0].Goal,4:0} {Median(runs, run => run.Level),6} {Median(runs, run => run.Kills),6} {Median(runs, run => run.OpeningKills),8} " +
            $"{(float.IsFinite(first) ? $"{first:0} s" : "none"),14} {runs.Average(run => run.Evolved),8:0.0} {Median(runs, run => run.Gold),5}";
    }

    public IEnumerable<StageInfo> Stages(StageConfig all) => all.Rows.Where(stage => stage.stageId >= First && stage.stageId <= Number(2, int.MaxValue));

    public TrialRun[] Play(Func<int, TrialRun> play) => Play(Runs, 1, play);

    public TrialRun[] Play(int runs, int firstSeed, Func<int, TrialRun> play)
    {
        var played = new TrialRun[runs];
        Parallel.For(0, runs, new() { MaxDegreeOfParallelism = Number(3, Environment.ProcessorCount) }, i => played[i] = play(firstSeed + i));
        return played;
    }

    /// <summary>He has come to each stage at the wanted pace.</summary>
    public IEnumerable<Trial> Main() => Stages(ConfigAssetsMgr.BuiltIn._stageConfig).Select(stage =>
        new Trial(stage, Wanted(stage), (seed, isMortal) => TrialRun.OnStage(PlayerAt(stage.stageId, seed), seed, isMortal)));

    /// <summary>A daily stage grows with the player, so it is played by turns from every stage on which it is open. One meets all
    /// handicaps before the next one's turn comes, so that they can be compared; in leaps, so that few runs see early and late stages.</summary>
    public IEnumerable<Trial> Daily()
    {
        var open = Enumerable.Range(1, LastStage).Where(stage => stage > GameParam.UnLockChapter_DailyStage).ToList();
        return Stages(ConfigAssetsMgr.BuiltIn._dailyStageConfig).Select(stage =>
            new Trial(stage, Pace.DailyShare, (seed, isMortal) =>
            {
                var turn = (seed - 1) / DailyChallenge.Effects;
                return TrialRun.OnDaily(PlayerAt(open[turn * Leap % open.Count], turn), stage, seed, isMortal);
            }));
    }

    /// <summary>Each box stage waits for who has just come to a certain stage.</summary>
    public IEnumerable<Trial> Boxes() => Stages(ConfigAssetsMgr.BuiltIn._boxStageConfig).Select(stage =>
        new Trial(stage, Pace.BoxShare, (seed, isMortal) => TrialRun.OnBoxes(PlayerAt(Pace.StageForBoxes(stage.stageId), seed), stage, seed, isMortal)));

    /// <summary>He comes to the first arena when the season opens, and rises by a league with each stage that he passes after it.</summary>
    public IEnumerable<Trial> Season() => Stages(ConfigAssetsMgr.BuiltIn._SeasonStageConfig).Select(arena =>
        new Trial(arena, Pace.SeasonShare(arena.stageId), (seed, isMortal) => TrialRun.OnSeason(PlayerAt(GameParam.UnLockChapter_SeasonRank + arena.stageId, seed), arena, seed, isMortal)));

    /// <summary>He comes to each difficulty of a challenge when his life lets him.</summary>
    public IEnumerable<(Enums.StageType Difficulty, Trial Trial)> Challenges()
    {
        foreach (var stage in Stages(ConfigAssetsMgr.BuiltIn._stageConfig).Where(stage => stage.isHaveChallenge))
            for (var difficulty = Enums.StageType.Challenge_One; difficulty <= Enums.StageType.Challenge_Three; difficulty++)
            {
                var (level, comesAt) = (difficulty, Math.Min(stage.stageId + Life.ChallengesAfter[(int)difficulty - 1] + 1, LastStage));
                yield return (level, new(stage, Pace.ChallengeShare(level), (seed, _) => TrialRun.OnChallenge(PlayerAt(comesAt, seed), stage, level, seed)));
            }
    }

    /// <summary>The first difficulty hangs on how fast the slowest enemies are, the others each on how strong all are.</summary>
    public IEnumerable<Trial> Handicaps()
    {
        foreach (var (difficulty, trial) in Challenges())
        {
            if (difficulty == Enums.StageType.Challenge_One)
            {
                var (speed, slowest) = (trial.Stage.challengeInfoList[0], trial.Stage.challengeInfoList[0].param_x);
                yield return trial with { Handicap = ("lowest speed", by => speed.param_x = (int)MathF.Round(by * slowest)) };
                continue;
            }
            var strength = trial.Stage.Handicap(StageInfo.EnemyStrength, (int)difficulty);
            var (power, hp) = (strength.param_x, strength.param_y);
            yield return trial with { Handicap = ($"attack and HP of {difficulty}", by => (strength.param_x, strength.param_y) = ((int)MathF.Round(by * power), (int)MathF.Round(by * hp))) };
        }
    }

    private static int LastStage => ConfigAssetsMgr.BuiltIn._stageConfig.MaxStageNum();

    private static Arrival PlayerAt(int stage, int seed) => Players.Value[seed % Lives][stage - 1];

    private int Number(int at, int usual) => args.Length > at ? int.Parse(args[at]) : usual;
}
