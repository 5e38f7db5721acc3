/*
 * Tests the first week of an account and the festivals that follow the same pattern: daily goals,
 * point boxes, gifts, rewards for payments, and the letter with what was not taken. The first week
 * starts with the account, while festivals come from the calendar, which begins with the first
 * activity request at stage 7. Do adds progress on the server, Play lives through days with a ping
 * on each, and moving the clock alone means the player is away. Week, Page and Letters then read
 * what the player would see.
 */
using Tovik.Server;
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Tests.Server;

public sealed class SevenDayTests : IDisposable
{
    /// <summary>
    /// Mission numbers, which several days share: a goal is found by its mission together with its
    /// day.
    /// </summary>
    private const int Battles = 20;
    private const int Kills = 12;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public SevenDayTests() => visitor = server.Visit();

    public void Dispose() => server.Dispose();

    private SevenDaysReply Week() => visitor.Ask<SevenDaysReply>(Op.SevenDayData);

    private SevenTargetsReply Page(int type) => visitor.Ask<SevenTargetsReply>(Op.GetSevenDayTargetData, new { type });

    /// <summary>What is in the letters about events that are over.</summary>
    private IEnumerable<Item> Letters() => visitor.Ask<MailsReply>(Op.GetRoleMailList, new { language = "us" }).mails.Where(letter => letter.title == "Rewards").SelectMany(letter => letter.items);

    /// <summary>
    /// Gives one number for each diamond item in the letters, so a second letter with diamonds
    /// would show as a second element.
    /// </summary>
    private IEnumerable<int> Diamonds() => Letters().Where(item => item.id == 1).Select(item => item.num);

    private void Do(Enums.TaskOverAllType what, int number) => visitor.Edit(turn => turn.Count(what, number));

    private void Play(int days)
    {
        for (var day = 0; day < days; day++)
        {
            server.Clock.Move(TimeSpan.FromDays(1));
            // The ping lets the server see the visitor on this day. Moving the clock by several
            // days at once leaves such days out.
            visitor.Ask(Op.UpdatePing);
        }
    }

    [Fact]
    public void A_goal_of_tomorrow_counts_today_and_waits_for_its_day()
    {
        Do(MainLevel_Start, 10);
        // Ten battles finish the goals of days 1 and 2 at once. Index 7 is the one of day 2, so it
        // shows as done but cannot be claimed before tomorrow.
        var goals = Week().taskList.FindAll(goal => goal.mission == Battles);
        Assert.Equal([(1, TaskState.Done), (2, TaskState.Done), (4, TaskState.Running), (6, TaskState.Running)], goals.Select(goal => (goal.dayNum, goal.state)));
        var diamonds = visitor.Held(1);

        visitor.Refused(Code.ConditionNotMet, Op.GetSevenDayAward, new { index = 7 });
        visitor.Ask(Op.GetSevenDayAward, new { index = 1 });
        visitor.Refused(Code.AlreadyTaken, Op.GetSevenDayAward, new { index = 1 });
        Assert.Equal((10, diamonds + 10), (Week().active7DayRate, visitor.Held(1)));
        // The 10 points from one goal are not enough for the first box.
        visitor.Refused(Code.ConditionNotMet, Op.GetScoreAward, new { index = 1 });

        Play(1);
        visitor.Ask(Op.GetSevenDayAward, new { index = 7 });
        Assert.Equal((2, 20), (Week().dayNum, Week().active7DayRate));
    }

    [Fact]
    public void A_box_opens_once_when_its_points_are_there()
    {
        // Sets the points directly, enough for the first box and too few for the second.
        visitor.Edit(turn => turn.Of<SevenDays>().week!.score = 60);
        var gold = visitor.Held(2);

        visitor.Ask(Op.GetScoreAward, new { index = 1 });

        Assert.Equal((gold + 1000, 1), (visitor.Held(2), Week().active7RateReward.Single()));
        visitor.Refused(Code.AlreadyTaken, Op.GetScoreAward, new { index = 1 });
        visitor.Refused(Code.ConditionNotMet, Op.GetScoreAward, new { index = 2 });
        visitor.Refused(Code.UnknownId, Op.GetScoreAward, new { index = 6 });
    }

