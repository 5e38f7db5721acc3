/*
 * Checks the two tips that announce something gained: the one after a merge and the one for new
 * skill forms. Merge shows the first for a given id and level and hands back its component, whose
 * texts are compared with the configuration tables. The skill tip is fed through PlayerDataMgr's
 * list of waiting forms, which must be filled before the tip is shown.
 */
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Game.Collection;

public sealed class AnnouncementTests : ScreenWorld
{
    private NormalComposeTip Merge(int id, int level = 1)
    {
        UI.ShowTip(UITipId.NormalCompose, new MergedThing(id, level));
        return UI.uiTips.First(t => t.tip == UITipId.NormalCompose).Get<NormalComposeTip>()!;
    }

    [Fact]
    public void A_merged_weapon_stands_beside_the_step_before()
    {
        // The step before a weapon has the id one lower, here 1010103 for 1010104. Both values are
        // taken at level 20, so only the step differs.
        var (before, now) = (ConfigAssetsMgr.Instance._equipmentConfig.GetInfo(1010103)!, ConfigAssetsMgr.Instance._equipmentConfig.GetInfo(1010104)!);
        var tip = Merge(1010104, 20);
        Assert.Equal((true, false, true), (tip.m_Item.Node.On, tip.m_RuneItem.Node.On, tip.levelGo.On));
        Assert.Equal("Attack", tip.attributeText.ToString());
        Assert.Equal([$"{before.ValueAt(20)}", $"{now.ValueAt(20)}", $"{before.maxLevel}", $"{now.maxLevel}"],
            new[] { tip.attributeText_Before, tip.attributeText_Now, tip.levelText_Before, tip.levelText_Now }.Select(t => t.ToString()));
        Assert.DoesNotContain("{0}", tip.entryText.ToString());
    }

    [Fact]
    public void A_step_without_a_new_perk_says_so()
    {
        var table = ConfigAssetsMgr.Instance._equipmentConfig;
        // Looks for a row whose predecessor exists and has at least as many entries, so the test
        // doesn't depend on a fixed id.
        var same = table.Rows.First(r => table.GetInfo(r.equipmentId - 1) is { } before && before.entryList.Count >= r.entryList.Count);
        Assert.Equal(LanguageMgr.GetMessageByTextId(6403022), Merge(same.equipmentId).entryText.ToString());
    }

    [Fact]
    public void A_rune_has_no_level_cap()
    {
        var tip = Merge(710102);
        Assert.Equal((false, true, false), (tip.m_Item.Node.On, tip.m_RuneItem.Node.On, tip.levelGo.On));
        // Id 5 is neither weapon nor rune here, so both item views stay off.
        tip = Merge(5);
        Assert.Equal((false, false, false), (tip.m_Item.Node.On, tip.m_RuneItem.Node.On, tip.levelGo.On));
    }

    [Fact]
    public void New_skills_are_shown_until_the_tip_is_closed()
    {
        PlayerDataMgr.Instance.tobeSkillList.AddRange([new() { id = 1, level = 6 }, new() { id = 101, level = 1 }]);
        UI.uiTips.First(t => t.tip == UITipId.ForceGuide).isFrame = false;
        NoviceGuideDataMgr.Instance.LoadingServerData("");
        var closed = 0;
        PlayerDataMgr.Instance.OnCloseNewSkillCollectTipAction = () => closed++;
        UI.ShowTip(UITipId.NewSkillCollect);
        var tip = UI.uiTips.First(t => t.tip == UITipId.NewSkillCollect).Get<NewSkillCollectTip>()!;
        Live(0.1f);
        // Pressed after 0.1 seconds, too early to count: the tip stays. The press 0.3 seconds
        // later closes it, and the callback has then run once, not twice.
        tip.Btn_OnCloseClick();
        Assert.True(UI.IsShowByTip(UITipId.NewSkillCollect));
        Assert.Equal(2, tip.groupTrans.Children.Count);
        Live(0.3f);
        tip.Btn_OnCloseClick();
        // Closing the skill tip also lets the ForceGuide tip come up.
        Assert.Equal((false, true), (UI.IsShowByTip(UITipId.NewSkillCollect), UI.IsShowByTip(UITipId.ForceGuide)));
        Assert.Equal((0, 1), (PlayerDataMgr.Instance.tobeSkillList.Count, closed));
    }
}
