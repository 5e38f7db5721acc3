namespace Tovik.Samples;

internal sealed class ResultsSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("ResultScreen-won", () => UI.ShowDlg(UIDlgId.Result, Params.Factory.Create(true)), 2),
        new("ResultScreen-lost", () => UI.ShowDlg(UIDlgId.Result, Params.Factory.Create(false)), 2),
    ];
}
