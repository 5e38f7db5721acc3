/*
 * Turns the pages of the chapter carousel by swipe, arrow, wheel and keys, and checks which stage
 * is selected, whether START is offered and which island moves. The tests open a menu at a given
 * stage, act, let the page ease into place and compare the selection with the pager's position.
 * Chapters hold three stages each, so stage 5 lies in chapter 2, and the pager counts its pages
 * from 0. One theory cuts the carousel down to four pages to check the snapping by itself.
 */
using System.Numerics;
using Tovik.Runtime.Device;
using static Tovik.Tests.Game.Levels.Level;

namespace Tovik.Tests.Game.Levels;

public sealed class CarouselTests
{
    [Fact]
    public void Each_chapter_opens_on_its_highest_stage_and_has_START_only_when_it_is_reached()
    {
        using var game = GameWorld.Menu(5);
        Shows("2. Old Graveyard", 5, true);
        game.Swipe(new(0, 100), -250);
        // A chapter that is not reached opens on its first stage, 7, and offers no START.
        Shows("3. Scorching Sands", 7, false);
        Assert.Contains("Locked", game.Words);
        game.Tap("previousGo");
        Shows("2. Old Graveyard", 5, true);
        // A drag that begins on a chest turns the page and opens nothing.
        game.Swipe(Stop(4).chest.Node.Area!.Place, 250);
        Shows("1. Sunny Meadow", 3, true);
        Assert.False(UI.IsHaveDlgOrTip());
        // Ten taps lead from the first page through the other nine chapters to the closing page,
        // where the selection remains 28, the first stage of chapter 10.
        for (var i = 0; i < 10; i++)
            game.Tap("nextGo");
        Shows("Coming soon", 28, false);

        // Waits for the page to come to rest before comparing, since title and selection follow
        // the turn.
        void Shows(string title, int stage, bool hasStart)
        {
            game.Live(0.4f);
            Assert.Equal((title, stage, hasStart), (Page.chapterNumText.text, Account.selectChapterId, game.Sees("start")));
        }
    }

    [Fact]
    public void A_chapter_that_opens_on_another_device_stands_open_at_once()
    {
        using var game = GameWorld.Menu(5);
        game.Tap("nextGo");
        game.Live(0.4f);
        Assert.Contains("Locked", game.Words);
        // The account advances on the server while the locked chapter is on view; selection, START
        // and lock must follow without a tap.
        Samples.SampleAccount.Reach(8);
        game.Live(0.4f);
        Assert.Equal((8, true, false), (Account.selectChapterId, game.Sees("start"), Stop(7).Node.Up<UIChapterItem>()!.lockedGo.On));
    }

    [Fact]
    public void Arrows_lead_past_the_islands_to_the_buttons_beside_them()
    {
        using var game = GameWorld.Menu(8);
        // A first command brings up the keyboard highlight, so that the stick moves it.
        game.World.Input.Command = Command.Next;
        game.Live(0.1f);
        var first = Stop(7).unitText.Node.Up<Button>()!.Node;
        game.World.Keys.LeadTo(first);
        game.Live(0.5f);
        Assert.Equal(first, game.World.Keys.Highlighted);
        game.World.Input.Stick = new(-1, 0);
        game.Live(GameWorld.Frame);
        // One frame of the stick is a single step; it is let go so that the highlight does not
        // wander on.
        game.World.Input.Stick = default;
        game.Live(0.5f);
        // The step to the left leaves the islands without selecting another stage.
        Assert.Equal((8, false), (Account.selectChapterId, game.World.Keys.Highlighted?.Up<UIChapterItem>() != null));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(14)]
    public void The_game_opens_with_his_island_in_the_middle(int stage)
    {
        using var game = GameWorld.Open(stage);
        var island = Stop(stage).Node.Up<UIChapterItem>()!.island;
        Assert.True(island.Running);
        // In the middle between the buttons, of which one side may have more.
        Assert.InRange(island.Node.Area!.Middle.X, -60, 60);
    }

