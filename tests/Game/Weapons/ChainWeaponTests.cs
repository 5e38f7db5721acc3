/*
 * Checks the weapons that link or seek enemies: the lightning mace, the mirror chain, the bomb
 * buddies and the abyss staff. Most tests place dummies at measured distances, pick the weapon and
 * let time pass, then read hits, positions or the nodes in the field. Live takes a condition as
 * well, stops when it holds and returns the time that went by, which is how moments and rests are
 * measured. Several tests look at what happens when a target moves off or a weapon ends, since a
 * hold on an enemy must end with it.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Weapons;

/// <summary>The mace, the mirrors, the bombs of the swarm and the staff.</summary>
public sealed class ChainWeaponTests
{
    [Fact]
    public void Lightning_jumps_from_one_to_the_next_and_strikes_nobody_twice()
    {
        using var field = new Proving();
        Enemy[] row = [Proving.Dummy(0, 20), Proving.Dummy(0, 32), Proving.Dummy(0, 44), Proving.Dummy(0, 56)];
        Proving.Pick(Enums.TovikOptionsType.LightningMace);
        field.Live(1.4f);
        // Hits are counted in full strikes: the first takes a whole one, each jump 0.6. After two
        // jumps the lightning ends, so the fourth loses nothing. Were anyone struck twice, his
        // figure would be higher.
        Assert.Equal([1, 0.6f, 0.6f, 0], row.Select(enemy => Proving.Hits(enemy, Enums.WeaponType.LightningMace)));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(5, 0.6f)]
    public void Lightning_of_a_wider_reach_jumps_farther(int reach, float hits)
    {
        using var field = new Proving();
        // The gap is 20 here, against 12 in the row above, so the plain reach falls short and only
        // the raised one gets there.
        var (_, next) = (Proving.Dummy(0, 20), Proving.Dummy(0, 40));
        Proving.Pick(Enums.TovikOptionsType.AddDistance, reach);
        Proving.Pick(Enums.TovikOptionsType.LightningMace);
        field.Live(1.4f);
        Assert.Equal(hits, Proving.Hits(next, Enums.WeaponType.LightningMace));
    }

    [Fact]
    public void A_bolt_follows_both_its_ends_until_one_goes_off()
    {
        using var field = new Proving();
        var enemy = Proving.Dummy(0, 20);
        Proving.Pick(Enums.TovikOptionsType.LightningMace);
        // Stops at the first harm, while the bolt is still to be seen.
        field.Live(3, () => Proving.Loss(enemy) > 0);
        var bolt = Proving.Field("BigBolt")[0].Get<LightningChain>()!;
        (Proving.Hero.Node.Position, enemy.Node.Position) = (new(5, 0, 0), new(-5, 0, 20));
        field.Live(0.04f);
        // The first point has gone with the hero and the last with the enemy, each to its new X.
        Assert.Equal((5, -5), (bolt.m_LineRenderer.points[0].X, bolt.m_LineRenderer.points[^1].X));
        enemy.Node.On = false;
        field.Live(0.02f);
        Assert.False(bolt.m_LineRenderer.Node.Active);
    }

    [Fact]
    public void The_ring_has_a_mirror_at_each_hour_whatever_its_size_and_comes_again_after_its_rest()
    {
        using var field = new Proving();
        WeaponSkillManager.Instance.SetSkillSize_Add(0.5f);
        Proving.Pick(Enums.TovikOptionsType.MirrorChain, 6);
        field.Live(0.04f);
        var ring = Proving.Field("Mirror_Red");
        // The size was raised by half, yet the ring must keep its radius of 12.
        Assert.All(ring, mirror => Assert.Equal(12, Proving.Far(mirror, Proving.Hero.Node), 0.01f));
        // Atan2 gives angles from -180 to 180, so 360 is added and the rest taken: -90 becomes
        // 270. Sorted, the twelve must read 0, 30, 60 up to 330.
        Assert.Equal(Enumerable.Range(0, 12).Select(hour => hour * 30),
            ring.Select(mirror => ((int)MathF.Round(float.RadiansToDegrees(MathF.Atan2(mirror.Position.X, mirror.Position.Z))) + 360) % 360).Order());
        var info = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.MirrorChain, 6);
        var gone = field.Live(20, () => Proving.Field("Mirror_Red").Count == 0);
        // Time until the ring goes plus time until it is back makes one full round. The 0.04 s
        // that passed before fits into the tolerance.
        Assert.Equal(info.cd + info.duration, gone + field.Live(20, () => Proving.Field("Mirror_Red").Count > 0), 0.1f);
    }

    [Theory]
    [InlineData(1, 4, 2)]
    [InlineData(6, 12, 12)]
    public void Mirrors_stand_for_their_time_and_let_go_of_everybody(int level, int mirrors, int chains)
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.MirrorChain, level);
        field.Live(0.1f);
        var red = level == 6 ? "_Red" : "";
        Assert.Equal(mirrors, Proving.Field("Mirror" + red).Count);
        var bonds = Proving.Field("MirrorBond" + red);
        Assert.Equal(chains, bonds.Count);
        // Stands on the middle of a bond, between the mirrors and not at one of them.
        var enemy = Proving.Dummy(bonds[0].Position.X, bonds[0].Position.Z);
        var info = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.MirrorChain, 1);
        field.Live(info.duration);
        Assert.True(Proving.Loss(enemy) >= info.attactPower * 3);
        Assert.Empty(Proving.Field("Mirror" + red));
        var before = Proving.Loss(enemy);
        // Ends about 0.1 s before the next ring is due, so a loss in this span could only come
        // from a bond that did not let go.
        field.Live(info.cd - 0.2f);
        Assert.Equal(before, Proving.Loss(enemy));
    }

    [Fact]
    public void Bombs_gather_up_to_their_number_and_those_that_left_are_made_up_for()
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.BoomBoom);
        field.Live(9);
        Assert.Equal(3, Proving.Field("BombBuddy").Count);
        // They must have gathered round the hero, and not just exist somewhere.
        Assert.All(Proving.Field("BombBuddy"), b => Assert.True(Proving.Far(b, Proving.Hero.Node) < 20));

        var enemy = Proving.Dummy(0, 18);
        field.Live(1.5f);
        Assert.True(Proving.Hits(enemy, Enums.WeaponType.BoomBoom) >= 3);
        enemy.Die();
        // The bombs went off at the enemy. With him dead, the swarm has time to fill up to three
        // again.
        field.Live(4);
        Assert.Equal(3, Proving.Field("BombBuddy").Count);
    }

    [Fact]
    public void A_bomb_whose_enemy_has_gone_waits_there_and_does_not_tremble()
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.BoomBoom);
        field.Live(9);
        var enemy = Proving.Dummy(0, 20);
        BoomBoom? bomb = null;
        // The condition also keeps the bomb it finds, the first one in flight. If none flies
        // within 5 s, bomb stays null and the test fails on the next use.
        field.Live(5, () => (bomb = Proving.Field("BombBuddy").ConvertAll(node => node.Get<BoomBoom>()!).Find(bomb => bomb.m_BoomState == BoomBulletState.Fly)) != null);
        enemy.Node.Position = new(0, 0, 200);
        var (turns, last, way) = (0, bomb!.Node.Position, Vector3.Zero);
        field.Live(2, () =>
        {
            // Counts how often the bomb turns back. The old step is read before the new one is
            // assigned, so the product compares the two: 1 forward and then 1 back gives -1, a
            // turn. The first comparison is with zero and never counts.
            turns += Vector3.Dot(way, way = bomb.Node.Position - last) < 0 ? 1 : 0;
            last = bomb.Node.Position;
            return bomb.m_BoomState != BoomBulletState.Fly;
        });
        // One turn back to the place is fine. A bomb that trembles round a point would turn at
        // nearly every step.
        Assert.InRange(turns, 0, 1);
    }

    [Fact]
    public void Who_fell_into_the_pit_burns_until_it_closes()
    {
        using var field = new Proving();
        var enemy = Proving.Dummy(0, 15);
        Proving.Pick(Enums.TovikOptionsType.AbyssStaff, 6);
        var info = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.AbyssStaff, 6);
        field.Live(0.6f);
        // Moved far out of the pit, so the harm that follows comes from having fallen in and not
        // from standing there.
        enemy.Node.Position = new(0, 0, 80);
        var before = Proving.Loss(enemy);
        field.Live(1);
        Assert.True(Proving.Loss(enemy) > before);
        // The others find nobody in reach, and only the first knows him.
        field.Live(info.duration);
        before = Proving.Loss(enemy);
        field.Live(1);
        Assert.Equal(before, Proving.Loss(enemy));
    }

    [Fact]
    public void A_pit_holds_whom_it_has_when_another_one_closes()
    {
        using var field = new Proving();
        var enemy = Proving.Dummy(0, 40, "IronBeetle");
        // The pace is measured by his own walking, so he must be free to move.
        enemy.EndDizzy();
        Dig(1);
        Dig(2);
        Assert.Equal(0.4f, Pace(), 0.01f);
        // The first pit was dug for 1 s and the second, 0.1 s later, for 2 s. After this wait
        // about 1.4 s are gone: one is closed and the other must still slow him. The next wait
        // ends at about 2.6 s, past both.
        field.Live(1);
        Assert.Single(Proving.Field("AbyssStaff_Red"));
        Assert.Equal(0.4f, Pace(), 0.01f);
        field.Live(1);
        Assert.Equal(1, Pace(), 0.01f);

        void Dig(float seconds)
        {
            var info = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.AbyssStaff, 6);
            info.duration = seconds;
            var staff = PoolManager.Instance.GetObject(Library.Template("AbyssStaff_Red"));
            staff.Position = new(0, 0, 39);
            staff.Get<AbyssStaff>()!.InitData(info, new(0, 0, 40));
            field.Live(0.1f);
        }

        // The share of his full speed that he really walks, measured over 0.2 s of game time. At a
        // speed of 10 a way of 0.8 gives 0.4. Each call moves the clock on by that span.
        float Pace()
        {
            var from = enemy.Node.Position;
            field.Live(0.2f);
            return System.Numerics.Vector3.Distance(from, enemy.Node.Position) / 0.2f / enemy.m_runSpeed;
        }
    }
}
