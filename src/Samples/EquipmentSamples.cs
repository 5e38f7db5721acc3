namespace Tovik.Samples;

internal sealed class EquipmentSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("NormalComposeScreen", () => UI.ShowTip(UITipId.NormalCompose, Params.Factory.Create(1010104))),
        new("NormalComposeScreen-rune", () => UI.ShowTip(UITipId.NormalCompose, Params.Factory.Create(710103))),
    ];
}
