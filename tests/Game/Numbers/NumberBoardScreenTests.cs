/*
 * Plays the four-by-four merging number board through its real dialog, with a sample server behind
 * it. Open builds the world, sets the energy on the server, lays the tiles into the save and then
 * shows the dialog. A test swipes, steers or taps, lets some time run through Live so that slides
 * and requests can finish, and then compares three views: Saved for the save, Data for the client
 * and Stored for the server. The dialog takes its tiles from the save when it is switched on, so a
 * Lay on an open board must be followed by switching Board.Node off and on.
 */
using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Numbers;

public sealed class NumberBoardScreenTests
{
    private static MiniGames2048Dlg Board => UIMgr.Instance.Node.Find<MiniGames2048Dlg>()!;

    private static MiniGames2048DataMgr Data => MiniGames2048DataMgr.Instance;

    /// <summary>The board in the save, row by row; 0 is an empty cell.</summary>
    private static string Saved
    {
        // Cells are named by row and column, so a level 3 in the second column of the top row is
        // stored as "0-1" with 3 and read here as "0 3 0 0/...". A cell without an entry gives 0.
        get
        {
            var save = AppData.Instance;
            // The save keeps two lists that belong together by index. Zip would silently cut the
            // longer one, so a cell named twice or a missing level has to be caught before it.
            Assert.Equal(save.miniGames2048_PointStrList.Distinct().Count(), save.miniGames2048_NumList.Count);
            var tiles = save.miniGames2048_PointStrList.Zip(save.miniGames2048_NumList).ToDictionary();
            return string.Join('/', Enumerable.Range(0, 4).Select(r => string.Join(' ', Enumerable.Range(0, 4).Select(c => tiles.GetValueOrDefault($"{r}-{c}")))));
        }
    }

    /// <summary>
    /// Without rows the board stays as the game itself has filled it. The energy's period is put 30
    /// minutes into the past, which is why the countdown starts at 30:00 in the clock test.
    /// </summary>
    private static GameWorld Open(string rows = "", int energy = 100)
    {
        var game = GameWorld.Menu(12, has: turn => (turn.Of<NumberBoard>().strength, turn.Of<NumberBoard>().since) = (energy, turn.Now.AddMinutes(-30)));
        // Ties the client's clock to the server's, so that one Clock.Move shifts both and midnight
        // or a refill reaches the two sides together.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        BoardDay.TheNextDay();
        // The tiles must be in the save before ShowDlg, because the dialog builds its board from
        // there.
        if (rows != "")
            Lay(rows);
        UIMgr.Instance.ShowDlg(UIDlgId.MiniGames2048Dlg);
        game.Live(0.5f);
        return game;
    }

    /// <summary>
    /// Writes the same notation that Saved reads: rows split by a slash, levels by one blank. Zeros
    /// get no entry, so "0 3 0 0/0 0 0 0" becomes the names ["0-1"] and the levels [3]. Both lists
    /// are replaced together to keep their indexes in step.
    /// </summary>
    private static void Lay(string rows)
    {
        var tiles = rows.Split('/').SelectMany((row, r) => row.Split(' ').Select((level, c) => (Name: $"{r}-{c}", Level: int.Parse(level)))).Where(tile => tile.Level > 0).ToList();
        (AppData.Instance.miniGames2048_PointStrList, AppData.Instance.miniGames2048_NumList) = (tiles.ConvertAll(tile => tile.Name), tiles.ConvertAll(tile => tile.Level));
    }

    /// <summary>
    /// Reads the server's own record, so a test can tell what the server has booked from what the
    /// client merely shows.
    /// </summary>
    private static NumberBoard Stored => SampleAccount.Look(turn => turn.Of<NumberBoard>());

    [Fact]
    public void Two_pairs_merge_and_the_server_hears_of_one_move()
    {
        // Four 2s make two 3s, and the report carries both in one message. The score sent along is
        // the 41 from before the move; the 4 points are added afterwards to give 45.
        using var game = Open("2 2 2 2/0 0 0 0/0 0 0 0/0 0 0 0");
        var line = new FlakyLine();
        AppData.Instance.onTheSpotScore_2048 = 41;

        Board.CubeSlide(TouchDirection.Left);
        game.Live(0.5f);

        // Just the first two cells are certain, since the new tile may land anywhere else. It also
        // explains the count of 3: two merged tiles and one new.
        Assert.StartsWith("3 3 ", Saved);
        Assert.Equal(3, AppData.Instance.miniGames2048_NumList.Count);
        Assert.Equal(["""{"level":[3,3],"nowScore":4,"score":41}"""], line.Heard(Op.Synthesis2048));
        Assert.Equal((45, 99, 99), (AppData.Instance.onTheSpotScore_2048, Data.Strength, Stored.strength));
        Assert.Contains("99/150", game.Words);
    }

