namespace Tovik.Game;

/// <summary>
/// A counter that never jumps up: what was won is counted when its icons arrive, where the player sees it. What was spent is
/// gone at once.
/// </summary>
public abstract class CountingShow : Component
{
    private const float Seconds = 0.6f;
    private const float Pause = 0.03f;

    public Text numText = null!;

    private Routine? counting;

    protected abstract int ItemId { get; }

    protected abstract int Held { get; }

    /// <summary>What he has seen last, here or on another counter of the same.</summary>
    private int Seen
    {
        get => Global.Of<SeenNumbers>().GetValueOrDefault(ItemId, Held);
        set => Global.Of<SeenNumbers>()[ItemId] = value;
    }

    public void RefreshText()
    {
        StopRoutines();
        Show(Held);
    }

    protected abstract string Written(int number);

    /// <summary>On the way home begins at what he saw before the run.</summary>
    protected void Appear()
    {
        if (RunGate.Instance is not { IsBusy: true })
        {
            RefreshText();
            return;
        }
        Show(Seen);
        Change();
    }

    protected void Change()
    {
        if (Held <= Seen)
        {
            RefreshText();
            return;
        }
        // One that is on its way takes this along.
        if (counting is not { Ended: false })
            counting = Run(CountUp());
    }

    private IEnumerator<Wait> CountUp()
    {
        // Another counter may have gone on while this one was hidden.
        yield return Wait.Until(Run(Arrival.At(Node, () => Show(Seen)))!);
        var (from, began) = (Seen, RealTime.Now);
        while (RealTime.Now - began < Seconds && Seen < Held)
        {
            SoundSys.Instance?.PlaySoundByType(SoundType.CounterTick);
            yield return Wait.Real(Pause);
            // Read anew each time: it may change meanwhile.
            Show(from + (int)((Held - from) * Math.Min(1, (RealTime.Now - began) / Seconds)));
        }
        Show(Held);
    }

    private void Show(int number)
    {
        Seen = number;
        numText.Show(() => Written(number));
    }

    private sealed class SeenNumbers : Dictionary<int, int>;
}
