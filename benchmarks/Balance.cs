/*
 * Judges the difficulty curve by simulation. Measure goes through the stages in order and lets
 * Play run each of them with the seeds from 1 up, on as many threads as allowed. Play builds a
 * world of its own for its seed, ticks it until a result shows or the time is up, and hands back
 * an Outcome. Measure sums these up in one row a stage.
 */
namespace Tovik.Benchmarks;

/// <summary>
/// Plays every stage many times with a player of average skill, as strong as one is who gets there, and tells how often he
/// wins. The shares should fall smoothly.
/// </summary>
internal static class Balance
{
    private const float Frame = 1 / 30f;
    private const float Longest = 1800;

    /// <summary>Arguments: runs of each stage, first stage, last stage, threads.</summary>
    public static void Measure(string[] args)
    {
        int Number(int at, int usual) => args.Length > at ? int.Parse(args[at]) : usual;
        var stages = new ConfigAssetsMgr()._stageConfig;
        var runs = Number(0, 100);
        Console.WriteLine("stage   won  median time   of  level  kills  HP lost");
        for (var stage = Number(1, 1); stage <= Number(2, stages.MaxStageNum()); stage++)
        {
            var outcomes = new Outcome[runs];
            var threads = new ParallelOptions { MaxDegreeOfParallelism = Number(3, Environment.ProcessorCount) };
            // Each run writes only its own slot, so the array needs no lock, and its seed hangs on
            // the index alone, whichever thread takes it.
            Parallel.For(0, runs, threads, i => outcomes[i] = Play(stage, (ulong)i + 1));
            var row = stages.GetInfo(stage)!;
            Console.WriteLine(
                $"{row.chapterId,2}-{row.unitId} {outcomes.Count(o => o.Won) * 100 / runs,5} % {Median(outcomes, o => o.Time),9:0} s {outcomes[0].Goal,5:0} {Median(outcomes, o => o.Level),5} {Median(outcomes, o => o.Kills),7} {Median(outcomes, o => o.Lost) * 100,7:0} %");
        }
    }

    /// <summary>
    /// With an even count this is the upper of the two middle values: of 100 runs, the 51st
    /// smallest.
    /// </summary>
    private static float Median(Outcome[] outcomes, Func<Outcome, float> value) => outcomes.Select(value).Order().ElementAt(outcomes.Length / 2);

    private static Outcome Play(int stage, ulong seed)
    {
        using var world = new World(seed);
        world.Log.Line += (failed, text) =>
        {
            if (failed)
                Console.Error.WriteLine($"stage {stage}, seed {seed}: {text}");
        };
        (PlayerDataMgr.Instance.curChapterId, PlayerDataMgr.Instance.selectChapterId) = (stage, stage);
        world.Load("Game");
        world.Tick(Frame);
        bool? won = null;
        UIMgr.Instance.uiDlgs.Single(d => d.dlg == UIDlgId.Result).onParamChange += p => won = p?.GetBool();
        var player = new AveragePlayer(world);
        var waves = EnemySpawnerMgr.Instance;
        var (health, lost) = (1f, 0f);
        for (var time = 0f; won == null && time < Longest; time += Frame)
        {
            player.Act();
            world.Tick(Frame);
            // Only falls are added, and healing takes nothing back: 1, 0.7, 0.9, 0.4 makes 0.3 +
            // 0.5 = 0.8, so the sum can pass 1.
            var now = Player.Instance.GetHpPercent();
            (health, lost) = (now, lost + Math.Max(0, health - now));
        }
        // A run still open at the time limit has no result and counts as lost.
        return new(won == true, waves.timer, waves.GetPlayTargetTime(), Player.Instance.curLevel, GameInsideData.Instance.KillEnemyNumber, lost);
    }

    private readonly record struct Outcome(bool Won, float Time, float Goal, int Level, int Kills, float Lost);
}
