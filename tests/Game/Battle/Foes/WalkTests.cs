/*
 * Checks how enemies walk, touch, shoot, get pulled and keep apart while the hero stays at the
 * origin. Enemies are spawned at chosen distances and arena.Live moves them. Where walking would
 * blur the result, StartDizzy holds them first, so that only the touch, the pull or the pushing
 * apart is left to measure.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Foes;

/// <summary>How enemies come, and what they do when they are there.</summary>
public sealed class WalkTests : IDisposable
{
    private readonly Arena arena = new();

    public void Dispose()
    {
        arena.Dispose();
        Assert.Empty(arena.Errors);
    }

    [Fact]
    public void A_touch_hurts_at_once_and_then_only_every_so_often()
    {
        var enemy = Arena.Spawn("Zombie", 2, 0);
        // Held beside the hero, it still hurts by touch, and its distance stays the same.
        enemy.StartDizzy(0, 100, 1);
        arena.Live(0.02f);
        Assert.Equal(500 - 8, Arena.HeroHp);
        arena.Live(0.28f);
        Assert.Equal(500 - 8, Arena.HeroHp);
        arena.Live(0.7f);
        // One second in all brings three or four touches of 8, so 468 to 476 HP are left.
        Assert.InRange(Arena.HeroHp, 500 - 4 * 8, 500 - 3 * 8);
    }

    [Fact]
    public void A_shooter_stops_and_shoots_as_soon_as_the_hero_is_near()
    {
        var enemy = Arena.Spawn("SkullShooter", 33, 0);
        arena.Live(2, () => enemy.m_State == Enemy.EnemyState.Attack);
        // He started at 33 and stops just inside 30, within one step.
        Assert.InRange(enemy.Node.Position.X, 29.5f, 30);
        arena.Live(0.3f);
        // The attack is short: after 0.3 s he runs again with one bullet in the air, which then
        // costs 12 and vanishes.
        Assert.Equal(Enemy.EnemyState.Run, enemy.m_State);
        Assert.Single(EnemyBulletSpawner.Instance.Bullets);
        arena.Live(1.6f);
        Assert.Equal(500 - 12, Arena.HeroHp);
        Assert.Empty(EnemyBulletSpawner.Instance.Bullets);
    }

    [Fact]
    public void Nothing_stops_a_charger()
    {
        var boar = Arena.Spawn("Boar", 40, 0);
        // Both would hold another enemy for 9 s; the boar covers its full 2 s of way all the same.
        boar.StartDizzy(0, 9, 1);
        boar.IceBlock(9, null);
        arena.Live(2);
        Assert.Equal(40 - 2 * boar.m_runSpeed, boar.Node.Position.X, 0.5f);
    }

    [Fact]
    public void The_nearest_of_two_pulls_draws_it_in()
    {
        var enemy = Arena.Spawn("Zombie", 30, 0);
        enemy.StartDizzy(0, 9, 1);
        // Far is 30 units off at X 0, Near only 10 at X 40. Half a second at strength 10 makes 5
        // units towards Near, which is 35.
        foreach (var (name, x) in ((string, float)[])[("Far", 0), ("Near", 40)])
            enemy.StartAdsorb(World.Current.Scene.Add(new Node(name) { LocalPosition = new(x, 0, 0) }), 10);
        arena.Live(0.5f);
        Assert.Equal(35, enemy.Node.Position.X, 0.1f);
    }

    [Fact]
    public void One_that_is_taken_from_the_field_alive_does_not_come_back()
    {
        var enemy = Arena.Spawn("Zombie", 30, 0);
        PoolManager.Instance.RecycleObject(enemy.Node);
        arena.Live(0.1f);
        // A body in the pool stays active but lies far below; were it still walking as an enemy,
        // it could come back up.
        Assert.True(enemy.Node is { Active: true, Position.Y: < -1000 });
    }

    [Fact]
    public void A_heap_spreads_out()
    {
        // Twelve bodies within about one unit, held so that only the pushing apart moves them.
        var heap = Enumerable.Range(0, 12).Select(i => Arena.Spawn("Zombie", 40 + i * 0.1f, i % 3 * 0.1f)).ToArray();
        foreach (var enemy in heap)
            enemy.StartDizzy(0, 99, 1);
        arena.Live(3);
        var nearest = heap.Min(a => heap.Where(b => b != a).Min(b => (a.Node.Position - b.Node.Position).Length()));
        Assert.True(nearest > 2, $"two stand {nearest} apart");
    }

    [Fact]
    public void A_crowd_around_him_stands_still()
    {
        Arena.Hero.StartInvincible(1000);
        // Rows of six, 4 units apart, from X 20 to 40, with 8 s to reach the hero and settle.
        var crowd = Enumerable.Range(0, 30).Select(i => Arena.Spawn("Zombie", 20 + i % 6 * 4, i / 6 * 4, 1000)).ToArray();
        arena.Live(8);
        // The first ways are zero, so their product is zero and the first look cannot count as a
        // turn.
        var (places, ways, turns) = (Array.ConvertAll(crowd, enemy => enemy.Node.Position), new Vector3[crowd.Length], 0);
        for (var look = 0; look < 25; look++)
        {
            arena.Live(4 * Arena.Frame);
            for (var i = 0; i < crowd.Length; i++)
            {
                var way = crowd[i].Node.Position - places[i];
                // A negative product means that it went back on its last way. Steps of 0.2 there
                // and back give -0.04 and count; 0.05 gives -0.0025 and is let pass.
                turns += Vector3.Dot(way, ways[i]) < -0.01f ? 1 : 0;
                (places[i], ways[i]) = (crowd[i].Node.Position, way);
            }
        }
        // Out of 750 looks at single enemies, no more than 60 may be turns.
        Assert.InRange(turns, 0, 2 * crowd.Length);
    }

    [Fact]
    public void A_hopper_drops_out_of_the_air_neither_on_its_way_nor_in_ice()
    {
        var hoppers = Enumerable.Range(0, 8).Select(i => Arena.Spawn("Pumpkin", 60 + 6 * i, 0)).ToArray();
        var heights = new float[hoppers.Length];
        for (var frame = 0; frame < 160; frame++)
        {
            // Freezes one hopper every fifth frame: frame 50 takes number 0, frame 85 number 7. So
            // the ice comes at eight different moments.
            if (frame is >= 50 and < 90 && frame % 5 == 0)
                hoppers[frame / 5 - 10].IceBlock(1, null);
            arena.Live(Arena.Frame);
            for (var i = 0; i < hoppers.Length; i++)
            {
                var height = hoppers[i].mode.Node.LocalPosition.Y;
                // The height may change by 0.5 at most from one frame to the next. The heights
                // start at 0, so the first frame must be near the ground too.
                Assert.Equal(heights[i], height, 0.5f);
                heights[i] = height;
            }
        }
    }
}
