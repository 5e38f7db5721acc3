/*
 * Checks the view in which a hero gains levels and grades, and the tip that introduces a hero.
 * Grow sets grade and level directly in the account, so a test can start right at a limit instead
 * of playing up to it. The asserts then compare the view, the client's figures and, for the paid
 * way, what the server has stored.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Online;
using static Tovik.Tests.Game.Heroes.HeroPageWorld;

namespace Tovik.Tests.Game.Heroes;

public sealed class StrengthenTests
{
    private static UIHeroShow View => UIMgr.Instance.Node.Find<UIHeroShow>()!;

    [Fact]
    public void The_chest_of_stage_6_pays_for_a_promotion_and_some_levels()
    {
        using var game = GameWorld.Menu(7, UIMenuBar.MenuType.Equipment);
        // The reward is claimed before the page is opened, as it has to pay for the steps that
        // follow: three levels, 1 + 3 = 4, and one promotion, 1 + 1 = 2.
        ServerSystem.GetChapterReward(6).Ask();
        game.Press("HeroPageTab", "strengthenBtnGo", "levelUpBtnGo", "levelUpBtnGo", "levelUpBtnGo", "gradeTab", "gradeUpBtnGo");

        var stored = SampleAccount.Look(turn => (turn.Of<Tovik.Server.Heroes>().owned[Kael], turn.Ledger.Held(Dust)));
        Assert.Equal((2, 4), (stored.Item1.grade, stored.Item1.level));
        // Client and server each keep a count of the dust; after four payments they must still
        // agree.
        Assert.Equal(stored.Item2, CurrencyMgr.Instance.GetTokensById(Dust));
        Assert.Equal("4/100", View.card.lvText.text);
        Assert.Equal($"{Account.CalculateHeroBasePower(Kael)}", View.card.powerText.numText.text);
        Assert.Equal([true, true, false, false, false], View.entryList.Select(perk => perk.activeGo.On));
        Assert.Equal(2, Panel.card.starList.Count(star => star.lightGo.On));
    }

    /// <summary>
    /// At level 19 another level is allowed but there is no dust; at 20 there is dust enough, but
    /// grade 1 goes no further. Either way the tap is answered without a request.
    /// </summary>
    [Theory]
    [InlineData(19, 0, "Magic Dust: ")]
    [InlineData(20, 1000, "Promote this hero first")]
    public void A_level_that_cannot_be_had_is_not_asked_for(int level, int dust, string why)
    {
        using var game = Open((Gold, 5000), (Dust, dust));
        Grow(Kael, 1, level);
        var line = new FlakyLine();

        game.Press("strengthenBtnGo", "levelUpBtnGo");

        Assert.Contains(game.Words, word => word.StartsWith(why));
        Assert.Equal(0, line.Count);
        Assert.False(game.Sees("levelUpRedPointGo"));
    }

    [Fact]
    public void At_the_top_there_is_no_gain_no_price_and_no_button()
    {
        using var game = Open();
        // Grade 5 and level 100 are both the last, so price and button must be gone on both tabs.
        Grow(Kael, 5, 100);

        game.Press("strengthenBtnGo");
        Assert.DoesNotContain(["levelUpBtnGo", "payList", "powerGainText"], game.Sees);
        game.Press("gradeTab");
        Assert.DoesNotContain(["gradeUpBtnGo", "gradePrice"], game.Sees);
        Assert.True(View.fullGo.Active);
    }

    [Fact]
    public void The_green_gain_is_what_the_next_level_brings_and_a_hero_has_the_same_before_and_after_he_is_put_to_use()
    {
        using var game = Open();
        Grow(Kael, 5, 41);
        SampleAccount.Change(turn => turn.Ledger.Grant(Moss, 1));
        // Grow looks the hero up among the owned ones, so the grant has to come before it.
        Grow(Moss, 4, 30);
        // The gain is read at level 41, before Grow moves Kael to 42; afterwards it could only
        // tell of level 43.
        var (gain, had) = (Account.NextHeroGain(Kael)!.Value.Power, Account.CalculateHeroBasePower(Kael));
        var other = Account.CalculateHeroBasePower(Moss);
        Grow(Kael, 5, 42);
        Assert.Equal(had + gain, Account.CalculateHeroBasePower(Kael));
        Account.ChangeHero(Moss);
        Assert.Equal(other, Account.CalculateHeroBasePower(Moss));
    }

    [Fact]
    public void The_tip_shows_what_a_hero_begins_with_and_how_to_get_him_unless_he_is_owned()
    {
        using var game = GameWorld.Menu(7);

        UIMgr.Instance.ShowTip(UITipId.HeroShow, Merla);
        game.Live(1);
        // Except leaves the expected words that are not on the screen, so an empty result means
        // that all were found, in whatever order.
        Assert.Empty(((string[])["Merla", "130", "650", "1/100", "Own weapon", "Collect crests or call heroes"]).Except(game.Words));

        UIMgr.Instance.ShowTip(UITipId.HeroShow, Kael);
        game.Live(1);
        Assert.False(game.Sees("heroUnlockedText"));
    }
}
