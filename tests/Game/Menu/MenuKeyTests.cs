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
        Press(game, Command.Confirm);
        Assert.Equal("start", game.World.Keys.Highlighted?.Name);
        game.World.Input.Stick = -Vector2.UnitX;
        game.Live(0.1f);
        game.World.Input.Stick = Vector2.Zero;
        Press(game, Command.Confirm);
        Assert.NotNull(game.World.Keys.Highlighted?.Up<ModeCard>());
        Press(game, Command.Confirm);
        Assert.True(game.Sees("normalCPanelGo"));

        Press(game, Command.Back);
        Assert.Equal((false, true), (game.Sees("normalCPanelGo"), game.Sees("specialModeGo")));
        Press(game, Command.Back);
        Assert.True(Level.Page.Running);
    }

    [Fact]
    public void Escape_leads_home_from_another_tab_and_finds_START()
    {
        using var game = GameWorld.Menu(16, UIMenuBar.MenuType.Talent);
        Press(game, Command.Next);
        Press(game, Command.Back);
        Assert.Equal((UIMenuBar.MenuType.Level, "start"), (Bar.curMenuType, game.World.Keys.Highlighted?.Name));
    }

    [Fact]
    public void Escape_closes_the_page_of_a_tab_before_it_leads_home()
    {
        using var game = GameWorld.Menu(16, UIMenuBar.MenuType.Equipment);
        game.Tap("HeroPageTab");
        game.Live(0.5f);
        Press(game, Command.Back);
        Assert.True(UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Equipment)!.Find<UIEquipmentPanel>()!.Running);
        game.Tap("collection");
        game.Live(0.5f);
        Press(game, Command.Back);
        Assert.Equal((UIMenuBar.MenuType.Equipment, false), (Bar.curMenuType, UIRolePanel.Instance!.Node.Find<UIEquipmentPanel>()!.collectionPanelGo.On));
        Press(game, Command.Back);
        Assert.Equal(UIMenuBar.MenuType.Level, Bar.curMenuType);
    }

    private static void Press(GameWorld game, Command command)
    {
        game.World.Input.Command = command;
        game.Live(1);
    }
}
