using System.Diagnostics;
using System.Globalization;

namespace Tovik.Benchmarks;

/// <summary>Prints a line for each figure and remembers whether all kept their limits.</summary>
internal sealed class Report
{
    private bool isKept = true;

    /// <summary>Measures these parts. True when all of their figures kept their limits.</summary>
    public static bool Of(params Action<Report>[] parts)
    {
        var report = new Report();
        foreach (var measure in parts)
            measure(report);
        return report.isKept;
    }

    public void AtMost(string what, double value, double limit, string unit) => Line(what, value, "at most", limit, unit, value <= limit);

    public void AtLeast(string what, double value, double limit, string unit) => Line(what, value, "at least", limit, unit, value >= limit);

    public void Note(string what, string text) => Console.WriteLine($"{what,-58} {text}");

    /// <summary>Measures the part of that name in a process of its own, where nothing is left of what was measured before.</summary>
    public void Apart(string part)
    {
        using var program = Process.Start(Environment.ProcessPath!, part);
        program.WaitForExit();
        isKept &= program.ExitCode == 0;
    }

    private void Line(string what, double value, string relation, double limit, string unit, bool kept)
    {
        isKept &= kept;
        var text = string.Create(CultureInfo.InvariantCulture, $"{value,9:0.##} {unit,-16} {relation} {limit:0.##}{(kept ? "" : "   FALLS SHORT")}");
        Note(what, text);
    }
}
