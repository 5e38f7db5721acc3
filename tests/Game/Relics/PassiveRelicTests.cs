/*
 * Checks relic energy and the passive relics on an empty field. Wear, from the base class, sets up
 * the hero anew with the given relics and level; field.Live then passes time, and the tests read
 * energy, health, damage factors or drops. Energy starts at 40 unless a relic adds to it, and
 * skills are paid from it, so many expectations are sums of start, growth and price.
 */
using Tovik.Tests.Game.Weapons;

namespace Tovik.Tests.Game.Relics;

public sealed class PassiveRelicTests : RelicRun
{
    private const int Sun = 81101;
    private const int Roar = 81104;

    [Theory]
    [InlineData(24, 40)]
    [InlineData(25, 45)]
    public void Energy_grows_from_stage_25_on_but_the_first_can_always_be_spent(int reached, float after)
    {
        Wear(1, [Roar], 1, reached);
        field.Live(10.1f);
        // Ten seconds add 5 from stage 25 on and nothing before. The skill then takes 20 in both
        // cases.
        Assert.Equal(after, Energy, 0.01);
        Relics.ReleaseSkills(Roar);
        Assert.Equal(after - 20, Energy, 0.01);
    }

    [Fact]
    public void A_surge_lowers_what_is_taken_but_not_what_is_needed_and_ends_after_five_seconds()
    {
        Wear(3, [Sun, RelicId.Notebook], 1, 25);
        Relics.PassiveSkill_LevelUp();
        Relics.ReleaseSkills(Sun);
        // The Sun needs 50, and the surge lowers what is taken to 40. 44 would cover the 40 but
        // not the 50, so nothing is released.
        Assert.Equal(44, Energy);
        Relics.AddBluePower(6, false);
        Relics.ReleaseSkills(Sun);
        // With 50 the need is met and 40 are taken.
        Assert.Equal(10, Energy, 0.01);
        Release(Sun);
        // Release fills the store first: 100 less 40.
        Assert.Equal(60, Energy);
        field.Live(4);
        // A second surge after 4 seconds restarts the five seconds but does not add to the first,
        // so 0.2 still holds 4.9 seconds later.
        Relics.PassiveSkill_LevelUp();
        field.Live(4.9f);
        Assert.Equal(0.2, Relics.Surge, 0.001);
        field.Live(0.2f);
        Assert.Equal(0, Relics.Surge);
    }

    [Fact]
    public void The_flask_gives_a_start_and_doubles_the_growth_for_a_while()
    {
        // 10 on the limit of 60, 20 at once, half a point a second.
        Wear(3, Sun, RelicId.DewFlask);
        Relics.ReleaseSkills(Sun);
        field.Live(40.1f);
        // 10 are left after the release, 30 seconds of doubled growth bring one point each, and
        // the last 10 seconds bring half a point each.
        Assert.Equal(10 + 30 + 5, Energy, 0.6);
    }

    [Fact]
    public void The_buckler_takes_shots_until_it_is_used_up_and_at_last_heals_by_them()
    {
        Wear(1, RelicId.Buckler);
        var full = Hero.m_Struct.curHp;
        Hero.CutHp(10, null, false);
        for (var i = 0; i < 6; i++)
            Hero.CutHp(20, null, true);
        // The plain hit costs 10. Of the six shots five are blocked, and the sixth costs 20.
        Assert.Equal(full - 30, Hero.m_Struct.curHp);

        Wear(5, RelicId.Buckler);
        Hero.m_Struct.curHp = 1;
        Hero.CutHp(20, null, true);
        // At level 5 a blocked shot gives its 20 as health, which keeps a hero with 1 alive.
        Assert.Equal(21, Hero.m_Struct.curHp);
    }

    [Theory]
    [InlineData(0.5f, 0.2)]
    [InlineData(0.49f, 0.28)]
    [InlineData(0.24f, 0.36)]
    public void The_axe_hits_harder_the_less_is_left_and_cuts_healing(float hp, double more)
    {
        Wear(5, [Roar, RelicId.ThirstyAxe], 20, 25);
        Assert.Equal(more, Relics.TBA_GetHurtUpPercent(hp), 0.001);
        // The altar's own bonus comes with the first skill, and only once.
        for (var i = 0; i < 2; i++, field.Live(11))
            Release(Roar);
        Assert.Equal(more + 0.1, Relics.TBA_GetHurtUpPercent(hp), 0.001);
        Hero.m_Struct.curHp = 1;
        Hero.AddRealHp(100);
        // Of the 100 healed 70 arrive.
        Assert.Equal(71, Hero.m_Struct.curHp);
    }

    [Fact]
    public void Die_and_badge_count_from_their_first_level()
    {
        Wear(1, RelicId.LuckyDie, RelicId.HuntersBadge);
        Assert.Equal((3, 1.6f), (Hero.m_Struct.critical, Hero.m_Struct.criticalDamage));
        Assert.Equal(1.3, Relics.PassiveSkill_ReturnHurtPercent(Enums.EnemyType.Special), 0.001);
        Wear(1);
        // With nothing worn the bonus against special enemies is gone. The 1.3 against a boss is
        // there without the badge.
        Assert.Equal((1, 1.3f), (Relics.PassiveSkill_ReturnHurtPercent(Enums.EnemyType.Special), Relics.PassiveSkill_ReturnHurtPercent(Enums.EnemyType.Boss)));
    }

    [Fact]
    public void The_compass_calls_the_gems_within_its_reach_again_and_again()
    {
        Wear(1, RelicId.Compass);
        var drops = EnemyDropSpawner.Instance;
        drops.Clear();
        // This gem lies out of reach and must stay through both rounds; the one at 22 is called
        // about 21 seconds after each round begins.
        drops.SpawnerDrop_Item(200, new(0, 0, 45));
        for (var round = 0; round < 2; round++)
        {
            drops.SpawnerDrop_Item(200, new(0, 0, 22));
            field.Live(17);
            Assert.Equal(2, drops.ExpList.Count);
            field.Live(4.4f);
            Assert.Single(drops.ExpList);
        }
    }

    [Fact]
    public void The_orb_follows_the_energy_without_garbage()
    {
        Wear(4, Sun, RelicId.ArcaneOrb);
        foreach (var weapon in (Enums.TovikOptionsType[])[Enums.TovikOptionsType.Rocket, Enums.TovikOptionsType.Region, Enums.TovikOptionsType.Thunder])
            Proving.Pick(weapon);
        var thunder = Hero.Node.Find<ThunderLauncher>()!;
        var plain = WeaponSkillManager.Instance.GetWeaponInfo(Enums.WeaponType.Thunder, 1)!.cd;
        // The orb's 17 % count in proportion to the energy, here 40 of 70.
        Assert.Equal(plain * (1 - 0.17 * 40 / 70), thunder.info.cd, 0.001);
        // Energy changes constantly in a run, so passing a small change on to the weapons must not
        // allocate memory.
        Assert.Equal(0, Garbage.Of(() => Relics.AddBluePower(0.01f, false)));
        Relics.AddBluePower(100, false);
        // A full store gives the whole 17 %.
        Assert.Equal(plain * 0.83, thunder.info.cd, 0.001);
        Assert.Equal(0.17, Hero.m_Struct.speedUp_RelicsPassive, 0.001);
    }
}
