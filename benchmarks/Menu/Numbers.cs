using System.Diagnostics;
using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>The number board: how fast its pages open, and that a move costs neither a frame nor garbage.</summary>
internal static class Numbers
{
    private const float Frame = 1 / 60f;
    private const int Rounds = 21;

    /// <summary>The longest slide on a full board, but for its last frame: then the move is written down.</summary>
    private const int SlidingFrames = 4;

    public static void Measure(Report report)
    {
        using var world = new World();
        Tour.Prepare(world);
        SampleMenu.Open(stage: 14);
        foreach (var dialog in new[] { UIDlgId.MiniGames2048Dlg, UIDlgId.MiniGames2048TaskDlg, UIDlgId.MiniGames2048ShopDlg })
            report.AtMost($"{dialog}, opened for the first time", Open(world, dialog), 16, "ms");

        UIMgr.Instance.HideAllDlgAndTip();
        UIMgr.Instance.ShowDlg(UIDlgId.MiniGames2048Dlg);
        var board = UIMgr.Instance.Node.Find<MiniGames2048Dlg>()!;
        var (times, garbage) = (new List<double>(), long.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            Lay(board);
            Frames.Live(world, 30);
            var start = Stopwatch.GetTimestamp();
            board.CubeSlide(round % 2 == 0 ? TouchDirection.Left : TouchDirection.Right);
            world.Tick(Frame);
            world.Canvases.Walk();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 1; i < SlidingFrames; i++)
                world.Tick(Frame);
            garbage = Math.Min(garbage, GC.GetAllocatedBytesForCurrentThread() - before);
            // Until the save is written.
            Frames.Live(world, 90);
        }
        report.AtMost("A move on a full board, from the press to its first picture", times.Order().ElementAt(Rounds / 2), 4, "ms");
        report.AtMost("The garbage of its sliding tiles", garbage, 0, "bytes");
    }

    /// <summary>Sixteen tiles, of which half find their like.</summary>
    private static void Lay(MiniGames2048Dlg board)
    {
        var save = AppData.Instance;
        save.miniGames2048_PointStrList = [.. Enumerable.Range(0, 16).Select(cell => $"{cell / 4}-{cell % 4}")];
        save.miniGames2048_NumList = [1, 1, 1, 1, 3, 4, 3, 4, 2, 2, 2, 2, 4, 3, 4, 3];
        board.Node.On = false;
        board.Node.On = true;
    }

    private static double Open(World world, UIDlgId dialog)
    {
        UIMgr.Instance.HideAllDlgAndTip();
        Frames.Live(world, 30);
        return Opening.Time(world, () => UIMgr.Instance.ShowDlg(dialog));
    }
}
