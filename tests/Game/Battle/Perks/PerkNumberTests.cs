/*
 * Checks that perks are known to the game and that their numbers reach the hero's stats, weapons
 * and damage. The first test compares the config tables with the game's own lists by reflection;
 * the others dress the hero and read the result. Wear resets attack and HP after dressing, so a
 * test of his total HP has to go round it.
 */
using Tovik.Tests.Game.Weapons;

namespace Tovik.Tests.Game.Battle;

public sealed class PerkNumberTests : PerkTest
{
    [Fact]
    public void No_perk_of_the_tables_is_forgotten()
    {
        // These add to the profile's attack and HP before a run begins.
        int[] ofProfile = [110, 7511, 7512, 7514, 7515, 7541, 7543, 7544, 7552];
        var tables = ConfigAssetsMgr.Instance;
        var game = typeof(Player).Assembly;
        // Reads each public field as a constant, so a field in Perks that is not a const int makes
        // this throw.
        var named = game.GetType("Tovik.Game.Perks")!.GetFields().Select(f => (int)f.GetRawConstantValue()!);
        var promised = tables._entryConfig.Rows.Where(row => (int)row.type is >= 6 and <= 9).Select(row => row.entryId)
            .Concat(tables._talentConfig.GetAllMainTalentList().Select(id => tables._talentConfig[id].attributeType));
        // Entries of types 6 to 9 and the main talents must be known somewhere: as a constant, in
        // one of four lists, or among those of the profile. A new table row without any of these
        // fails here.
        Assert.Empty(promised.Except([.. ofProfile, .. named, .. Lines("Gear"), .. Lines("Hero"), .. Lines("Talent"), .. Lines("Daily")]));
        // Compares the order too: the pet lines must stand as their skill types first appear in
        // the table.
        Assert.Equal(Lines("Pet"), tables._petSkillConfig.Rows.Select(row => row.skillTypeId).Distinct());

        IEnumerable<int> Lines(string kind) => ((Array)game.GetType($"Tovik.Game.{kind}Perks")!.GetField("Lines")!.GetValue(null)!)
            .Cast<object>().Select(line => (int)line.GetType().GetProperty("Id")!.GetValue(line)!);
    }

    [Fact]
    public void Numbers_add_up_and_of_two_that_set_one_the_later_row_counts()
    {
        Wear(7036, 7031, 6002, 6064, 7024, 6001, 6075, 6103, 6105, 7011, 111, 104);
        Assert.Equal((4, 25, 36, 10), (Hero.m_SpecialStruct.poison_number, Stats.critical, Stats.GetMoveSpeed(), Stats.dodge));
        Assert.Equal((3, 2), (Hero.m_WeaponStruct.boomBoom_callNum, Hero.m_WeaponStruct.boomBoom_divisionNum));
        Assert.Equal((100, 150, 0), (Hero.GetBountyHunter_Gold(2999), Hero.GetBountyHunter_Gold(3000), Hero.GetBountyHunter_Exp(3000)));
    }

    [Fact]
    public void The_fight_follows_the_number_on_the_gear()
    {
        ConfigAssetsMgr.Instance._entryConfig = new() { lists = [new() { entryId = 6059, value = 40 }] };
        Wear(6059);
        Hit(100, isFar: true);
        // The far hit of 100 loses the 40 from the replaced table and costs 60. Wear then fills
        // his HP again, so 900 shows the full hit.
        Assert.Equal(940, Hp);
        Wear();
        Hit(100, isFar: true);
        Assert.Equal(900, Hp);
    }

    [Theory]
    [InlineData(7021, 19)]
    [InlineData(7022, 19)]
    [InlineData(7041, 20)]
    [InlineData(7542, 20)]
    [InlineData(7051, 25)]
    [InlineData(7061, 26)]
    [InlineData(7071, 27)]
    public void A_hero_brings_his_own_weapon(int perk, int weapon)
    {
        // Without this, a weapon offered to everybody would pass the check below.
        Assert.DoesNotContain(Arsenal.Offers(), offer => offer.type == weapon);
        Wear(perk);
        Assert.Contains(Arsenal.Offers(), offer => offer.type == weapon);
    }

    [Fact]
    public void Weapons_that_the_day_gives_know_the_gear()
    {
        PlayerDataMgr.Instance.curChapterId = 0;
        TovikOptionsMgr.Instance.LoadingData();
        Wear(8004, 7055, 7051);
        Assert.Equal([6, 6], TovikOptionsMgr.Instance.GetTovikOptionStrList_Weapon().Select(weapon => weapon.level));
        Assert.Equal(8 + 2, Appearances("SpearThrust_Red", 1).Count);
    }

    [Fact]
    public void Half_HP_cuts_what_he_has()
    {
        var whole = Stats.GetTotalHp();
        // Not the Wear of the base class, which would set his total HP back to 1000 and hide the
        // cut.
        Outfit.Wear(9004);
        Assert.Equal((whole / 2, 1), (Stats.GetTotalHp(), Hero.GetHpPercent()));
    }

    [Fact]
    public void Three_stacks_of_poison_and_no_fourth()
    {
        Wear(7033);
        var enemy = Proving.Dummy(0, 20);
        for (var i = 0; i < 4; i++)
            Strike(enemy);
        Live(1.1f);
        // Four strikes deal 400, and three stacks of 50 deal 150 a second. A fourth stack would
        // make it 200.
        Assert.Equal(400 + 150, Proving.Loss(enemy));
        Live(1);
        Assert.Equal(400 + 300, Proving.Loss(enemy));
        Live(4);
        // At most one more round of 150 may follow, however long he waits: the poison ends.
        Assert.InRange(Proving.Loss(enemy), 400 + 300, 400 + 450);
    }

    [Theory]
    [InlineData(5, 1)]
    [InlineData(25, 0.6f)]
    [InlineData(90, 0.2f)]
    public void Loneliness_slows_him(float nearest, float speed)
    {
        Wear(9006);
        Proving.Dummy(0, nearest);
        Live(0.2f);
        // His 30 become 18 with the nearest enemy at 25, and 6 at 90.
        Assert.Equal(30 * speed, Stats.GetMoveSpeed(), 0.05f);
    }
}
