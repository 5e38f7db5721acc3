/*
 * Checks how Common writes amounts in the little room of the screen: shortened, in the manner of
 * the current language, and beside what is needed. The world is made anew for each test, so the
 * language picked in one doesn't reach the next.
 */
namespace Tovik.Tests.Core;

public sealed class CountTextTests : IDisposable
{
    private readonly World world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Up to 9999 the number stays whole; from 10000 on it has one decimal and a letter.
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(9999, "9999")]
    [InlineData(10000, "10.0k")]
    [InlineData(3400000, "3.4m")]
    [InlineData(2000000000, "2.0b")]
    [InlineData(-15000, "-15.0k")]
    public void A_count_is_short(int number, string text) => Assert.Equal(text, Common.ConvertIntToString(number));

    [Fact]
    public void It_is_written_as_the_language_writes_numbers()
    {
        world.Wording.Use("Vietnamese");
        Assert.Equal("10,0k", Common.ConvertIntToString(10000));
    }

    [Theory]
    [InlineData(5, 20, "<color=red>5</color>/20")]
    [InlineData(20, 20, "20/20")]
    public void What_is_missing_is_red(int owned, int needed, string text) => Assert.Equal(text, Common.CurrencyShow(owned, needed));

    /// <summary>
    /// The goal is 1,200,000. One less would round to 1.2m and look reached, so it is cut to 1.1m;
    /// what goes beyond is shown as the goal.
    /// </summary>
    [Theory]
    [InlineData(1_199_999, "1.1m/1.2m")]
    [InlineData(9_999, "9999/1.2m")]
    [InlineData(1_300_000, "1.2m/1.2m")]
    public void A_goal_looks_reached_only_once_it_is(long reached, string text) => Assert.Equal(text, Common.ProgressShow(reached, 1_200_000));
}
