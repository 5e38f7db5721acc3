/*
 * Checks the rules beneath the single features: when a day and a week begin, how the ledger pays
 * and grants, and how weighted draws fall. Tests that need an account open a server of their own
 * and move its clock, which starts at noon. Balances are changed inside visitor.Edit and read back
 * through Held, Total and a new login.
 */
using Tovik.Server;
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Tests.Server;

public sealed class TurnTests
{
    [Fact]
    public async Task The_day_turns_once_before_its_first_request()
    {
        using var server = TestServer.Open();
        var visitor = server.Visit();
        // The 999 has no effect: two rewards of 30, one on each day, bring the 100 diamonds to
        // 160.
        visitor.Ask(Op.GetModuleVedioReward, new { moduleId = 1, num = 999 });
        server.Clock.Move(TimeSpan.FromHours(12) - TimeSpan.FromSeconds(1));
        visitor.Refused(Code.UsedUpToday, Op.GetModuleVedioReward, new { moduleId = 1 });
        Assert.Equal([1], visitor.LogIn().moduleIdList);

        // This second brings midnight, and ten requests meet the new day at once. One gets the
        // reward, and the day is counted as one login more, not ten.
        server.Clock.Move(TimeSpan.FromSeconds(1));
        var verdicts = await Task.WhenAll(Enumerable.Range(0, 10).Select(_ =>
            Task.Run(() => server.Server.Realm.Run(Op.GetModuleVedioReward, visitor.Login.session, """{"moduleId":1}"""))));

        Assert.Equal(new ItemReply(new(1, 30)), Assert.Single(verdicts, verdict => verdict.Refused is null).Reply);
        Assert.Equal((160, 2), (visitor.Held(1), visitor.Total(LogIn)));
    }

    [Fact]
    public void After_a_clock_that_was_years_ahead_the_next_midnight_turns_as_usual()
    {
        using var server = TestServer.InMemory();
        var visitor = server.Visit();
        server.Clock.Move(TimeSpan.FromDays(3653));
        visitor.Ask(Op.ReviseRoleData, new { avatar = 0, avatarFrame = 0, nickName = "Ahead", type = 0 });
        visitor.Ask(Op.GetModuleVedioReward, new { moduleId = 1 });

        server.Clock.Move(-TimeSpan.FromDays(3653));
        // Going back opens no new day, so what was taken on the wrong date is still used up.
        Assert.Equal([1], visitor.LogIn().moduleIdList);
        visitor.Refused(Code.UsedUpToday, Op.GetModuleVedioReward, new { moduleId = 1 });

        // One midnight has to be enough. If the account waited for a date later than the latest it
        // has seen, it would be stuck for ten years.
        server.Clock.Move(TimeSpan.FromDays(1));
        visitor.Ask(Op.GetModuleVedioReward, new { moduleId = 1 });
        visitor.Ask(Op.ReviseRoleData, new { avatar = 0, avatarFrame = 0, nickName = "Back", type = 0 });
    }

    [Fact]
    public void A_week_begins_on_Monday()
    {
        // 2 March 2026 is a Monday, so the 8th is the Sunday of the same week and the 9th begins
        // the next.
        static int Week(int dayOfMarch) => new Day(new DateOnly(2026, 3, dayOfMarch)).Week;

        Assert.Equal((Week(2), Week(2) + 1), (Week(8), Week(9)));
    }

    [Fact]
    public void The_ledger_takes_all_or_nothing_and_counts_what_is_spent()
    {
        using var server = TestServer.InMemory();
        var visitor = server.Visit();

        visitor.Edit(turn =>
        {
            // Each 60 is covered by the 100 held, but not both, so equal items have to be added up
            // before the check. The gold named first must stay at 150.
            Assert.Throws<Refusal>(() => turn.Ledger.Pay([new Item(2, 100), new Item(1, 60), new Item(1, 60)]));
            Assert.Throws<Refusal>(() => turn.Ledger.Pay(401, 1));
            // A negative amount is a mistake of the caller and no refusal, since it would
            // otherwise add to the balance.
            Assert.Throws<ArgumentException>(() => turn.Ledger.Pay(1, -5));
            // The empty entry is left out of what is returned.
            Assert.Equal([new(1, 60), new(6, 4)], turn.Ledger.Pay([new Item(1, 60), new Item(0, 0), new Item(6, 4)]));
        });

        Assert.Equal((40, 150, 26), (visitor.Held(1), visitor.Held(2), visitor.Held(6)));
        Assert.Equal((60, 4), (visitor.Total(DiamondCut), visitor.Total(PowCut)));
    }

    [Fact]
    public void A_grant_finds_its_place_and_second_copies_turn_into_pieces()
    {
        using var server = TestServer.InMemory();
        var visitor = server.Visit();
        Item[] award = [new(402, 3), new(40102, 2), new(81101, 2), new(1010104, 2), new(103, 5), new(12, 9), new(8, 20), new(2, int.MaxValue), new(7, 11)];

        // Grant returns the award as it was given, even where copies turn into something else.
        visitor.Edit(turn => Assert.Equal(award, turn.Ledger.Grant(award)));

        var login = visitor.LogIn();
        // Two of the three 402 are to spare and become 40 of item 302. Gold stops at Balances.Most
        // instead of overflowing.
        Assert.Equal((40, 300, Balances.Most, 5, 11), (visitor.Held(302), login.diamonds, login.gold, login.cntShouTaoQuan, login.expr));
        Assert.Equal([new(82101, 15), new(12, 9)], login.itemList);
        // Two copies of one equipment are two pieces, each with its own id.
        Assert.Equal([1, 2], login.equipment.Select(piece => piece.id));
        Assert.Equal((2, 2, 0), (visitor.Total(NewEquipment_Qua4), visitor.Total(NewEquipment_Big4), visitor.Total(NewEquipment_Big5)));
    }

    [Fact]
    public void Draws_follow_the_weights_and_repeat_with_their_seed()
    {
        static List<int> Rolls()
        {
            // A new Chance with the same seed for each call, so that the second list can equal the
            // first.
            var (chance, content) = (new Chance(7), PropItemContent.Parse(["3,0,1", "1,70,1", "2,30,1"]));
            return [.. Enumerable.Range(0, 50_000).Select(_ => chance.Roll(content).id)];
        }

        var rolls = Rolls();

        // A weight of 70 in 100 gives 35,000 of 50,000 on average. The standard deviation is about
        // 100, so 500 to either side is ample.
        Assert.InRange(rolls.Count(id => id == 1), 34_500, 35_500);
        Assert.DoesNotContain(3, rolls);
        Assert.Equal(rolls, Rolls());
    }
}
