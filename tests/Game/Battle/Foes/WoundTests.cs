/*
 * Checks harm that goes on over time: bleeding, poison, fire, burns and auras. The constructor
 * runs before each test and spawns one enemy, held in place so that walking changes nothing. A
 * test starts an effect, lets the arena live and compares Lost, all the HP gone since the spawn,
 * with the hurts expected.
 */
namespace Tovik.Tests.Game.Battle.Foes;

/// <summary>What goes on hurting after a hit.</summary>
public sealed class WoundTests : IDisposable
{
    private readonly Arena arena = new();
    private readonly Enemy enemy;

    public WoundTests()
    {
        enemy = Arena.Spawn("CoffinWalker", 50, 0, 100);
        enemy.StartDizzy(0, 1000, 1);
    }

    private int Lost => enemy.totalHp - enemy.realHp;

    public void Dispose()
    {
        arena.Dispose();
        Assert.Empty(arena.Errors);
    }

    [Fact]
    public void A_wound_opened_anew_bleeds_as_long_as_the_longer_of_both()
    {
        // Both calls name the same wound: the second is stronger but shorter. The sum has to be
        // 80, and the bleeding over within 4 s.
        enemy.Bleeding("wound", 10, 2.1f);
        enemy.Bleeding("wound", 40, 0.5f);
        arena.Live(4);
        Assert.Equal(4 * 20, Lost);
        Assert.False(enemy.IsBeeding());
    }

    [Fact]
    public void Poison_adds_up_to_its_stacks_and_no_further()
    {
        Arena.Hero.m_SpecialStruct.poison_number = 3;
        for (var i = 0; i < 5; i++)
            enemy.EnemyHit(1, null, 0);
        Assert.True(enemy.IsPoison());
        arena.Live(1.1f);
        // Five hits cost 1 each, and three stacks cost 50 each: 155. Five stacks would make 255.
        Assert.Equal(5 + 3 * 50, Lost);
    }

    [Fact]
    public void Leaving_a_fire_and_coming_back_does_not_burn_more()
    {
        var fire = new Node("Fire");
        // Ten visits of 0.1 s make one second in the fire. At one hurt each 0.5 s that is 20; a
        // hurt at each entry would make 100.
        for (var i = 0; i < 10; i++)
        {
            enemy.StartContinueHurt(fire, null, 0.5f, 10, 0, 7);
            arena.Live(0.1f);
            enemy.EndContinueHurt(fire);
        }
        Assert.Equal(2 * 10, Lost);
        arena.Live(1);
        Assert.Equal(2 * 10, Lost);
    }

    [Fact]
    public void A_burn_hurts_once_each_time_it_starts_but_not_within_its_interval()
    {
        // Three starts within 1.1 s, but only two hurts: 20 and not 30.
        foreach (var wait in (float[])[0.2f, 0.2f, 0.7f])
        {
            enemy.StartFireHurt("oil", null, 1, 10);
            arena.Live(wait);
        }
        Assert.Equal(2 * 10, Lost);
    }

    [Fact]
    public void An_aura_hurts_and_slows_only_inside()
    {
        // Ends the constructor's hold, as the slowing can only be seen on one who walks.
        enemy.EndDizzy();
        enemy.StartRegionHurt(null, 0.5f, 10, 0, 1, 0.5f);
        arena.Live(1.2f);
        // Hurts at 0, 0.5 and 1.0 s make 30, and at half speed it has come only half as far.
        Assert.Equal(30, Lost);
        Assert.Equal(50 - 1.2f * enemy.m_runSpeed / 2, enemy.Node.Position.X, 0.2f);
        enemy.EndRegionHurt();
        arena.Live(1);
        Assert.Equal(30, Lost);
    }
}
