using System.Diagnostics;

namespace Tovik.Benchmarks;

/// <summary>What an ordinary frame of a world costs: its time, and the memory that it leaves behind.</summary>
internal static class Frames
{
    private const float Frame = 1 / 60f;
    private const int Count = 600;

    /// <summary>Lives on for so many seconds first, until everything has found its rhythm.</summary>
    public static (double Milliseconds, long Bytes) Time(World world, float warm)
    {
        for (var time = 0f; time < warm; time += Frame)
            world.Tick(Frame);
        return Time(() => world.Tick(Frame));
    }

    /// <summary>Lives on for so many frames, with every answer of the server.</summary>
    public static void Live(World world, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            Http.Settle();
            world.Tick(Frame);
        }
    }

    public static (double Milliseconds, long Bytes) Time(Action frame)
    {
        var times = new double[Count];
        var bytes = new long[Count];
        for (var i = 0; i < Count; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(times);
        // Now and then a list still grows; an ordinary frame leaves nothing.
        Array.Sort(bytes);
        return (times[Count / 2], bytes[Count / 2]);
    }
}
