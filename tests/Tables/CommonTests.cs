/*
 * Checks how Common writes durations and dates, subtracts millisecond stamps, and measures angles.
 */
using System.Numerics;

namespace Tovik.Tests.Tables;

public class CommonTests
{
    [Fact]
    public void Times_are_written_out()
    {
        Assert.Equal("01天 01:01:01", Common.TimeFormatConversion(86400 + 3600 + 60 + 1));
        Assert.Equal("0987-01-02 03:04:05", Common.TimeFormatConversion(new DateTime(987, 1, 2, 3, 4, 5)));
        // The first stamp is taken from the second, so a later first one gives 0 - 1500 ms = -1.5
        // s.
        Assert.Equal(TimeSpan.FromSeconds(-1.5), Common.GetTwoTimeSpan("1700000001500", "1700000000000"));
    }

    [Fact]
    public void Angles_lie_on_the_ground()
    {
        Assert.Equal(90, Common.AngleWithVector(new Vector3(1, 5, 0)), 3);
        Assert.Equal(-90, Common.AngleBetweenTwoPos(Vector3.UnitX, Vector3.UnitZ), 3);
    }
}
