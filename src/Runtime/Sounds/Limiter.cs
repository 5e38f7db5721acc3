namespace Tovik.Runtime.Sounds;

/// <summary>Brings the mix to the loudness of other games, and steps back for a moment where many sounds together would crack.</summary>
public sealed class Limiter
{
    /// <summary>With these 3.5 dB a whole run measures about -18 LUFS.</summary>
    private const float Gain = 1.5f;
    private const float Ceiling = 0.97f;

    /// <summary>The share of the way back to full gain in one sample: about a tenth of a second for most of it.</summary>
    private const float Recovery = 0.0002f;

    private float gain = Gain;

    /// <param name="samples">Left and right in turns.</param>
    public void Process(Span<float> samples)
    {
        for (var i = 0; i + 1 < samples.Length; i += 2)
        {
            var peak = MathF.Max(MathF.Abs(samples[i]), MathF.Abs(samples[i + 1]));
            gain += (Gain - gain) * Recovery;
            if (peak * gain > Ceiling)
                gain = Ceiling / peak;
            samples[i] *= gain;
            samples[i + 1] *= gain;
        }
    }
}
