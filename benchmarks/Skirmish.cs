/*
 * Builds a world with equal numbers of creatures and shots, has Frames time it, and reports the
 * result for four sizes. Only the run of 500 is held to limits; the others are just noted.
 */
using System.Numerics;

namespace Tovik.Benchmarks;

/// <summary>What a frame of moving and touching costs without a window.</summary>
internal static class Skirmish
{
    public static void Measure(Report report)
    {
        foreach (var count in (int[])[100, 500, 1000, 2000])
        {
            var (milliseconds, bytes) = Time(count);
            if (count == 500)
            {
                report.AtMost($"Logic of a frame with {count} creatures and {count} shots", milliseconds, 2, "ms");
                report.AtMost("Memory that it leaves behind", bytes, 0, "bytes");
            }
            else
                report.Note($"Logic with {count} creatures and {count} shots", $"{milliseconds,9:0.00} ms");
        }
    }

    private static (double Milliseconds, long Bytes) Time(int count)
    {
        using var world = new World();
        Crowd.Stage(world, count);
        // This finds nothing unless Stage has already put roots named Creature into the scene.
        foreach (var creature in world.Scene.Roots.Where(r => r.Name == "Creature"))
        {
            creature.Layer = Layers.Number("Enemy");
            creature.Add(new Circle { radius = 1.5f });
        }
        // Shots start within the 45 either side on X at which Shot turns round, so none begins
        // outside its track.
        for (var i = 0; i < count; i++)
        {
            var shot = world.Scene.Add(new Node("Shot") { Layer = Layers.Number("bullet"), LocalPosition = new Vector3(Rand.Float(-45, 45), 0, Rand.Float(-45, 45)) });
            shot.Add(new Circle { radius = 0.6f });
            shot.Add(new Shot());
        }
        return Frames.Time(world, 5);
    }
}
