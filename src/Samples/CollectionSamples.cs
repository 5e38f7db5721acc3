/*
 * Sets up samples of the skill collection: the screen for newly gained skills, the page with its
 * red hint, and a recipe widget. Open prepares the account and the menu, then hands back the
 * page's node so that a sample can go on to click inside it.
 */
namespace Tovik.Samples;

internal sealed class CollectionSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("NewSkillCollectScreen", () =>
        {
            // The manager is a singleton and may still hold skills from an earlier sample, so the
            // clearing comes before these six are added.
            PlayerDataMgr.Instance.ClearNewSkillLockedList();
            PlayerDataMgr.Instance.tobeSkillList.AddRange([new() { id = 1, level = 1 }, new() { id = 2, level = 6 }, new() { id = 101, level = 1 }, new() { id = 5, level = 1 }, new() { id = 6, level = 6 }, new() { id = 3, level = 1 }]);
            UI.ShowTip(UITipId.NewSkillCollect);
        }, 1.6f),
        new("SkillCollectPage", () => Open()),
        new("SkillCollectPage-hint", () => Open().Find("Weapon_6")!.Get<UISkillCollectItem>()!.Btn_OnRedClick()),
        new("SkillRecipe", () => Library.Template("SkillRecipe").Make(UI.Node).Get<UISkilLockedItem>()!.InitData((Enums.WeaponType)6)),
    ];

    private static Node Open()
    {
        // The whole dictionary is replaced, so only these four weapons have a state. Weapon 6 has
        // its normal part claimed and no red set, and it is the one the hint sample clicks.
        SampleAccount.Change(turn => turn.Of<Tovik.Server.Collection>().weapons = new()
        {
            [6] = new() { normal = CollectState.Claimed },
            [5] = new() { normal = CollectState.Claimed, red = CollectState.Claimed, whole = CollectState.WholeClaimed },
            [2] = new() { normal = CollectState.Claimed, red = CollectState.Claimed, whole = CollectState.WholeReady },
            [7] = new() { normal = CollectState.Met, red = CollectState.Met },
        });
        PlayerDataMgr.Instance.ClearNewSkillLockedList();
        SampleMenu.Open(UIMenuBar.MenuType.Talent, 7);
        UIMenuBar.Instance!.TalentPageSelect();
        return UIMenuBar.Instance.pageGroup.Node;
    }
}
