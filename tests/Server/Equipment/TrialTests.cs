/*
 * Tests weapons lent for trial, where a login reports which one the visitor has and whether a
 * battle has used it. Take borrows a weapon, Accepted plays a battle, and AfterLogin logs in again
 * and returns the weapon with its isUse mark. That login is part of each test and not just a
 * reading, since it is what ends a used trial on a later day.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class TrialTests : IDisposable
{
    private const int First = 1010604, Second = 1010704;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public TrialTests() => visitor = server.Visit();

    public void Dispose() => server.Dispose();

    [Fact]
    public void Only_a_weapon_of_the_table_that_is_not_bought_can_be_tried()
    {
        visitor.Edit(turn => turn.Of<Trial>().bought.Add(First));
        visitor.Refused(Code.UnknownId, Op.TryEquipment, new { id = 1010101 });
        visitor.Refused(Code.AlreadyTaken, Op.TryEquipment, new { id = First });
        Assert.Equal(Second, Take(Second));
    }

    [Fact]
    public void A_trial_stands_until_the_first_login_of_a_later_day()
    {
        Take(First);
        visitor.Accepted(new RunInfo { stageId = 1 });
        Assert.Equal((First, 1), AfterLogin());
        server.Clock.Move(TimeSpan.FromDays(1));
        // It is already the next day, but without a login the old trial still stands in the way of
        // a new one.
        visitor.Refused(Code.UsedUpToday, Op.TryEquipment, new { id = Second });

        Assert.Equal((0, 0), AfterLogin());
        Take(Second);
        Assert.Equal((Second, 0), AfterLogin());
    }

    [Fact]
    public void A_weapon_that_was_not_used_stays_for_the_next_battle()
    {
        Take(First);
        server.Clock.Move(TimeSpan.FromDays(1));
        Assert.Equal((First, 0), AfterLogin());
        visitor.Accepted(new RunInfo { stageId = 1 });
        Assert.Equal((First, 1), AfterLogin());
    }

    /// <summary>It was carried by the battle of the first day, and not by one that had begun before it was taken.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, First)]
    public void A_battle_over_midnight_uses_up_the_trial_of_the_day_on_which_it_began(bool isCarried, int left)
    {
        visitor.Accepted(new RunInfo { stageId = 1 });
        if (isCarried)
            Take(First);
        visitor.Accepted(new RunInfo());
        server.Clock.Move(TimeSpan.FromDays(1));
        // Taken after midnight, so the battle that began the day before cannot have carried it.
        if (!isCarried)
            Take(First);
        visitor.Accepted(new RunInfo { stageId = 1, fightSecond = 100 });
        // A trial from before midnight is gone, with isUse back at 0; one taken after it stays and
        // is marked as used.
        Assert.Equal((left, left == 0 ? 0 : 1), AfterLogin());
    }

    private int Take(int id) => visitor.Ask<TrialReply>(Op.TryEquipment, new { id }).eqtId;

    /// <summary>
    /// A tuple is evaluated from left to right, so the new login has run before Login is read.
    /// </summary>
    private (int, int) AfterLogin() => (visitor.LogIn().tryEqt.eqtId, visitor.Login.tryEqt.isUse);
}
