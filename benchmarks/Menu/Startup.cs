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
            // The first start may have to build, and opens the stages: a newcomer sees no menu.
            string[] options = ["--picture", Path.Combine(home, "first.png"), "--after", "0.1"];
            var start = new ProcessStartInfo(Path.Combine(root, "play"), i == 0 ? [.. options, "--stage", "7"] : options) { RedirectStandardOutput = true, RedirectStandardError = true };
            start.Environment["TOVIK_HOME"] = home;
            var watch = Stopwatch.StartNew();
            using var program = Process.Start(start)!;
            program.StandardOutput.ReadToEnd();
            program.WaitForExit();
            if (i > 0)
                times.Add(watch.Elapsed.TotalSeconds);
        }
        Directory.Delete(home, true);
        report.AtMost("From the command to the menu, server and login included", times.Min(), 3, "s");
    }
}
