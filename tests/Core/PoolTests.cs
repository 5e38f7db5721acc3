/*
 * Checks how PoolManager hands out copies of a template and takes them back. A returned copy is
 * first parked far below the field, becomes available after a short rest, and then starts a fresh
 * life whose length comes from its PoolObject. Live drives the world in fixed ticks.
 */
using System.Numerics;

namespace Tovik.Tests.Core;

public sealed class PoolTests : IDisposable
{
    private readonly World world = new();
    private readonly Template shot = new("TestShot", new Node("TestShot"));

    public PoolTests() => shot.Model.Add(new PoolObject { lifeTime = 1 });

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_returned_copy_is_parked_rests_and_lives_again()
    {
        var pool = PoolManager.Instance;
        var first = pool.GetObject(shot);
        first.Position = new(3, 0, 0);
        // This motion runs on real time and would last beyond the return. If it weren't dropped,
        // it would pull the copy away from zero in its next life.
        first.Motion().MoveTo(new(50, 0, 0), 2).Real();
        pool.RecycleObject(first);
        Assert.Equal(-100000, first.Position.Y);
        // A copy that has just come back is still resting, so the pool has to hand out another
        // one.
        Assert.NotSame(first, pool.GetObject(shot));

        GameTime.Scale = 0;
        Live(0.2f);
        var again = pool.GetObject(shot);
        Assert.Same(first, again);
        Assert.True(again.Active);
        again.Position = Vector3.Zero;
        Live(5);
        // The lifetime of 1 counts game time, so five seconds at scale zero don't age the copy,
        // while 1.3 seconds at normal speed end it.
        Assert.True(again.Active);
        Assert.Equal(Vector3.Zero, again.Position);
        GameTime.Scale = 1;
        Live(1.3f);
        Assert.False(again.Active);
    }

    [Fact]
    public void An_old_return_does_not_end_a_new_life()
    {
        var pool = PoolManager.Instance;
        var copy = pool.GetObject(shot);
        pool.RecycleObject(copy);
        // Switching the copy off makes it available at once, while its return is still under way.
        // That old return must not end the new life, which has half its time left at the check.
        copy.On = false;
        Assert.Same(copy, pool.GetObject(shot));
        copy.Position = Vector3.Zero;
        Live(0.5f);
        Assert.True(copy.Active);
    }

    [Fact]
    public void One_that_goes_on_giving_itself_back_can_be_taken_again()
    {
        var copy = PoolManager.Instance.GetObject(shot);
        // Giving the copy back again and again must not put off its rest forever. The limit of ten
        // rounds keeps a failure from looping endlessly.
        for (var times = 0; times < 10 && copy.Active; times++)
        {
            PoolManager.Instance.RecycleObject(copy);
            Live(0.05f);
        }
        Assert.Same(copy, PoolManager.Instance.GetObject(shot));
    }

    [Fact]
    public void A_reset_destroys_every_copy()
    {
        var copy = PoolManager.Instance.GetObject(shot);
        PoolManager.Instance.ResetPool();
        Assert.False(copy.Exists());
        Assert.NotSame(copy, PoolManager.Instance.GetObject(shot));
    }

    private void Live(float seconds)
    {
        // Time is rounded up to whole ticks of 0.05, so even the shortest wait makes one.
        for (var t = 0f; t < seconds; t += 0.05f)
            world.Tick(0.05f);
    }
}
