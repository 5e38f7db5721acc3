namespace Tovik.Samples;

internal sealed class PlatformSamples : FeatureSamples
{
    private const int Pack = 103;

    /// <summary>
    /// A video's place in this list is the number that Play gets, so moving an entry pairs its name
    /// with another video. Best is the delay of its sample.
    /// </summary>
    private static readonly (string Name, float Best)[] Videos = [("boss", 2.6f), ("horde", 1.7f), ("weapon", 3.8f), ("island", 3.4f), ("chest", 3.2f), ("heroes", 3.8f)];

    public override IEnumerable<Sample> All =>
    [
        .. Videos.Select((video, turn) => new Sample($"VideoScreen-{video.Name}", () => VideoScreen.Play(turn), video.Best)),
        new("PaymentScreen", () => PaymentScreen.Ask(new() { alias = ConfigAssetsMgr.Instance._payConfig[Pack].Alias })),
        new("TestBenchScreen", TestBench.Open),
        new("TokensBuyScreen", () =>
        {
            CurrencyMgr.Instance.SetTokensById(PayInfo.Token, 2500);
            Tip(UITipId.TokensBuy, Pack);
        }),
    ];
}
