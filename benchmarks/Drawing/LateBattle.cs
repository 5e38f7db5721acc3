using System.Diagnostics;
using Raylib_cs;
using Tovik.Samples;
using Tovik.Window;

namespace Tovik.Benchmarks;

/// <summary>
/// What the frames of a real late battle cost, its rules and its drawing together: a whole run of the simulated player, of which some
/// frames are looked at every second, and each second that may be its slowest as a whole.
/// </summary>
internal sealed class LateBattle
{
    private const int Stage = 20, Seed = 1, Width = 720, Height = 1280;
    private const double Wanted = 60, Longest = 1000 / Wanted;

    /// <summary>The simulated player turns so many times a second, and each turn is drawn in so many frames.</summary>
    private const int Turns = 30, Frames = 2;

    /// <summary>After so many turns it is clear whether the second may be the slowest: they take so large a share of what counts as slow.</summary>
    private const int Glance = 2;
    private const double Promising = 0.9;

    /// <summary>What else runs on the machine can only make a frame slower. So the seconds that took too long come again, in the same battle, and their quickest time counts.</summary>
    private const int Rounds = 5;

    private readonly Dictionary<int, Second> seconds = [];
    private readonly List<double> times = [];
    private GameWindow? window;
    private int turn;
    private bool isWhole;

    private Second Slowest => seconds.Values.DefaultIfEmpty().MaxBy(second => second.Time);

    public static void Measure(Report report)
    {
        var battle = new LateBattle();
        for (var round = 0; round == 0 || (round < Rounds && battle.Slowest.Time > Longest); round++)
            battle.Play();
        report.Note("The slowest second of a late battle", battle.Slowest.Told);
        report.AtLeast($"Frames a second in it, {Width} x {Height}", 1000 / battle.Slowest.Time, Wanted, "a second");
    }

    private void Play()
    {
        var isFirst = seconds.Count == 0;
        turn = 0;
        TrialRun.OnStage(Life.At(Stage), Seed, isMortal: false, (world, time) => Live(world, time, isFirst));
        window!.Dispose();
        window = null;
    }

    private void Live(World world, float time, bool isFirst)
    {
        if (window == null)
        {
            window = new GameWindow(world, "Battle", Width, Height, silent: true);
            window.Prepare();
        }
        var (second, part) = Math.DivRem(turn++, Turns);
        if (part == 0)
        {
            times.Clear();
            isWhole = seconds.GetValueOrDefault(second).Time > Longest;
        }
        var isSeen = isWhole || (isFirst && part < Glance);
        for (var i = 0; i < Frames; i++)
            if (isSeen)
                times.Add(Time(world, time / Frames));
            else
                world.Tick(time / Frames);
        if (isFirst && part == Glance - 1)
            isWhole = Middle() > Promising * (seconds.Count == 0 ? 0 : Math.Min(Slowest.Time, Longest));
        if (isWhole && part == Turns - 1 && Middle() is var took && (!seconds.TryGetValue(second, out var known) || took < known.Time))
            seconds[second] = new(took, $"{took,9:0.0} ms, {second} s after its start, {EnemySpawnerMgr.Instance.m_enemyList.Count} enemies, {world.Drawn.Visuals.Count} pictures in {window!.DrawCalls} calls");
    }

    private double Middle() => times.Order().ElementAt(times.Count / 2);

    /// <summary>Milliseconds until the last pixel is there: reading one waits for all.</summary>
    private unsafe double Time(World world, float seconds)
    {
        var watch = Stopwatch.StartNew();
        world.Tick(seconds);
        window!.Draw();
        Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));
        return watch.Elapsed.TotalMilliseconds;
    }

    /// <param name="Time">Of its middle frame, in milliseconds.</param>
    private readonly record struct Second(double Time, string Told);
}
