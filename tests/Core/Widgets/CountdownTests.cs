/*
 * Checks the wording of UICountdown and how it counts down. The clock's Utc is replaced by a fixed
 * or hand-moved time, so results depend on that time and not on the real one. The component writes
 * into the Text on its own node, where the checks read it.
 */
namespace Tovik.Tests.Core;

public sealed class CountdownTests
{
    /// <summary>
    /// 90,000 s are one day of 86,400 and one hour of 3,600. A begun minute counts as a whole one,
    /// so 59 s give 1 min.
    /// </summary>
    [Theory]
    [InlineData(90_000, "1 d 1 h")]
    [InlineData(3000, "0 h 50 min")]
    [InlineData(59, "0 h 1 min")]
    [InlineData(0, "0 h 0 min")]
    public void It_says_days_and_hours_or_hours_and_minutes(int seconds, string words)
    {
        using var game = GameWorld.Empty();
        Assert.Equal(words, UICountdown.InWords(seconds));
    }

    /// <summary>
    /// The brief form changes at 48 hours, which are 172,800 s.
    /// </summary>
    [Theory]
    [InlineData(172_800, "2 days")]
    [InlineData(172_799, "47:59:59")]
    public void In_a_small_place_it_says_days_or_shows_a_clock(int seconds, string words)
    {
        using var game = GameWorld.Empty();
        game.World.Clock.Utc = () => DateTime.UnixEpoch;
        var node = game.World.Scene.Add(new Node("Clock"));
        node.Add<Text>();
        var clock = node.Add<UICountdown>();
        clock.brief = true;
        clock.For(seconds);
        Assert.Equal(words, node.Get<Text>()!.ToString());
    }

    [Fact]
    public void It_goes_by_the_devices_clock_and_calls_once()
    {
        using var game = GameWorld.Empty();
        var now = DateTime.UnixEpoch;
        game.World.Clock.Utc = () => now;
        var node = UIMgr.Instance?.Node ?? game.World.Scene.Add(new Node("Clock"));
        node.Add<Text>();
        var (clock, calls) = (node.Add<UICountdown>(), 0);
        clock.clock = true;
        clock.For(3700, () => calls++);
        Assert.Equal("01:01:40", node.Get<Text>()!.ToString());

        // Five seconds of ticks change nothing while Utc stands still; the later jump of 7,200 s
        // exceeds the 3,700 left, so the display stops at zero.
        game.Live(5);
        Assert.Equal((3700, 0), (clock.SecondsLeft, calls));
        // The machine slept.
        now = now.AddHours(2);
        game.Live(1);

        Assert.Equal(("00:00:00", 1), (node.Get<Text>()!.ToString(), calls));
    }
}
