namespace Tovik.Tests;

/// <summary>The memory that a piece of work leaves behind.</summary>
internal static class Garbage
{
    private const int MostRounds = 1000;

    /// <summary>
    /// The least of several rounds: lists grow in the first ones, and code that the runtime has not improved yet takes
    /// memory that it will not take later. The runtime does that in the background, so a round too many pauses for it.
    /// </summary>
    public static long Of(Action round)
    {
        var least = long.MaxValue;
        for (var rounds = 0; rounds < MostRounds; rounds++, Thread.Sleep(20))
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            round();
            if ((least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before)) == 0)
                break;
        }
        return least;
    }
}
