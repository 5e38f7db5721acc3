using Tovik.Server;

namespace Tovik.Samples;

internal sealed class ProfileSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("PowScreen", () => OpenStamina(videosSeen: 1)),
        new("PowScreen-used-up", () => OpenStamina(videosSeen: 5)),
    ];

    private static void OpenStamina(int videosSeen)
    {
        SampleAccount.Change(turn =>
        {
            turn.Ledger.Pay(Stamina.Id, 27);
            turn.Of<Stamina>().bought.Change(StaminaOffer.Video, videosSeen);
        });
        UI.ShowTip(UITipId.Pow);
    }
}
