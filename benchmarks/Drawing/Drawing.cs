using System.Diagnostics;
using Raylib_cs;
using Tovik.Window;

namespace Tovik.Benchmarks;

/// <summary>What a picture of a full field costs.</summary>
internal static class Drawing
{
    private const int Width = 720, Height = 1280;

    public static void Measure(Report report)
    {
        using var world = new World();
        using var window = new GameWindow(world, "Crowd", Width, Height, silent: true);
        foreach (var creatures in (int[])[100, 300, 1000, 2000])
        {
            Crowd.Stage(world, creatures);
            world.Tick(0.001f);
            var bare = new Bare(world);
            // In turn, so that whatever else the machine does hits both alike.
            var (ours, theirs) = (new List<double>(), new List<double>());
            for (var i = 0; i < 60; i++)
            {
                ours.Add(Time(() => window.Draw()));
                theirs.Add(Time(bare.Draw));
            }
            var (own, other) = (Median(ours), Median(theirs));
            if (creatures == 300)
                report.AtMost($"Drawing {creatures} creatures, against the bare pictures", own / other, 1.5, "times");
            else
                report.Note($"Drawing {creatures} creatures", $"{own,9:0.0} ms, {own / other:0.00} times the bare pictures, {window.DrawCalls} calls");
        }
        Crowd.Stage(world, 300);
        for (var i = 0; i < 30; i++)
            window.Next();
        // The window would hold the frames back just above the limit, and one late frame could not be made up for.
        Raylib.SetTargetFPS(0);
        var watch = Stopwatch.StartNew();
        var frames = 0;
        while (watch.Elapsed.TotalSeconds < 5 && window.Next())
            frames++;
        report.AtLeast($"Frames with 300 creatures, {Width} x {Height}", frames / watch.Elapsed.TotalSeconds, 60, "a second");
    }

    /// <summary>Milliseconds until the last pixel is there: reading one waits for all.</summary>
    private static unsafe double Time(Action draw)
    {
        var watch = Stopwatch.StartNew();
        draw();
        Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));
        return watch.Elapsed.TotalMilliseconds;
    }

    private static double Median(List<double> times) => times.Order().ElementAt(times.Count / 2);
}
