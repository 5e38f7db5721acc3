namespace Tovik.Runtime.Motion;

public static class Eases
{
    /// <summary>How far a step has come when a share t of its time is over. Both run from 0 to 1.</summary>
    public static float At(this Ease ease, float t)
    {
        if (ease == Ease.Linear || t is <= 0 or >= 1)
            return Math.Clamp(t, 0, 1);
        var (kind, way) = Math.DivRem((int)ease - 1, 3);
        return way switch
        {
            0 => In(kind, t),
            1 => 1 - In(kind, 1 - t),
            _ => t < 0.5f ? In(kind, t * 2) / 2 : 1 - In(kind, 2 - t * 2) / 2,
        };
    }

    private static float In(int kind, float t) => kind switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t * t * t * t * t,
        5 => MathF.Pow(2, 10 * (t - 1)),
        6 => 1 - MathF.Sqrt(1 - t * t),
        7 => t * t * (2.70158f * t - 1.70158f),
        8 => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        _ => 1 - Bounce(1 - t),
    };

    /// <summary>Falls once and bounces three times, each time lower.</summary>
    private static float Bounce(float t)
    {
        const float High = 7.5625f;
        const float Width = 2.75f;
        return t switch
        {
            < 1 / Width => High * t * t,
            < 2 / Width => High * (t -= 1.5f / Width) * t + 0.75f,
            < 2.5f / Width => High * (t -= 2.25f / Width) * t + 0.9375f,
            _ => High * (t -= 2.625f / Width) * t + 0.984375f,
        };
    }
}
