/*
 * Lists samples of the rune page and its dialogs. Over grants the runes of the table, puts them in
 * their slots, opens the page and then runs the action it was given; Bench builds on it to pick
 * runes for composing.
 */
namespace Tovik.Samples;

internal sealed class RunesSamples : FeatureSamples
{
    /// <summary>Their unique ids count from 1.</summary>
    private static readonly (int Row, int Slot)[] Runes =
    [
        (710107, 1), (710302, 2), (720504, 4), (721708, 5), (721103, 6),
        (710302, 0), (710302, 0), (710205, 0), (712106, 0), (711003, 0), (710801, 0), (710102, 0),
        (720601, 0), (720601, 0), (720601, 0), (720703, 0), (721604, 0), (720502, 0),
    ];

    /// <summary>
    /// The numbers point into the table by position, from 1: RuneDlg.Open(4, 3) shows the third
    /// rune, 720504, in slot 4, and Bench(2, 6) picks two runes of row 710302. Slot 3 is left free,
    /// hence RuneChange with 3 for the empty case and 4 for the taken one. Reordering the table
    /// changes these samples.
    /// </summary>
    public override IEnumerable<Sample> All =>
    [
        new("RunePage", () => Over(() => { }), 2),
        new("RunePage-empty", OpenPage, 2),
        new("RuneScreen", () => Over(() => RuneDlg.Open(0, 8))),
        new("RuneScreen-worn", () => Over(() => RuneDlg.Open(4, 3))),
        new("ShowRuneScreen", () => UI.ShowTip(UITipId.ShowRune, 721106)),
        new("RuneChangeScreen", () => Over(() => UI.ShowTip(UITipId.RuneChange, 3))),
        new("RuneChangeScreen-taken", () => Over(() => UI.ShowTip(UITipId.RuneChange, 4))),
        new("RuneComposeScreen", () => Bench()),
        new("RuneComposeScreen-picked", () => Bench(2, 6)),
        new("ComposeOverScreen-runes", () => Over(() => UI.ShowTip(UITipId.ComposeOver, new FastComposeShow(FastComposeShow.Runes, [2, 8, 10, 16])))),
    ];

    private static void OpenPage() => SampleRole.Open(UIRolePanel.RolePageType.Rune, GameParam.UnLockChapter_Rune + 1);

    private static void Over(Action open)
    {
        SampleAccount.Change(turn =>
        {
            foreach (var (row, slot) in Runes)
            {
                turn.Ledger.Grant(row, 1);
                // The rune just granted is the last one owned, so its slot must be set before the
                // next grant.
                turn.Of<Server.Runes>().owned[^1].slot = slot;
            }
        });
        OpenPage();
        open();
    }

    private static void Bench(params int[] picked)
    {
        Over(() => UI.ShowDlg(UIDlgId.RuneCompose));
        foreach (var id in picked)
            UI.Node.Find<RuneComposeDlg>()!.Toggle(id);
    }
}
