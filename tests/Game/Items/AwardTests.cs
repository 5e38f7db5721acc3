/*
 * Checks the tip that presents what was won: newcomers on a stage of their own first, then a grid
 * whose cells pop up one by one. Heroes and relics to be presented are announced to their data
 * managers before Award is called, and Btn_OnShowContinueClick leads from one to the next and at
 * last to the grid. Shown reads the grid as the player sees it, so its result depends on how long
 * Live has run.
 */
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Game.Items;

public sealed class AwardTests : ScreenWorld
{
    private readonly AwardTip tip;

    public AwardTests()
    {
        tip = UI.uiTips.First(t => t.tip == UITipId.Award).Get<AwardTip>()!;
        // Game time stands still here, so the tip has to run on time that the scale does not
        // touch.
        World.Clock.Scale = 0;
    }

    /// <summary>
    /// A cell that has not popped up yet has scale 0 and is left out.
    /// </summary>
    private string[] Shown => [.. tip.groupTrans.Children.Where(c => c.Scale.X > 0).Select(c => c.Get<UIAwardItem>()!.iconImage.picture!.Name + " " + c.Get<UIAwardItem>()!.numberText!.text)];

    private static List<PropItem> Items(params (int Id, int Number)[] items) => [.. items.Select(i => new PropItem { itemId = i.Id, number = i.Number })];

    private void Award(List<PropItem> items) => UI.ShowTip(UITipId.Award, items);

    [Fact]
    public void Cells_pop_one_after_the_other_and_drawings_of_a_kind_share_one()
    {
        // The blueprints become one cell, 3 + 2 = 5, while the two lots of gold stay apart as 5
        // and 7 and the entry with number 0 gets no cell.
        var won = Items((103, 3), (2, 5), (103, 2), (2, 7), (1, 0));
        Award(won);
        Live(0.2f);
        Assert.Single(Shown);
        Live(0.7f);
        Assert.Equal(["items/Blueprint_103 x5", "items/Gold x5", "items/Gold x7"], Shown);
        // The caller's list is still what it was.
        Assert.Equal([3, 5, 2, 7, 0], won.Select(i => i.number));
    }

    [Fact]
    public void The_band_grows_with_its_lines_and_moves_only_where_it_is_too_short_for_them()
    {
        // Gold is not merged, so the first number is also the number of cells. Up to 15 the band
        // grows until nothing is left to scroll; 18 are too many and leave 117.5.
        foreach (var (won, left) in (ReadOnlySpan<(int, float)>)[(3, 0), (8, 0), (15, 0), (18, 117.5f)])
        {
            Award(Items([.. Enumerable.Repeat((2, 1), won)]));
            Live(3);
            Assert.Equal(left, tip.m_Scroll.Range, 0.01f);
            tip.Btn_OnCloseClick();
        }
        // With 12 cells the band is measured on its way, after 0.5, 1 and 1.7 seconds: 180, 280,
        // then 400. It grows as further lines come up, not all at once.
        Award(Items([.. Enumerable.Repeat((2, 1), 12)]));
        Live(0.5f);
        Assert.Equal(180, tip.m_Scroll.Node.Area!.Size.Y);
        Live(0.5f);
        Assert.Equal(280, tip.m_Scroll.Node.Area!.Size.Y);
        Live(0.7f);
        Assert.Equal(400, tip.m_Scroll.Node.Area!.Size.Y);
    }

    [Fact]
    public void A_hero_who_was_there_already_is_presented_and_then_turns_up_as_pieces()
    {
        // The flag says whether the hero was owned before. True shows the old-hero mark and turns
        // him into pieces in the grid; the relic with false stays one relic.
        PlayerDataMgr.Instance.AddHeroShowId(402, true);
        AltarDataMgr.Instance.AddRelicsShowId(81101, false);
        Award(Items((402, 1), (81101, 1)));
        Assert.Equal((true, false, false), (tip.heroPanel.Node.On, tip.relicsPanel.Node.On, tip.normalPanelGo.On));
        Assert.Equal((false, true), (tip.heroPanel.newHeroGo.On, tip.heroPanel.oldHeroGo.On));
        Assert.Equal("portraits/Hero_402", tip.heroPanel.iconImage.picture!.Name);
        tip.Btn_OnShowContinueClick();
        Assert.Equal((false, true, false), (tip.heroPanel.Node.On, tip.relicsPanel.Node.On, tip.normalPanelGo.On));
        tip.Btn_OnShowContinueClick();
        Live(1);
        var pieces = ConfigAssetsMgr.Instance.GetCommonParam().HeroTransform;
        Assert.Equal($"x{pieces}", tip.groupTrans.Children[0].Get<UIAwardItem>()!.numberText!.text);
        Assert.Equal("items/Relic_81101 x1", Shown[1]);
    }

    [Fact]
    public void A_hero_who_was_there_already_and_is_drawn_twice_turns_up_as_pieces_twice()
    {
        // One announcement is needed for each drawing, even of the same hero, and each takes a
        // click of its own before the grid appears.
        PlayerDataMgr.Instance.AddHeroShowId(402, true);
        PlayerDataMgr.Instance.AddHeroShowId(402, true);
        Award(Items((402, 1), (402, 1)));
        tip.Btn_OnShowContinueClick();
        tip.Btn_OnShowContinueClick();
        Live(1);
        var pieces = $"x{ConfigAssetsMgr.Instance.GetCommonParam().HeroTransform}";
        Assert.Equal([pieces, pieces], tip.groupTrans.Children.Select(cell => cell.Get<UIAwardItem>()!.numberText!.text));
    }

    [Fact]
    public void A_newcomer_stays_on_his_stage_while_something_else_is_won()
    {
        PlayerDataMgr.Instance.AddHeroShowId(402, false);
        Award(Items((402, 1)));
        // The second award arrives while the hero is still on stage. It must not push him off but
        // join the grid behind him, hence two cells after the click.
        Award(Items((2, 5)));
        Assert.True(tip.heroPanel.Node.On);
        tip.Btn_OnShowContinueClick();
        Live(1);
        Assert.Equal(2, Shown.Length);
    }

    [Fact]
    public void It_closes_after_a_moment_and_lets_the_guide_go_on_once()
    {
        var calls = 0;
        NoviceGuideDataMgr.Instance.OnGuideWaitTempAction = () => calls++;
        Award(Items((1, 5)));
        Live(0.2f);
        // A click after 0.2 seconds is too early and is ignored; the one after 0.4 seconds closes
        // the tip.
        tip.Btn_OnCloseClick();
        Assert.True(UI.IsShowByTip(UITipId.Award));
        Live(0.2f);
        tip.Btn_OnCloseClick();
        Assert.False(UI.IsShowByTip(UITipId.Award));
        // The diamonds are on their way from a grid that is hidden by now.
        Assert.Contains(UIDynamicEffectMgr.Instance.Node.Children, c => c.Name == "FlyingDiamond" && c.On);
        Assert.Equal(0, calls);
        Live(2);
        // The guide goes on only after the icons have landed, not at the closing. An empty award
        // then closes at once and must not call the action a second time, so the count stays 1.
        Award([]);
        Assert.Equal((false, 1), (UI.IsShowByTip(UITipId.Award), calls));
    }

    [Fact]
    public void Nothing_to_show_closes_it_at_once()
    {
        Award(Items((1, 0)));
        Assert.False(UI.IsShowByTip(UITipId.Award));
    }
}
