/*
 * Tests the weekly board that ranks players by diamonds spent. Spender prepares a player with a
 * given sum, and Board fetches the board as that player sees it. The tests cover the price of a
 * place, the order among several spenders, the daily box and the letter after the week ends.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class SpendBoardTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();

    public void Dispose() => server.Dispose();

    private static SpendBoardReply Board(Visitor who) => who.Ask<SpendBoardReply>(Op.GetPaidLeaderboardData);

    /// <summary>
    /// Progress comes first, since the board is closed to newcomers. Granting and paying the same
    /// sum in one edit records the spending and leaves the balance as it was.
    /// </summary>
    private Visitor Spender(string name, int diamonds)
    {
        var spender = server.Visit(name);
        spender.Reach(10);
        spender.Edit(turn =>
        {
            turn.Ledger.Grant(Ledger.Diamond, diamonds);
            turn.Ledger.Pay(Ledger.Diamond, diamonds);
        });
        return spender;
    }

    /// <summary>
    /// The price must be exceeded, not just met: 300 diamonds give no place, 301 give place 11. A
    /// player without a place is not listed, so the board stays empty.
    /// </summary>
    [Theory]
    [InlineData(300, 0)]
    [InlineData(301, 11)]
    [InlineData(1001, 4)]
    [InlineData(6001, 1)]
    public void A_place_is_taken_by_who_exceeds_its_price(int spent, int place)
    {
        var board = Board(Spender("alone", spent));
        Assert.Equal((place, spent, place > 0 ? 1 : 0), (board.playerRanking, board.playerScore, board.playersRanking.Sum(group => group.playerRankings.Count)));
    }

    [Fact]
    public void The_first_in_order_takes_the_best_free_place()
    {
        // The tuple is evaluated from left to right, so "second" spends before "third" and wins
        // their tie at 7000. Each of them alone would have held place 1, so the later ones are
        // pushed down.
        var (second, first, third) = (Spender("second", 7000), Spender("first", 8000), Spender("third", 7000));
        Assert.Equal([1, 2, 3], [Board(first).playerRanking, Board(second).playerRanking, Board(third).playerRanking]);
    }

    [Fact]
    public void Its_box_opens_once_a_day_and_nobody_sees_it_too_early()
    {
        var newcomer = server.Visit("newcomer");
        // Before the needed stage is reached the board shows no period, and its box is refused.
        Assert.Equal((0, 0), (Board(newcomer).start, Board(newcomer).end));
        newcomer.Refused(Code.ConditionNotMet, Op.GetPaidLeaderboardBox);
        newcomer.Reach(10);
        Assert.Equal(TimeSpan.FromDays(7).TotalMilliseconds, Board(newcomer).end - Board(newcomer).start);

        Assert.Single(newcomer.Ask<ItemsReply>(Op.GetPaidLeaderboardBox).items);

        newcomer.Refused(Code.AlreadyTaken, Op.GetPaidLeaderboardBox);
        Assert.Equal(1, Board(newcomer).pickupStatus);
        server.Clock.Move(TimeSpan.FromDays(1));
        Assert.Equal(0, Board(newcomer).pickupStatus);
    }

    [Fact]
    public void Monday_gives_a_part_back_by_mail()
    {
        var spender = Spender("spender", 1500);
        // Five days after Wednesday it is Monday: the new week starts at zero, and the letter
        // reports the old one.
        server.Clock.Move(TimeSpan.FromDays(5));
        Assert.Equal((0, 0), (Board(spender).playerRanking, Board(spender).playerScore));
        var letter = Assert.Single(spender.Ask<MailsReply>(Op.GetRoleMailList, new { language = "en" }).mails, mail => mail.title == "Diamond Board Rewards");
        Assert.Contains("1500 diamonds and held place 4", letter.content);
        Assert.Equal([new(1, 100)], letter.items);
    }
}
