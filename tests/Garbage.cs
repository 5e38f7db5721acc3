namespace Tovik.Tests;

/// <summary>The memory that a piece of work leaves behind.</summary>
internal static class Garbage
{
    private const int MostRounds = 20;

    /// <summary>
    /// The least of several rounds, since lists and pools grow in the first ones. It does not wait for the runtime to
    /// improve the code: what makes garbage until then makes it in a player's first minute too.
    /// </summary>
    public static long Of(Action round)
    {
        var least = long.MaxValue;
        for (var rounds = 0; rounds < MostRounds; rounds++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            round();
            if ((least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before)) == 0)
                break;
        }
        return least;
    }
}