    [Fact]
    public void An_account_from_before_begins_its_first_week_when_it_next_comes()
    {
        Do(LevelPass_Main, 20);
        Do(EnemyKill, 90_000);
        Play(30);
        visitor.Edit(turn => turn.Of<SevenDays>().week = null);

        visitor.LogIn();

        // From noon on day 1 there are 12 hours to midnight and then seven full days, because the
        // week stays open through its eighth day.
        Assert.Equal((1, 7 * 86_400 + 12 * 3600), (Week().dayNum, visitor.Login.day7TaskRemainTime));
        // The stage reached is a record and keeps its 20. The kills count from the start of the
        // week, so the 90,000 from before give 0.
        Assert.Equal((20, 0), (Week().taskList.Find(goal => goal.mission == 2)!.num, Week().taskList.Find(goal => goal.mission == Kills)!.num));
    }

    [Fact]
    public void For_60_days_one_follows_the_other()
    {
        visitor.Reach(7);
        var seen = new List<(int Id, int Day)>();
        for (var day = 1; day <= 60; day++)
        {
            var running = visitor.Ask<ActivitiesReply>(Op.GeneralRaffleActivityData).activeList.FindAll(run => run.activeId is 1001 or 1002).ConvertAll(run => run.activeId);
            // The first week is not in the activity list, so it joins here under the id 0.
            if (Week().remainTime > 0)
                running.Add(0);
            Assert.InRange(running.Count, 0, 1);
            // Notes a day only when the id changes. Days on which nothing runs are skipped, so the
            // gaps show in the starting days: the first week ends with day 8 and 1001 begins on
            // day 10.
            if (running.Count == 1 && (seen.Count == 0 || seen[^1].Id != running[0]))
                seen.Add((running[0], day));
            Play(1);
        }

        Assert.Equal([(0, 1), (1001, 10), (1002, 24), (1001, 38), (1002, 52)], seen);
    }

    [Fact]
    public void The_first_week_ends_with_its_eighth_day_and_then_pays_nothing()
    {
        Do(MainLevel_Start, 100);
        Play(7);
        // On the eighth day no new goals open, so dayNum stays 7, but the targets count 8 days and
        // rewards can still be taken.
        Assert.Equal((7, 12 * 3600, 8), (Week().dayNum, Week().remainTime, Page(1).maxDay));
        visitor.Ask(Op.GetSevenDayTargetReward, new { type = 1, item = 4 });
        Assert.Contains(708, visitor.Of<RoleCard>().won);

        Play(1);

        Assert.Equal(0, Week().remainTime);
        // This goal was finished long ago with the 100 battles, so only the end of the week stands
        // in the way.
        visitor.Refused(Code.Over, Op.GetSevenDayAward, new { index = 1 });
        visitor.Refused(Code.Over, Op.GetSevenDayTargetReward, new { type = 1, item = 1 });
        visitor.Refused(Code.Over, Op.CreatePayOrder, new { index = 621, type = PayWith.Money });
    }

    /// <param name="before">Days before the event: none for the first week, nine for a festival.</param>
    /// <param name="days">So many he plays after that, and then he is away.</param>
    [Theory]
    [InlineData(0, 8, 0)]
    [InlineData(0, 6, 30)]
    [InlineData(9, 8, 0)]
    [InlineData(9, 6, 30)]
    public void What_payments_have_earned_and_he_has_not_taken_comes_as_one_letter(int before, int days, int away)
    {
        // Even the cases of the first week start the calendar, so festivals follow in them too.
        visitor.Reach(7);
        visitor.Ask(Op.GeneralRaffleActivityData);
        Play(before);
        visitor.Grant(PayInfo.Token, 100_000);
        Pay(623);
        // Takes the first of three rewards that the payments have earned. The first week has its
        // own operation, while a festival is named by the index of its run.
        if (before == 0)
            visitor.Ask(Op.GetSevenDayTargetReward, new { type = 2, item = 1 });
        else
            visitor.Ask(Op.NewSevenOtherTaskReward, new { stage = visitor.Of<SevenDays>().runs.Single().index, type = 2, item = 1 });
        // Eight days lead past the end with a ping on each day. Six stop before it, and the end
        // then falls into the 30 days without a request.
        Play(days);
        server.Clock.Move(TimeSpan.FromDays(away));
        visitor.LogIn();
        // The two rewards not taken, 90 and 270, are added up in one item of one letter.
        Assert.Equal([90 + 270], Diamonds());

        // In the four cases this is day 9, 37, 18 or 46, when neither the first week nor a
        // festival runs, so these payments must earn nothing.
        Pay(106);
        // The machine loses its time once, and finds it a minute later.
        foreach (var wrong in (int[])[1, -9000, 9000])
        {
            server.Clock.Move(TimeSpan.FromDays(wrong));
            visitor.LogIn();
        }
        Assert.Equal([90 + 270], Diamonds());

        void Pay(int product)
        {
            for (var time = 0; time < 3; time++)
                visitor.Buy(product);
        }
    }

