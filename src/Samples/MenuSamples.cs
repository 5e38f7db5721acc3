/*
 * Shows the main menu with fewer or more of its buttons, and two tips that open above it. Home
 * gives the account its goods, opens the menu at a stage and may then force a choice of buttons.
 * The level-up and rating samples go on from an open menu.
 */
namespace Tovik.Samples;

internal sealed class MenuSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("MainScreen", () => Home(6)),
        new("MainScreen-new", () => SampleMenu.Open()),
        new("MainScreen-two", () => Home(2, type => type is PanelButtonType.FirstGift or PanelButtonType.SevenDay or PanelButtonType.Setting)),
        new("MainScreen-usual", () => Home(8, type => type is <= PanelButtonType.BiggBank or (>= PanelButtonType.SevenDay and <= PanelButtonType.Turntable) or (>= PanelButtonType.Setting and <= PanelButtonType.SpecialMode))),
        new("MainScreen-all", () => Home(30, _ => true)),
        new("MainScreen-folded", () =>
        {
            // All buttons are forced first, so that both groups have something to fold away.
            Home(30, _ => true);
            SampleMenu.Ring().leftGroup.RefreshSwitch(false);
            SampleMenu.Ring().rightGroup.RefreshSwitch(false);
        }),
        new("LevelUpScreen", () =>
        {
            SampleAccount.Give((7, 30));
            SampleMenu.Open(stage: 2);
            WindowNodeControl.Instance!.CheckLevelUpClick();
        }, 2),
        new("FiveStarScreen", () =>
        {
            Home(4);
            UI.ShowTip(UITipId.FiveStarScore);
            // The tip can be found only once ShowTip has put it up; before that, Find would give
            // null.
            UI.Node.Find<FiveStarTip>()!.Refresh(4);
        }),
    ];

    private static void Home(int stage, Func<PanelButtonType, bool>? buttons = null)
    {
        SampleAccount.Give((1, 1460), (2, 38_200), (7, 15));
        SampleMenu.Open(stage: stage);
        // Without a filter the menu keeps the buttons that it opened with.
        if (buttons != null)
            SampleMenu.Force(buttons);
    }
}
