/*
 * Throws single enemy bullets by template name and checks whom they hurt, when, and how they leave
 * the field. Throw takes a body from EnemyBulletSpawner, places and turns it, and gives it a power
 * of 10, so 490 HP mean one hit. The tests then let the arena live and compare the hero's HP with
 * the spawner's list of bullets. Bodies are reused, so what a bullet did before must not cling to
 * it.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Foes;

/// <summary>What enemies throw and leave behind. The hero stands at the origin and has 500 HP.</summary>
public sealed class EnemyBulletTests : IDisposable
{
    private readonly Arena arena = new();
    /// <summary>
    /// Field initialisers run in the order they are written, so the arena already exists here. At X
    /// 80 the thrower is well away from the hero.
    /// </summary>
    private readonly Enemy thrower = Arena.Spawn("CoffinWalker", 80, 0);

    public void Dispose()
    {
        arena.Dispose();
        Assert.Empty(arena.Errors);
    }

    [Fact]
    public void A_wipe_takes_all_and_each_comes_back_fresh()
    {
        var shots = Enumerable.Range(0, 3).Select(i => Throw("BoneShot", new(30 + i, 1.5f, 0), 0)).ToArray();
        shots[0].Get<EnemyBulletBase>()!.BulletDie();
        // Dying a second time must change nothing: the other two stay in the list, in their order.
        shots[0].Get<EnemyBulletBase>()!.BulletDie();
        Assert.Equal(shots[1..], EnemyBulletSpawner.Instance.Bullets);
        EnemyBulletSpawner.Instance.Clear();
        Assert.Empty(EnemyBulletSpawner.Instance.Bullets);
        arena.Live(0.3f);
        // One of the three old bodies comes back, 10 units away and turned towards the hero. It
        // has to fly and hit once like a new one.
        var again = Throw("BoneShot", new(10, 1.5f, 0), -90);
        Assert.Contains(again, shots);
        arena.Live(1);
        Assert.Equal(490, Arena.HeroHp);
    }

    [Fact]
    public void Only_those_of_a_kind_and_near_enough_are_removed_by_it()
    {
        var (near, far, other) = (Throw("LavaPuddle", new(9, 0, 0), 0), Throw("LavaPuddle", new(11, 0, 0), 0), Throw("BoneShot", new(9, 1.5f, 0), 0));
        // With a radius of 10, the puddle at 9 goes, the one at 11 is too far, and the shot at 9
        // is of another kind.
        EnemyBulletSpawner.Instance.RemoveBulletByType(Vector3.Zero, 10, Enums.EnemyBulletType.Ground);
        Assert.Equal([far, other], EnemyBulletSpawner.Instance.Bullets);
        // A removed body is put far below the field.
        Assert.True(near.Position.Y < -1000);
    }

    [Fact]
    public void A_puddle_hurts_at_once_and_then_in_its_rhythm()
    {
        Throw("VenomPuddle", new(3, 0, 0), 0);
        arena.Live(0.04f);
        Assert.Equal(490, Arena.HeroHp);
        // Three hits of 10 in all: one at once and two in its rhythm, then the puddle is gone.
        arena.Live(4);
        Assert.Equal(470, Arena.HeroHp);
        Assert.Empty(EnemyBulletSpawner.Instance.Bullets);
    }

    [Fact]
    public void A_blast_hurts_only_who_is_still_there()
    {
        var blast = Throw("IceBurst", new(5, 0, 0), 0);
        Assert.True(blast.Find("warningGo")!.Active);
        // Still only a warning after 0.7 s; the hit falls before 0.9 s.
        arena.Live(0.7f);
        Assert.Equal(500, Arena.HeroHp);
        arena.Live(0.2f);
        Assert.Equal(490, Arena.HeroHp);
        Throw("IceBurst", new(5, 0, 0), 0);
        arena.Live(0.5f);
        // Steps from 5 to 7 units away while the second blast still warns, so its hit finds
        // nobody.
        Arena.Hero.Node.Position = new(-2, 0, 0);
        arena.Live(0.5f);
        Assert.Equal(490, Arena.HeroHp);
    }

    [Theory]
    [InlineData("BoneShot", 50)]
    [InlineData("VenomPuddle", 10)]
    [InlineData("EmberBurst", 10)]
    public void On_a_day_of_hard_bullets_what_the_fallen_leave_hurts_as_ever(string name, int power)
    {
        // Worn before the throw, as the power is settled in InitData. Throw passes 10 each time:
        // the shot makes 50 of it, while the puddle and the burst keep their 10.
        Outfit.Wear(9005);
        Assert.Equal(power, Throw(name, new(50, 0, 0), 0).Get<EnemyBulletBase>()!.attackPower);
    }

    [Fact]
    public void A_juggling_ball_bounces_off_the_edges_until_its_time_is_over()
    {
        var ball = Throw("JuggleBall", new(40, 1.5f, 30), 90);
        var farthest = 0f;
        // The condition does two jobs: it notes the farthest X on the way and ends the wait once
        // the ball is gone. Live returns the time that passed, here about 5 s of the 9 allowed.
        var time = arena.Live(9, () =>
        {
            farthest = MathF.Max(farthest, ball.Position.X);
            return EnemyBulletSpawner.Instance.Bullets.Count == 0;
        });
        Assert.Equal(50, farthest, 0.5f);
        Assert.Equal(5, time, 0.05f);
    }

    [Fact]
    public void A_swarm_bends_towards_the_hero()
    {
        var swarm = Throw("BatSwarm", new(0, 1.5f, 40), 160);
        // At 180 degrees it would fly straight at the hero, so 160 is 20 degrees off. Without
        // bending it would miss by about 14.6 units; less than half of that is asked for.
        var straight = 40 * MathF.Tan(20 * MathF.PI / 180);
        arena.Live(3, () => swarm.Position.Z < 3);
        Assert.True(MathF.Abs(swarm.Position.X) < straight / 2, $"{swarm.Position.X} of {straight} off");
    }

    [Fact]
    public void A_strike_vanishes_with_the_boss_who_would_have_thrown_it()
    {
        var boss = new Node("Boss");
        var strike = Throw("IcicleBomb", Vector3.Zero, 0);
        // Replaces the thrower's set-up with a boss who was never put into the scene. The strike
        // lies right on the hero, so unhurt HP prove that it did not go off.
        strike.Get<LobbedStrike>()!.InitData(boss);
        arena.Live(1);
        Assert.Empty(EnemyBulletSpawner.Instance.Bullets);
        Assert.Equal(500, Arena.HeroHp);
    }

    private Node Throw(string name, Vector3 place, float turn)
    {
        var shot = EnemyBulletSpawner.Instance.CreateBullet(Library.Template(name));
        (shot.Position, shot.Rotation) = (place, Turn.About(turn));
        shot.Get<EnemyBulletBase>()!.InitData(10, Vector3.Zero, new(100, 140), thrower);
        return shot;
    }
}
