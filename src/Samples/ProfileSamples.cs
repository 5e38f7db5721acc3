namespace Tovik.Samples;

internal sealed class ProfileSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("PowScreen", () => OpenStamina(videos: 5)),
        new("PowScreen-used-up", () => OpenStamina(videos: 0)),
    ];

    private static void OpenStamina(int videos)
    {
        PowMgr.Instance.LoadingData(new() { strength = 3, maxStrength = 30, strengthSeconds = 215, buyStrengthAdCnt = videos, buyDiamondCnt = 4 });
        UI.ShowTip(UITipId.Pow);
    }
}
