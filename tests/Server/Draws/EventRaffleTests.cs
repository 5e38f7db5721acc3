/*
 * Tests the event raffles, which run for a limited time and have draws, tasks, a score and a shop
 * of their own. The constructor changes the tables before the server gets them, so that raffles
 * 901 and 902 overlap, and takes the visitor to stage 7. The game's calls do not take those ids
 * but the number of a round, so a test first asks Round for it and passes the result to Raffle,
 * Mission and the other requests.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class EventRaffleTests : IDisposable
{
    private const int Ticket = 22;

    private readonly TestServer server;
    private readonly Visitor visitor;

    /// <summary>In this calendar two of them run at the same time, from the first day on.</summary>
    public EventRaffleTests()
    {
        // Loaded here and not shared, so that the changed askDay stays within this server.
        var tables = new ConfigTables();
        tables.Load(Project.Content);
        foreach (var row in tables._ActivationConfig.Rows.Where(row => row.activityId is 901 or 902))
            row.askDay = 1;
        server = TestServer.InMemory(tables: tables);
        visitor = server.Visit();
        visitor.Reach(7);
    }

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Single throws unless the raffle is on the active list exactly once, so a raffle that is not
    /// running fails the test here and not in a later call.
    /// </summary>
    private int Round(int raffle) => visitor.Ask<ActivitiesReply>(Op.GeneralRaffleActivityData).activeList.Single(run => run.activeId == raffle).index;

    private EventRaffleReply Raffle(int round) => visitor.Ask<EventRaffleReply>(Op.GeneralRaffleDataByRound, new { round });

    private EventRaffleMission Mission(int round, int mission) => visitor.Ask<EventRaffleTasksReply>(Op.GeneralRaffleTaskData, new { round }).items.Single(one => one.mission == mission);

    [Fact]
    public void A_kill_counts_in_both_and_a_draw_only_in_its_own()
    {
        var (carnival, starlight) = (Round(901), Round(902));
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.EnemyKill, 30));
        visitor.Grant(Ticket, 10);
        visitor.Refused(Code.NotUnderstood, Op.GeneralRaffleTicket, new { round = carnival, times = 3 });

        var won = visitor.Ask<ItemsReply>(Op.GeneralRaffleTicket, new { round = carnival, times = 10 });

        // The tenth brings the first sure prize.
        Assert.Equal((11, new Item(302, 10)), (won.items.Count, won.items[^1]));
        // Kills are counted for the account and reach both rounds, 30 and 30; the ten draws belong
        // to one round and give 10 and 0.
        Assert.Equal((30, 30), (Mission(carnival, 5).currentValue, Mission(starlight, 5).currentValue));
        Assert.Equal((10, 0), (Mission(carnival, 2).currentValue, Mission(starlight, 2).currentValue));
        // Ten tickets were granted and ten drawn. The refused request for three took none, or the
        // ten draws could not have been paid.
        visitor.Refused(Code.NotEnough, Op.GeneralRaffleTicket, new { round = carnival, times = 1 });
    }

    [Fact]
    public void Steps_raise_the_score_and_what_nobody_fetched_comes_as_a_letter()
    {
        var round = Round(901);
        // Eight starts reach more than the first step of mission 3. Only that one is fetched by
        // hand, so the others are left for the end of the round.
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.MainLevel_Start, 8));
        visitor.Ask(Op.GetGeneralRaffleTaskReward, new { round, mission = 3, taskId = 1 });
        visitor.Refused(Code.AlreadyTaken, Op.GetGeneralRaffleTaskReward, new { round, mission = 3, taskId = 1 });
        visitor.Refused(Code.ConditionNotMet, Op.GetGeneralRaffleScoreReward, new { round, rewardId = 1 });
        Assert.Equal((10, 1), (Raffle(round).score, visitor.Held(Ticket)));

        server.Clock.Move(TimeSpan.FromDays(7));

        // The steps left over still count for the score when the round ends: 10 from the fetched
        // one and 20 from the rest.
        Assert.Equal(30, Raffle(round).score);
        visitor.Refused(Code.Over, Op.GeneralRaffleTicket, new { round, times = 1 });
        var letter = visitor.Ask<MailsReply>(Op.GetRoleMailList).mails.Single(letter => letter.items.Contains(new(Ticket, 1)));
        Assert.Equal([new(Ticket, 1), new(2, 3000)], letter.items);
    }

    [Fact]
    public void Goods_have_a_limit_for_a_day_or_for_the_round()
    {
        var round = Round(901);
        visitor.Grant(1, 2000);
        visitor.Grant(PayInfo.Token, 5000);
        Assert.Equal([new(Ticket, 1)], visitor.Ask<ItemsReply>(Op.GetGeneralRaffleShopAward, new { round, goodsId = 1 }).items);
        visitor.Refused(Code.UsedUpToday, Op.GetGeneralRaffleShopAward, new { round, goodsId = 1 });
        visitor.Ask(Op.GetGeneralRaffleShopAward, new { round, goodsId = 3 });
        visitor.Refused(Code.ConditionNotMet, Op.GetGeneralRaffleShopAward, new { round, goodsId = 4 });
        Assert.Contains(new(Ticket, 20), visitor.Buy(9011).items);
        visitor.Refused(Code.Over, Op.CreatePayOrder, new { index = 9031, type = PayWith.Money });

        server.Clock.Move(TimeSpan.FromDays(1));

        // Three goods were taken, but two still count: the one with a daily limit is back at 0,
        // and those limited for the round keep their 1.
        Assert.Equal([0, 0, 1, 1, 0], Raffle(round).receiveList.Select(goods => goods.num));
    }

    [Fact]
    public void Each_quality_comes_as_often_as_the_odds_say()
    {
        var tables = server.Tables;
        foreach (var raffle in tables._GeneralRaffleConfig.Rows)
        {
            // Indexed by the quality itself. The published odds begin with quality 1, so entry 0
            // is compared with nothing.
            var came = new int[7];
            for (var i = 0; i < 100_000; i++)
                came[(int)tables._itemConfig[server.Server.Realm.Options.Chance.Roll(tables._probabilityConfig[raffle.probabilityId].content).id].quality]++;
            // 100,000 rolls divided by 1000 give percent, so 25,000 hits read as 25. At odds of 50
            // % the standard deviation is about 0.16 points, which makes 0.5 more than three of
            // them; fewer rolls would need a wider tolerance.
            Assert.All(raffle.showProbabilyList.Index(), odds => Assert.Equal(float.Parse(odds.Item), came[odds.Index + 1] / 1000f, 0.5f));
        }
    }
}
