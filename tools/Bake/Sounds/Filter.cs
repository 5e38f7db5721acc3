/*
 * Splits a signal into low, band and high parts, sample by sample, and returns the one its kind
 * names. Tune must run before Next; it leaves the two state values alone, so the frequency can
 * move in mid-sound.
 */
namespace Tovik.Bake.Sounds;

public enum FilterKind { Low, High, Band }

/// <summary>A two-pole filter that stays stable while its frequency moves.</summary>
public sealed class Filter(FilterKind kind, int rate, float peak = 0.7f)
{
    private readonly float damping = 1 / peak;
    private float g, a1, a2, a3, first, second;

    public void Tune(float hertz)
    {
        // The tangent grows without bound towards half the rate, hence the stop at 0.45 of it.
        g = MathF.Tan(MathF.PI * Math.Clamp(hertz, 10, rate * 0.45f) / rate);
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public float Next(float input)
    {
        var rest = input - second;
        var band = a1 * first + a2 * rest;
        var low = second + a2 * first + a3 * rest;
        first = 2 * band - first;
        second = 2 * low - second;
        return kind switch
        {
            FilterKind.Low => low,
            FilterKind.High => input - damping * band - low,
            _ => damping * band,
        };
    }
}
