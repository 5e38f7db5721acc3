namespace Tovik.Tests;

/// <summary>The memory that a piece of work leaves behind.</summary>
internal static class Garbage
{
    private const int Rounds = 6;

    /// <summary>The least of some rounds: lists grow in the first ones, and now and then the runtime takes memory itself while it improves code.</summary>
    public static long Of(Action round)
    {
        var least = long.MaxValue;
        for (var i = 0; i < Rounds && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            round();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
