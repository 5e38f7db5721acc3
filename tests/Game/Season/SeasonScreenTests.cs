/*
 * Takes a player through the season arena: starting runs, ending them, mopping up, tasks, shop and
 * ranking, and compares the game's books with the server's. Open prepares the account and shows
 * the arena, Begin and End carry a run from the start button to its result. Where an Audit is
 * used, it is made before the first booking and closed after the last. Several tests lose or delay
 * an answer on purpose, to see that a start or a result is still booked once.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests.Game.Season;

public sealed class SeasonScreenTests
{
    private const int Stage = 26;

    private static SeasonDataMgr Data => SeasonDataMgr.Instance;

    /// <summary>
    /// The number the game shows and the number the server has stored. A booking is right only when
    /// both have moved alike.
    /// </summary>
    private static (int Here, int Stored) Held(int id) => (ProbabilityDropMgr.Held(id), SampleAccount.Look(turn => turn.Ledger.Held(id)));

    private static Tovik.Server.Season Stored => SampleAccount.Look(turn => turn.Of<Tovik.Server.Season>());

    private static GameWorld Open(Action<Turn>? has = null)
    {
        var game = GameWorld.Menu(Stage, has: turn =>
        {
            // Runs before the test's own changes, so that those have the last word.
            Audit.Prepare(turn);
            has?.Invoke(turn);
        });
        // Ties the game's clock to the server's, so a test that moves the server's time moves
        // both.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        UIMgr.Instance.ShowDlg(UIDlgId.SeasonMode);
        game.Live(0.5f);
        return game;
    }

    private static void Begin(GameWorld game)
    {
        game.Tap("start");
        // Waits for the gate to close first. Waiting only for it to be free would succeed at once,
        // before the start has got under way.
        game.Until(() => RunGate.Instance!.IsBusy);
        game.Until(() => !RunGate.Instance!.IsBusy);
    }

    /// <summary>
    /// Ends a run as lost after the given time and damage without playing it, and returns once the
    /// result can be left.
    /// </summary>
    private static void End(GameWorld game, int seconds, int damage)
    {
        // Damage and time have to be in place before ResultClick, which makes the result out of
        // them.
        GameInsideData.Instance.DamageStatistics(0, damage);
        EnemySpawnerMgr.Instance.timer = seconds;
        EnemySpawnerMgr.Instance.ResultClick(false);
        game.Until(() => game.Sees("return"));
    }

    [Fact]
    public void A_run_pays_its_boxes_once_though_its_answer_is_lost_and_leads_back_to_the_arena()
    {
        using var game = Open();
        // Made before the run, so that its whole pay falls between this and Close.
        var audit = new Audit(game);
        Begin(game);
        Assert.Equal(Enums.StageType.SeasonRank, GameInsideData.Instance.GetCurStageType);
        game.Live(1);
        var line = new FlakyLine { Loses = Op.SeasonResult };

        End(game, 190, 50_000);
        game.Expect(FlakyLine.Down, "结算上报不成功");
        line.Loses = null;
        // The pay is already stored although the answer was lost. Which of the three items the
        // boxes held is left open, so their sum is checked.
        Assert.NotEqual(0, Held(SeasonPrice.Coin).Stored + Held(2).Stored + Held(12).Stored);
        game.Tap("return");
        game.Live(2);
        // By now the result may have been reported again. Three boxes for 190 seconds and one play
        // show that it was not booked a second time.
        Assert.Equal((3, 1), (Stored.won.Count, Stored.plays));
        game.Through("return");

        Assert.True(UIMgr.Instance.IsShowByDlg(UIDlgId.SeasonMode));
        Assert.Equal(Stored.best, Data.GetSeasonTaskRecord(SeasonTaskInfo.Daily, SeasonTaskInfo.Damage).value);
        Assert.Equal((1, 190), (Data.snRecord.gameTimes, Data.snRecord.maxSeconds));
        audit.Close();
    }

    /// <summary>
    /// Five runs are entered as played, so this start is the sixth. With three tickets nothing
    /// moves, and with four the count goes from 5 to 6 and the tickets to 0.
    /// </summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void The_sixth_run_of_a_day_needs_four_tickets(int tickets, bool begins)
    {
        using var game = Open(turn =>
        {
            turn.Of<Tovik.Server.Season>().plays = 5;
            turn.Ledger.Grant(SeasonPrice.Ticket, tickets);
        });
        if (begins)
            Begin(game);
        else
            game.Tap("start");
        game.Live(0.5f);
        Assert.Equal((begins ? 6 : 5, begins ? 0 : 3), (Stored.plays, Held(SeasonPrice.Ticket).Stored));
        Assert.Equal(Held(SeasonPrice.Ticket).Stored, Held(SeasonPrice.Ticket).Here);
    }

    /// <summary>He comes back after a minute and a half, with no ticket left.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void A_start_whose_answer_is_lost_or_late_is_paid_once_and_begun_at_the_next_press(bool isLost, bool playsBetween)
    {
        using var game = Open(turn =>
        {
            turn.Of<Tovik.Server.Season>().plays = 5;
            turn.Ledger.Grant(SeasonPrice.Ticket, 4);
        });
        // Either the answer is dropped or it is held until Release. In the second case the game
        // must not wait for it, or the arena could not be closed in the meantime.
        var line = new FlakyLine { Loses = isLost ? Op.SeasonStartGame : null, Holds = isLost ? null : Op.SeasonStartGame };
        game.WaitsForAnswers = isLost;
        game.Tap("start");
        game.Until(() => line.Heard(Op.SeasonStartGame).Count == 1);
        if (!isLost)
            UIMgr.Instance.HideDlg(UIDlgId.SeasonMode);
        line.Loses = null;
        line.Release();
        game.WaitsForAnswers = true;
        Outage.Settle(game);
        // Moves the time on after the first start has been settled, so the next press comes
        // clearly later.
        game.Server.Clock.Move(TimeSpan.FromSeconds(90));
        if (playsBetween)
        {
            // A normal run in between uses up the claim to the paid start. The last press then
            // begins nothing, and the tickets remain spent.
            RunGate.Instance!.EnterAtOnce(new PaidStart(1, Enums.StageType.Normal).Begin);
            game.Live(2);
            RunGate.Instance.Leave(null);
            game.Live(2);
        }
        UIMgr.Instance.ShowDlg(UIDlgId.SeasonMode);
        game.Live(0.5f);

        game.Tap("start");
        game.Live(2);

        Assert.Equal((!playsBetween, 6, 0, 0), (GameManager.Instance.IsPlaying, Stored.plays, Held(SeasonPrice.Ticket).Stored, Held(SeasonPrice.Ticket).Here));
        // One request over the whole test: the second press takes up the start that is already
        // paid, or begins nothing, but does not ask to pay again.
        Assert.Single(line.Heard(Op.SeasonStartGame));
    }

    [Fact]
    public void Mop_up_tasks_and_goods_are_booked_as_the_server_does()
    {
        using var game = Open(turn =>
        {
            var season = turn.Of<Tovik.Server.Season>();
            (season.isPassed, season.best) = (true, 60_000);
            turn.Ledger.Grant(SeasonPrice.MopUpTicket, 1);
            turn.Ledger.Grant(SeasonPrice.Coin, 100);
        });
        var audit = new Audit(game);
        game.Tap("mopUp");
        game.Tap("start");
        game.Live(2);
        // Taps a bare point of the screen, not a button, and the mop-up panel has to be gone after
        // it.
        game.Tap(new System.Numerics.Vector2(0, -700));
        Assert.False(game.Sees("mopupPanel"));

        // Compares the game's own count for each mission with the server's, since both sides add
        // up the mop-up for themselves.
        Assert.All([SeasonTaskInfo.Damage, SeasonTaskInfo.Plays, SeasonTaskInfo.Days], mission =>
            Assert.Equal(Stored.whole.DoneOf(mission), Data.GetSeasonTaskRecord(SeasonTaskInfo.WholeSeason, mission).value));

        game.Tap("seasonTasks");
        game.Live(0.3f);
        game.Tap("claim");
        game.Dismiss(UITipId.Award);
        game.Tap("closeTasks");
        game.Tap("seasonShop");
        game.Live(0.3f);
        game.Tap("exchange");
        game.Live(0.3f);
        game.Tap("good");
        game.Dismiss(UITipId.Award);

        // One task claimed today, and the first good bought once.
        Assert.Equal((1, 1), (Stored.today.claimed.Count, Stored.bought[1]));
        audit.Close();
    }

    [Fact]
    public void What_a_mop_up_has_brought_is_shown_also_when_he_has_left_the_arena()
    {
        using var game = Open(turn =>
        {
            turn.Of<Tovik.Server.Season>().isPassed = true;
            turn.Ledger.Grant(SeasonPrice.MopUpTicket, 1);
        });
        var line = new FlakyLine();
        game.Tap("mopUp");
        // Held from here on, so the arena can be closed while the request is under way.
        line.HoldAll(game);
        game.Tap("start");
        game.Until(() => line.Heard(Op.SeasonStartGame).Count == 1);
        UIMgr.Instance.HideDlg(UIDlgId.SeasonMode);
        game.Live(0.5f);
        line.Release();
        // This is the check itself: the award has to come up outside the arena to be dismissed.
        game.Dismiss(UITipId.Award);
    }

    [Fact]
    public void The_list_opens_where_the_player_stands()
    {
        using var game = Open(turn =>
        {
            var season = turn.Of<Tovik.Server.Season>();
            season.best = 1000;
            // The ranking has a store of its own, so the record in the season is not enough and
            // the score is entered there too.
            turn.Score(SeasonList.NameOf(season.week, season.league), season.best);
        });
        game.Tap("seasonList");
        game.Live(0.5f);
        // Children without a rank item give null, and rows that are switched off may hold old
        // data. The pattern leaves out both.
        var row = UIMgr.Instance.Node.Find<UISeasonRankPanel>()!.groupTrans.Children.Select(child => child.Get<UISeasonRankItem>()).Single(item => item is { IsOwn: true, Node.On: true })!;
        // Thirty places with ids below PlayersFrom stand before him, which makes him 31st. Only
        // the first six letters of the name are compared.
        Assert.Equal(("31", "Player"), (row.rankText.ToString(), row.nameText.ToString()[..6]));
        Assert.Contains(game.Words, word => word == "31");
        Assert.Equal(30, Data.Ranks.Count(place => place.playerId < SeasonPlace.PlayersFrom));
    }

    [Fact]
    public void A_result_that_the_program_took_with_it_is_paid_at_the_next_start()
    {
        using var server = TestServer.Open(developer: true);
        // Shared by both boots, as it carries the report that was kept from one to the other.
        var storage = new Storage();
        using (var game = GameWorld.Boot(server, storage))
        {
            Launch.Instance.Stage = 1;
            game.Until(() => game.World.Scene.Name == "Game" && GameManager.Instance.IsPlaying);
            // Until the server has heard of that run.
            game.Live(0.5f);
            server.Edit(SampleAccount.Name, turn =>
            {
                turn.Of<Stages>().Reach(turn, Stage);
                turn.Of<Tovik.Server.Season>().Start(turn, 0);
            });
            // Turns the running stage into a season run on the spot, matching the start entered on
            // the server just before.
            GameInsideData.Instance.ClearScene();
            GameInsideData.Instance.InitData(1, Enums.StageType.SeasonRank);
            game.Live(0.3f);
            // Stopped before the run ends, so the result cannot be delivered and has to be kept.
            server.Stop();
            EnemySpawnerMgr.Instance.timer = 480;
            GameManager.Instance.GameOver();
            UIMgr.Instance.ShowTip(UITipId.SeasonResult);
            Assert.True(KeptReport.Exists);
            game.Errors.Clear();
        }
        server.Start();
        using var next = GameWorld.Boot(server, storage);
        next.Until(() => next.World.Scene.Name == "Game");
        next.Live(0.5f);
        // The six boxes for 480 seconds are now booked, and the kept report is gone, so it cannot
        // be sent at a further start.
        Assert.Equal((6, false), (server.Look(SampleAccount.Name, turn => turn.Of<Tovik.Server.Season>().won.Count), KeptReport.Exists));
        next.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award));
    }
}
