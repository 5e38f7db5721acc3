using System.Numerics;

namespace Tovik.Tests.Tables;

public class CommonTests
{
    [Theory]
    [InlineData(0, "0")]
    [InlineData(9999, "9999")]
    [InlineData(10000, "10.0k")]
    [InlineData(3400000, "3.4m")]
    [InlineData(2000000000, "2.0b")]
    [InlineData(-15000, "-15.0k")]
    public void A_count_is_short(int number, string text) => Assert.Equal(text, Common.ConvertIntToString(number));

    [Theory]
    [InlineData(5, 20, "<color=red>5</color>/20")]
    [InlineData(20, 20, "20/20")]
    public void What_is_missing_is_red(int owned, int needed, string text) => Assert.Equal(text, Common.CurrencyShow(owned, needed));

    [Theory]
    [InlineData(1_199_999, "1.1m/1.2m")]
    [InlineData(9_999, "9999/1.2m")]
    [InlineData(1_300_000, "1.2m/1.2m")]
    public void A_goal_looks_reached_only_once_it_is(long reached, string text) => Assert.Equal(text, Common.ProgressShow(reached, 1_200_000));

    [Fact]
    public void Times_are_written_out()
    {
        Assert.Equal("01天 01:01:01", Common.TimeFormatConversion(86400 + 3600 + 60 + 1));
        Assert.Equal("0987-01-02 03:04:05", Common.TimeFormatConversion(new DateTime(987, 1, 2, 3, 4, 5)));
        Assert.Equal(TimeSpan.FromSeconds(-1.5), Common.GetTwoTimeSpan("1700000001500", "1700000000000"));
    }

    [Fact]
    public void Angles_lie_on_the_ground()
    {
        Assert.Equal(90, Common.AngleWithVector(new Vector3(1, 5, 0)), 3);
        Assert.Equal(-90, Common.AngleBetweenTwoPos(Vector3.UnitX, Vector3.UnitZ), 3);
    }
}
