/*
 * Plays weekly season runs against an in-memory server and checks their price, results, ranking,
 * rewards, tasks and shop. A run is a Start followed by an End, which Play joins; tests call the
 * two apart when time must pass or a result must be missing. Time moves by the server's clock,
 * which starts on a Wednesday, so five days lead to the Monday on which a new week begins. Season
 * and List read the state back through requests, while Of and Edit reach the stored data directly.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class SeasonTests : IDisposable
{
    private const int Exchanged = 5;
    private const int ForChampions = 11;
    private const int Pack = 3101;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public SeasonTests() => visitor = Player("visitor");

    public void Dispose() => server.Dispose();

    private static SeasonReply Season(Visitor who) => who.Ask<SeasonReply>(Op.GetSeasonData, new { power = 1 });

    private static SeasonListReply List(Visitor who) => who.Ask<SeasonListReply>(Op.SeasonActivityRank);

    private static SeasonStartReply Start(Visitor who, int item = 0) => who.Ask<SeasonStartReply>(Op.SeasonStartGame, new { item });

    /// <summary>
    /// Needs an open run, or the server refuses the result; a repeat of the last result is answered
    /// as well.
    /// </summary>
    private static List<Item> End(Visitor who, long score, int time = 100)
    {
        who.Play(time);
        return who.Ask<ItemsReply>(Op.SeasonResult, new SeasonRunInfo(score, time, 0)).items;
    }

    private static void Play(Visitor who, long score, int time = 100)
    {
        Start(who);
        End(who, score, time);
    }

    /// <summary>
    /// The season requests here are made by players who have first reached 25.
    /// </summary>
    private Visitor Player(string name)
    {
        var player = server.Visit(name);
        player.Reach(25);
        return player;
    }

    /// <summary>The test's clock stands on a Wednesday.</summary>
    private void NextMonday() => server.Clock.Move(TimeSpan.FromDays(5));

    [Fact]
    public void Two_runs_a_day_are_free_and_each_further_one_costs_a_ticket_more()
    {
        // Four runs cost 0, 0, 1 and 2 tickets, which leaves one of the four. The fifth would cost
        // 3, so it is refused and changes neither the count nor the tickets.
        visitor.Grant(SeasonPrice.Ticket, 4);
        List<int> paid = [];
        for (var run = 0; run < 4; run++)
        {
            paid.Add(Start(visitor).useList.Sum(item => item.num));
            End(visitor, 1000 + run);
        }
        Assert.Equal([0, 0, 1, 2], paid);
        visitor.Refused(Code.NotEnough, Op.SeasonStartGame, new { item = 0 });
        Assert.Equal((4, 1), (Season(visitor).times, visitor.Held(SeasonPrice.Ticket)));
    }

    [Fact]
    public void A_start_that_is_asked_for_again_soon_is_the_same()
    {
        Start(visitor);
        server.Clock.Move(TimeSpan.FromSeconds(30));
        Assert.Equal(1, Start(visitor).times);
        // After 30 seconds the second start still counted as the first one repeated; two minutes
        // later it is a new run.
        server.Clock.Move(TimeSpan.FromMinutes(2));
        Assert.Equal(2, Start(visitor).times);
    }

    /// <summary>Also when a run that was closed before it is still open.</summary>
    [Fact]
    public void A_start_right_after_a_result_is_a_new_one()
    {
        Start(visitor);
        NextMonday();
        Play(visitor, 1000, 20);
        Play(visitor, 2000, 30);
        // The run opened last week is not among the two, and the second start is new although it
        // follows the first so closely, because a result lies between them.
        Assert.Equal((2, 2000, 30), (Season(visitor).times, visitor.Of<Season>().best, Season(visitor).longest));
    }

    [Fact]
    public void A_run_over_the_weeks_end_counts_for_the_new_one()
    {
        // Wednesday and four days is Sunday; the result comes a day later, on Monday, and is found
        // in the new week's best score and longest time.
        server.Clock.Move(TimeSpan.FromDays(4));
        Start(visitor);
        server.Clock.Move(TimeSpan.FromDays(1));
        End(visitor, 3000);
        Assert.Equal((3000, 100), (visitor.Of<Season>().best, Season(visitor).longest));
    }

    [Fact]
    public void A_result_counts_once_and_a_repeat_gets_the_same_answer()
    {
        visitor.Refused(Code.ConditionNotMet, Op.SeasonResult, new SeasonRunInfo(500, 200, 1));
        Start(visitor);
        var won = End(visitor, 5000, 130);
        Assert.Equal(2, won.Count);
        var after = visitor.Everything();

        // The repeat must give the same items again without paying them again, which the
        // comparison of everything he has, before and after, proves.
        Assert.Equal(won, End(visitor, 5000, 130));

        Assert.Equal(after, visitor.Everything());
        // The same time with another score is no repeat, and no run is open for it.
        visitor.Refused(Code.ConditionNotMet, Op.SeasonResult, new SeasonRunInfo(6000, 130, 0));
    }

    [Fact]
    public void The_last_box_opens_the_mop_up()
    {
        visitor.Grant(SeasonPrice.MopUpTicket, 1);
        Play(visitor, 70_000, 479);
        // He holds the mop-up ticket and has a free run left, so the refusal comes from the time
        // alone: 479 is one short of 480. The refused start must not use up that free run, since
        // the next Play has no ticket to pay with.
        visitor.Refused(Code.ConditionNotMet, Op.SeasonStartGame, new { item = 1 });
        Play(visitor, 60_000, 480);
        visitor.Grant(SeasonPrice.Ticket, 1);
        Assert.Equal("1", Season(visitor).pass);

        var swept = Start(visitor, 1);

        // The mop-up takes the best score, 70,000, not the 60,000 of the last run. As the third
        // start of the day it costs a normal ticket besides its own.
        Assert.Equal((70_000, 6), (swept.maxScore, swept.items.Count));
        Assert.Equal([new(SeasonPrice.Ticket, 1), new(SeasonPrice.MopUpTicket, 1)], swept.useList);
        // The swept score counts as damage too: 70,000 + 60,000 + 70,000.
        Assert.Equal(200_000, visitor.Ask<SeasonTasksReply>(Op.SeasonTaskData, new { type = 2 }).taskList.Single(task => task.mission == SeasonTaskInfo.Damage).currentValue);
    }

    [Fact]
    public void A_score_that_nobody_could_deal_is_cut()
    {
        Play(visitor, long.MaxValue);
        server.ExpectFailure("was cut");
        // The run is kept with a lowered score instead of being refused; the test fixes only a
        // ceiling, not the exact limit.
        Assert.InRange(visitor.Of<Season>().best, 1, 1_000_000_000_000);
    }

    [Fact]
    public void Players_of_a_league_see_each_other_among_the_champions()
    {
        var (rival, late) = (Player("rival"), Player("late"));
        // Without a score he has place 0, yet the list already shows 30 others.
        Assert.Equal((0, 30), (List(visitor).userRanking, List(visitor).ranking.Count));
        Play(visitor, 900_000);
        Play(rival, 1_000_000);
        // The minute makes the later player's equal score a later one, so the tie puts him
        // directly behind the visitor.
        server.Clock.Move(TimeSpan.FromMinutes(1));
        Play(late, 900_000);

        var list = List(visitor);

        // Only the first 30 places are compared, because a list may also carry its reader's own
        // place further down.
        Assert.Equal(List(rival).ranking.Take(30), list.ranking.Take(30));
        Assert.Equal(list.ranking.OrderByDescending(place => place.score), list.ranking);
        Assert.True(Season(rival).userRanking < list.userRanking);
        Assert.Equal(list.userRanking + 1, Season(late).userRanking);
        var own = list.ranking.Single(place => place.playerId == int.Parse(visitor.Login.id));
        Assert.Equal((list.userRanking, visitor.Login.nickName, 900_000), (own.ranking, own.playerName, own.score));
        // A reader who is among the first 30 must not be listed a second time.
        Assert.Equal(30, list.ranking.Count(place => place.ranking <= 30));
    }

    [Fact]
    public void Monday_pays_each_once_lets_the_first_ten_rise_and_begins_anew()
    {
        var weak = Player("weak");
        Play(visitor, 1000, 480);
        // Writing straight to this week's list of the first league gives a sure first place, which
        // no ordinary run here would.
        visitor.Edit(turn => turn.Score(SeasonList.NameOf(turn.Today.Week, 1), 1_000_000_000));
        Play(weak, 100);
        // A run that was begun before the end still pays, but stands on no list.
        server.Clock.Move(TimeSpan.FromHours(1));
        Start(weak);
        NextMonday();

        // The run was begun on Wednesday and ends after the week has closed: it pays four items,
        // but his place below stays 0.
        Assert.Equal(4, End(weak, 200_000_000, 300).Count);

        Assert.Equal((2, 0, 0, "0"), (Season(visitor).level, Season(visitor).userRanking, Season(visitor).times, Season(visitor).pass));
        Assert.Equal((1, 0), (Season(weak).level, Season(weak).userRanking));
        visitor.LogIn();
        var letter = Assert.Single(visitor.Ask<MailsReply>(Op.GetRoleMailList, new { language = "en" }).mails, mail => mail.title == "Season Rewards");
        Assert.Contains("in place 1 of the Bronze League and rise to the Silver League", letter.content);
        Assert.Equal(100, letter.items.Where(item => item.id == 1).Sum(item => item.num));
        NextMonday();
        // The rise is made once; looking again five days later must not lift him further.
        Assert.Equal(2, Season(visitor).level);
    }

    /// <summary>Also when no run of it had a result.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_he_has_reached_in_the_week_and_not_taken_comes_with_its_rewards(bool hasResults)
    {
        // Six tickets are just enough for five runs in a day: 0 + 0 + 1 + 2 + 3.
        visitor.Grant(SeasonPrice.Ticket, 6);
        // The two minutes between runs matter for starts without a result, which would otherwise
        // be taken for the same start repeated.
        for (var run = 0; run < 5; run++, server.Clock.Move(TimeSpan.FromMinutes(2)))
            if (hasResults)
                Play(visitor, 1000 + run);
            else
                Start(visitor);
        NextMonday();
        visitor.LogIn();
        Assert.Equal(10, Letter().items.Where(item => item.id == SeasonPrice.Coin).Sum(item => item.num));

        // A clock that was set back brings that midnight again, but no second letter.
        server.Clock.Move(TimeSpan.FromDays(-1));
        visitor.LogIn();
        server.Clock.Move(TimeSpan.FromDays(1));
        Letter();

        // A week that was over before there were such letters has no mark, and brings none.
        visitor.Edit(turn => turn.Of<Bygones>().Revisit(turn.Of<Season>(), _ => turn.Of<Season>().whole.claimed.Clear()));
        // Another midnight has to pass, so that the server has an occasion to send a letter and
        // must let it go by.
        server.Clock.Move(TimeSpan.FromDays(1));
        Letter();

        // Assert.Single makes each call also a check that there is exactly one such letter by
        // then.
        MailEntry Letter() => Assert.Single(visitor.Ask<MailsReply>(Op.GetRoleMailList, new { language = "en" }).mails, mail => mail.title == "Season Rewards");
    }

    [Fact]
    public void After_a_clock_that_was_ahead_runs_count_again_and_the_week_goes_on()
    {
        int Letters() => visitor.Ask<MailsReply>(Op.GetRoleMailList, new { language = "en" }).mails.Count(mail => mail.title == "Season Rewards");
        Play(visitor, 1000);
        // A week ahead and a login there close the current week and bring its letter; then the
        // clock returns to the same Wednesday.
        server.Clock.Move(TimeSpan.FromDays(7));
        visitor.LogIn();
        server.Clock.Move(TimeSpan.FromDays(-7));
        Assert.Equal(1, Letters());

        Play(visitor, 2000);
        server.Clock.Move(TimeSpan.FromDays(1));

        // On Thursday there is still one letter, and the new run counts in the week that had
        // already been closed once.
        Assert.Equal((1, 2000), (Letters(), visitor.Of<Season>().best));
        Assert.True(Season(visitor).userRanking > 0);
        // One day and four more make Monday, when the resumed week ends and brings its own letter.
        server.Clock.Move(TimeSpan.FromDays(4));
        Assert.Equal(2, Letters());
    }

    [Fact]
    public void Tasks_are_claimed_once_and_the_daily_ones_come_back()
    {
        var daily = new { mission = SeasonTaskInfo.Plays, taskId = 14, type = SeasonTaskInfo.Daily };
        visitor.Refused(Code.ConditionNotMet, Op.SeasonTaskReward, daily);
        // A start is enough for this task; no result is sent in this test.
        Start(visitor);
        Assert.NotEmpty(visitor.Ask<ItemsReply>(Op.SeasonTaskReward, daily).items);
        visitor.Refused(Code.AlreadyTaken, Op.SeasonTaskReward, daily);
        server.Clock.Move(TimeSpan.FromDays(1));
        // Midnight clears both the progress and the claim: the answer is that the condition is not
        // met, not that the reward was taken.
        visitor.Refused(Code.ConditionNotMet, Op.SeasonTaskReward, daily);
        Start(visitor);
        Assert.NotEmpty(visitor.Ask<ItemsReply>(Op.SeasonTaskReward, daily).items);
        // The count of days belongs to the other task list and lives through midnight, so the two
        // starts on two days give 2.
        Assert.Equal(2, visitor.Ask<SeasonTasksReply>(Op.SeasonTaskData, new { type = 2 }).taskList.Single(task => task.mission == SeasonTaskInfo.Days).currentValue);
    }

    [Fact]
    public void Its_shop_sells_to_the_league_that_may_buy_and_so_often()
    {
        visitor.Refused(Code.NotEnough, Op.SeasonActivityGift, new { index = Exchanged });
        visitor.Grant(SeasonPrice.Coin, 200);
        // With coins and tokens in hand, the next refusal can't be for want of money, only for his
        // league.
        visitor.Grant(PayInfo.Token, 1000);
        visitor.Refused(Code.ConditionNotMet, Op.SeasonActivityGift, new { index = ForChampions });
        for (var i = 0; i < 2; i++)
            Assert.Equal([new(SeasonPrice.Coin, 20)], visitor.Ask<SeasonGoodReply>(Op.SeasonActivityGift, new { index = Exchanged }).constItems);
        // Two purchases at 20 leave 160 coins, so it is the limit of two that refuses the third.
        visitor.Refused(Code.AlreadyTaken, Op.SeasonActivityGift, new { index = Exchanged });

        visitor.Buy(Pack);

        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = Pack, type = PayWith.Money });
        // The pack is counted under shop index 15, not its product number 3101, and goods never
        // bought are listed with 0.
        Assert.Equal((2, 1, 0), (Season(visitor).buy[Exchanged], Season(visitor).buy[15], Season(visitor).buy[1]));
    }
}
