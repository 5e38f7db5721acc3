/*
 * Shows the hero pages and the screens for strengthening a hero. Page prepares an account with a
 * fixed set of heroes, opens the role panel and selects one of them; Strengthen builds on Page and
 * presses its button. Both return what they opened, so that samples can switch tabs or pages.
 */
using static Tovik.Game.UIRolePanel;

namespace Tovik.Samples;

internal sealed class HeroesSamples : FeatureSamples
{
    private const float InThePose = 0.9f;

    /// <summary>
    /// Hero 403 and skin 40103 are not among the things Page gives, which is what the locked
    /// samples rest on. The pose samples are made from the built-in hero table, one for each row,
    /// so a new hero gets one by itself.
    /// </summary>
    public override IEnumerable<Sample> All =>
    [
        new("RoleScreen", () => SampleRole.Open(RolePageType.Equipment, stage: 7), 2),
        new("HeroPage", () => Page(401), 2),
        new("HeroPage-new", () => SampleRole.Open(RolePageType.Hero, stage: 7), 2),
        new("HeroPage-locked", () => Page(403), 2),
        new("HeroPage-skins", () => Page(401).SelectGroupPanel(UIHeroPanel.SkinTab), 2),
        new("HeroPage-lockedSkin", () =>
        {
            var panel = Page(401);
            panel.SelectGroupPanel(UIHeroPanel.SkinTab);
            panel.SelectHeroSkinOwn(40103);
        }, 2),
        .. ConfigAssetsMgr.BuiltIn._heroConfig.Keys.Select(heroId => new Sample($"HeroPage-pose{heroId}", () => Page(heroId), InThePose)),
        new("HeroLevelUpScreen", () => Strengthen(40101), 2),
        new("HeroLevelUpScreen-grades", () => Strengthen(40201).Select(UIHeroShow.GradePage), 2),
        new("HeroLevelUpScreen-full", () => Strengthen(40401), 2),
        new("HeroShowScreen", () => Tip(UITipId.HeroShow, 406), 2),
    ];

    private static UIHeroPanel Page(int heroId)
    {
        SampleAccount.Give((402, 1), (404, 1), (40102, 1), (301, 46), (302, 12), (303, 27), (305, 50), (30103, 20), (12, 420), (2, 38_200));
        SampleAccount.Change(turn =>
        {
            // The loop changes heroes that must be owned already: 402 and 404 come from the gifts
            // above, but 401 has to be on the account beforehand.
            var owned = turn.Of<Server.Heroes>().owned;
            foreach (var (id, grade, level) in ((int, int, int)[])[(401, 2, 27), (402, 3, 44), (404, 5, 100)])
                (owned[id].grade, owned[id].level) = (grade, level);
        });
        SampleRole.Open(RolePageType.Hero, stage: 16);
        var panel = UI.Node.Find<UIHeroPanel>()!;
        panel.SelectHeroSkin(heroId);
        return panel;
    }

    /// <summary>
    /// Takes a skin id and finds its hero in the skin table, since Page selects by hero.
    /// </summary>
    private static UIHeroShow Strengthen(int skinId)
    {
        Page(ConfigAssetsMgr.Instance._HeroSkinConfig[skinId].heroId).Btn_OnOpenHeroLevelUpClick();
        return UI.Node.Find<UIHeroShow>()!;
    }
}
