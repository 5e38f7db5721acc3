/*
 * Checks how a dialog grows when it opens and shrinks when it closes, and what happens when the
 * two overlap. One dialog stands for the others, and its panel's scale shows how far the animation
 * is. The clock stands still throughout, so the animation has to run on real time.
 */
namespace Tovik.Tests.Core.Screens;

public sealed class OpeningTests : ScreenWorld
{
    private readonly NewUIDlg dlg;
    private readonly Node panel;

    public OpeningTests()
    {
        dlg = UI.uiDlgs.First(d => d.dlg == UIDlgId.ChangeSkinTest);
        panel = dlg.Node.Find("panel")!;
        World.Clock.Scale = 0;
    }

    [Fact]
    public void A_dialog_pops_up_and_shrinks_away_while_the_game_stands_still()
    {
        UI.ShowDlg(UIDlgId.ChangeSkinTest);
        Live(0.1f);
        Assert.Equal(0.005f, panel.Scale.X);
        Live(0.3f);
        // The panel grows past its full size before it settles at exactly 1.
        Assert.True(panel.Scale.X > 1.1f);
        Live(0.2f);
        Assert.Equal(1, panel.Scale.X);

        UI.HideDlg(UIDlgId.ChangeSkinTest);
        Live(0.14f);
        Assert.True(UI.IsShowByDlg(UIDlgId.ChangeSkinTest));
        // A second request must not start the closing over. It ends between 0.28 and 0.36 seconds
        // after the first, and a restart at 0.14 would push it beyond the last check.
        UI.HideDlg(UIDlgId.ChangeSkinTest);
        Live(0.14f);
        Assert.True(UI.IsShowByDlg(UIDlgId.ChangeSkinTest));
        Live(0.08f);
        Assert.False(UI.IsShowByDlg(UIDlgId.ChangeSkinTest));
    }

    [Fact]
    public void Opened_while_it_closes_it_opens_like_a_closed_one()
    {
        var enabled = dlg.Node.Add<Counter>();
        UI.ShowDlg(UIDlgId.ChangeSkinTest);
        Live(1);
        UI.ShowDlg(UIDlgId.ChangeSkinTest);
        // Showing a dialog that is already open neither enables it again nor replays the growth.
        Assert.Equal((1, 1), (enabled.Times, panel.Scale.X));
        UI.HideDlg(UIDlgId.ChangeSkinTest);
        Live(0.1f);
        Params? got = null;
        dlg.onParamChange += p => got = p;
        UI.ShowDlg(UIDlgId.ChangeSkinTest, 5);
        // Opening during the closing counts as a new start: the dialog is enabled a second time
        // and gets its parameter.
        Assert.Equal((2, 5), (enabled.Times, got!.GetInt()));
        Live(0.6f);
        // The interrupted closing must not finish later and hide the dialog after all.
        Assert.True(UI.IsShowByDlg(UIDlgId.ChangeSkinTest));
        Assert.Equal(1, panel.Scale.X);
    }

    private sealed class Counter : Component
    {
        public int Times { get; private set; }

        protected override void OnEnable() => Times++;
    }
}
