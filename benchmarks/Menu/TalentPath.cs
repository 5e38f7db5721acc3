/*
 * Times how long the talent page takes to open and whether scrolling all of it costs more than
 * scrolling its beginning. Each opening starts from the level page, so the timed press is a real
 * change of tab. The scroll test needs the page left open by the last of these openings.
 */
using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>The longest page of the menu: sixty levels of talents.</summary>
internal static class TalentPath
{
    private const float Frame = 1 / 60f;

    public static void Measure(Report report)
    {
        using var world = new World();
        Tour.Prepare(world);
        SampleMenu.Open(stage: 7);
        world.Tick(Frame);
        report.AtMost("the talent page, opened for the first time", Open(world), 100, "ms");
        report.AtMost("and once more", Enumerable.Range(0, 21).Select(_ => Open(world)).Order().ElementAt(10), Frame * 1000, "ms");

        var view = UIMenuBar.Instance!.pageGroup.Node.Find<UITalentPage>()!.scrollView;
        var place = 0f;
        // The argument is read before Scroll advances place, so the value starts at 1 and falls by
        // 0.005 a frame. Here it wraps after ten frames, at about 0.955; below it wraps after two
        // hundred and so covers the whole range.
        var (foot, _) = Frames.Time(() => Scroll(1 - place % 0.05f));
        var (whole, _) = Frames.Time(() => Scroll(1 - place % 1));
        report.AtMost("scrolling all of it, against its first levels", whole / foot, 2, "times");

        void Scroll(float to)
        {
            place += 0.005f;
            view.Value = to;
            world.Tick(Frame);
            world.Canvases.Walk();
        }
    }

    private static double Open(World world)
    {
        UIMenuBar.Instance!.OnChangePanel(UIMenuBar.MenuType.Level);
        world.Tick(Frame);
        return Opening.Time(world, () => UIMenuBar.Instance.OnChangePanel(UIMenuBar.MenuType.Talent));
    }
}
