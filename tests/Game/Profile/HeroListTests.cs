/*
 * Checks what copies, skins, grades and crests do to the list of heroes. Heroes or LoadingHeroData
 * sets the list, Obtain and Reach add items and progress, and the assertions read Role.
 */
namespace Tovik.Tests.Game.Profile;

public sealed class HeroListTests : ProfileTest
{
    [Fact]
    public void The_first_copy_unlocks_a_hero_and_the_others_become_crests()
    {
        Heroes(Hero(401));
        Obtain(402, 3);

        // The pattern matches whatever comes back and only gives the hero a name, so that four of
        // his values fit into one comparison.
        Assert.Equal((true, 1, 1, 40201), Role.GetHeroData(402) is var hero ? (hero.isUnlocked, hero.gradeLevel, hero.level, hero.skinId) : default);
        // One of three copies unlocks him, so two are changed into crests, item 302.
        Assert.Equal(2 * Tables.GetCommonParam().HeroTransform, Role.GetPieceNum(302));
        Assert.Equal([false, true, true], Role.GetHeroShowList().Select(shown => shown.isExchange));
        Assert.Equal((true, true), (Role.CheckNewHeroSkinList(402), Role.CheckAvatarRedPoint(602)));
    }

    [Fact]
    public void A_locked_hero_keeps_a_skin_but_gains_nothing_by_it_and_a_second_one_becomes_diamonds()
    {
        Heroes(Hero(401));
        Obtain(40202, 2);
        // Has no effect while 402 is locked: 401 is still the current hero below.
        Role.ChangeHero(402);

        Assert.Equal([40201, 40202], Role.GetHeroData(402).skinList);
        Assert.Equal((401, (int)Tables._itemConfig[40202].propValue), (Role.curHeroId, Wallet.GetTokensById(1)));
        Assert.Empty(Role.GetAllHeroSkinEntryList());

        // Brings 402 to grade 1, and from then on the entry of his skin counts.
        Role.HeroSkinLevelUpGrade(402);
        Assert.Equal([4102], Role.GetAllHeroSkinEntryList());
        Assert.Equal((1, true), (Role.GetHeroData(402).gradeLevel, Role.CheckAvatarRedPoint(602)));
    }

    [Fact]
    public void The_other_heroes_lend_only_their_shared_perks()
    {
        // The first hero is the one played, so 402 adds only what he shares. The order of the
        // entries is compared too.
        Heroes(Hero(401, grade: 2, level: 20), Hero(402, grade: 3, level: 40));
        Assert.Equal([7011, 7511, 7515, 7521, 7522], Role.GetHeroEntryList());
    }

    /// <summary>
    /// Grade 1 ends at level 20: level 19 can still rise, level 20 can only be promoted. Grade 2
    /// rises from 20 again, but 39 crests do not promote it, and 10 dust pay for nothing.
    /// </summary>
    [Theory]
    [InlineData(1, 19, 10_000, 19, true, false)]
    [InlineData(1, 20, 10_000, 20, false, true)]
    [InlineData(2, 20, 10_000, 39, true, false)]
    [InlineData(2, 20, 10, 0, false, false)]
    [InlineData(5, 100, 10_000, 999, false, false)]
    public void A_hero_rises_below_the_cap_of_his_grade_if_it_can_be_paid(int grade, int level, int dust, int crests, bool canLevel, bool canPromote)
    {
        // One past the constant, because the marker stays off at the constant itself.
        Reach(GameParam.UnLockChapter_Hero + 1);
        Obtain(2, 10_000);
        Role.LoadingHeroData(new(new() { [401] = Hero(401, grade, level) }, new() { [301] = crests }, 0, dust));
        Assert.Equal((canLevel, canPromote), (Role.CheckHeroLevelUp(401), Role.CheckHeroGradeUp(401)));
        Assert.Equal(canLevel || canPromote, Role.IsLevelUpOrUnlockedRedPoint());
    }

    [Fact]
    public void The_marker_shows_a_hero_who_can_be_unlocked_once_the_page_is_open()
    {
        Heroes(Hero(401));
        // Crests for a hero who is not in the list, so the marker can only mean unlocking.
        Obtain(304, 30);
        Reach(GameParam.UnLockChapter_Hero);
        Assert.False(Role.IsLevelUpOrUnlockedRedPoint());
        Reach(GameParam.UnLockChapter_Hero + 1);
        Assert.True(Role.IsLevelUpOrUnlockedRedPoint());
    }
}
