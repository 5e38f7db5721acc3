/*
 * Checks the level, power, speed, duration and cool-down that GetCurWeaponInfo works out from
 * table rows, owned options and the terms set on WeaponSkillManager. The constructor puts two
 * weapon rows and three attribute rows into the shared managers, so the expected numbers can be
 * worked out from them. Now asks for level 5, which the table doesn't have, and Dispose ends the
 * Arsenal after a test.
 */
using Tovik.Tests.Tables;

namespace Tovik.Tests.Game.Weapons;

/// <summary>What a weapon can do, with everything that options and perks add.</summary>
public sealed class LevelTests : IDisposable
{
    private readonly Arsenal arsenal = new();

    private static WeaponSkillManager Weapons => WeaponSkillManager.Instance;

    public LevelTests()
    {
        Weapons.config = Rows.Of<WeaponSkillConfig>("1,10,1,1010001,,150,2,1,1,2,10,0,1010001,,Seed,3,109,1,0.3,0", "2,10,2,1010001,,175,2,1,1,2,10,0,1010001,,Seed,3,109,1,0.3,0");
        AttributeSkillMgr.Instance._attributeConfig = Rows.Of<AttributeSkillConfig>("1,103,1,1010001,,10,1010001,,Hourglass,0", "2,101,1,1010001,,10,1010001,,Might,0", "3,108,1,1010001,,50,1010001,,Feather,0");
    }

    public void Dispose() => arsenal.Dispose();

    [Fact]
    public void The_cool_down_shrinks_by_every_term_but_never_below_its_limit()
    {
        Assert.Equal(2, Now().cd);
        Arsenal.Own(103, 1);
        Assert.Equal(1.8f, Now().cd, 4);
        Weapons.SetCdReduction_Challenge(0.5f);
        // The terms add up to 0.6, which would leave 2 * 0.4 = 0.8, but the limit is half of the
        // base.
        Assert.Equal(1, Now().cd);
        Weapons.SetCdReduction_Challenge(0);
        // Thirty kills add up to 0.3 but count for only 0.2: 2 * (1 - 0.1 - 0.2) = 1.4.
        for (var kill = 0; kill < 30; kill++)
            Weapons.AddCdReduction(0.01f);
        Assert.Equal(1.4f, Now().cd, 4);
        Weapons.SetCdReduction_Relics(0.1f);
        // The second call replaces the first, so 0.1 comes off once; added up they would give 1.
        Weapons.SetCdReduction_Relics(0.1f);
        Assert.Equal(1.2f, Now().cd, 4);
    }

    [Fact]
    public void A_new_run_knows_nothing_of_the_last_one()
    {
        Weapons.CdReduction_Pet(0.2f);
        Weapons.SetCdReduction_Relics(0.1f);
        Weapons.SetCdReduction_Normal(0.1f);
        Weapons.SetDuration_Add(0.5f);
        Arsenal.Own(10, 2);
        Weapons.ForgetPetAndRelics();
        var table = Weapons.config;
        Weapons.Loading();
        // The two rows go back in, so that the numbers below are read from them.
        Weapons.config = table;
        Assert.Equal((2, 2, 1), (Now().cd, Now().duration, Weapons.GetCurWeaponInfo(Enums.WeaponType.BurstSeed, 1).level));
    }

    [Fact]
    public void Options_raise_power_and_speed_and_an_owned_level_counts_before_the_asked_one()
    {
        Arsenal.Own(10, 1);
        Arsenal.Own(101, 1);
        Arsenal.Own(108, 1);
        Assert.Equal((1, 165, 15), (Now().level, Now().attactPower, Now().speed));
        // 192.5 goes to the even neighbour.
        Arsenal.Own(10, 3);
        // The table ends at level 2, so owning more still gives that row: 175 * 1.1 = 192.5.
        Assert.Equal((2, 192), (Now().level, Now().attactPower));
    }

    private static WeaponSkillInfo Now() => Weapons.GetCurWeaponInfo(Enums.WeaponType.BurstSeed, 5);
}
