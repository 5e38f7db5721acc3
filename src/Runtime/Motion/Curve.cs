using System.Globalization;

namespace Tovik.Runtime.Motion;

/// <summary>
/// A curve through points, written "0,0 0.3,1.2 1,1". It runs smoothly and never beyond its points;
/// with "straight" before them it has corners.
/// </summary>
public sealed class Curve : Content.IShared
{
    private const string Straight = "straight ";

    private readonly float[] times;
    private readonly float[] values;
    private readonly float[] slopes;
    private readonly bool straight;

    public Curve(bool straight, params ReadOnlySpan<(float Time, float Value)> points)
    {
        this.straight = straight;
        times = new float[points.Length];
        values = new float[points.Length];
        for (var i = 0; i < points.Length; i++)
            (times[i], values[i]) = points[i];
        slopes = Slopes();
    }

    /// <summary>The value at a time, most often from 0 to 1. Before the first point and after the last one it stands still.</summary>
    public float At(float time)
    {
        var last = times.Length - 1;
        if (time >= times[last])
            return values[last];
        if (!(time > times[0]))
            return values[0];
        var i = 0;
        while (time >= times[i + 1])
            i++;
        var width = times[i + 1] - times[i];
        var t = (time - times[i]) / width;
        if (straight)
            return values[i] + (values[i + 1] - values[i]) * t;
        var (t2, t3) = (t * t, t * t * t);
        return values[i] * (2 * t3 - 3 * t2 + 1) + values[i + 1] * (3 * t2 - 2 * t3) +
            width * (slopes[i] * (t3 - 2 * t2 + t) + slopes[i + 1] * (t3 - t2));
    }

    public static Curve? TryParse(string text)
    {
        var straight = text.StartsWith(Straight, StringComparison.Ordinal);
        var words = (straight ? text[Straight.Length..] : text).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var points = new (float Time, float Value)[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            var pair = words[i].Split(',');
            if (pair.Length != 2 || !Number(pair[0], out points[i].Time) || !Number(pair[1], out points[i].Value))
                return null;
            if (i > 0 && points[i].Time <= points[i - 1].Time)
                return null;
        }
        return points.Length == 0 ? null : new Curve(straight, points);
    }

    private static bool Number(string text, out float value) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value) && float.IsFinite(value);

    private float Rise(int i) => (values[i + 1] - values[i]) / (times[i + 1] - times[i]);

    /// <summary>Flat at each peak and otherwise between the rise before and after a point, so that nothing swings over.</summary>
    private float[] Slopes()
    {
        var result = new float[times.Length];
        for (var i = 0; i < result.Length && result.Length > 1; i++)
        {
            if (i == 0 || i == result.Length - 1)
                result[i] = Rise(i == 0 ? 0 : i - 1);
            else if (Rise(i - 1) * Rise(i) > 0)
                result[i] = 2 / (1 / Rise(i - 1) + 1 / Rise(i));
        }
        return result;
    }
}
