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
    ];
}
