/*
 * Moves the clock to wrong dates and back, and checks that purchases, progress and letters come
 * through. The usual path is that SpendDay fills the account, Owned takes a snapshot as text, Live
 * goes to the wrong date, a login there lets the server act on it, and after the way back a second
 * snapshot must equal the first. Live is relative to the current time, so the moves of a test have
 * to add up to the date it wants. Tests in which the moment of creation or of reaching a stage
 * matters use an account of their own.
 */
using Tovik.Server;
using static Tovik.Protocol.Op;

namespace Tovik.Tests.Server;

/// <summary>An account with everything that can be bought is started once with a wrong date, and then with the right one.</summary>
public sealed class WrongDateTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public WrongDateTests()
    {
        visitor = server.Visit();
        // The stage is set before the login, so that this first start already sees what stage 30
        // opens.
        visitor.Reach(30);
        visitor.LogIn();
    }

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Asked anew at each read, because the list depends on the date.
    /// </summary>
    private List<ActivityEntry> Running => visitor.Ask<ActivitiesReply>(GeneralRaffleActivityData).activeList;

    private void Live(int days) => server.Clock.Move(TimeSpan.FromDays(days));

    /// <summary>Buys all that is for sale, and takes part in all that is on.</summary>
    private void SpendDay()
    {
        visitor.Grant(PayInfo.Token, 10_000_000);
        // Uses Try because a product may be off sale or already bought on this day; the refusal is
        // passed over. An order has to be created first and is then finished by its id.
        foreach (var product in server.Tables._payConfig.Rows)
            if (visitor.Try(CreatePayOrder, new { index = product.id, type = PayWith.Tokens }).Reply is OrderReply order)
                visitor.Try(FinishOrder, new { order.orderId });
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.DailyTaskScore, 90));
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.EnemyKill, 5000));
        // Which of these are open depends on the day, so refusals are ignored here too and one
        // method serves for each day of the calendar.
        visitor.Try(Raffle_Run, new { type = 0 });
        visitor.Try(NewRaffleTicketReward, new { times = 5, type = 1 });
        visitor.Try(GetEveryDayBoxData, new { pickupType = 0, f_value = 0 });
        visitor.Try(GetActivityTaskAward, new { taskId = 6 });
        foreach (var run in Running)
        {
            visitor.Try(GeneralRaffleTicket, new { round = run.index, times = 1 });
            visitor.Try(GetPassReward, new { level = 2, type = 0, stage = run.index });
            visitor.Try(NewSevenTaskReward, new { stage = run.index, mission = 1, day = 1 });
        }
        // Written straight into the account, as no run is played here. Owned shows the longest
        // time and the score again.
        visitor.Edit(turn => (turn.Of<Season>().longest, turn.Of<Season>().isPassed, turn.Of<GoldEgg>().score) = (480, true, 120));
    }

    /// <summary>What a player sees of it after a start. Limits of a day or a week may have begun anew.</summary>
    private List<string> Owned()
    {
        // This login is the start that the tests speak of. Calling Owned on a wrong date is
        // therefore enough to make the server act on that date.
        visitor.LogIn();
        List<(Op Op, object? Arguments)> lists =
        [
            (MonthCardStatue, null), (PetPrivilegeData, null), (GetVipData, null), (GetLuckyTurntableData, null), (SevenDayData, null),
            (ActivityGiftData, null), (Op.ActivityTaskData, null), (ActivityExchangeData, null), (GetNewRaffleData, null), (GetNewRaffleGiftData, null), (GeneralRaffleActivityData, null),
            (SeasonTaskData, new { type = SeasonTaskInfo.WholeSeason }),
        ];
        var (gifts, season) = (visitor.Ask<GiftPagesReply>(NormalDailyGiftData), visitor.Ask<SeasonReply>(GetSeasonData, new { power = 1 }));
        // A refusal is listed by its code and not skipped, so that something which has closed
        // shows up as a difference.
        return
        [
            .. lists.Select(list => $"{list.Op} {list.Arguments}: {visitor.Try(list.Op, list.Arguments) switch { { Refused: { } code } => $"{code}", var told => Wire.Write(told.Reply) }}"),
            // What was earned in these has come as a letter.
            $"surprise boxes: {Wire.Write(visitor.Ask<SurpriseBoxesReply>(GetSurpriseBoxData) with { pickupValues = [] })}",
            .. Running.Where(run => run.activeId is 1001 or 1002).Select(run => $"festival {run.index}: {string.Join(',', visitor.Ask<FestivalReply>(NewSevenNormalData, new { stage = run.index }).dayList.SelectMany(day => day.taskList).Select(goal => goal.currentValue))}"),
            .. visitor.Of<Passes>().runs.Select(run => $"pass {run.index}: {run.level} {run.points} {run.isGold}"),
            .. visitor.Of<EventRaffles>().runs.Select(run => $"event raffle {run.index}: {run.draws} {string.Join(',', run.goods)}"),
            .. visitor.Ask<CallBoxesReply>(CallBoxShopData).callList.SelectMany(box => box.buy).Select(card => $"{card}"),
            $"raffle {string.Join(',', visitor.Ask<DailyRaffleReply>(Raffle_LoadData).pickedIds)}",
            $"gifts {gifts.dayNum}, season {season.season} {season.pass} {season.longest}, egg {visitor.Of<GoldEgg>().score}",
        ];
    }

    private List<MailEntry> Letters() => visitor.Ask<MailsReply>(GetRoleMailList, new { language = "us" }).mails;

    /// <summary>On day 10 the first festival, the ticket raffle and the wheel are on, on day 19 the event and the surprise boxes, and day 28 is the last of the pass.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(28)]
    [InlineData(31)]
    [InlineData(400)]
    [InlineData(-9000)]
    public void All_is_there_that_had_not_ended(int days)
    {
        // The counter and the clock move together, so day is the day of the account's life: 1, 4,
        // 7, 10 and on to 28.
        for (var day = 1; day <= 28; day += 3, Live(3))
        {
            SpendDay();
            if (day is not (10 or 19 or 28))
                continue;
            var (owned, letters) = (Owned(), Letters());
            // On the wrong date the lists and letters are read as well, so looking at them there
            // must take nothing away either.
            Live(days);
            Owned();
            Letters();
            Live(-days);

            var after = Owned();
            // The order counts too. The message shows what is missing and what has come instead,
            // as the lists are too long to compare by eye.
            Assert.True(owned.SequenceEqual(after), $"day {day}:\n{string.Join('\n', owned.Except(after))}\nis now\n{string.Join('\n', after.Except(owned))}");
            // New letters are allowed, but no earlier one may be missing or expire at another
            // time. Hashing by id is enough, since letters that are equal here share their id.
            Assert.Empty(letters.Except(Letters(), EqualityComparer<MailEntry>.Create((one, other) => one!.id == other!.id && one.expired == other.expired, letter => letter.id)));
        }
        // What comes next begins anew, also when it was seen before its time. The gift of its first level may have come as a letter then.
        var pass = Running.Single(run => run.activeId == 701);
        // The last step of the loop has moved the clock to day 31, so this pass is the one after
        // that of day 28, and nothing bought or earned in the old one may show in it.
        Assert.Equal(new(1, 0, false, 0, 0, 40), visitor.Ask<PassReply>(GetPassData, new { stage = pass.index }).userInfo with { freeLevel = 0 });
    }

    /// <summary>On each of them he only looks, and each is another date.</summary>
    [Fact]
    public void No_number_of_wrong_starts_takes_it_away()
    {
        // Leads to day 10, on which a festival, the ticket raffle and the wheel are on.
        Live(9);
        SpendDay();
        var owned = Owned();
        for (var start = 1; start <= 6; start++)
        {
            // Goes 28, 56 and so on up to 168 days ahead, and back by the same number.
            Live(28 * start);
            Owned();
            Live(-28 * start);
            // Owned logs in, so there is also a start on the right date between two wrong ones.
            Assert.Equal(owned, Owned());
        }
    }

    /// <summary>Between the two wrong dates and on the right one other things are on, or none.</summary>
    [Fact]
    public void A_date_that_is_put_right_in_two_steps_takes_nothing_away()
    {
        Live(3);
        SpendDay();
        Live(6);
        SpendDay();
        var owned = Owned();
        // The moves add up to 0: the starts are 28 days ahead, then 14 ahead, then on the right
        // date.
        foreach (var days in (int[])[28, -14, -14])
        {
            Live(days);
            Owned();
        }
        Assert.Equal(owned, Owned());
    }

    [Fact]
    public void The_first_week_goes_on_also_when_a_festival_was_seen_twice_before_its_time()
    {
        var week = "";
        for (var start = 0; start < 2; start++, Live(1))
        {
            visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.EnemyKill, 5000));
            // Takes the awards of the current day of the first week, so that the snapshot holds
            // something that could be lost.
            foreach (var goal in server.Tables._sevenTaskConfig.Rows.Where(goal => goal.day == start + 1))
                visitor.Try(GetSevenDayAward, new { goal.index });
            // The left argument is read before the right one assigns, so this compares with the
            // snapshot of the day before and then replaces it. It makes sure that the day has
            // changed something.
            Assert.NotEqual(week, week = Wire.Write(visitor.Ask<SevenDaysReply>(SevenDayData)));
            Live(10);
            // Reading the list on day 11 or 12 is how the festival is seen before its time. The
            // week must be the same after the way back.
            Assert.Contains(Running, run => run.activeId == 1001);
            Live(-10);
            Assert.Equal(week, Wire.Write(visitor.Ask<SevenDaysReply>(SevenDayData)));
        }
    }

    /// <summary>The machine had lost its time when he came, and found it a minute later. The other one came after that.</summary>
    [Fact]
    public void What_a_week_has_brought_is_paid_once_also_after_a_start_in_1970()
    {
        // Does the same as the visitor but never starts on the wrong date, and so shows which
        // letters are due.
        var other = server.Visit("other");
        other.Reach(30);
        other.LogIn();
        Live(2);
        foreach (var player in (Visitor[])[visitor, other])
            player.Edit(turn =>
            {
                turn.Count(Enums.TaskOverAllType.EnemyKill, 5000);
                turn.Count(Enums.TaskOverAllType.DiamondCut, 50_000);
                var season = turn.Of<Season>();
                season.best = 1000;
                turn.Score(SeasonList.NameOf(season.week, season.league), season.best);
            });
        // A single move, so that the visitor's first start after the gains is the one on the wrong
        // date. With the way back both accounts are ten days further.
        Live(10 - 20_000);
        visitor.LogIn();
        Live(20_000);

        for (var day = 0; day < 3; day++, Live(1))
        {
            string[] letters = [.. Titles(other)];
            // Repeats count in this comparison, so a letter that was paid twice fails here. The
            // Intersect below drops repeats and just shows that the three kinds have come.
            Assert.Equal(letters, Titles(visitor));
            Assert.Equal(3, letters.Intersect(["Season Rewards", "Diamond Board Rewards", "From the raffle"]).Count());
        }

        // Sorted, because the order in which the letters arrive is not what is compared.
        static IEnumerable<string> Titles(Visitor player) => player.Ask<MailsReply>(GetRoleMailList, new { language = "us" }).mails.Select(letter => letter.title).Order();
    }

    /// <param name="away">The wrong date, in days from the right one.</param>
    /// <param name="later">After so many days it is put right. Fifteen are enough for the end.</param>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(400, 0)]
    [InlineData(400, 15)]
    [InlineData(-20_000, 0)]
    [InlineData(-20_000, 15)]
    public void What_was_reached_in_the_ticket_raffle_and_the_surprise_boxes_comes_once_as_a_letter(int away, int later)
    {
        LiveAndStart(2);
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.RaffleNum, 5));
        StartAway();
        // StartAway has already moved the clock on by later days, so 16 - later completes 16 in
        // each case, and the cases meet on the same date.
        LiveAndStart(16 - later);
        // One request on each day, for as many days as the first box has followers.
        for (var day = 0; day < SurprisedBoxInfo.Followers; day++, Live(1))
            visitor.Ask(GetEveryDayBoxData, new { pickupType = 0, f_value = 0 });
        StartAway();
        LiveAndStart(16 - later);
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.RaffleNum, 100));
        LiveAndStart(1);
        // One more start far in the past and one back on the right date. The list below still has
        // to hold one letter of each kind.
        LiveAndStart(-20_000);
        LiveAndStart(20_000);
        Assert.Equal(["Surprise Box: 3000", "Ticket Raffle: 4000"], Letters().Where(letter => letter.title is "Ticket Raffle" or "Surprise Box").Select(letter => $"{letter.title}: {letter.items.Single().num}"));

        void LiveAndStart(int days)
        {
            Live(days);
            visitor.LogIn();
        }

        // One start on the wrong date and one after it was put right. With 400 and 15 the moves
        // are 400 and -385, together 15. With 0 and 0 they are two plain logins, the case without
        // a mistake.
        void StartAway()
        {
            LiveAndStart(away);
            LiveAndStart(later - away);
        }
    }

    /// <summary>The raffles of the next month were seen before their time.</summary>
    [Fact]
    public void What_is_done_in_one_raffle_counts_for_no_other()
    {
        Live(2);
        visitor.LogIn();
        Live(28);
        visitor.LogIn();
        // Back on the day from which the next month was seen. What is counted now belongs to the
        // raffles of this month.
        Live(-28);
        visitor.LogIn();
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.RaffleNum, 5));
        visitor.Edit(turn => turn.Count(Enums.TaskOverAllType.EnemyKill, 5000));
        // The first 28 days end these raffles: the next one stands at 0, and one letter comes from
        // each. Another 28 days must not add a third letter.
        foreach (var days in (int[])[28, 28])
        {
            Live(days);
            visitor.LogIn();
            Assert.All(visitor.Ask<TicketTasksReply>(GetNewRaffleTaskData, new { taskClass = 2 }).items, task => Assert.Equal(0, task.currentValue));
            Assert.Equal(["From the raffle", "Ticket Raffle"], Letters().Select(letter => letter.title).Where(title => title.Contains("raffle", StringComparison.OrdinalIgnoreCase)).Order());
        }
    }

    /// <summary>Ahead or behind.</summary>
    [Theory]
    [InlineData(28)]
    [InlineData(420)]
    [InlineData(-400)]
    public void What_is_paid_on_a_wrong_date_is_there_on_the_right_one(int days)
    {
        const int firstBox = 702;
        // Product 7011 is bought only where the wrong date lies ahead. The cards are taken from
        // their table, so a new one is tested without a change here.
        int[] products = [203, 204, 207, .. days > 0 ? [7011] : Array.Empty<int>(), .. server.Tables._CallVipConfig.Rows.Select(card => card.payId)];
        Live(45);
        visitor.LogIn();
        visitor.Grant(PayInfo.Token, 100_000);
        // Goes there in two halves with a start on each. The number of days has to be even, or the
        // halves would not add up to what Live(-days) takes back.
        for (var start = 1; start <= 2; start++)
        {
            Live(days / 2);
            visitor.LogIn();
        }
        foreach (var product in products)
            visitor.Buy(product);
        // The box is not taken for granted on the wrong date, so an order is tried first, and the
        // steps that need it follow only if it was possible.
        var hasBox = visitor.Try(CreatePayOrder, new { index = firstBox, type = PayWith.Tokens }).Refused is null;
        if (hasBox)
            visitor.Buy(firstBox);
        Live(-days);

        visitor.LogIn();
        // A second order is refused as already taken, which shows that the purchase counts on the
        // right date.
        foreach (var product in products)
            visitor.Refused(Code.AlreadyTaken, CreatePayOrder, new { index = product, type = PayWith.Tokens });
        Live(2);
        // The followers are asked for in their order. Without the first box the loop does not run
        // at all.
        for (var after = 1; hasBox && after <= SurprisedBoxInfo.Followers; after++)
            visitor.Ask(BuyBox, new { boxId = $"{SurprisedBoxInfo.FollowerOf(firstBox, after)}" });
    }

    /// <summary>Else nothing of it would come and go until that date.</summary>
    [Fact]
    public void The_calendar_of_a_stage_that_was_reached_on_a_wrong_date_begins_with_the_right_one()
    {
        var late = server.Visit("late");
        Live(1);
        late.LogIn();
        Live(400);
        // The stage is reached only here, 400 days ahead, so a calendar that began on this date
        // would still be empty after the way back.
        late.Reach(7);
        late.LogIn();
        Live(-400);
        // No login follows the way back, so this request by itself has to find run 701.
        Assert.Contains(late.Ask<ActivitiesReply>(GeneralRaffleActivityData).activeList, run => run.activeId == 701);
    }

    /// <summary>What is bought and reached there ends when it would have ended without the mistake.</summary>
    [Fact]
    public void The_runs_of_a_stage_that_was_reached_on_a_wrong_date_end_in_time()
    {
        var late = server.Visit("late");
        Live(40);
        late.Reach(7);
        late.LogIn();
        late.Grant(PayInfo.Token, 100_000);
        late.Buy(7012);
        Live(1);
        late.Edit(turn => turn.Count(Enums.TaskOverAllType.EnemyKill, 5000));
        // The moves 40 + 1 - 41 make 0, so the starts are on the day on which the account was
        // made, and 2 and 8 days after it.
        foreach (var days in (int[])[-41, 2, 6])
        {
            Live(days);
            late.LogIn();
        }
        // The kills counted on the wrong date are paid in one letter, although three starts came
        // after them.
        Assert.Single(late.Ask<MailsReply>(GetRoleMailList, new { language = "us" }).mails, letter => letter.title == "From the raffle");
        // It is now 28 days since the account was made, and the gold pass must be gone. Had its
        // end stayed with the wrong date, 40 days later, it would still run.
        Live(20);
        late.LogIn();
        Assert.DoesNotContain(late.Of<Passes>().runs, run => run.isGold);
    }

    /// <summary>The first midnight shows that the earlier date is the right one.</summary>
    [Fact]
    public void An_account_that_was_made_on_a_wrong_date_lives_on_the_right_one()
    {
        Live(365);
        var early = server.Visit("early");
        early.Reach(7);
        early.Grant(PayInfo.Token, 100_000);
        // Bought on the wrong date, whereas the second card follows on the right one.
        early.Buy(MonthInfo.Month);
        Live(-365);
        early.LogIn();
        early.Buy(MonthInfo.Royal);
        Live(1);
        early.LogIn();

        var cards = early.Ask<CardsReply>(MonthCardStatue);
        // Both cards have 29 days left after one midnight, so the first, bought 365 days ahead,
        // has been moved to the right date and gives no extra year.
        Assert.Equal((29, 29), (cards.daysMonCard1, cards.daysMonCard2));
        Assert.Contains(early.Ask<ActivitiesReply>(GeneralRaffleActivityData).activeList, run => run.activeId == 701);
        // The first week is counted from the right date too, and this is its second day.
        Assert.Equal(2, early.Ask<SevenDaysReply>(SevenDayData).dayNum);
        Assert.NotEmpty(early.Ask<MailsReply>(GetRoleMailList, new { language = "us" }).mails);
    }
}
