using System.Diagnostics;
using System.Numerics;
using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>How long it takes from START until the hero follows the stick. A frame lasts as long as its work, a sixtieth at least.</summary>
internal static class WayIn
{
    private const float Frame = 1 / 60f;

    public static void Measure(Report report)
    {
        using var world = new World();
        SampleAccount.LogIn(2);
        world.Load("Game");
        for (var i = 0; i < 60; i++)
            world.Tick(Frame);
        world.Scene.Find("start")!.Get<Button>()!.Click();
        world.Input.Stick = Vector2.UnitX;
        var (waited, last, from) = (0f, Frame, Player.Instance.Node.Position);
        while (waited < 10 && (!GameManager.Instance.IsPlaying || Player.Instance.Node.Position == from))
        {
            var start = Stopwatch.GetTimestamp();
            world.Tick(last);
            waited += last = Math.Max(Frame, (float)Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        report.AtMost("From START to the moving hero", waited, 1.2, "s");
    }
}
