namespace Tovik.Game;

/// <summary>A counter that never jumps up: what was won is counted when its icons arrive. What was spent is gone at once.</summary>
public abstract class CountingShow : Component
{
    private const float Flight = 0.9f;
    private const int Steps = 20;
    private const float Pause = 0.03f;

    public Text numText = null!;

    private int shown;

    protected abstract int Held { get; }

    public void RefreshText()
    {
        StopRoutines();
        Show(Held);
    }

    protected abstract string Written(int number);

    protected void Change()
    {
        if (Held <= shown)
        {
            RefreshText();
            return;
        }
        StopRoutines();
        Run(CountUp());
    }

    private IEnumerator<Wait> CountUp()
    {
        // The grant comes first, and opens the tip or lets the icons fly in the same breath.
        yield return Wait.Frame;
        var isOnItsWay = UIDynamicEffectMgr.Instance is { AreIconsFlying: true };
        while (UIMgr.Instance?.IsShowByTip(UITipId.Award) == true)
        {
            isOnItsWay = true;
            yield return Wait.Frame;
        }
        if (isOnItsWay)
            yield return Wait.Real(Flight);
        var from = shown;
        for (var i = 1; i <= Steps; i++)
        {
            // Read anew each time: it may change meanwhile.
            Show(from + (int)((long)(Held - from) * i / Steps));
            SoundSys.Instance?.PlaySoundByType(SoundType.CounterTick);
            yield return Wait.Real(Pause);
        }
        Show(Held);
    }

    private void Show(int number)
    {
        shown = number;
        numText.text = Written(number);
    }
}
