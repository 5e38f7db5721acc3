/*
 * Holds timers, per-frame updates and delayed calls to their rules about game time, failing
 * callbacks and hosts. Callbacks write into local lists while Live moves the world on in ticks of
 * 0.05 s. What a callback throws is expected in the world's log, which the constructor collects in
 * errors, with the name of the failed one in front.
 */
namespace Tovik.Tests.Core;

public sealed class TimeTests : IDisposable
{
    private readonly World world = new();
    private readonly List<string> errors = [];

    public TimeTests() => world.Log.Line += (_, text) => errors.Add(text);

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_countdown_tells_what_is_left_and_can_begin_again_in_its_own_end()
    {
        var left = new List<double>();
        var ends = 0;
        TimeUpdate.Instance.Regist("offer", 10, left.Add, () =>
        {
            ends++;
            // Registering under the same name from within the end callback must start a new
            // countdown, not be wiped by the one just finishing.
            TimeUpdate.Instance.Regist("offer", 30, left.Add, null);
        });
        // The full time is reported at once, before any tick.
        Assert.Equal([10.0], left);

        GameTime.Scale = 0;
        Live(5);
        Assert.Single(left);

        GameTime.Scale = 2;
        // At double speed 4.9 s count as 9.8, just short of 10. The next 1.2 s bring it to 12.2,
        // so the second countdown has used up about 2.2 of its 30.
        Live(4.9f);
        Assert.Equal(0, ends);
        Assert.All(left.Skip(1), l => Assert.InRange(l, 0, 9.1));
        Live(1.2f);
        Assert.Equal(1, ends);
        Assert.Contains(30.0, left);
        Assert.InRange(left[^1], 27, 29.5);
    }

    [Fact]
    public void One_that_fails_stops_no_other()
    {
        var calls = new List<string>();
        TimeUpdate.Instance.Regist("first", 1, null, () => calls.Add("first"));
        TimeUpdate.Instance.Regist("second", 1, null, () => throw new InvalidOperationException());
        TimeUpdate.Instance.Regist("third", 1, null, () => calls.Add("third"));
        UpdateMgr.Rigist(new Ticker(() => calls.Add("a")));
        UpdateMgr.Rigist(new Ticker(() => throw new InvalidOperationException()));
        UpdateMgr.Rigist(new Ticker(() => calls.Add("b")));
        Live(2.2f);

        // The length tells the countdowns from the one-letter tickers; each countdown must have
        // ended exactly once.
        Assert.Equal(["first", "third"], calls.Where(c => c.Length > 1));
        Assert.Equal(calls.Count(c => c == "a"), calls.Count(c => c == "b"));
        Assert.Contains(errors, e => e.StartsWith("second:"));
        Assert.Contains(errors, e => e.StartsWith("Ticker:"));
    }

    [Fact]
    public void A_delayed_call_belongs_to_its_host()
    {
        var calls = new List<string>();
        var host = world.Scene.Add(new Node("host")).Add<PoolObject>();
        host.isAutoRecycle = false;
        GameTime.Scale = 0;
        // With true the delay follows game time and stands still at scale 0; with false it runs on
        // in a pause.
        Delay.DelayInvoke(host, () => calls.Add("game"), 0.5f, true);
        Delay.DelayInvoke(host, () => calls.Add("real"), 0.5f, false);
        Live(1);
        Assert.Equal(["real"], calls);
        GameTime.Scale = 1;
        // Time moves again, but the host is switched off, so its pending call must not come.
        host.Node.On = false;
        Live(1);
        Assert.Equal(["real"], calls);
    }

    private void Live(float seconds)
    {
        for (var t = 0f; t < seconds - 1e-4f; t += 0.05f)
            world.Tick(0.05f);
    }

    private sealed class Ticker(Action tick) : IUpdate
    {
        public void Update() => tick();
    }
}
