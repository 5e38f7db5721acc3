namespace Tovik.Samples;

internal sealed class StagesSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("DailyBuffShowScreen", () => Daily(UITipId.DailyBuffShow), 3.4f),
        new("ShowStageHintEffect", () => Daily(UITipId.ShowStageHintEffect)),
    ];

    private static void Daily(UITipId id)
    {
        PlayerDataMgr.Instance.buffEntryList = [9003, 8004];
        UI.ShowTip(id);
    }
}
