/*
 * Runs a coroutine on the caller's component that rewrites a label or a bar's fill once per step
 * and waits real seconds in between. Both loops add an equal share each time, then set the exact
 * goal, so float drift does not outlast the run.
 */
namespace Tovik.Core;

/// <summary>Numbers and bars that run up in steps, on real time. The caller's component carries the routine.</summary>
public static class UIEffect
{
    public static Routine? ShowCoin(Component host, Text coinText, int lastValue, int coinValue, int changeCount, float spaceTime) =>
        host.Run(Count(coinText, lastValue, coinValue, changeCount, spaceTime));

    public static Routine? ShowFill(Component host, Image fillImage, float lastValue, float targetValue, float totalValue, int changeCount, float spaceTime) =>
        host.Run(Fill(fillImage, lastValue, targetValue, totalValue, changeCount, spaceTime));

    private static IEnumerator<Wait> Count(Text label, int from, int to, int steps, float pause)
    {
        // An empty label counts up from 0, whatever start value was passed.
        float value = label.ToString() == "" ? 0 : from;
        // Float division: 100 to 130 in 4 steps gives 7.5, and the label gets 108, 115, 122, 130,
        // as halves round to the even number. With 0 steps the loop is skipped and only the goal
        // is shown.
        var step = (to - value) / steps;
        for (var i = 0; i < steps; i++)
        {
            value += step;
            // The last step is never a hair beyond the goal.
            label.text = Common.ConvertIntToString((int)MathF.Round(value));
            if (step != 0)
                SoundSys.Instance?.PlaySoundByType(SoundType.CounterTick);
            yield return Wait.Real(pause);
        }
        label.Show(() => Common.ConvertIntToString(to));
    }

    private static IEnumerator<Wait> Fill(Image image, float from, float to, float total, int steps, float pause)
    {
        var (value, step) = (from, (to - from) / steps);
        for (var i = 0; i < steps; i++)
        {
            value += step;
            // The fill is a share of the total: 20 to 50 of 100 in 3 steps gives 0.3, 0.4, 0.5.
            image.fill = value / total;
            yield return Wait.Real(pause);
        }
        image.fill = to / total;
    }
}
