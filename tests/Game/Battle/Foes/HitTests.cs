/*
 * Hits enemies through EnemyHit and checks the damage, the push, the boss's shield, and death with
 * reuse of the body. Most results can be read at once after the hit; only flying back, leaving the
 * list and returning from the pool need arena.Live. The hero stands at the origin, which decides
 * where a push goes and what counts as a hit from behind.
 */
namespace Tovik.Tests.Game.Battle.Foes;

/// <summary>What weapons do to an enemy. The hero's attack is 100, so a hit of 30 hundredths costs 30.</summary>
public sealed class HitTests : IDisposable
{
    private readonly Arena arena = new();

    public void Dispose()
    {
        arena.Dispose();
        Assert.Empty(arena.Errors);
    }

    [Fact]
    public void A_hit_costs_its_share_of_the_attack_and_is_booked()
    {
        var enemy = Arena.Spawn("CoffinWalker", 30, 0);
        var told = 0;
        // 30 hundredths of 100 plus the flat 7 make 37. The callback is told the same number, and
        // it is booked under key 5.
        enemy.EnemyHit(30, null, 0, 5, 7, damage => told = damage);
        Assert.Equal((37, enemy.totalHp - 37), (told, enemy.realHp));
        Assert.Equal(37, GameInsideData.Instance.GetDamageDic[5]);
    }

    [Fact]
    public void A_pushed_one_flies_back_and_a_heavy_one_stands()
    {
        var (light, heavy) = (Arena.Spawn("Zombie", 20, 0, 10), Arena.Spawn("StoneHead", -20, 0, 10));
        // The push leads away from the hero: the light one has to gain 3 units in 0.2 s, while the
        // heavy one keeps its place.
        foreach (var enemy in (Enemy[])[light, heavy])
            enemy.EnemyHit(1, null, 40);
        arena.Live(0.2f);
        Assert.True(light.Node.Position.X > 23);
        Assert.Equal(-20, heavy.Node.Position.X, 0.01f);
    }

    [Fact]
    public void A_shield_holds_in_front_and_breaks_from_behind()
    {
        var boss = Arena.Spawn("Boss_Colossus", 0, 20);
        var broken = 0;
        // The 5 multiplies the blow that breaks the shield, and the callback counts how often it
        // breaks.
        boss.SetBossShieldRecovery(true, () => broken++, 5, null);
        boss.EnemyHit(100, null, 0);
        Assert.Equal((0, boss.totalHp - 1), (broken, boss.realHp));

        // Now he looks away from the hero. From the front 100 cost only 1; from behind they cost
        // 500, which makes 501, and without the shield the next costs plain 100, which makes 601.
        boss.Node.Rotation = Turn.About(0);
        boss.EnemyHit(100, null, 0);
        Assert.Equal((1, boss.totalHp - 501), (broken, boss.realHp));
        boss.EnemyHit(100, null, 0);
        Assert.Equal((1, boss.totalHp - 601), (broken, boss.realHp));
    }

    [Fact]
    public void The_dead_feel_nothing_and_a_reused_body_is_whole()
    {
        var enemy = Arena.Spawn("Zombie", 20, 0);
        var (died, told) = (0, 0);
        enemy.OnDieClick += () => died++;
        // Dizziness, bleeding and ice would all outlast the death, so the reused body below shows
        // whether they were taken off.
        enemy.StartDizzy(0, 9, 1);
        enemy.Bleeding("wound", 10, 9);
        enemy.IceBlock(9, null);
        // The first hit kills. The other two must call neither the death event nor the callback.
        for (var i = 0; i < 3; i++)
            enemy.EnemyHit(500, null, 10, 0, 0, _ => told++);
        Assert.Equal((1, 1, true), (died, told, enemy.IsHide));
        Assert.Contains(enemy.Node, EnemySpawnerMgr.Instance.m_enemyList);
        // The dead body stays in the list until its dying is over, and is gone from it by now.
        arena.Live(0.64f);
        Assert.DoesNotContain(enemy.Node, EnemySpawnerMgr.Instance.m_enemyList);
        Assert.Equal(1, GameInsideData.Instance.KillEnemyNumber);

        arena.Live(0.3f);
        var again = Arena.Spawn("Zombie", 20, 0);
        // The pool hands out the very same object, so any leftover state would show.
        Assert.Same(enemy, again);
        Assert.False(again.IsHide || again.isDizzy || again.IsBeeding());
        arena.Live(0.5f);
        // Full walking speed for half a second: a leftover hold or slowing would leave it short of
        // this place.
        Assert.Equal(20 - 0.5f * again.m_runSpeed, again.Node.Position.X, 0.1f);
        Assert.Equal(again.totalHp, again.realHp);
    }
}
