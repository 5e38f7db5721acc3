/*
 * Checks how a hero's power and health add up from his level, skin, talents, runes, altar and
 * equipment. The constructor swaps the tables for tiny ones whose numbers can be worked out by
 * hand, then loads one hero, two runes and four pieces of equipment. xUnit builds a new instance
 * for each case, so a test may alter the tables or load more on top without touching the next one.
 */
namespace Tovik.Tests.Game.Profile;

public sealed class StrengthTests : ProfileTest
{
    /// <summary>
    /// Weapon and Trial share the leading 101, from which Piece takes the type, so the trial piece
    /// competes for the weapon's place.
    /// </summary>
    private const int Gloves = 1030101, Weapon = 1010101, Trial = 1010201, Boots = 1060101;

    public StrengthTests()
    {
        Tables._entryConfig = new()
        {
            lists =
            [
                Perk(1, Enums.EntryType.AddHpAndPower, 10), Perk(2, Enums.EntryType.AddPowerNum, 5), Perk(3, Enums.EntryType.AddPower, 10),
                Perk(4, Enums.EntryType.AddPower, 5), Perk(5, Enums.EntryType.AddPower, 20), Perk(6, Enums.EntryType.AddHp_Mix, 50),
                Perk(7, Enums.EntryType.AddHp, 30),
            ],
        };
        Tables._heroConfig = new()
        {
            lists = [new() { heroId = 401, heroBasePower = 100, heroBaseHp = 500, growpPrecent = 1.5f, heroGrade = [1], skillList = [1] }],
        };
        Tables._heroLevelConfig = new() { lists = [new() { index = 1, hero_power = 11, hero_hp = 20 }] };
        Tables._HeroSkinConfig = new() { lists = [new() { skinId = 40101, heroId = 401, entryList = [4, 7] }] };
        Tables._talentConfig = new() { lists = [new() { index = 1001, attributeType = 1, addValue = 20 }, new() { index = 2001, attributeType = 110 }] };
        Tables._RuneConfig = new() { lists = [new() { runeId = 710101, type = Enums.RuneType.Power, value = 30, entryList = [2] }] };
        Tables._AltarConfig = new() { lists = [new() { lv = 1, power = 40, hp = 7, slotList = [0, 0] }] };
        Tables._equipmentConfig = new() { lists = [Piece(Gloves, 50, 5), Piece(Weapon, 100, 10, 3), Piece(Trial, 200, 20, 5), Piece(Boots, 27, 1, 6)] };
        Heroes(Hero(401));
        RuneDataMgr.Instance.AddRune(new() { onlyId = 1, runeIndex = 710101, positionId = 1 });
        // This rune has no position, and the fourth piece below is not worn. Both repeat something
        // in use, so counting mere possessions would raise the totals.
        RuneDataMgr.Instance.AddRune(new() { onlyId = 2, runeIndex = 710101 });
        EquipmentDataMgr.Instance.LoadingData(new LoginReply
        {
            equipment = [new(1, Gloves, 3, true), new(2, Weapon, 2, true), new(3, Boots, 1, true), new(4, Weapon, 1, false)],
        });
    }

    [Theory]
    [InlineData(false, 0, 445, 922)]
    [InlineData(true, 0, 447, 937)]
    [InlineData(false, Trial, 642, 922)]
    public void Everything_that_he_owns_adds_up(bool hasMastery, int trial, int power, int hp)
    {
        Role.LoadingData(new LoginReply { talent = hasMastery ? [1001, 2001] : [1001], tryEqt = new(trial, 0, []) });
        // Health is 500 plus 20 times 1.5, raised by the 10 % of perk 1: 583. Power is 100 plus
        // 16, as the half of 16.5 is dropped, raised likewise to 127.6 and cut to 127. The three
        // cases share this base, so they differ in what is added later.
        Assert.Equal((127, 583), (Role.CalculateHeroBasePower(401), Role.CalculateHeroBaseHp(401)));
        Assert.Equal((power, hp), (Role.GetPlayerPower(), Role.GetPlayerHp()));
    }

    [Fact]
    public void A_trial_weapon_brings_its_perks_in_place_of_the_worn_one_until_it_is_used()
    {
        Role.VideoTryEquipment(Trial);
        // The gloves carry no perks. The trial's perk 5 stands in for the worn weapon's perk 3,
        // and the order of the list is compared too.
        Assert.Equal([6, 5], EquipmentDataMgr.Instance.GetOnWearEntryList());
        Role.UsedTryEquipment();
        Assert.Equal([3, 6], EquipmentDataMgr.Instance.GetOnWearEntryList());
    }

    [Fact]
    public void A_very_strong_hero_does_not_turn_weak()
    {
        Tables._heroConfig[401].heroBasePower = 300_000_000;
        // 300 million times 1.1 for the hero's own perk and 1.15 for the weapon's and the skin's
        // is about 379.5 million.
        Assert.InRange(Role.GetPlayerPower(), 379_000_000, 380_000_000);
        Tables._heroConfig[401].heroBasePower = int.MaxValue;
        // The percentages would carry this past the range of an int, so the result has to stop at
        // the cap instead of wrapping to a negative number.
        Assert.Equal(Balances.Most, Role.GetPlayerPower());
    }

    [Fact]
    public void A_later_stage_makes_nobody_stronger()
    {
        var before = (Role.GetPlayerPower(), Role.GetPlayerHp());
        Reach(30);
        Assert.Equal(before, (Role.GetPlayerPower(), Role.GetPlayerHp()));
    }

    private static EntryInfo Perk(int id, Enums.EntryType type, int value) => new() { entryId = id, type = type, value = value };

    private static EquipmentInfo Piece(int id, int value, int perLevel, params List<int> perks) =>
        new() { equipmentId = id, type = (Enums.EquipmentType)(id / 10000), baseValue = value, upValue = perLevel, entryList = perks };
}
