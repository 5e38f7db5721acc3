namespace Tovik.Bake.Sounds;

/// <summary>Brings every clip to the same loudness, so that its volume in the recipe means the same for all.</summary>
public static class Loudness
{
    public const float Ceiling = 0.94f;
    private const float Knee = 0.6f;

    /// <summary>The loudest moment (a tenth of a second) in dB below full scale, without the depths that small speakers swallow.</summary>
    public static float Peak(ReadOnlySpan<float> samples, int rate)
    {
        var window = Math.Min(rate / 10, samples.Length);
        if (window == 0)
            return -120;
        var deep = 1 - MathF.Exp(-MathF.Tau * 150 / rate);
        var (sum, low, loudest) = (0.0, 0f, 0.0);
        Span<float> heard = new float[window];
        for (var i = 0; i < samples.Length; i++)
        {
            low += deep * (samples[i] - low);
            var value = samples[i] - low;
            ref var cell = ref heard[i % window];
            sum += value * value - cell * cell;
            cell = value;
            loudest = Math.Max(loudest, sum);
        }
        return (float)(10 * Math.Log10(Math.Max(loudest / (rate / 10.0), 1e-12)));
    }

    public static void Level(float[][] channels, int rate, float target)
    {
        var loudest = channels.Max(channel => Peak(channel, rate));
        var gain = MathF.Pow(10, (target - loudest) / 20);
        foreach (var channel in channels)
            for (var i = 0; i < channel.Length; i++)
                channel[i] = Limit(channel[i] * gain);
    }

    /// <summary>Cuts off the end that lies below a share of the loudest sample.</summary>
    public static float[][] Trim(float[][] channels, int rate, float silence)
    {
        silence *= channels.Max(channel => channel.Max(MathF.Abs));
        var end = channels.Max(channel => Array.FindLastIndex(channel, sample => MathF.Abs(sample) > silence)) + 1;
        var fade = Math.Min(end, rate / 100);
        foreach (var channel in channels)
            for (var i = 0; i < fade; i++)
                channel[end - 1 - i] *= (float)i / fade;
        return Array.ConvertAll(channels, channel => channel[..end]);
    }

    /// <summary>Leaves quiet samples alone and bends loud ones below the ceiling.</summary>
    private static float Limit(float value)
    {
        var size = MathF.Abs(value);
        if (size <= Knee)
            return value;
        return MathF.CopySign(Knee + (Ceiling - Knee) * MathF.Tanh((size - Knee) / (Ceiling - Knee)), value);
    }
}
