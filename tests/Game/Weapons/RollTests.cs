/*
 * Checks which options a level-up may offer, and at which level, along with the draws of gifts and
 * spells and the stored text of what is owned. Most tests need only an Arsenal; those that touch
 * the hero or the teaching of a stage start a BattleWorld. Own turns a text such as "2,5/110,1/"
 * into picks, and the offers are then read from the options manager. Random draws are repeated
 * until a wrong rule would show.
 */
using Tovik.Tests.Game.Battle;

namespace Tovik.Tests.Game.Weapons;

public sealed class RollTests
{
    /// <summary>What is owned ("option,level/"), an option, and the level at which it is offered; 0 when it never is.</summary>
    [Theory]
    [InlineData("", 2, 1)]
    [InlineData("2,2/", 2, 3)]
    [InlineData("2,5/", 2, 0)]
    [InlineData("2,5/110,1/", 2, 6)]
    [InlineData("2,6/110,1/", 2, 0)]
    [InlineData("101,5/", 101, 0)]
    [InlineData("", 18, 0)]
    [InlineData("18,1/", 18, 2)]
    [InlineData("", 111, 0)]
    [InlineData("", 19, 0)]
    [InlineData("1,1/2,1/3,1/5,1/6,1/7,1/", 8, 0)]
    [InlineData("1,1/2,1/3,1/5,1/6,1/7,1/", 7, 2)]
    [InlineData("101,1/102,1/103,1/104,1/105,1/106,1/", 107, 0)]
    public void Only_what_can_rise_is_offered(string owned, int option, int level)
    {
        using var arsenal = new Arsenal();
        // Weapon 2 stops at 5 unless 110 is owned, which opens level 6; 101 ends at 5. With six
        // weapons owned a seventh is refused while an owned one may still rise, and six perks shut
        // out another in the same way. 18 is offered only to those who already have it.
        Own(owned);
        var offers = Arsenal.Offers().Where(o => o.type == option).ToList();
        // Apart from level 0, which means no offer, exactly one is expected, so an option listed
        // twice fails too.
        Assert.Equal(level == 0 ? [] : [level], offers.Select(o => o.level));
        Assert.DoesNotContain(Arsenal.Offers(), o => o.type == OptionKind.Heal);
    }

    [Fact]
    public void A_stage_that_was_not_reached_brings_no_weapons()
    {
        using var arsenal = new Arsenal(1);
        var known = ConfigAssetsMgr.Instance._stageConfig.GetInfo(1)!.newSkillList;
        // Zeros in the stage's list are empty places and not weapons.
        Assert.Equal(known.Where(id => id != 0).Order(), Arsenal.Offers().Select(o => o.type).Where(OptionKind.IsWeapon).Order());
    }

    [Fact]
    public void With_everything_at_its_highest_only_the_heal_is_left()
    {
        using var battle = new BattleWorld(60);
        battle.Play(1);
        // Empties what the hero began the run with, since Own adds to what is there.
        TovikOptionsMgr.Instance.LoadingData();
        Own("18,6/2,6/3,6/6,6/7,6/16,6/101,5/102,5/103,5/104,5/105,5/106,5/");
        // Three cards are asked for, but only one is left to give.
        var card = Assert.Single(TovikOptionsMgr.Instance.GenerateOptionInfo(30, 3));
        var stats = Player.Instance.m_Struct;
        // From half of his health the heal brings him to 0.8, so it is worth 0.3 of the total.
        stats.curHp = stats.GetTotalHp() * 0.5f;
        TovikOptionsMgr.Instance.ChooseTovikOption(card.type);
        Assert.Equal((OptionKind.Heal, 0.8f), (card.type, MathF.Round(Player.Instance.GetHpPercent(), 2)));
    }

    [Fact]
    public void The_first_level_up_of_stage_2_always_offers_what_the_stage_teaches()
    {
        using var battle = new BattleWorld(2);
        // The cards are drawn at random, so a single roll could hold both weapons by luck.
        for (var roll = 0; roll < 200; roll++)
        {
            var offers = TovikOptionsMgr.Instance.GenerateOptionInfo(1, 3).ConvertAll(o => o.type);
            Assert.Equal(3, offers.Distinct().Count());
            Assert.Contains(2, offers);
            Assert.Contains(16, offers);
        }
        // Two of three cards are fixed, which leaves one to chance. The hero's own weapon takes
        // that one below.
        Assert.True(TovikOptionsMgr.Instance.HasOthers);
        // With a weapon of the hero's own no card is left to chance.
        PlayerDataMgr.Instance.curHeroId = 404;
        TovikOptionsMgr.Instance.AddNewTovikOptionsSkill(20);
        TovikOptionsMgr.Instance.GenerateOptionInfo(1, 3);
        Assert.False(TovikOptionsMgr.Instance.HasOthers);
    }

    [Fact]
    public void The_stored_text_names_options_in_the_order_of_their_first_pick()
    {
        using var arsenal = new Arsenal();
        Own("18,1/2,2/101,1/2,1/");
        var stored = new GameInsideData.PlayerInsideData();
        Arsenal.Options.RecordInsideData(stored);
        // Picking 2 again raises it from 2 to 3 where it stands and adds no second entry.
        Assert.Equal("18,1/2,3/101,1/", stored.tovikData);
    }

    [Fact]
    public void Gifts_of_last_forms_are_drawn_once_and_not_again_when_the_run_goes_on()
    {
        using var arsenal = new Arsenal();
        Arsenal.Options.RandomSomeRedSkill(2);
        Assert.Equal([6, 6], Arsenal.Options.GetTovikOptionStrList_Weapon().ConvertAll(o => o.level));
        // Loading empties the list, so whatever is in it afterwards would come from the second
        // call.
        Arsenal.Options.LoadingData(6);
        Arsenal.Options.RandomSomeRedSkill(2);
        Assert.Empty(Arsenal.Options.GetTovikOptionStrList_Weapon());
    }

    [Theory]
    [InlineData(0, 20)]
    [InlineData(3, 40)]
    [InlineData(5, 80)]
    public void A_sharper_eye_draws_stronger_spells(int eye, int strong)
    {
        using var arsenal = new Arsenal();
        Arsenal.Options.AddWandmasterSkillLevel([9, 10, 7, 8]);
        Arsenal.Own(111, eye);
        var drawn = 0;
        for (var i = 0; i < 2000; i++)
        {
            Arsenal.Options.RandomWandmasterSkillLevel();
            drawn += Arsenal.Options.GetCurWandmasterSkillLevel(0) >= 9 ? 1 : 0;
        }
        // 2000 draws divided by 20 give percent: 400 strong ones make 20. The margin of 5 is over
        // four times the usual spread, so chance hardly ever fails the test.
        Assert.InRange(drawn / 20f, strong - 5, strong + 5);
        Assert.True(Arsenal.Options.IsUnLockedSkill(19));
    }

    private static void Own(string owned)
    {
        // An empty text gives no entries and so no picks. An option named twice is picked for both
        // amounts together.
        foreach (var option in owned.Split('/', StringSplitOptions.RemoveEmptyEntries))
            Arsenal.Own(int.Parse(option.Split(',')[0]), int.Parse(option.Split(',')[1]));
    }
}
