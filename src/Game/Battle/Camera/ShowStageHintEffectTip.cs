/*
 * Stops the clock when enabled, slides in a banner for each of the day's entries, and closes once
 * the last one has slid out again. With no entries it closes at once. Closing lets the clock run
 * again and takes the next event from the run's queue.
 */
namespace Tovik.Game;

/// <summary>Before a daily run: its handicap and its buff slide in while the clock stands still.</summary>
public sealed class ShowStageHintEffectTip : Component
{
    private const float Outside = -1000;
    private const float First = 300;
    private const float Below = 150;
    private const float Apart = 0.25f;
    private const float Slide = 0.2f;
    private const float Stay = 2;

    public List<UIDailyBuffShowItem> itemList = [];

    protected override void OnEnable()
    {
        GameManager.Instance.SetTimeScale_Force(0);
        var entries = GameInsideData.Instance.DayEntries;
        for (var i = 0; i < itemList.Count; i++)
            itemList[i].Node.On = i < entries.Count;
        if (entries.Count == 0)
            Hide();
        // Needs at least as many banners in itemList as there are entries.
        for (var i = 0; i < entries.Count; i++)
        {
            itemList[i].InitData(entries[i]);
            var banner = itemList[i].Node;
            banner.Area!.Offset = new(Outside, First - Below * i);
            // Real lets the banners move although the time scale is 0. With two entries the last
            // one waits 0.5 seconds and is gone after 0.5 + 0.2 + 2 + 0.2 = 2.9.
            var motion = banner.Motion().Real().Wait(Apart * (i + 1)).OffsetXTo(0, Slide).Wait(Stay).OffsetXTo(Outside, Slide);
            if (i == entries.Count - 1)
                motion.AtEnd(Hide);
        }
    }

    /// <summary>The run goes on with what comes next.</summary>
    public void Hide()
    {
        GameManager.Instance.SetTimeScale_Recover();
        Node.On = false;
        GameInsideData.Instance.DequeueEvent();
    }
}
