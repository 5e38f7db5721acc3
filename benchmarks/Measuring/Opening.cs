using System.Diagnostics;
using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>How long a page takes to open: its longest frame, from the press until everything that it fetches is there.</summary>
internal static class Opening
{
    private const float Frame = 1 / 60f;
    private const int Frames = 5;

    private static Scene? scene;

    public static double Time(World world, Action open)
    {
        // As the window does.
        if (scene != (scene = world.Scene))
            GC.Collect();
        using var held = new Held(SampleAccount.Server.Desk.Handler());
        Http.Use(held);
        var longest = 0.0;
        for (var i = 0; i < Frames; i++)
        {
            held.Answer();
            var start = Stopwatch.GetTimestamp();
            if (i == 0)
                open();
            world.Tick(Frame);
            world.Canvases.Walk();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        Http.Use(SampleAccount.Server.Desk.Handler());
        held.Answer();
        return longest;
    }

    /// <summary>Keeps all answers back between two frames: the game's server works on threads of its own, and so on no frame's time.</summary>
    private sealed class Held(HttpMessageHandler server) : DelegatingHandler(server)
    {
        private TaskCompletionSource next = new();

        public void Answer()
        {
            var now = next;
            next = new();
            now.SetResult();
        }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            await next.Task.ConfigureAwait(false);
            return await base.SendAsync(request, cancellationToken).ConfigureAwait(false);
        }
    }
}
