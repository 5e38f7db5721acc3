/*
 * Tests the calendar that decides which activities run on a day, and the tally that counts
 * progress from the start of a task list. The calendar belongs to the account and starts with the
 * first request made at stage 7. Time is moved in whole days from noon, so each step lands in the
 * middle of a calendar day.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class ScheduleTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public ScheduleTests() => visitor = server.Visit();

    public void Dispose() => server.Dispose();

    private List<ActivityEntry> Running() => visitor.Ask<ActivitiesReply>(Op.GeneralRaffleActivityData).activeList;

    [Fact]
    public void Nothing_runs_below_its_stage_and_the_calendar_begins_with_that()
    {
        server.Clock.Move(TimeSpan.FromDays(30));
        Assert.Empty(Running());
        visitor.Reach(7);
        // The reply is not needed: asking makes this day 1. Nine days later is day 10, when
        // festival 1001 begins, and the 30 days before do not count.
        visitor.Ask(Op.GeneralRaffleActivityData);

        server.Clock.Move(TimeSpan.FromDays(9));

        Assert.Contains(1001, Running().Select(run => run.activeId));
    }

    [Fact]
    public void Festivals_and_events_take_turns_for_120_days_and_each_run_has_an_index_of_its_own()
    {
        visitor.Reach(7);
        var seen = new Dictionary<int, (int Id, int Days)>();
        var events = 0;
        for (var day = 1; day <= 120; day++)
        {
            var running = visitor.Ask<ActivitiesReply>(Op.GeneralRaffleActivityData);
            var festivals = running.activeList.FindAll(run => run.activeId is 1001 or 1002);
            // The event is looked up in the account's schedule by its kind, while festivals are
            // counted from the list sent to the player.
            var hasEvent = server.Look(visitor.Name, turn => turn.Of<Schedule>().Current(turn, ActivityKind.Event)) != null;
            Assert.True(festivals.Count + (hasEvent ? 1 : 0) <= 1, $"day {day}");
            Assert.All(running.activeList, run => Assert.True(run.beginTime <= running.now && running.now < run.endTime));
            // Keyed by the index of the run and not by activeId, so a festival that returns gets
            // an entry of its own with its own count of days.
            foreach (var run in festivals)
                seen[run.index] = (run.activeId, seen.GetValueOrDefault(run.index).Days + 1);
            events += hasEvent ? 1 : 0;
            server.Clock.Move(TimeSpan.FromDays(1));
        }

        Assert.Equal([(1001, 8), (1002, 8), (1001, 8), (1002, 8), (1001, 8), (1002, 8), (1001, 8), (1002, 8)], seen.Values);
        // Events begin on day 18 and every 14 days after that. The eighth begins on day 116 and
        // would last until 121, so the loop sees only five of its six days.
        Assert.Equal(8 * 6 - 1, events);
    }

    [Fact]
    public void A_list_counts_from_its_beginning_and_a_record_from_the_first_day()
    {
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.EnemyKill, 100));
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.RoleLv, 5));
        var tally = server.Look(visitor.Name, turn => Tally.Begin(turn, TaskList.SevenDays));
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.EnemyKill, 7));

        // The 100 kills from before the tally are left out, but the level of 5 is a record and
        // counts in full.
        Assert.Equal((7, 5), server.Look(visitor.Name, turn => (tally.Since(turn, TaskList.SevenDays, 12), tally.Since(turn, TaskList.SevenDays, 3))));
    }
}
