/*
 * Lists samples of the settings, which Open shows over a fresh main menu.
 */
namespace Tovik.Samples;

internal sealed class SettingsSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("SettingScreen", () => Open()),
        new("SettingScreen-links", () =>
        {
            // One assignment fills all four links, before Open, so that they are set when the tip
            // appears.
            CommonParam.FanPageURL = CommonParam.ChatGroupURL = CommonParam.TermsOfServiceURL = CommonParam.PrivacyPolicyURL = "https://example.org";
            Open();
        }),
        new("SettingScreen-language", () => Open().Btn_OnSetLanguageClick()),
    ];

    /// <summary>
    /// The menu comes first, since opening it hides tips.
    /// </summary>
    private static SettingTip Open()
    {
        SampleMenu.Open();
        UI.ShowTip(UITipId.Setting);
        return UI.Node.Find<SettingTip>()!;
    }
}
