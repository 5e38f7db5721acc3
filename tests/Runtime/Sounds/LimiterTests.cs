/*
 * Checks the limiter on a quiet signal with a short blast far beyond full scale.
 */
namespace Tovik.Tests.Runtime.Sounds;

public sealed class LimiterTests
{
    [Fact]
    public void The_mix_gets_louder_but_never_cracks_and_recovers_after_a_blast()
    {
        var samples = new float[96_000];
        Array.Fill(samples, 0.1f);
        samples.AsSpan(1000, 200).Fill(-2.5f);
        new Limiter().Process(samples);
        // The gain in decibels, measured ahead of the blast.
        Assert.InRange(20 * MathF.Log10(samples[0] / 0.1f), 3, 4);
        Assert.True(samples.Max(MathF.Abs) < 1);
        Assert.Equal(samples[0], samples[^1], 0.001f);
    }
}
