namespace Tovik.Game;

/// <summary>A light that races round a ring of lamps, creeps over the last ones and stops.</summary>
public sealed class RingLight(IReadOnlyList<RingLamp> lamps)
{
    private const float StepTime = 0.05f;
    private const int MostAhead = 10;

    /// <summary>Steps that follow each other faster than this share a tick: more would only buzz.</summary>
    private const float TickPause = 0.04f;

    /// <summary>The lamp under the light.</summary>
    public event Action<RingLamp>? Passes;

    /// <summary>Runs so many times round, and stops on a lamp.</summary>
    /// <param name="pace">How long a step takes, from the first to the last.</param>
    public IEnumerator<Wait> RunTo(int lamp, int turns, Curve pace)
    {
        var ahead = Rand.Int(0, MostAhead);
        return Run(lamp + 1 + ahead, lamps.Count * turns - ahead, pace);
    }

    /// <param name="width">How many lamps it covers at a step; one when nothing is said.</param>
    public IEnumerator<Wait> Run(int first, int steps, Curve pace, Func<int, int>? width = null)
    {
        var (left, silent) = (0f, TickPause);
        for (var step = 0; step < steps; step++)
        {
            var lit = width?.Invoke(step) ?? 1;
            // The lamp that is left behind fades; those under the light stay lit however slowly it creeps.
            At(first + step - 1).FarmeLampTween(RingLamp.Light.Flash);
            for (var i = 0; i < lit; i++)
                At(first + step + i).FarmeLampTween(RingLamp.Light.Held);
            Passes?.Invoke(At(first + step));
            if (silent >= TickPause)
            {
                silent = 0;
                SoundSys.Instance?.PlaySoundTone(0, 0.6f, 1);
            }
            // What a frame is too long for one step is taken off the next ones.
            for (left += StepTime * pace.At((float)step / steps); left > 0; left -= RealTime.Delta, silent += RealTime.Delta)
                yield return Wait.Frame;
        }
    }

    private RingLamp At(int lamp) => lamps[(lamp + lamps.Count) % lamps.Count];
}