    /// <summary>
    /// Four pages rest at 0, 1/3, 2/3 and 1. Released at 0.45 the view stands at 1.35 pages and
    /// goes to 1; 0.5 is exactly 1.5 and still goes to 1, while 0.51 goes to 2. Released at 0.2 the
    /// distance alone would give page 1, but a sensitivity of 4 carries it to 3.
    /// </summary>
    [Theory]
    [InlineData(0.45f, 0, 1)]
    [InlineData(0.5f, 0, 1)]
    [InlineData(0.51f, 0, 2)]
    [InlineData(0.1f, 0, 0)]
    [InlineData(0.2f, 4, 3)]
    public void A_drag_eases_to_the_nearest_of_four_pages(float releasedAt, float sensitivity, int page)
    {
        using var game = GameWorld.Menu();
        var pager = Page.uiChapterScroll;
        var view = pager.Get<ScrollView>()!;
        // The page's own logic is switched off, so that it does not interfere with the shortened
        // pager.
        Page.Enabled = false;
        foreach (var more in view.content!.Children.Skip(4).ToList())
            more.Destroy();
        game.Live(0.1f);
        // The pager has to measure its pages again after the others were destroyed.
        pager.Arrange();
        pager.sensitivity = sensitivity;
        List<int> told = [];
        pager.OnPageChanged += told.Add;
        // Four pages are numbered 0 to 3, so 4 does not exist: the call must neither move the view
        // nor tell the listener.
        pager.PageTo(4);

        game.Swipe(new(520, 100), -releasedAt * view.Range);
        // Right after the release the view is still on its way, which shows that it eases and does
        // not jump.
        Assert.NotEqual(page / 3f, view.Value);
        game.Live(0.25f);
        Assert.Equal(page / 3f, view.Value, 0.0001f);
        // A page is told once on a change, and falling back to page 0 is none.
        Assert.Equal(page == 0 ? [] : [page], told);
    }

    [Fact]
    public void A_turn_of_the_wheel_is_one_page()
    {
        using var game = GameWorld.Menu(5);
        game.World.Input.Move(new(0, 100));
        game.World.Input.Wheel = -1;
        game.Live(1);
        // Chapter 3 is the third of eleven pages: 2 / 10 = 0.2.
        Assert.Equal((7, 0.2f), (Account.selectChapterId, MathF.Round(Page.uiChapterScroll.Get<ScrollView>()!.Value, 4)));
    }

    [Fact]
    public void A_locked_stage_is_not_chosen_and_one_that_is_gone_becomes_the_highest()
    {
        using var game = GameWorld.Menu(5);
        game.Tap(Stop(6).unitText.Node);
        Assert.Equal(5, Account.selectChapterId);
        // Stage 6 needs stage 5, which is the second of chapter 2 and so is called 2-2.
        Assert.Contains("Pass stage 2-2 to open this", game.Words);
        // There is no stage 77; opening the menu again must fall back to the highest open one.
        Account.SelectChapter(77);
        Samples.SampleMenu.Open();
        Assert.Equal(5, Account.selectChapterId);
    }

    [Fact]
    public void Every_island_has_its_stages_boss_and_only_the_one_in_the_middle_moves()
    {
        using var game = GameWorld.Menu(30);
        var islands = Page.Node.FindAll<Island>();
        foreach (var stage in ConfigAssetsMgr.Instance._stageConfig.Rows)
        {
            Page.uiChapterScroll.PageTo(stage.chapterId - 1);
            // At stage 30 every stop can be chosen, so each tap really changes the stage whose
            // boss is checked.
            game.Tap(Stop(stage.stageId).unitText.Node);
            var island = islands[stage.chapterId - 1];
            Assert.StartsWith("figures/Boss_", island.boss.image.picture!.Name);
            Assert.All(island.figureList, figure => Assert.True(figure.Running));
        }
        var before = islands.ConvertAll(Place);
        game.Live(0.5f);
        // The loop ended on the last chapter, so index 9 is in the middle and the other islands
        // must stand still.
        Assert.Equal([9], Enumerable.Range(0, islands.Count).Where(i => before[i] != Place(islands[i])));

        static Vector2 Place(Island island) => island.figureList[0].body.Area!.Offset;
    }

    [Fact]
    public void A_new_language_changes_the_page_at_once()
    {
        using var game = GameWorld.Menu(5);
        LanguageMgr.Instance.Pick(Enums.LanguageType.Japanese);
        // Compared without letting time run: the title must change within the call itself.
        Assert.Equal("2." + LanguageMgr.GetMessageByTextId(3400002), Page.chapterNumText.text);
    }
}
