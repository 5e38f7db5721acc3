/*
 * Shows the offline earnings after a longer or shorter absence, and the quick earning tip above
 * them. Heap sets the stage and moves the start of the earnings back before it opens the dialog.
 */
using Tovik.Server;

namespace Tovik.Samples;

internal sealed class OfflineSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("OfflineScreen", () => Heap(12, 9.7f)),
        new("OfflineScreen-bonus", () =>
        {
            SampleAccount.Vip(4);
            Heap(20, 20);
        }),
        new("OfflineScreen-empty", () => Heap(3, 0.1f)),
        new("QuickEarningScreen", () =>
        {
            Heap(12, 5);
            UI.ShowTip(UITipId.QuickEarning);
        }),
    ];

    private static void Heap(int stage, float hours)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, stage);
            // The hours count back from now: 0.1 puts the start six minutes ago.
            turn.Of<Earnings>().since = turn.Now.AddHours(-hours);
        });
        UI.ShowDlg(UIDlgId.Offline);
    }
}
