/*
 * Checks the panel around the pages: which tabs are locked, which page it opens on, and how the
 * figures of hero and pet behave. Instance is the panel of the world just opened, so a world must
 * exist before it is read. The figure tests let time run in measured steps, since poses and
 * turning can only be judged at a given moment.
 */
using System.Numerics;
using static Tovik.Game.UIRolePanel;
using static Tovik.Tests.Game.Heroes.HeroPageWorld;

namespace Tovik.Tests.Game.Heroes;

public sealed class RolePanelTests
{
    /// <summary>
    /// Three stages make a chapter, so stage 6 reads 2-3: 3 * (2 - 1) + 3 = 6. The account stands
    /// at the very stage it still has to pass.
    /// </summary>
    [Theory]
    [InlineData(6, RolePageType.Hero, "2-3")]
    [InlineData(15, RolePageType.Rune, "5-3")]
    [InlineData(24, RolePageType.Relics, "8-3")]
    public void A_locked_tab_says_what_opens_it(int stage, RolePageType page, string stageName)
    {
        using var game = GameWorld.Menu(stage, UIMenuBar.MenuType.Equipment);

        game.Press($"{page}PageTab");

        Assert.Contains($"Pass stage {stageName} to open this", game.Words);
        Assert.Equal(RolePageType.Equipment, Instance!.m_PageType);
        Assert.True(Instance.pageItemList[(int)page].maskGo.On);
    }

    [Fact]
    public void The_panel_opens_on_its_first_page_again()
    {
        using var game = Open();

        game.Press("LevelTab", "EquipmentTab");

        Assert.False(game.Sees("HeroPage"));
        Assert.True(game.Sees("figure"));
    }

    [Fact]
    public void The_pets_figure_leaves_with_the_pet()
    {
        using var game = GameWorld.Menu(7, UIMenuBar.MenuType.Equipment);
        var summary = Instance!.Node.Find<UIRoleGroup>()!;
        // Any item with a figure will do.
        (PetDataMgr.Instance.petDic[Moss], PetDataMgr.Instance.curFightId) = (new() { petId = Moss }, Moss);
        summary.RefreshRoleInfo();
        Assert.Single(Figures(summary.modeParent_pet!));

        // An id of 0 means that no pet is fighting; the refresh must then clear the figure it made
        // before.
        PetDataMgr.Instance.curFightId = 0;
        summary.RefreshRoleInfo();

        Assert.Empty(Figures(summary.modeParent_pet!));
    }

    [Fact]
    public void A_dragged_hero_turns_like_a_card_and_never_vanishes()
    {
        using var game = Open();
        var figure = Panel.card.figure;
        var (at, widths) = (figure.Node.Area!.Middle, new List<float>());

        game.World.Input.Press(at);
        game.Live(1, () =>
        {
            // The ratio is the visible width with its sign: 1 is face on, negative is mirrored.
            // Its size never falls below 1/3, so the figure does not shrink to a line at the edge,
            // and the drag ends almost fully turned round.
            widths.Add(figure.modeParent.Scale.X / figure.modeParent.Scale.Y);
            game.World.Input.Move(at += new Vector2(10, 0));
        });

        Assert.Equal(1 / 3f, widths.Min(MathF.Abs), 0.001f);
        Assert.InRange(widths[^1], -1, -0.8f);
    }

    [Fact]
    public void Each_hero_strikes_his_pose_and_then_puts_his_props_away()
    {
        using var game = Open();
        foreach (var heroId in ConfigAssetsMgr.Instance._heroConfig.Keys.Reverse())
        {
            game.Press($"Hero{heroId}");
            // Press has already waited 0.8 seconds, so the pose is looked at after about 1 second
            // and the idle state after about 2.5.
            game.Live(0.2f);
            var skin = Panel.card.figure.skinMode!.skins[0].Node;
            Assert.Contains(skin.Children[0].Children, prop => prop.On);

            game.Live(1.5f);
            Assert.DoesNotContain(skin.Children[0].Children, prop => prop.On);
            Assert.Equal("Idle", skin.Get<Animator>()!.Current);
        }
    }
}
