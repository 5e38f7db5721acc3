using System.Diagnostics;

namespace Tovik.Benchmarks;

/// <summary>How long a player waits from the command to the first picture of the menu, login included, once it is built.</summary>
internal static class Startup
{
    public static void Measure(Report report)
    {
        var root = Path.Combine(Library.Folder, "..");
        var home = Directory.CreateTempSubdirectory("tovik").FullName;
        var times = new List<double>();
        for (var i = 0; i < 4; i++)
        {
            var start = new ProcessStartInfo(Path.Combine(root, "play"), ["--picture", Path.Combine(home, "first.png"), "--after", i == 0 ? "1" : "0.1"]) { RedirectStandardOutput = true, RedirectStandardError = true };
            start.Environment["TOVIK_HOME"] = home;
            var watch = Stopwatch.StartNew();
            using var program = Process.Start(start)!;
            program.StandardOutput.ReadToEnd();
            program.WaitForExit();
            // The first start may have to build, and is that of a newcomer, who sees no menu.
            if (i > 0)
                times.Add(watch.Elapsed.TotalSeconds);
        }
        Directory.Delete(home, true);
        report.AtMost("From the command to the menu, server and login included", times.Min(), 3, "s");
    }
}