    [Fact]
    public void The_points_of_each_merge_rise_over_the_tile_above_it()
    {
        // Swiped to the right, these rows merge into cells 3, 6, 7, 11 and 15, counted row by row
        // from 0. The 1 of the third row slides to cell 10 without merging.
        using var game = Open("5 5 0 0/2 2 2 2/1 8 8 0/3 0 3 0");

        Board.CubeSlide(TouchDirection.Right);
        game.Live(0.2f);

        var tiles = Board.Node.FindAll<CubeItem>().Where(tile => tile.Node.On).ToDictionary(tile => tile.Cell, tile => tile.Node.Index);
        // A later place among the siblings is drawn on top. A merged tile must therefore come
        // after the one in the row above it, or its rising points would vanish behind that tile.
        Assert.All([(7, 3), (11, 7), (15, 11)], pair => Assert.True(tiles[pair.Item1] > tiles[pair.Item2]));
        // What is left are the tiles that did not merge, such as the 1 in cell 10 and the new one.
        // They must lie below the lowest of the merged tiles.
        Assert.All(tiles.Keys.Except([3, 6, 7, 11, 15]), still => Assert.True(tiles[still] < tiles[3]));
    }

    [Fact]
    public void Each_line_closes_up_toward_the_edge_and_no_tile_grows_twice()
    {
        using var game = Open();
        // The cases cover the rules of a merge: "1 1 2 0" gives "2 2 0 0" because a fresh 2 does
        // not merge again in the same move, "0 1 1 1" gives "2 1 0 0" because the pair nearest the
        // edge goes first, and two 10s stay apart because 10 is the highest level.
        foreach (var (before, after) in new[]
        {
            ("1 1 2 0", "2 2 0 0"), ("3 3 10 5", "4 10 5 0"), ("10 10 4 4", "10 10 5 0"), ("0 0 10 10", "10 10 0 0"), ("0 1 1 1", "2 1 0 0"), ("9 0 0 9", "10 0 0 0"), ("4 0 5 5", "4 6 0 0"),
        })
        {
            // The other rows are full of tiles that can't move, so the new one comes into this row.
            foreach (var (direction, isReversed) in new[] { (TouchDirection.Left, false), (TouchDirection.Right, true) })
            {
                // A swipe to the right must be the mirror image of one to the left, so the same
                // case serves twice: "1 1 2 0" becomes "0 2 1 1" and has to end as "0 0 2 2".
                var (row, expected) = isReversed ? (Turned(before), Turned(after)) : (before, after);
                Lay($"{row}/7 8 7 8/6 7 6 7/7 8 7 8");
                // Switching the node off and on makes the open dialog take up the tiles just laid;
                // otherwise it would go on with those of the round before.
                Board.Node.On = false;
                Board.Node.On = true;
                Board.CubeSlide(direction);
                game.Live(0.2f);
                var cells = Saved.Split('/')[0].Split(' ');
                // A cell expected to be empty may hold a 1 or a 2, because the new tile appears in
                // this row at a random place.
                Assert.All(expected.Split(' ').Zip(cells), pair => Assert.True(pair.First == pair.Second || pair.First == "0" && pair.Second is "1" or "2", $"{row} became {Saved}"));
            }
        }

        static string Turned(string row) => string.Join(' ', row.Split(' ').Reverse());
    }

    [Fact]
    public void None_of_ten_fast_swipes_is_lost()
    {
        using var game = Open();
        var line = new FlakyLine();
        TouchDirection[] ways = [TouchDirection.Left, TouchDirection.Up, TouchDirection.Right, TouchDirection.Down];

        for (var swipe = 0; swipe < 10; swipe++)
        {
            // The swipes come 0.06 seconds apart, so a new one arrives while the last may still be
            // sliding.
            Board.CubeSlide(ways[swipe % 4]);
            game.Live(0.06f);
        }
        game.Live(1);

        var reports = line.Heard(Op.Synthesis2048);
        // A swipe that shifts nothing is not reported and costs no energy, hence a range and not
        // exactly ten. The energy check below counts with the reports for the same reason.
        Assert.InRange(reports.Count, 7, 10);
        // The points in the reports, the client's score and the server's day score must agree, or
        // a move was lost or counted twice on the way.
        Assert.Equal(AppData.Instance.onTheSpotScore_2048, reports.Sum(report => Wire.Read<Synthesis2048Data>(report).nowScore));
        Assert.Equal(Stored.dayScore, AppData.Instance.onTheSpotScore_2048);
        Assert.Equal(100 - reports.Count, Data.Strength);
        Assert.NotEmpty(Saved);
    }

