/*
 * Checks how single shots deal with a row of five zombies standing one behind the other. Shot
 * takes a bullet from the pool and puts it in front of the row, and the test starts it with
 * InitData and lets the arena run. Losses then shows what each enemy has lost so far, front to
 * back. Most tests use the fixed values of Info, where a plain strike takes 100. One uses the real
 * weapon tables, to see which changes reach a shot already in flight.
 */
using System.Numerics;
using Tovik.Tests.Game.Battle.Foes;

namespace Tovik.Tests.Game.Weapons;

/// <summary>Shots that fly through a row of enemies.</summary>
public sealed class HitTests : IDisposable
{
    private readonly Arena arena = new();
    private readonly List<Enemy> row = [];

    public HitTests()
    {
        // They stand at 20, 32, 44, 56 and 68, far enough apart to be met one after the other.
        for (var i = 0; i < 5; i++)
            row.Add(Arena.Spawn("Zombie", 0, 20 + i * 12, 100));
    }

    private int[] Losses => [.. row.Select(e => e.totalHp - e.realHp)];

    public void Dispose() => arena.Dispose();

    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 3)]
    public void A_shot_ends_at_the_last_target_that_it_can_take(int penetrate, int hit)
    {
        Shot<Bullet>("KnifeShot").InitData(Info(penetrate), 1);
        arena.Live(2);
        // A shot takes one target more than it can pierce. With 2 the losses are 100, 100, 100, 0,
        // 0.
        Assert.Equal(Enumerable.Repeat(100, hit).Concat(Enumerable.Repeat(0, 5 - hit)), Losses);
        Assert.Empty(arena.Errors);
    }

    [Fact]
    public void The_dying_neither_suffer_nor_stop_a_shot()
    {
        row[0].Die();
        // Noted after the death, so that only a loss from the shot could change it.
        var before = Losses[0];
        Shot<Bullet>("KnifeShot").InitData(Info(0), 1);
        arena.Live(1);
        Assert.Equal([before, 100, 0], Losses[..3]);
    }

    [Fact]
    public void A_critical_arrow_counts_for_one_strike_only()
    {
        var perks = Arena.Hero.m_WeaponStruct;
        (perks.bow_CritialPro, perks.bow_CritialDamageNum) = (50, 10);
        var arrows = new List<int[]>();
        for (var shot = 0; shot < 12; shot++)
        {
            var before = Losses;
            // An arrow that pierces 4 can strike all five, which gives four neighbouring pairs to
            // compare.
            Shot<BowArrow>("ArrowShot").InitData(Info(4), false);
            arena.Live(1.2f);
            // Losses add up over the twelve arrows, so the earlier sums are taken off to get what
            // this arrow alone did.
            arrows.Add([.. Losses.Zip(before, (now, old) => now - old)]);
        }
        // Were it kept, no enemy of the row would ever lose less than the one before.
        Assert.Contains(arrows, strikes => strikes.Zip(strikes.Skip(1)).Any(pair => pair.First > pair.Second && pair.Second > 0));
    }

    [Fact]
    public void A_picked_attribute_reaches_shots_in_flight_and_a_raised_weapon_does_not()
    {
        WeaponSkillManager.Instance.Loading();
        AttributeSkillMgr.Instance.LoadingData();
        Arsenal.Own((int)Enums.WeaponType.GunOrigin, 1);
        var before = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.GunOrigin, 1).attactPower;
        Shot<Bullet>("KnifeShot").InitData(WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.GunOrigin, 1), 1);
        // Raised while the shot is under way. It must still strike with the power it was fired
        // with.
        Arsenal.Own((int)Enums.WeaponType.GunOrigin, 4);
        arena.Live(1);
        Assert.Equal(before, Losses[0]);
        Shot<Bullet>("KnifeShot").InitData(WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.GunOrigin, 1), 1);
        Arsenal.Own((int)Enums.AttributeType.AddPower, 5);
        arena.Live(1);
        // The first enemy has now taken both shots. The second part is read after the attribute
        // was picked, because that shot must carry the raised power: 10 from the first and 15 from
        // the second would make 25.
        Assert.Equal(before + WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.GunOrigin, 1).attactPower, Losses[0]);
    }

    [Theory]
    [InlineData(0, new[] { 100, 0, 0 })]
    [InlineData(2, new[] { 100, 100, 100 })]
    public void A_rocket_passes_through_some_and_blows_up_at_the_next(int penetrate, int[] losses)
    {
        Shot<RocketBullet>("RocketShot").InitData(Info(penetrate), 1, null);
        arena.Live(2);
        // With 0 the rocket blows up at the first and the next, 12 behind, is spared. With 2 it
        // goes through two and blows up at the third, each losing 100 once.
        Assert.Equal(losses, Losses[..3]);
    }

    private static T Shot<T>(string name) where T : AbstractBullet
    {
        // Place, turn and scale are set anew, since a node from the pool may keep those of its
        // last flight. Unturned, it flies along Z into the row.
        var node = PoolManager.Instance.GetObject(Library.Template(name));
        (node.Position, node.Rotation, node.Scale) = (new Vector3(0, 2.5f, 5), Quaternion.Identity, Vector3.One);
        return node.Get<T>()!;
    }

    private static WeaponSkillInfo Info(int penetrate) => new()
    {
        type = Enums.WeaponType.GunOrigin,
        level = 1,
        attactPower = 100,
        duration = 3,
        size = 1,
        speed = 50,
        penetrate = penetrate,
        attackInterval = 0.3f,
    };
}
