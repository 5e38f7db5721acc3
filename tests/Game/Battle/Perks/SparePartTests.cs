/*
 * Makes things straight from their library templates and lets the battle run for measured times,
 * without going through the choice of a perk or weapon. Dummies placed at known distances show by
 * their loss or death what was reached, and the field lists what is still in flight.
 */
using System.Numerics;
using Tovik.Tests.Game.Weapons;

namespace Tovik.Tests.Game.Battle;

/// <summary>What waits for a perk or a weapon that uses it.</summary>
public sealed class SparePartTests : PerkTest
{
    [Theory]
    [InlineData("StoneHead", 2)]
    [InlineData("Elite_Goblin", 1)]
    public void The_sheep_shot_has_two_passes_and_its_sheep_run_off(string first, int sheep)
    {
        // The shot goes through two enemies and no further, so the third must live. An elite in
        // front survives but still uses up a pass, which leaves one sheep instead of two.
        Enemy[] row = [Proving.Dummy(0, 10, first), Proving.Dummy(0, 20), Proving.Dummy(0, 30)];
        Hero.perks.Add(new SheepVolley(Library.Template("SheepShot"), 0, 1));
        Live(1.2f);
        Assert.Equal([sheep == 2, true, false], row.Select(enemy => enemy.m_State == Enemy.EnemyState.Die));
        Assert.Equal(sheep, Proving.Field("RunawaySheep").Count(one => one.Position.Z > 22));
        Live(1.6f);
        Assert.Empty(Proving.Field("RunawaySheep"));
    }

    [Fact]
    public void His_own_bat_sleeps_and_hunts_by_turns()
    {
        var enemy = Proving.Dummy(0, 12);
        Library.Template("OwnBat").Make(Hero.Node).Get<VampireBatCycle>()!.OnStartVampireBat();
        for (var round = 0; round < 2; round++)
        {
            // Losses add up over both rounds, so each round measures from its own start. A round
            // lasts 15.1 seconds: 9.7 without any harm, then 5.4 that must bring at least 400.
            var before = Proving.Loss(enemy);
            Live(9.7f);
            Assert.Equal(before, Proving.Loss(enemy));
            Live(5.4f);
            Assert.True(Proving.Loss(enemy) >= before + 400);
        }
    }

    [Fact]
    public void The_drone_keeps_its_circle_and_its_missiles_arch_to_the_target()
    {
        var drone = Library.Template("GuidedDrone").Make().Find<DroneLauncher>()!;
        // Starts 26 units away from the place it has to reach within 0.9 seconds.
        drone.Node.Position = new(20, 6, 0);
        Live(0.9f);
        Assert.True(Vector3.Distance(new(-6, 6, 0), drone.Node.Position) < 0.5f);
        drone.GenerateMissile();
        Live(0.6f);
        // Assert.All also passes on an empty list; the count of 2 further down proves that there
        // were missiles.
        Assert.All(Proving.Field("CurvedMissile"), missile => Assert.True(missile.Position.Y > 10));
        Live(3);
        Assert.Equal(2, Proving.Field("CurvedMissile").Count(missile => Vector3.Distance(missile.Position, drone.targetTf.Position) < 0.02f));
    }

    [Fact]
    public void The_circling_crown_hurts_and_takes_shots_out_of_the_air()
    {
        var enemy = Proving.Dummy(10, 0);
        EnemyBulletSpawner.Instance.CreateBullet(Library.Template("BoneShot")).Position = new(0, 0, -10);
        var crown = PoolManager.Instance.GetObject(Library.Template("CirclingCrown"));
        crown.Position = new(0, 0, -3);
        // The last argument is the distance from the hero that the crown must take up, though it
        // starts at 3. Enemy and shot both lie 10 units from him, on that circle. The interval of
        // 5 outlasts the 0.95 seconds played, so one blow of 100 is expected.
        crown.Get<Surround_BoringCrown>()!.InitData(new() { size = 1, speed = 120, attactPower = 100, attackInterval = 5 }, Hero.Node, 10);
        Live(0.95f);
        Assert.Equal(10, Proving.Far(crown, Hero.Node), 2);
        Assert.Equal(100, Proving.Loss(enemy));
        Assert.Empty(EnemyBulletSpawner.Instance.Bullets);
    }

    [Fact]
    public void The_area_around_him_knows_who_stands_in_it()
    {
        Enemy[] row = [Proving.Dummy(0, 10), Proving.Dummy(0, 40)];
        var area = Library.Template("HeroArea").Make(Hero.Node).Get<AttackArea>()!;
        Live(0.1f);
        Assert.Equal([row[0].Node], area.enemys);
        // A dead enemy has to leave the list as well, though he never walked out of the area.
        row[0].Die();
        Live(1);
        Assert.Empty(area.enemys);
    }
}
