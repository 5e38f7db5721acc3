/*
 * Checks the weapons that hurt an area: the aura, the storms and the fire bottles. Each test
 * builds its own Proving, picks options, places dummies and lets game time pass with Live, then
 * compares what the dummies have lost. Losses only add up, so a test that asks whether harm has
 * stopped notes the loss first and compares later. Dialog changes the options in the middle of a
 * fight, which is where an old aura or storm could leave something behind. The fire tests go round
 * the options and take bottles from the pool through Burn.
 */
namespace Tovik.Tests.Game.Weapons;

/// <summary>What hurts as long as one stands in it.</summary>
public sealed class AreaWeaponTests
{
    [Fact]
    public void The_aura_hurts_and_slows_inside_only_also_after_it_turned_red_in_a_dialog()
    {
        using var field = new Proving();
        var (inside, outside) = (Proving.Dummy(5, 0), Proving.Dummy(30, 0));
        Proving.Pick(Enums.TovikOptionsType.Region, 5);
        field.Live(1);
        Assert.True(Proving.Loss(inside) > 0);

        // The old one still rests beside the pool when the fight goes on.
        field.Dialog(0.1f, () => Proving.Pick(Enums.TovikOptionsType.Region));
        Assert.Single(Proving.Field("Aura_Red"));
        Assert.Empty(Proving.Field("Aura"));
        field.Live(0.3f);
        // The red aura gets 0.3 s to settle, so that the count below starts from a running rhythm.
        var before = Proving.Loss(inside);
        var info = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.Region, 5);
        field.Live(info.cd * 5);
        // Five rests should bring about five strikes. One more or less is allowed, since the span
        // may begin or end close to a strike. A loss of 50 at a power of 10 gives 5.
        Assert.InRange((Proving.Loss(inside) - before) / (float)info.attactPower, 4, 6);
        Assert.Equal(0, Proving.Loss(outside));

        inside.Node.Position = new(0, 0, 40);
        // A strike may still fall in the moment of leaving, so the loss is noted only after this
        // short step.
        field.Live(0.1f);
        before = Proving.Loss(inside);
        field.Live(2);
        Assert.Equal(before, Proving.Loss(inside));
    }

    [Fact]
    public void Storms_that_changed_in_a_dialog_hurt_whom_they_hold_and_nobody_else()
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.Tornado);
        var storm = Proving.Field("Storm").Single();
        field.Live(1.5f);
        var held = Proving.Dummy(storm.Position.X, storm.Position.Z);
        field.Live(0.1f);
        Assert.True(Proving.Loss(held) > 0);

        // It held him when the dialog opened. Two storms take its place.
        field.Dialog(5, () => Proving.Pick(Enums.TovikOptionsType.Tornado));
        var info = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.Tornado, 5);
        Assert.Equal(2, Proving.Field("Storm").Count);
        // He is taken away before time goes on, so whatever he still loses could only come from a
        // hold that outlived the old storm.
        held.Node.Position = new(0, 0, 40);
        field.Live(0.1f);
        var before = Proving.Loss(held);
        field.Live(1);
        Assert.Equal(before, Proving.Loss(held));

        // Carried along by a storm he suffers at each interval.
        foreach (var one in Proving.Field("Storm"))
        {
            // Read anew for each storm, because the loss from the storm before is still in the
            // sum.
            before = Proving.Loss(held);
            field.Live(info.attackInterval * 4, () =>
            {
                // Storms wander, so he is put back on this one at each step. Returning false lets
                // the full time run.
                held.Node.Position = one.Position;
                return false;
            });
            Assert.InRange((Proving.Loss(held) - before) / info.attactPower, 3, 10);
        }
    }

    [Fact]
    public void Someone_who_died_in_a_fire_does_not_burn_in_his_next_life()
    {
        using var field = new Proving();
        var fire = Burn(new(0, 0, 30));
        var enemy = Proving.Dummy(0, 30);
        field.Live(1);
        Assert.True(Proving.Loss(enemy) > 0);
        enemy.Die();
        field.Live(1);
        // The newcomer stands far from the fire at (0, 30), so a loss could only come from what
        // the dead one left behind.
        enemy = Proving.Dummy(20, 0);
        field.Live(1);
        Assert.Equal(0, Proving.Loss(enemy));
        // The fire must still burn here, or the zero above would prove nothing.
        Assert.True(fire.Active);
    }

    [Fact]
    public void A_bottle_hurts_only_where_it_landed_and_the_last_fire_ends_the_crackling()
    {
        using var field = new Proving();
        World.Current.Scene.Add(Library.Template("Sounds").Make());
        // The bottle starts at 30 and flies 20 along Z, so it passes over 38 and lands at 50.
        var onTheWay = Proving.Dummy(0, 38);
        Burn(new(0, 0, 30), 20);
        field.Live(0.7f);
        Assert.Equal(0, Proving.Loss(onTheWay));
        Assert.False(IsCrackling);
        field.Live(1.3f);
        // With no way to fly this one burns where it is put. It starts 2 s after the first, so the
        // two fires end at different times.
        Burn(new(0, 0, -60));
        field.Live(0.9f);
        Assert.Equal(2, Proving.Field("FireBottle").Count);
        Assert.True(IsCrackling);
        field.Dialog(1, () => Assert.False(IsCrackling));
        field.Live(0.1f);
        Assert.True(IsCrackling);
        field.Live(1.2f);
        // Without the dialog the first bottle is now 4.2 s old and the second 2.2 s. One fire is
        // left, and it must keep the sound going.
        Assert.Single(Proving.Field("FireBottle"));
        Assert.True(IsCrackling);
        field.Live(2);
        Assert.Empty(Proving.Field("FireBottle"));
        Assert.False(IsCrackling);
    }

    private static bool IsCrackling => World.Current.Mixer.Channels.Any(c => c.Playing && c.clip?.Name == "Skill_BurnKeep");

    /// <summary>
    /// A node from the pool may carry values from its last use, so place, scale and flyDistance are
    /// all set before InitData starts the bottle.
    /// </summary>
    private static Node Burn(System.Numerics.Vector3 at, float way = 0)
    {
        var node = PoolManager.Instance.GetObject(Library.Template("FireBottle"));
        (node.Position, node.Scale) = (at, new(1));
        node.Get<BurnBottle>()!.flyDistance = way;
        node.Get<BurnBottle>()!.InitData(WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.BurnBottle, 1), new(0, 0, 1), false);
        return node;
    }
}
