/*
 * Walks through the menu with commands and the stick and checks where the highlight stands and
 * which page is open. Press sends one command and Push one step of the stick, and both let the
 * game live on so that the next input meets a settled page. The order of the inputs matters, as
 * each starts from the highlight that the one before has left. Where a test taps, it only opens
 * the page from which the keys take over.
 */
using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Tests.Game.Levels;

namespace Tovik.Tests.Game.Menu;

public sealed class MenuKeyTests : MenuTest
{
    [Fact]
    public void Keys_lead_into_the_challenges_and_Escape_back_one_page_at_a_time()
    {
        using var game = GameWorld.Menu(16);
        // The first Confirm only brings up the highlight, on START. It takes another to press
        // something.
        Press(game, Command.Confirm);
        Assert.Equal("start", game.World.Keys.Highlighted?.Name);
        Push(game, -Vector2.UnitX);
        Press(game, Command.Confirm);
        Assert.NotNull(game.World.Keys.Highlighted?.Up<ModeCard>());
        Press(game, Command.Confirm);
        Assert.True(game.Sees("normalCPanelGo"));

        Press(game, Command.Back);
        // One Back closes the panel alone. The page of the special modes below it stays until the
        // next Back.
        Assert.Equal((false, true), (game.Sees("normalCPanelGo"), game.Sees("specialModeGo")));
        Press(game, Command.Back);
        Assert.True(Level.Page.Running);
    }

    [Fact]
    public void Escape_leads_home_from_another_tab_and_finds_START()
    {
        using var game = GameWorld.Menu(16, UIMenuBar.MenuType.Talent);
        Press(game, Command.Next);
        // No page lies over the tab, so a single Back leads home, and the highlight must already
        // be on START there.
        Press(game, Command.Back);
        Assert.Equal((UIMenuBar.MenuType.Level, "start"), (Bar.curMenuType, game.World.Keys.Highlighted?.Name));
    }

    [Fact]
    public void Keys_begin_on_the_page_of_the_relics_with_the_altar()
    {
        using var game = GameWorld.Menu(25, UIMenuBar.MenuType.Equipment);
        game.Tap("RelicsPageTab");
        game.Live(0.5f);
        // The first Confirm puts the highlight on the altar and the second opens it.
        Press(game, Command.Confirm);
        Press(game, Command.Confirm);
        Assert.True(UI.IsShowByDlg(UIDlgId.Altar));
    }

    [Fact]
    public void Escape_closes_the_page_of_a_tab_before_it_leads_home()
    {
        using var game = GameWorld.Menu(16, UIMenuBar.MenuType.Equipment);
        game.Tap("HeroPageTab");
        game.Live(0.5f);
        // This Back only turns from the hero page to the equipment panel, within the same tab.
        Press(game, Command.Back);
        Assert.True(UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Equipment)!.Find<UIEquipmentPanel>()!.Running);
        game.Tap("collection");
        game.Live(0.5f);
        // Closes the collection and must leave the tab as it is. Only the Back after it leads
        // home.
        Press(game, Command.Back);
        Assert.Equal((UIMenuBar.MenuType.Equipment, false), (Bar.curMenuType, UIRolePanel.Instance!.Node.Find<UIEquipmentPanel>()!.collectionPanelGo.On));
        Press(game, Command.Back);
        Assert.Equal(UIMenuBar.MenuType.Level, Bar.curMenuType);
    }

    [Fact]
    public void Escape_leads_from_the_number_board_whose_tiles_the_arrows_move_back_to_the_button_of_the_modes()
    {
        using var game = GameWorld.Menu(16);
        Press(game, Command.Confirm);
        Push(game, -Vector2.UnitX);
        // The node itself is kept, to check at the end that the highlight returns to this very
        // button.
        var modes = game.World.Keys.Highlighted;
        Press(game, Command.Confirm);
        // Goes down until the card with modeId 3 is highlighted. With at most five steps, a
        // missing card ends in a failed check instead of an endless loop.
        for (var i = 0; i < 5 && game.World.Keys.Highlighted?.Up<ModeCard>()?.modeId != 3; i++)
            Push(game, -Vector2.UnitY);
        Press(game, Command.Confirm);
        Assert.True(UI.IsShowByDlg(UIDlgId.MiniGames2048Dlg));
        // The first Back leaves the number board, the second the page of the modes.
        Press(game, Command.Back);
        Press(game, Command.Back);
        Assert.Equal(modes, game.World.Keys.Highlighted);
    }

    [Fact]
    public void Enter_on_a_tab_of_the_tasks_leaves_the_highlight_on_it()
    {
        using var game = GameWorld.Menu(16);
        Press(game, Command.Confirm);
        UI.ShowDlg(UIDlgId.Task);
        game.Live(0.5f);
        // Sets the highlight straight on the tab, so the test does not depend on the way the
        // arrows would take there.
        game.World.Keys.LeadTo(UI.Node.Find("achievements")!);
        game.Live(0.5f);
        Press(game, Command.Confirm);
        // The panel has changed, but the highlight must still be inside the tab's button and not
        // have jumped into the new page.
        Assert.Equal((true, UITaskBtn.Achievements), (UI.Node.Find<UIAchievementPanel>()!.Running, game.World.Keys.Highlighted?.Up<UITaskBtn>()?.btn_type));
    }

    private static void Press(GameWorld game, Command command)
    {
        game.World.Input.Command = command;
        // A full second lets pages finish opening or closing before the next input.
        game.Live(1);
    }

    private static void Push(GameWorld game, Vector2 way)
    {
        game.World.Input.Stick = way;
        game.Live(0.1f);
        // The stick is let go and given time to rest, so that two pushes in a row count as two
        // steps.
        game.World.Input.Stick = Vector2.Zero;
        game.Live(0.1f);
    }
}
