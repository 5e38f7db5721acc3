using Tovik.Samples;
using Tovik.Window;

namespace Tovik.Benchmarks;

/// <summary>What the program holds in memory after an evening on all pages: with its window, its pictures and the game's own server.</summary>
internal static class Evening
{
    private const int Rounds = 2;

    /// <summary>Enough for all that a page fetches and moves in.</summary>
    private const int Frames = 15;

    public static void Measure(Report report)
    {
        using var world = new World();
        using var window = new GameWindow(world, "Evening", 720, 1280, silent: true);
        var pages = Tour.Pages();
        var most = 0L;
        for (var round = 0; round < Rounds; round++)
        {
            Tour.Prepare(world);
            foreach (var page in pages)
            {
                Tour.Leave();
                page.Open();
                for (var frame = 0; frame < Frames; frame++)
                    window.Next();
                most = Math.Max(most, Environment.WorkingSet);
            }
        }
        report.AtMost($"Memory after an evening on {pages.Count} pages", most / 1e6, 700, "MB");
    }
}
