/*
 * Checks that the game follows the server into a new day. Both tests tie the game's clock to that
 * of the test server, bring the account to a state in which today's gift is taken, move the
 * server's clock by one day and wait until the game offers the gift anew. The first also disturbs
 * the answer with the monthly cards through a FlakyLine.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Menu;

public sealed class MidnightTests
{
    /// <summary>Today's diamonds of a card are claimed, and with the new day there are others.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_list_that_was_lost_or_under_way_at_midnight_tells_of_the_new_day(bool isLost)
    {
        using var game = GameWorld.Menu(14, has: turn =>
        {
            var cards = turn.Of<Cards>();
            cards.GiveOut(turn, turn.Tables._payConfig[MonthInfo.Royal], []);
            cards.owned[MonthInfo.Royal].taken = turn.Today;
        });
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.Fetch(Op.DailyTaskData);
        game.Live(0.2f);
        Assert.True(IsTaken);
        // One case loses the answer for good, the other holds it back until Release, so that
        // yesterday's list arrives after midnight.
        var line = new FlakyLine { Loses = isLost ? Op.MonthCardStatue : null, Holds = isLost ? null : Op.MonthCardStatue };
        game.WaitsForAnswers = isLost;
        if (!isLost)
        {
            Loads.Instance.Fetch(Op.MonthCardStatue);
            game.Live(0.2f);
        }

        game.Server.Clock.Move(TimeSpan.FromDays(1));
        // The request for the sign-in data shows that the game has noticed the new day; only then
        // is the line mended.
        game.Until(() => line.Heard(Op.SignInData).Count > 0);
        line.Loses = null;
        line.Release();
        game.WaitsForAnswers = true;
        // A held answer needs a moment to arrive, a lost one over a minute until the list is
        // right.
        game.Live(isLost ? 65 : 1);

        Assert.False(IsTaken);
        game.Errors.RemoveAll(error => error.Contains(FlakyLine.Down));
    }

    [Fact]
    public void Who_starts_the_game_at_midnight_can_sign_in_for_the_new_day()
    {
        using var server = TestServer.Open(developer: true);
        server.Edit(SampleAccount.Name, turn =>
        {
            turn.Of<Guide>().progress = NoviceGuideDataMgr.OldUser;
            turn.Of<SignIn>().isClaimed = true;
        });
        using var game = GameWorld.Boot(server);
        game.World.Clock.Utc = () => server.Clock.GetUtcNow().UtcDateTime;
        game.Until(() => LoadingDataMgr.Instance.Logins > 0);
        Assert.False(TaskDataMgr.Instance.IsCheckTodaySignable());
        server.Clock.Move(TimeSpan.FromDays(1));
        game.Until(TaskDataMgr.Instance.IsCheckTodaySignable);
    }

    private static bool IsTaken => ShopDataMgr.Instance.GetMonthCardRecord(MonthInfo.Royal).isGetTodayMonthCardAward;
}
