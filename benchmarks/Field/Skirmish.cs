/*
 * Times frames in which shots fly among creatures, once with 500 of each and once with 2000.
 * Measure lets Turns run both sizes alternately and compares the cost per creature. Time builds a
 * new world for each run and grows the shots' field with their number, so that the ratio shows
 * costs that rise faster than the count.
 */
using System.Numerics;

namespace Tovik.Benchmarks;

/// <summary>What a frame of moving and touching costs without a window, on a field that grows with those on it.</summary>
internal static class Skirmish
{
    private const int Few = 500;
    private const int Many = 2000;

    public static void Measure(Report report)
    {
        var (fewHits, manyHits) = (0, 0);
        // All rounds write to the same two variables, so the hits shown are those of the last
        // round, not of the best.
        var times = Turns.Best(() => Time(Few, out fewHits), () => Time(Many, out manyHits));
        report.Note($"Logic with {Few} creatures and {Few} shots", $"{times[0].Milliseconds,9:0.00} ms, {fewHits} hits");
        report.Note($"Logic with {Many} creatures and {Many} shots", $"{times[1].Milliseconds,9:0.00} ms, {manyHits} hits");
        report.AtMost($"Each of {Many} against each of {Few}", times[1].Milliseconds / Many / (times[0].Milliseconds / Few), 1.5, "times");
        report.AtMost("Memory that a frame leaves behind", times[0].Bytes, 0, "bytes");
    }

    private static (double Milliseconds, long Bytes) Time(int count, out int hits)
    {
        using var world = new World();
        // 2000 creatures give 2, so the shots' edge is 90 instead of 45: four times the area for
        // four times the shots.
        var spread = MathF.Sqrt((float)count / Few);
        Crowd.Stage(world, count, spread: spread);
        foreach (var creature in world.Scene.Roots.Where(r => r.Name == "Creature"))
        {
            creature.Layer = Layers.Number("Enemy");
            creature.Add(new Circle { radius = 1.5f });
        }
        var edge = 45 * spread;
        for (var i = 0; i < count; i++)
        {
            var shot = world.Scene.Add(new Node("Shot") { Layer = Layers.Number("bullet"), LocalPosition = new Vector3(Rand.Float(-edge, edge), 0, Rand.Float(-edge, edge)) });
            // A shape tells those who are there when it comes.
            shot.Add(new Shot(60, edge));
            shot.Add(new Circle { radius = 0.6f });
        }
        var time = Frames.Time(world, 2);
        // Includes the hits of the two seconds of warming up.
        hits = world.Scene.Components().OfType<Shot>().Sum(shot => shot.Hits);
        return time;
    }
}
