/*
 * Shows the trial weapon as a ring on the level page, on the equipment page and in its two tips.
 * Entries that need a loan call Lend before they open anything, so the screens find it in the
 * account; TrialRing and TryEquipmentScreen do without.
 */
using Tovik.Server;

namespace Tovik.Samples;

internal sealed class TrialSamples : FeatureSamples
{
    private const int Lent = 1010604;
    private const int Bought = 1010704;

    public override IEnumerable<Sample> All =>
    [
        new("TrialRing", ShowRing),
        new("TrialRing-lent", () =>
        {
            Lend();
            ShowRing();
        }),
        new("EquipmentPage-trial", () =>
        {
            Lend();
            SampleRole.Open(UIRolePanel.RolePageType.Equipment, stage: 12);
        }, 2),
        new("TryEquipmentScreen", () => UI.ShowTip(UITipId.TryEquipment, Lent)),
        new("TryEquipmentBuyScreen", () =>
        {
            Lend();
            SampleMenu.Open();
            UI.ShowTip(UITipId.TryEquipmentBuy, Lent);
        }),
    ];

    private static void Lend() => SampleAccount.Change(turn => (turn.Of<Trial>().weapon, turn.Of<Trial>().bought) = (Lent, [Bought]));

    private static void ShowRing()
    {
        SampleMenu.Open();
        var page = UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Level)!;
        // Both templates are made directly under the level page, so the menu has to be open first.
        Library.Template("Backdrop").Make(page);
        Library.Template("TrialRing").Make(page);
    }
}
