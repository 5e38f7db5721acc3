using System.Diagnostics;
using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>The shop: a page as tall as three displays, on which every cell has a clock, and the way from a press to the jumping chest.</summary>
internal static class Shop
{
    private const float Frame = 1 / 60f;
    private const int Rounds = 21;
    private const int RestingFrames = 600;

    public static void Measure(Report report)
    {
        using var world = new World();
        Tour.Prepare(world);
        SampleAccount.Give(((int)Enums.CurrencyType.SBoxKey, Rounds));
        SampleMenu.Open(stage: 14);
        Frames.Live(world, 60);
        report.AtMost("the shop, opened for the first time", Open(world), 25, "ms");
        report.AtMost("and once more", Enumerable.Range(0, Rounds).Select(_ => Open(world)).Order().ElementAt(Rounds / 2), 8, "ms");

        Frames.Live(world, 60);
        report.AtMost("its garbage at rest, with all countdowns", Math.Min(Garbage(world), Garbage(world)), 0, "bytes in 10 s");

        var chest = UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Shop)!.FindAll<UIShopChestItem>().Single(item => item.boxId == BoxInfo.S);
        report.AtMost("from the press to the jumping chest", Enumerable.Range(0, Rounds).Select(_ => Press(world, chest)).Order().ElementAt(Rounds / 2), 100, "ms");
    }

    private static double Open(World world)
    {
        UIMenuBar.Instance!.OnChangePanel(UIMenuBar.MenuType.Level);
        Frames.Live(world, 10);
        return Opening.Time(world, () => UIMenuBar.Instance.OnChangePanel(UIMenuBar.MenuType.Shop));
    }

    /// <summary>The server's answer included; frames take no time of their own here, so they are counted at their length.</summary>
    private static double Press(World world, UIShopChestItem chest)
    {
        var (start, frames) = (Stopwatch.GetTimestamp(), 0);
        chest.Btn_OnBuyOneClick();
        for (; !UIMgr.Instance.IsShowByDlg(UIDlgId.Chest); frames++)
        {
            Http.Settle();
            world.Tick(Frame);
        }
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds + frames * Frame * 1000;
        UIMgr.Instance.HideAllDlgAndTip();
        Frames.Live(world, 10);
        return time;
    }

    private static long Garbage(World world)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < RestingFrames; i++)
            world.Tick(Frame);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
