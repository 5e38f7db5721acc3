/*
 * Checks the small maths behind movement: curves read from text, eases, smoothing and turns. The
 * tests call the helpers with plain numbers and need no World.
 */
using System.Numerics;

namespace Tovik.Tests.Runtime.Motion;

public sealed class HelperTests
{
    /// <summary>
    /// Before the first and after the last point the curve holds that point's value, so -5 gives 0
    /// and 9 gives 1. The straight one is halfway down from 1 to 0 at 0.75.
    /// </summary>
    [Theory]
    [InlineData("0,0 0.3,1.2 1,1", 0.3f, 1.2f)]
    [InlineData("0,0 0.3,1.2 1,1", -5, 0)]
    [InlineData("0,0 0.3,1.2 1,1", 9, 1)]
    [InlineData("0,0 1,1", 0.25f, 0.25f)]
    [InlineData("straight 0,0 0.5,1 1,0", 0.75f, 0.5f)]
    [InlineData("0.5,3", 0.2f, 3)]
    public void A_curve_goes_through_its_points_and_stands_still_beyond(string text, float time, float value) =>
        Assert.Equal(value, Curve.TryParse(text)!.At(time), 4);

    [Fact]
    public void A_smooth_curve_does_not_swing_over_its_points()
    {
        var curve = Curve.TryParse("0,0 0.4,0 0.5,1 1,1")!;
        for (var t = 0f; t <= 1; t += 0.01f)
            Assert.InRange(curve.At(t), -0.001f, 1.001f);
    }

    /// <summary>
    /// Refused are no points, a time without a value, equal times, a value that is no number, and
    /// falling times.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("0,0 1")]
    [InlineData("0,0 0,1")]
    [InlineData("0,a")]
    [InlineData("1,0 0,1")]
    public void A_broken_curve_is_refused(string text) => Assert.Null(Curve.TryParse(text));

    [Fact]
    public void Every_ease_runs_from_0_to_1_and_the_middle_of_both_ways_is_a_half()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            // Taken just inside the ends, so an ease that only jumps there at the last moment
            // fails. As a double, 0.02 is a tolerance; the whole number 3 below means decimals.
            Assert.Equal(0, ease.At(0.0001f), 0.02);
            Assert.Equal(1, ease.At(0.9999f), 0.02);
            if (ease.ToString().StartsWith("InOut"))
                Assert.Equal(0.5f, ease.At(0.5f), 3);
        }
        Assert.Equal(0.75f, Ease.OutQuad.At(0.5f));
        Assert.Equal(0.125f, Ease.InCubic.At(0.5f));
    }

    [Fact]
    public void Smoothing_is_the_same_at_any_frame_rate_and_never_swings_over()
    {
        // Covers one second in all, however many steps share it; speed must be carried from call
        // to call.
        float Follow(int steps)
        {
            var (now, speed) = (0f, 0f);
            for (var i = 0; i < steps; i++)
            {
                now = Smooth.Toward(now, 10, ref speed, 0.5f, 1f / steps);
                Assert.InRange(now, 0, 10);
            }
            return now;
        }

        Assert.Equal(Follow(10), Follow(120), 2);
        Assert.InRange(Follow(60), 9, 9.5f);
    }

    [Fact]
    public void Turns_are_measured_to_the_right()
    {
        Assert.Equal(90, Turn.Angle(Vector3.UnitZ, Vector3.UnitX), 3);
        // Height does not count: (0, 7, 5) points along Z on the ground, 90 to the left of X.
        Assert.Equal(-90, Turn.Angle(Vector3.UnitX, new(0, 7, 5)), 3);
        var way = Vector3.Normalize(new(1, -2, -3));
        Assert.True(Vector3.Distance(way, Vector3.Transform(Vector3.UnitZ, Turn.Look(way))) < 1e-4f);
        // From 350 to 30 the short way is 40; a step of 15 passes 360 and ends at 5.
        var turned = Turn.Toward(Turn.About(350), Turn.About(30), 15);
        Assert.Equal(5, Turn.Angle(Vector3.UnitZ, Vector3.Transform(Vector3.UnitZ, turned)), 2);
        Assert.Equal(new Vector3(3, 0, 0), Turn.Toward(Vector3.Zero, new(9, 0, 0), 3));
        Assert.Equal(Vector3.One, Turn.Toward(Vector3.One, Vector3.One, 0));
    }
}