    [Fact]
    public void Keys_and_drags_make_one_move_each()
    {
        using var game = Open("1 0 0 0/0 0 0 0/0 0 0 0/0 0 0 0");
        var line = new FlakyLine();

        // The stick is held for 0.8 seconds to show that holding it does not repeat the move. It
        // has to return to the middle before the next input.
        game.World.Input.Stick = new(1, 0);
        game.Live(0.8f);
        game.World.Input.Stick = default;
        game.Live(0.2f);
        Assert.Single(line.Heard(Op.Synthesis2048));

        Lay("1 0 0 0/0 0 0 0/0 0 0 0/0 0 0 0");
        Board.Node.On = false;
        Board.Node.On = true;
        game.Live(0.1f);
        // A slip to the side, then a long way down: slower than any frame's threshold.
        Drag(game, new(0, -130), [.. Enumerable.Range(1, 30).Select(step => new Vector2(Math.Min(step, 12), -130 - step * 8))]);
        Assert.Equal(2, line.Heard(Op.Synthesis2048).Count);
        Assert.StartsWith("0 0 0 0", Saved.Replace('2', '0').Replace("1 0 0 0/0 0 0 0/0 0 0 0/1", "0 0 0 0/"));
    }

    /// <summary>
    /// Plays one point per frame, since the game reads its input once in a tick: press, moves and
    /// release each need their own. The time at the end lets the slide and its report finish.
    /// </summary>
    private static void Drag(GameWorld game, Vector2 from, Vector2[] way)
    {
        game.World.Input.Press(from);
        game.World.Tick(GameWorld.Frame);
        foreach (var point in way)
        {
            game.World.Input.Move(point);
            game.World.Tick(GameWorld.Frame);
        }
        game.World.Input.Release();
        game.World.Tick(GameWorld.Frame);
        game.Live(0.3f);
    }

    [Fact]
    public void The_clock_of_the_energy_runs_on_while_the_game_stands_still()
    {
        using var game = Open(energy: 37);
        Assert.Contains("37/150", game.Words);
        Assert.Contains("30:00", game.Words);

        // Stops the game's time but not the clock, so the countdown has to follow the clock to get
        // from 30:00 to 20:00.
        GameManager.Instance.SetTimeScale_Force(0);
        game.Server.Clock.Move(TimeSpan.FromMinutes(10));
        game.Live(0.2f);
        Assert.Contains("20:00", game.Words);
        // Together with the 10 minutes before, 31 have passed and the remaining 30 are over. A
        // full period gives 60 energy, so 37 becomes 97.
        game.Server.Clock.Move(TimeSpan.FromMinutes(21));
        game.Live(0.5f);
        Assert.Contains("97/150", game.Words);
    }

    [Fact]
    public void A_cut_line_stops_the_points_but_not_the_board_and_what_was_moved_counts_later()
    {
        using var game = Open("2 2 0 0/0 0 0 0/0 0 0 0/0 0 0 0");
        var line = new FlakyLine { IsCut = true };

        Board.CubeSlide(TouchDirection.Left);
        game.Live(0.3f);
        Board.CubeSlide(TouchDirection.Right);
        game.Live(0.3f);

        // Both swipes have moved the tiles and taken their energy at once, but points wait for the
        // server's answer. After the line is back and things have settled, the energy stands at
        // 99.
        Assert.Equal((0, 98), (AppData.Instance.onTheSpotScore_2048, Data.Strength));
        Assert.Contains("3", Saved);
        // Two reports fail, yet the player is told once.
        Assert.Single(game.Words, word => word.StartsWith("No connection", StringComparison.Ordinal));
        line.IsCut = false;
        Outage.Settle(game);
        Assert.Equal((0, 99), (AppData.Instance.onTheSpotScore_2048, Data.Strength));
    }

