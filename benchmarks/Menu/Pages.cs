using System.Diagnostics;
using Raylib_cs;
using Tovik.Samples;
using Tovik.Window;

namespace Tovik.Benchmarks;

/// <summary>How long a player waits from the press until a page, or a tab of the menu, is there with all of its pictures.</summary>
internal static class Pages
{
    private const double Frame = 1000 / 60.0, Longest = 100, Usual = Longest / 2;

    /// <summary>Enough for all that a page fetches.</summary>
    private const int Frames = 5;

    /// <summary>What else runs on the machine can only make a page slower. So if they took too long all come again, and the quickest time of each counts.</summary>
    private const int Rounds = 5;

    /// <summary>Neighbours have pictures in common. So that each has to read its own, only every so many follow each other.</summary>
    private const int Apart = 7;

    public static void Measure(Report report)
    {
        using var world = new World();
        using var window = new GameWindow(world, "Pages", 720, 1280, silent: true);
        var tabs = Enum.GetValues<UIMenuBar.MenuType>().Where(UIMenuBar.Has).Select(tab => new Sample($"{tab}", () => UIMenuBar.Instance!.OnChangePanel(tab))).ToList();
        var pages = Tour.Pages();
        var times = new Dictionary<Sample, double>();
        for (var round = 0; round == 0 || (round < Rounds && (times.Values.Max() > Longest || Middle() > Usual)); round++)
        {
            Tour.Prepare(world);
            foreach (var (_, page) in pages.Concat(tabs).Index().OrderBy(page => page.Index % Apart))
            {
                Tour.Leave();
                window.Next();
                times[page] = Math.Min(times.GetValueOrDefault(page, double.MaxValue), Time(world, window, page.Open));
            }
        }
        Tell("page", pages);
        Tell("tab", tabs);
        report.AtMost("The same in the middle of all of them", Middle(), Usual, "ms");

        double Middle() => times.Values.Order().ElementAt(times.Count / 2);

        void Tell(string what, List<Sample> among)
        {
            var slowest = among.MaxBy(page => times[page])!;
            report.AtMost($"From the press to the whole {what} ({slowest.Name})", times[slowest], Longest, "ms");
        }
    }

    /// <summary>Milliseconds until the last pixel of the last frame that still had pictures to read.</summary>
    private static unsafe double Time(World world, GameWindow window, Action press)
    {
        var (past, whole) = (0.0, 0.0);
        for (var frame = 0; frame < Frames; frame++)
        {
            var watch = Stopwatch.StartNew();
            if (frame == 0)
                press();
            world.Tick((float)Frame / 1000);
            window.Draw();
            // Reading a pixel waits for all.
            Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));
            var took = watch.Elapsed.TotalMilliseconds;
            if (frame == 0 || window.HasWaited)
                whole = past + took;
            past += Math.Max(Frame, took);
        }
        return whole;
    }
}
