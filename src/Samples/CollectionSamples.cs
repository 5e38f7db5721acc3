namespace Tovik.Samples;

internal sealed class CollectionSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("NewSkillCollectScreen", () =>
        {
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
        SampleMenu.Open(UIMenuBar.MenuType.Talent, 7);
        PlayerDataMgr.Instance.ClearNewSkillLockedList();
        PlayerDataMgr.Instance.LoadingSkillRecordData(
        [
            new(6, CollectState.Claimed, 0, CollectState.Locked, CollectState.Locked),
            new(5, CollectState.Claimed, 0, CollectState.Claimed, CollectState.WholeClaimed),
            new(2, CollectState.Claimed, 0, CollectState.Claimed, CollectState.WholeReady),
            new(7, CollectState.Met, 0, CollectState.Met, CollectState.Locked),
        ]);
        UIMenuBar.Instance!.TalentPageSelect();
        return UIMenuBar.Instance.pageGroup.Node;
    }
}
