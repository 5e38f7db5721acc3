namespace Tovik.Core;

/// <summary>One call after a while. It belongs to its host and never comes when that one's object goes off before.</summary>
public static class Delay
{
    /// <summary>Waits game time when <paramref name="timeScale"/> is true, else real time.</summary>
    public static Routine? DelayInvoke(Component host, Action action, float delaySeconds, bool timeScale) =>
        host.Run(Steps(action, timeScale ? Wait.Seconds(delaySeconds) : Wait.Real(delaySeconds)));

    private static IEnumerator<Wait> Steps(Action action, Wait wait)
    {
        yield return wait;
        action();
    }
}
