/*
 * Plays short fights on an empty field to check perks that strike, burn, chill or reward kills.
 * Wear dresses the hero and resets him to 100 attack and 1000 HP, so a test that needs other HP
 * changes it afterwards. Live then lets time pass, and losses, stats or the moments of appearance
 * are compared. With 100 attack, a loss reads directly as a percentage of his attack.
 */
using Tovik.Tests.Game.Battle.Foes;
using Tovik.Tests.Game.Weapons;

namespace Tovik.Tests.Game.Battle;

public sealed class PerkAttackTests : PerkTest
{
    [Fact]
    public void Ten_tombstones_fall_every_five_seconds_one_after_another()
    {
        Wear(6088, 6092, 6096);
        var times = Appearances("FallingTombstone", 12);
        // Twenty in twelve seconds are two rounds of ten, so none falls at the start: rounds at 0,
        // 5 and 10 seconds would make thirty. Index 10 opens the second round.
        Assert.Equal(20, times.Count);
        Assert.Equal(5, times[10] - times[0], 0.05f);
        Assert.All(Enumerable.Range(1, 9), i => Assert.Equal(0.125f, times[i] - times[i - 1], 0.021f));
    }

    [Fact]
    public void A_tombstone_hurts_one_of_those_under_it_with_the_power_of_his_level()
    {
        Hero.ParseInsideData(new() { roleLevel = 25, nextRoleExp = 100, curHp = 1 });
        Wear(14001, 6091, 6102);
        Enemy[] pair = [Proving.Dummy(0, 20), Proving.Dummy(1, 20)];
        Hero.Entry_OnAbyssStaffHide();
        Live(3);
        // The losses are summed because either of the two may be the one hit. If both were hit at
        // once, the sum would be double.
        Assert.Equal(8 * 190, pair.Sum(Proving.Loss));
    }

    [Fact]
    public void A_kill_rolls_once_for_a_tombstone_however_many_staffs_burn()
    {
        Wear();
        var heard = new StaffKills();
        // Added after Wear, which leaves him no perks but those it is given.
        Hero.perks.Add(heard);
        var enemy = Arena.Spawn("StoneHead", 0, 20, 0.01f);
        for (var i = 0; i < 3; i++)
            PerkLooks.Play(Hero.Looks.abyssStaff, new(0, 0, 19)).Get<AbyssStaff>()!
                .InitData(WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.AbyssStaff, 1), new(0, 0, 20));
        Live(1);
        Assert.Equal((Enemy.EnemyState.Die, 1), (enemy.m_State, heard.Count));
    }

    [Theory]
    [InlineData(0, "AbyssStaff", 5)]
    [InlineData(2, "AbyssStaff", 2)]
    [InlineData(6, "AbyssStaff_Red", 6)]
    public void A_hit_raises_the_staff_as_he_owns_it(int owned, string form, int level)
    {
        Wear(6095, 6101);
        Proving.Pick(Enums.TovikOptionsType.AbyssStaff, owned);
        var thrown = Proving.Field(form);
        Hit(1);
        Hit(1);
        // Staffs that stood before the hits are left out, and Single shows that the second hit
        // raised no further one.
        var staff = Assert.Single(Proving.Field(form).Except(thrown)).Get<AbyssStaff>()!;
        Assert.Equal(level, staff.m_Info.level);
        Live(0.2f);
        Assert.InRange(staff.clawList.Count(claw => claw.Active), 1, 3);
        Live(0.3f);
        Assert.All(staff.clawList, claw => Assert.True(claw.Active));
        Assert.Equal(36, Stats.GetMoveSpeed(), 0.01f);
    }

    [Fact]
    public void The_trail_burns_twice_a_second_until_it_has_gone_out()
    {
        Wear(6023, 6024);
        Live(0.25f);
        // Taking him away leaves only the trail laid in the first quarter second near the origin,
        // so no new fire reaches the dummies.
        Hero.Node.Position = new(50, 0, 0);
        var (inside, beside) = (Proving.Dummy(0, 2), Proving.Dummy(0, -6));
        Live(1.3f);
        Assert.Equal((3 * 160, 0), (Proving.Loss(inside), Proving.Loss(beside)));
        Live(3.5f);
        var burnt = Proving.Loss(inside);
        Live(2);
        Assert.Equal(burnt, Proving.Loss(inside));
    }

    [Fact]
    public void The_chill_holds_near_enemies_only_while_he_is_unhurt()
    {
        Wear(6041);
        var (near, far) = (Arena.Spawn("Zombie", 0, 10), Arena.Spawn("Zombie", 0, -40));
        Assert.Equal(0.8f, Pace(), 0.02f);
        Hit(1);
        Assert.Equal(1, Pace(), 0.02f);

        float Pace()
        {
            Live(0.2f);
            var (nearAt, farAt) = (near.Node.Position.Z, far.Node.Position.Z);
            Live(0.1f);
            // The near one comes down from positive z and the far one up from negative z, hence
            // the swapped operands: both distances are positive.
            return (nearAt - near.Node.Position.Z) / (far.Node.Position.Z - farAt);
        }
    }

    [Fact]
    public void Kills_give_attack_up_to_a_limit_and_every_two_hundredth_a_shield()
    {
        Wear(6044, 6009, 6019);
        for (var i = 0; i < 199; i++)
            Hero.AddEnemyKillNum();
        Assert.Equal((120, 30), (Stats.GetAttackPower(), Stats.GetMoveSpeed()));
        Hero.AddEnemyKillNum();
        // The shield adds 3 to his 30 and the two hundredth kill 1.5 percent. Once the hit has
        // broken the shield, only the 1.5 percent stays.
        Assert.Equal(33 * 1.015f, Stats.GetMoveSpeed(), 0.001f);
        Hit(100);
        Live(5.1f);
        Assert.Equal((1000, 100), (Hp, Stats.GetAttackPower()));
        Assert.Equal(30 * 1.015f, Stats.GetMoveSpeed(), 0.001f);
    }

    [Fact]
    public void An_elite_lives_through_an_instant_kill_and_its_perks_act_anyway()
    {
        Wear(6016, 6068, 6012);
        // Leaves room to heal, so that the 10 HP from the kill show as 510.
        Hit(500);
        (Stats.seckill, Stats.critical) = (100, 100);
        var elite = Proving.Dummy(0, 20, "Elite_Goblin");
        Strike(elite);
        Assert.Equal((150, 510, 0.84f), (Proving.Loss(elite), Hp, MathF.Round(CoolDown(), 2)));
        Live(5.1f);
        // Of the 0.16 taken off the cool-down, 0.15 ends with the five seconds and 0.01 stays.
        Assert.Equal(0.99f, CoolDown(), 0.001f);
    }

    [Fact]
    public void Experience_comes_by_itself_only_to_him_who_found_none()
    {
        Wear(6052);
        Live(9);
        Hero.AddExperienceValue(1);
        Live(9);
        // Eighteen seconds have passed but only nine since his last find, so the wait of about ten
        // starts again with every find.
        Assert.Equal(1, Experience());
        Live(1.1f);
        Assert.Equal(1 + MathF.Round(0.2f * Hero.nextLevelUpExperienceValue), Experience());
    }

    private static int Experience()
    {
        var data = new GameInsideData.PlayerInsideData();
        Hero.RecordInsideData(data);
        return data.roleExp;
    }

    private sealed class StaffKills : Perk
    {
        public int Count { get; private set; }

        public override void OnStaffKill() => Count++;
    }
}
