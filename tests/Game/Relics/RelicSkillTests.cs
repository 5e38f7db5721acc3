/*
 * Plays the active skills of relics in a simulated battle and checks damage, stuns, healing and
 * temporary boosts against computed numbers. Each test puts relics on with Wear, sets up dummies
 * or spawned foes, fires the skill with Release and lets battle time pass with field.Live. Results
 * are then read from the enemies or the shared Hero. The times passed to field.Live place each
 * check before, between or after the effects of a skill.
 */
using static Tovik.Tests.Game.Weapons.Proving;

namespace Tovik.Tests.Game.Relics;

public sealed class RelicSkillTests : RelicRun
{
    private const int Sun = 81101, Crossbow = 81102, Bat = 81103, Roar = 81104, Spring = 81105, Charge = 81106, Thorns = 81107;

    [Theory]
    [InlineData(1, 250, 0)]
    [InlineData(5, 500, 120)]
    public void The_sun_stuns_strikes_with_four_rings_and_may_leave_light(int level, int power, int light)
    {
        Wear(level, Sun);
        var (far, walker) = (Dummy(0, 28), Battle.Foes.Arena.Spawn("Zombie", 60, 60));
        Release(Sun);
        Assert.True(walker.isDizzy);
        field.Live(1);
        Assert.Equal((24, 0), (Field("SunBolt").Count, Loss(far)));
        field.Live(1.3f);
        // Strike and light are rounded apart and then added. At level 1 the light's power is 0, so
        // only the strike counts.
        Assert.Equal(Dealt(far, power) + Dealt(far, light), Loss(far));
        field.Live(4);
        var loss = Loss(far);
        field.Live(2);
        Assert.Equal(loss, Loss(far));
        Assert.Empty(Field("SunLight"));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 3)]
    [InlineData(5, 5)]
    public void A_bolt_meets_those_who_press_the_hero_and_pierces_as_its_row_says(int level, int struck)
    {
        Wear(level, Crossbow);
        Hero.StartInvincible(10);
        // The dummies stand 4, 9, 14, 19, 24 and 29 away along one bearing, so a bolt flying that
        // way meets them in list order.
        var bearing = Turn.About(120f / AltarDataMgr.Instance.RowOf(Crossbow).skillParams[2]);
        var line = Enumerable.Range(0, 6).Select(i => System.Numerics.Vector3.Transform(new(0, 0, 4 + 5 * i), bearing)).Select(at => Dummy(at.X, at.Z)).ToList();
        Release(Crossbow);
        field.Live(1, () => Field("StormBolt").Count > 0);
        // No further ones.
        Relics.ClearSkill();
        Pick(Enums.TovikOptionsType.AddPower);
        field.Live(1);
        // Compares a pattern and not a count: at level 3 the first three must have lost life and
        // the last three none.
        Assert.Equal(line.Select((_, i) => i < struck), line.Select(enemy => Loss(enemy) > 0));
    }

    [Fact]
    public void Each_bat_hurts_the_same_boss_every_second_and_heals()
    {
        Wear(5, Bat);
        var boss = Dummy(0, 12, "Boss_SlimeKing");
        boss.Get<BossBehavior>()!.Enabled = false;
        Hero.StartInvincible(100);
        field.Live(3);
        for (var round = 1; round <= 2; round++)
        {
            // Life is set to 1 so that there is room for the healing to show; the tolerance of 10
            // below absorbs that 1.
            Hero.m_Struct.curHp = 1;
            Release(Bat);
            field.Live(30.2f);
            // The boss is not healed between rounds, so the loss adds up: 10 hits after the first
            // round, 20 after the second.
            Assert.Equal(round * 10 * Dealt(boss, 286), Loss(boss));
            Assert.Equal(Dealt(boss, 286), Hero.m_Struct.curHp, 10f);
        }
    }

    [Fact]
    public void The_roar_throws_the_crowd_to_the_edge_and_only_stuns_the_strong()
    {
        Wear(5, Roar);
        var (zombie, elite, beyond) = (Battle.Foes.Arena.Spawn("Zombie", 5, 0), Battle.Foes.Arena.Spawn("Elite_Yeti", -20, 0), Battle.Foes.Arena.Spawn("Zombie", 0, 40));
        Release(Roar);
        Assert.Equal((true, true, false), (zombie.isDizzy, elite.isDizzy, beyond.isDizzy));
        field.Live(1.8f);
        Assert.InRange(zombie.Node.Position.X, 25, 55);
        Assert.Equal(-20, elite.Node.Position.X, 0.5);
        Assert.Equal(AbstractRelicsSkill.RSState.CD, Relics.GetRelicsSkillsData(Roar).state);
    }

    [Fact]
    public void The_spring_heals_once_a_second_and_twice_as_much_in_need()
    {
        Wear(5, Spring);
        Hero.m_Struct.curHp = 0.1f * Hero.m_Struct.GetTotalHp();
        Release(Spring);
        field.Live(0.2f);
        Assert.Equal(0.22, Hero.GetHpPercent(), 0.01);
        field.Live(8);
        // The doubled pulses lift life from 0.1 to 0.22 and 0.34, then four single ones of 0.06
        // bring it to 0.58.
        Assert.Equal(0.1 + 2 * 0.12 + 4 * 0.06, Hero.GetHpPercent(), 0.01);
    }

    [Fact]
    public void The_charge_and_the_thorns_take_back_what_they_gave()
    {
        Wear(5, Charge, Thorns);
        var (speed, full) = (Hero.m_Struct.GetMoveSpeed(), Hero.m_Struct.curHp);
        Release(Charge);
        Hero.CutHp(100, null, false);
        // The blow of 100 costs nothing while the charge lasts.
        Assert.Equal((full, speed * 1.3f), (Hero.m_Struct.curHp, Hero.m_Struct.GetMoveSpeed()));
        field.Live(5.1f);
        Assert.Equal(speed, Hero.m_Struct.GetMoveSpeed());

        Release(Thorns);
        Hero.CutHp(100, null, false);
        Assert.Equal(full - 50, Hero.m_Struct.curHp);
        var enemy = Dummy(0, 30);
        EnemySpawnerMgr.Instance.OnEnemyThomsAction!(enemy);
        field.Live(8.1f);
        EnemySpawnerMgr.Instance.OnEnemyThomsAction!(enemy);
        Hero.CutHp(100, null, false);
        // The first blow cost 50 under the thorns and the second a full 100 after them, hence 150.
        // The enemy was reported twice but pays once, as the second report comes after the effect
        // has ended.
        Assert.Equal((full - 150, Dealt(enemy, 200)), (Hero.m_Struct.curHp, Loss(enemy)));
    }

    /// <summary>
    /// Power is a percentage of the hero's attack against this type of enemy: an attack of 50 with
    /// power 250 gives 125.
    /// </summary>
    private static int Dealt(Enemy enemy, int power) => (int)MathF.Round(power * Hero.m_Struct.GetAttackPower(enemy.m_Type, 0) * 0.01f);
}
