/*
 * Measures the worst single frame around the opening of a dialog, for the result and for the
 * revive offer. Every round builds its own world, starts the stage, surrounds the hero and only
 * then opens the dialog. Of each round the slowest frame is kept, and of the rounds the lowest of
 * these.
 */
using System.Diagnostics;
using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>The slowest frame while a dialog opens for the first time, over a full field.</summary>
internal static class RunEnd
{
    private const float Frame = 1 / 60f;
    private const int Enemies = 300;
    private const int Stage = 5;

    public static void Measure(Report report)
    {
        Line("result", () =>
        {
            GameManager.Instance.GameOver();
            UIMgr.Instance.ShowDlg(UIDlgId.Result, true);
        });
        Line("revive offer", () => UIMgr.Instance.ShowDlg(UIDlgId.Revive));

        // The best of three rounds: in the first the machine code is still being made.
        void Line(string dialog, Action open) =>
            report.AtMost($"Slowest frame as the {dialog} opens over {Enemies} enemies", Enumerable.Range(0, 3).Min(_ => Slowest(open)), 16, "ms");
    }

    private static double Slowest(Action open)
    {
        using var world = new World();
        SampleAccount.LogIn(Stage);
        Launch.Instance.Stage = Stage;
        world.Load("Game");
        Live(world, 60, null);
        // Keeps the horde from ending the run before the dialog under test is opened.
        Player.Instance.StartInvincible(float.MaxValue);
        Horde.Surround(Enemies);
        Live(world, 10, null);
        // Only this call's value counts; the two before it just let the scene settle.
        return Live(world, 150, open);
    }

    private static double Live(World world, int frames, Action? first)
    {
        var slowest = 0.0;
        for (var i = 0; i < frames; i++)
        {
            // Stands before the clock starts, so what it takes is not counted as part of the
            // frame.
            Http.Settle();
            var start = Stopwatch.GetTimestamp();
            if (i == 0)
                first?.Invoke();
            world.Tick(Frame);
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return slowest;
    }
}
