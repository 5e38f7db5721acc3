using System.Diagnostics;

namespace Tovik.Tests;

/// <summary>The memory that a piece of work leaves behind.</summary>
internal static class Garbage
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    /// <summary>
    /// The least of several rounds: lists grow in the first ones, and code that the runtime has not improved yet takes
    /// memory that it will not take later. The runtime does that in the background, so a round too many waits for it.
    /// </summary>
    public static long Of(Action round)
    {
        var least = long.MaxValue;
        for (var watch = Stopwatch.StartNew(); least > 0 && watch.Elapsed < Patience; Thread.Sleep(20))
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            round();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