    [Fact]
    public void A_first_week_that_was_over_before_it_noted_its_payments_brings_no_letter()
    {
        Play(20);
        // Makes the account look as if its week had ended with no note of the payments. What he
        // buys from now on must not be credited to that week.
        visitor.Edit(turn => turn.Of<SevenDays>().week!.paidAfter = null);
        visitor.Grant(PayInfo.Token, 100_000);
        visitor.Buy(106);
        Play(2);
        Assert.Empty(Diamonds());
    }

    [Fact]
    public void Goals_boxes_and_days_that_he_has_reached_and_not_taken_come_as_well()
    {
        Do(MainLevel_Start, 5);
        visitor.Edit(turn => turn.Of<SevenDays>().week!.score = 370);
        Play(8);
        // A clock that was set back brings the last midnight again.
        server.Clock.Move(TimeSpan.FromDays(-1));
        visitor.LogIn();
        Play(1);
        // The last box needs the points of his goal, and the frame seven days.
        Assert.Equal([new(302, 30), new(708, 1)], Letters().Where(item => item.id is 302 or 708));
    }

    [Fact]
    public void A_gift_is_sold_three_times_and_each_payment_counts_its_whole_dollars()
    {
        visitor.Grant(PayInfo.Token, 10_000);
        for (var time = 0; time < 3; time++)
            visitor.Buy(623);
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = 623, type = PayWith.Money });

        // Each of the three purchases counts 5, and 15 is enough for the third reward but not for
        // the fourth.
        Assert.Equal(15, Page(2).chargeCount);
        Assert.Equal("""{"623":3}""", Page(3).items.ToJsonString());
        visitor.Ask(Op.GetSevenDayTargetReward, new { type = 2, item = 3 });
        visitor.Refused(Code.ConditionNotMet, Op.GetSevenDayTargetReward, new { type = 2, item = 4 });
    }

    [Fact]
    public void Each_festival_begins_with_nothing_and_is_named_by_its_index()
    {
        visitor.Reach(7);
        Do(EnemyKill, 50_000);
        visitor.Ask(Op.GeneralRaffleActivityData);
        Play(9);
        // The festival starts on day 10 and leaves out the 50,000 kills made before it.
        Assert.Equal(0, Goal(Index(), 1).currentValue);
        Do(EnemyKill, 20_000);
        var first = Index();

        visitor.Refused(Code.ConditionNotMet, Op.NewSevenTaskReward, new { stage = first, mission = Kills, day = 2 });
        visitor.Ask(Op.NewSevenTaskReward, new { stage = first, mission = Kills, day = 1 });
        // The goal of day 2 already shows the 20,000 kills, although it was refused above because
        // its day has not come.
        Assert.Equal((1, 20_000), (Goal(first, 1).picked, Goal(first, 2).currentValue));

        // Day 38, when 1001 comes back as a new run. The index of the earlier run is no longer
        // accepted.
        Play(28);
        Assert.NotEqual(first, Index());
        Assert.Equal((0, 0), (Goal(Index(), 1).picked, Goal(Index(), 1).currentValue));
        visitor.Refused(Code.UnknownId, Op.NewSevenNormalData, new { stage = first });

        // Single throws unless exactly one run of 1001 is active, so this can only be called on
        // days of that festival.
        int Index() => visitor.Ask<ActivitiesReply>(Op.GeneralRaffleActivityData).activeList.Single(run => run.activeId == 1001).index;
        FestivalGoalEntry Goal(int stage, int day) =>
            visitor.Ask<FestivalReply>(Op.NewSevenNormalData, new { stage }).dayList.Single(entry => entry.day == day).taskList.Single(goal => goal.mission == Kills);
    }
}
