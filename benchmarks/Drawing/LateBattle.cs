using System.Diagnostics;
using Raylib_cs;
using Tovik.Samples;
using Tovik.Window;

namespace Tovik.Benchmarks;

/// <summary>
/// What the frames of a real late battle cost, its rules and its drawing together: a whole run of the simulated player, of which a
/// frame is looked at every second, and each second that may be its slowest as a whole.
/// </summary>
internal sealed class LateBattle
{
    private const int Stage = 20, Seed = 1, Width = 720, Height = 1280;
    private const int Parts = 2, Second = 60;

    /// <summary>A second is looked at as a whole when its first frames take so large a share of the slowest so far.</summary>
    private const double Promising = 0.9;

    private readonly List<double> times = [];
    private GameWindow? window;
    private float next;
    private bool isWhole;

    /// <summary>The middle frame of the slowest second, in milliseconds.</summary>
    private double slowest;
    private string told = "";

    public static void Measure(Report report)
    {
        var battle = new LateBattle();
        TrialRun.OnStage(Life.At(Stage), Seed, isMortal: false, battle.Live);
        battle.window!.Dispose();
        report.Note("The slowest second of a late battle", battle.told);
        report.AtLeast($"Frames a second in it, {Width} x {Height}", 1000 / battle.slowest, 60, "a second");
    }

    private void Live(World world, float seconds)
    {
        window ??= new GameWindow(world, "Battle", Width, Height, silent: true);
        if (times.Count == 0 && EnemySpawnerMgr.Instance.timer < next)
        {
            world.Tick(seconds);
            return;
        }
        for (var i = 0; i < Parts; i++)
            times.Add(Time(world, seconds / Parts));
        if (times.Count == Parts * 2 && !isWhole)
            isWhole = times.Order().ElementAt(Parts) > slowest * Promising;
        if (isWhole ? times.Count < Second : times.Count < Parts * 2)
            return;
        var middle = times.Order().ElementAt(times.Count / 2);
        if (isWhole && middle > slowest)
        {
            slowest = middle;
            told = Tell(world);
        }
        (next, isWhole) = (EnemySpawnerMgr.Instance.timer + 1, false);
        times.Clear();
    }

    private string Tell(World world) =>
        $"{slowest,9:0.0} ms, {EnemySpawnerMgr.Instance.timer:0} s after its start, {EnemySpawnerMgr.Instance.m_enemyList.Count} enemies, {world.Drawn.Visuals.Count} pictures in {window!.DrawCalls} calls";

    /// <summary>Milliseconds until the last pixel is there: reading one waits for all.</summary>
    private unsafe double Time(World world, float seconds)
    {
        var watch = Stopwatch.StartNew();
        world.Tick(seconds);
        window!.Draw();
        Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));
        return watch.Elapsed.TotalMilliseconds;
    }
}
