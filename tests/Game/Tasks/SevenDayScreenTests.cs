/*
 * Plays the seven-day event from the button in the menu to the claiming of its goals, and compares
 * the game's score with the server's. Open() prepares the account, ties the game's clock to the
 * server's, fetches the event and opens its dialog, in this order, since the button has to be seen
 * before it can be tapped. Progress comes either from counts on the account or from the game's own
 * statistics.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Tests.Game.Tasks;

public sealed class SevenDayScreenTests
{
    private static int Score => SampleAccount.Look(turn => turn.Of<SevenDays>().week!.score);

    private static GameWorld Open(Action<Tovik.Server.Turn>? has = null)
    {
        var game = GameWorld.Menu(3, has: has);
        // Read anew at each call, so moving the server's clock moves the game's as well; the end
        // of the event depends on it.
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.Fetch(Op.SevenDayData);
        game.Until(() => game.Sees("SevenDayButton"));
        game.Tap("SevenDayButton");
        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.SevenDay));
        game.Live(0.3f);
        return game;
    }

    [Fact]
    public void A_goal_is_claimed_by_a_tap_and_the_next_ones_move_up()
    {
        using var game = Open(turn =>
        {
            turn.Count(MainLevel_Start, 5);
            turn.Count(EnemyKill, 5000);
        });
        var diamonds = CurrencyMgr.Instance.GetTokensById(1);

        var points = UIMgr.Instance.Node.Find<SevenDayDlg>()!.totalScore;
        game.Tap("claimGoal");
        game.Live(0.2f);
        // The server has already paid, but the number on screen waits until the award is closed.
        // Only then does it go from 0 to 10.
        Assert.Equal("0", points.numText.ToString());
        game.Dismiss(UITipId.Award);
        Assert.Equal("10", points.numText.ToString());
        Assert.Equal((10, 10, diamonds + 10), (Score, SevenDayDataMgr.Instance.GetCurScore(0), CurrencyMgr.Instance.GetTokensById(1)));
        game.Tap("claimGoal");
        game.Dismiss(UITipId.Award);

        Assert.Equal(20, Score);
        // The two counts gave two goals of 10 points each; with both claimed no button may be
        // left.
        Assert.False(game.Sees("claimGoal"));
    }

    [Fact]
    public void After_a_lost_answer_he_sees_the_truth()
    {
        using var game = Open(turn => turn.Count(MainLevel_Start, 5));
        // The claim reaches the server and is booked there, only the answer is lost. The game has
        // to fetch the state again to arrive at 10.
        _ = new FlakyLine { Loses = Op.GetSevenDayAward };

        game.Tap("claimGoal");
        game.Live(1);
        Assert.False(game.Sees("claimGoal"));
        Assert.Equal((10, 10), (Score, SevenDayDataMgr.Instance.GetCurScore(0)));
        game.Expect(FlakyLine.Down);
    }

    [Fact]
    public void What_is_done_in_the_game_moves_goals_as_the_server_counts_them()
    {
        using var game = Open();
        var data = SevenDayDataMgr.Instance;

        // Levels are not added up: 7, 5 and 9 give 9 and not 21. That is enough for the goal of
        // day 2 but not for that of day 4.
        foreach (var level in new[] { 7, 5, 9 })
            TaskRecordControl.Instance.TaskStatistics(Equipment_LvMax, level);
        TaskRecordControl.Instance.TaskStatistics(EnemyKill, 5000);

        Assert.Equal((9, TaskState.Done, 9, TaskState.Running), (data.GetTaskRecord(2, 11, 0).num, data.GetTaskRecord(2, 11, 0).stateId, data.GetTaskRecord(4, 11, 0).num, data.GetTaskRecord(4, 11, 0).stateId));
        // One count of kills feeds the goals of four days at once, including days still to come.
        Assert.Equal([5000, 5000, 5000, 5000], new[] { 1, 3, 5, 7 }.Select(day => data.GetTaskRecord(day, 12, 0).num));
    }

    [Fact]
    public void The_dialog_closes_when_its_event_is_over_and_its_button_goes()
    {
        using var game = Open();

        game.Server.Clock.Move(TimeSpan.FromDays(8));
        game.Live(1);

        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.SevenDay));
        Assert.Equal(0, SevenDayDataMgr.Instance.GetRemainTime(0));
    }
}