    [Fact]
    public void Two_tiles_alike_are_not_swapped()
    {
        using var game = Open("3 0 0 0/0 3 0 0/0 0 0 0/0 0 0 6");
        SampleAccount.Give((38, 1));
        game.Live(0.1f);
        game.Tap("tool38");
        game.Live(0.2f);
        // The list is fixed before the first tap, so the entries keep meaning the same tiles while
        // their levels change: two 3s, then the 6.
        var tiles = Board.cubeParent.FindAll<CubeItem>().Where(tile => tile.Node.On).OrderBy(tile => tile.num).ToList();
        // The first tap chooses a 3. The second, on a tile of the same level, spends nothing and
        // moves the choice there, so the third swaps the second 3 with the 6 and uses up the tool.
        foreach (var (tile, held) in tiles.Zip([1, 1, 0]))
        {
            game.Tap(tile.Node);
            game.Live(0.3f);
            Assert.Equal(held, ProbabilityDropMgr.Held(38));
        }
        Assert.Equal((3, 6, 3), (tiles[0].num, tiles[1].num, tiles[2].num));
    }

    [Fact]
    public void Tools_change_the_board_once_the_server_has_agreed()
    {
        using var game = Open("3 0 0 0/0 0 7 0/0 0 0 0/0 0 0 6");
        SampleAccount.Give((37, 1), (38, 1), (39, 1));
        game.Live(0.1f);

        game.Tap("tool38");
        game.Live(0.2f);
        Tap(3);
        // Tapping the chosen tile again must not use up the tool.
        Tap(3);
        Assert.Equal(1, Stored.bought.Count + SampleAccount.Look(turn => turn.Ledger.Held(38)));
        Tap(3);
        Tap(7);
        Assert.Equal("7 0 0 0/0 0 3 0/0 0 0 0/0 0 0 6", Saved);

        game.Tap("tool39");
        game.Live(0.2f);
        // This tool raises a tile by one level but refuses the 6, and the refusal leaves it ready
        // for the next tap on the 3.
        Tap(6);
        Assert.Equal("7 0 0 0/0 0 3 0/0 0 0 0/0 0 0 6", Saved);
        Tap(3);
        Assert.Equal("7 0 0 0/0 0 4 0/0 0 0 0/0 0 0 6", Saved);

        game.Tap("tool37");
        game.Live(0.2f);
        Tap(6);
        Assert.Equal("7 0 0 0/0 0 4 0/0 0 0 0/0 0 0 0", Saved);
        Assert.Equal([0, 0, 0], new[] { 37, 38, 39 }.Select(ProbabilityDropMgr.Held));

        // Without a tool the shop opens.
        game.Tap("tool37");
        game.Live(0.3f);
        Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.MiniGames2048ShopDlg));

        void Tap(int level)
        {
            // Tiles that are switched off may still carry a level, so they are left out. A level
            // that is not on the board makes the test fail here.
            game.Tap(Board.cubeParent.FindAll<CubeItem>().Find(tile => tile.Node.On && tile.num == level)!.Node);
            game.Live(0.3f);
        }
    }

    [Fact]
    public void A_tool_whose_answer_is_lost_does_its_work_when_it_is_gone()
    {
        using var game = Open("3 0 0 0/0 0 7 0/0 0 0 0/0 0 0 0");
        SampleAccount.Give((37, 1));
        game.Live(0.1f);
        foreach (var isLost in (bool[])[false, true])
        {
            game.Tap("tool37");
            game.Live(0.2f);
            // In the first round the request never reaches the server, so tool and tile both stay.
            // In the second the server has done its work and just the answer is lost, so after
            // settling the tool is spent and the 7 must be gone.
            var line = new FlakyLine { Blocks = isLost ? null : Op.UseSkill2048, Loses = isLost ? Op.UseSkill2048 : null };
            game.Tap(Board.cubeParent.FindAll<CubeItem>().Find(tile => tile.Node.On && tile.num == 7)!.Node);
            game.Live(0.2f);
            (line.Blocks, line.Loses) = (null, null);
            Outage.Settle(game);
            Assert.Equal((isLost ? 0 : 1, !isLost), (ProbabilityDropMgr.Held(37), Saved.Contains('7')));
            // Ends the choosing, so that the next round starts with a fresh tap on the tool.
            Board.Btn_OnCancelSelectClick();
        }
    }

    [Fact]
    public void Midnight_clears_the_open_board()
    {
        using var game = Open("3 0 0 0/0 0 7 0/0 0 0 0/0 0 0 0");
        AppData.Instance.onTheSpotScore_2048 = 41;
        game.Server.Clock.Move(TimeSpan.FromDays(1));
        game.Live(1);

        // A fresh board has three tiles, two 1s and a 2. The tiles on the screen are compared as
        // well, because clearing the save alone would leave the old ones standing there.
        Assert.Equal([1, 1, 2], AppData.Instance.miniGames2048_NumList.Order());
        Assert.Equal([1, 1, 2], Board.cubeParent.FindAll<CubeItem>().Where(tile => tile.Node.On).Select(tile => tile.num).Order());
        Assert.Equal(0, AppData.Instance.onTheSpotScore_2048);
    }

    [Fact]
    public void While_a_tool_is_chosen_the_keys_go_from_tile_to_tile()
    {
        using var game = Open("3 4 0 0/5 6 7 0/0 0 0 0/0 0 0 0");
        SampleAccount.Give((37, 1));
        game.Live(0.1f);
        game.Tap("tool37");
        game.Live(0.2f);

        // The first push merely brings the highlight onto the 3, the second goes right to the 4
        // and the third, with a negative y, down to the 6.
        Assert.Equal([3, 4, 6], new Vector2[] { new(1, 0), new(1, 0), new(0, -1) }.Select(Push));
        game.World.Input.Command = Command.Confirm;
        game.World.Tick(GameWorld.Frame);
        game.World.Input.Command = Command.None;
        game.Live(0.3f);
        Assert.Equal("3 4 0 0/5 0 7 0/0 0 0 0/0 0 0 0", Saved);

        int? Push(Vector2 way)
        {
            game.World.Input.Stick = way;
            game.Live(0.1f);
            game.World.Input.Stick = default;
            game.Live(0.1f);
            return game.World.Keys.Highlighted?.Up<CubeItem>()?.num;
        }
    }

    [Fact]
    public void A_full_board_without_a_pair_is_lost_and_a_new_one_keeps_the_days_score()
    {
        // No two neighbours are alike and no cell is free, so the swipe can't move anything. It
        // costs no energy, and the button for a new board appears.
        using var game = Open("1 2 1 2/3 4 3 4/1 2 1 2/3 4 3 4");
        Board.CubeSlide(TouchDirection.Left);
        game.Live(0.3f);
        game.Tap("newBoard");
        game.Live(0.3f);

        Assert.Equal([1, 1, 2], AppData.Instance.miniGames2048_NumList.Order());
        Assert.Equal(100, Data.Strength);
    }

    [Fact]
    public void The_bar_ends_at_the_chest_that_is_reached()
    {
        using var game = Open();
        var milestones = Board.targets.milestones;
        var bar = milestones.fillImage.Node.Area!;
        foreach (var (place, chest) in milestones.chestList.Index())
        {
            // With n chests, chest number place stands at (place + 1) / n of the bar's width,
            // measured from its left end. The last one gives 1 - 0.5, half a width from the
            // middle, which is the right end.
            var end = bar.Middle.X + bar.Extent.X * ((place + 1f) / milestones.chestList.Count - 0.5f);
            Assert.InRange(chest.Node.Area!.Middle.X, end - 20, end + 20);
        }
    }

    [Fact]
    public void Milestones_and_goals_are_claimed_by_a_tap()
    {
        using var game = Open();
        // Changes the server's record behind the client's back; the time that follows lets the
        // client learn of it before the tap.
        SampleAccount.Change(turn => (turn.Of<NumberBoard>().dayScore, turn.Of<NumberBoard>().maxLevel) = (120, 5));
        game.Live(0.3f);
        var gold = ProbabilityDropMgr.Held(2);

        game.Tap(Board.targets.milestones.chestList[0].Node);
        game.Live(0.3f);
        Assert.Equal(gold + 300, ProbabilityDropMgr.Held(2));

        // It still tells what was in it.
        game.Notice();
        game.Tap(Board.targets.milestones.chestList[0].Node);
        game.Dismiss(UITipId.ShowAward);

        game.Tap("tasks");
        game.Live(0.3f);
        game.Tap("claim");
        game.Dismiss(UITipId.Award);
        // The chest gave 300 and the goal adds 200. The second tap on the chest must not have paid
        // again.
        Assert.Equal(gold + 500, ProbabilityDropMgr.Held(2));
        Assert.Equal([1, 6], Stored.claimed);
    }
}
