/*
 * Checks the register of windows, dialogs and tips: that ids lead to screens, that the screens lie
 * in the right order, and that UIMgr can name what is open. Most tests use the full set of screens
 * from the base class, while the last one builds a small UIMgr of its own. ShowDlg and ShowTip
 * open by id, and HideAllDlgAndTip clears both kinds.
 */
namespace Tovik.Tests.Core.Screens;

public sealed class RegistryTests : ScreenWorld
{
    [Fact]
    public void Every_id_opens_a_screen()
    {
        // Skipping the first value leaves out None, which relies on None being the lowest in each
        // of these enums.
        foreach (var id in Enum.GetValues<UIWindowID>().Skip(1))
        {
            UI.ChangeWindow(id);
            Assert.True(UI.GetNewUIWindow(id)!.Node.Active, id.ToString());
        }
        UI.ChangeWindow(UIWindowID.None);
        // Those that have nothing to offer here close by themselves.
        foreach (var id in Enum.GetValues<UIDlgId>().Skip(1))
            UI.ShowDlg(id);
        // The season's result needs a run that has ended.
        foreach (var id in Enum.GetValues<UITipId>().Skip(1).Where(id => id != UITipId.SeasonResult))
            UI.ShowTip(id);
        Live(1);
        // Some dialogs close themselves during the second before this, so a range is checked and
        // not the full number.
        Assert.InRange(Enum.GetValues<UIDlgId>().Count(id => id != UIDlgId.None && UI.IsShowByDlg(id)), 40, 54);
        UI.HideAllDlgAndTip();
        Assert.False(UI.IsHaveDlgOrTip());
        // The line has the form window-dialog-tip, so with nothing open only the two dashes
        // remain.
        Assert.Equal("--", UI.ReturnWindowsShowInfo());
        // They all lie over each other, and some ask for what they show, but there is no server.
        Errors.RemoveAll(line => line.Contains("covers a reward") || line.Contains("invalid request URI"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void What_the_player_sees_is_told_in_one_line()
    {
        UI.ChangeWindow(UIWindowID.Main);
        // Only the main window adds its current menu in brackets, as the line for Playing shows
        // further down.
        Assert.Equal("Main(Level)--", UI.ReturnWindowsShowInfo());
        UIMenuBar.Instance!.curMenuType = UIMenuBar.MenuType.Shop;
        UI.ShowDlg(UIDlgId.Chest);
        UI.ShowTip(UITipId.Award);
        Assert.Equal("Main(Shop)-Chest-Award", UI.ReturnWindowsShowInfo());
        UI.HideAllDlgAndTip();
        UI.ChangeWindow(UIWindowID.Playing);
        UI.ShowDlg(UIDlgId.Pause);
        Assert.Equal("Playing-Pause-", UI.ReturnWindowsShowInfo());
    }

    [Fact]
    public void Details_lie_above_the_rewards_that_open_them_and_waiting_above_all()
    {
        // Of two nodes, the one with the higher index lies on top.
        int At(UITipId id) => UI.uiTips.First(t => t.tip == id).Node.Index;
        foreach (var id in (UITipId[])[UITipId.HeroShow, UITipId.ShowEquipment, UITipId.PetShow, UITipId.ShowRune, UITipId.RelicsShow])
            Assert.True(At(id) > At(UITipId.Award) && At(id) > At(UITipId.ShowAward), id.ToString());
        Assert.True(At(UITipId.DiamondBuy) > At(UITipId.TovikGradeUp));
        // The mask lies above the other tips, and only Waiting may lie above the mask.
        Assert.All(UI.uiTips.Where(t => t.tip is not (UITipId.Waiting or UITipId.Mask)), t => Assert.True(t.Node.Index < At(UITipId.Mask)));
        Assert.True(At(UITipId.Waiting) > At(UITipId.Mask));
        // Even the topmost dialog lies below the lowest tip.
        Assert.True(UI.uiDlgs.Max(d => d.Node.Index) < UI.uiTips.Min(t => t.Node.Index));
    }

    [Fact]
    public void The_first_screen_of_an_id_counts_and_the_other_still_closes()
    {
        NewUIDlg Make()
        {
            var dlg = new NewUIDlg { dlg = UIDlgId.Mail };
            var node = new Node("Mail") { On = false };
            node.Add(dlg);
            World.Scene.Add(node);
            return dlg;
        }
        var (first, second) = (Make(), Make());
        // The new manager takes the place of the full one as UIMgr.Instance, so UI means this one
        // from here on and knows only the id Mail.
        World.Scene.Add(new Node("UI")).Add(new UIMgr { uiDlgs = [first, second] });
        UI.ShowDlg(UIDlgId.Mail);
        Assert.Equal((true, false), (first.Node.On, second.Node.On));
        // ShowDlg can't reach the second dialog by its id, so it is switched on by hand to see
        // that closing goes through the whole list.
        second.Node.On = true;
        UI.HideAllDlgAndTip();
        Assert.Equal((false, false), (first.Node.On, second.Node.On));
        // An id without a dialog throws instead of being ignored.
        Assert.Throws<KeyNotFoundException>(() => UI.ShowDlg(UIDlgId.Task));
    }
}
