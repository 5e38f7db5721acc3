/*
 * Tests what is paid for once and then pays out over time. Every test starts with a fresh
 * in-memory server and a visitor with enough progress and store credit for the purchases. Sleep
 * brings the next played day, and Cards and Page ask the server again at each use, so they show
 * the state after the latest step. The tests run in sequence through purchase, claim and refusal,
 * so a moved line changes the days that later numbers count.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

/// <summary>Cards, growth fund and bank: bought once, and paid out from day to day or level by level.</summary>
public sealed class PrivilegeTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public PrivilegeTests()
    {
        visitor = server.Visit();
        visitor.Reach(8);
        visitor.Grant(PayInfo.Token, 100_000);
    }

    public void Dispose() => server.Dispose();

    private CardsReply Cards => visitor.Ask<CardsReply>(Op.MonthCardStatue);

    /// <summary>
    /// The pattern with var always matches and just names the reply, so one request serves both
    /// branches. Any page other than 1 gives the second.
    /// </summary>
    private BankPageEntry Page(int page) => visitor.Ask<BankReply>(Op.GetInvestBankData) is var bank && page == 1 ? bank.first : bank.second;

    /// <summary>
    /// Logs in after the jump, however long it is, so one call adds one played day.
    /// </summary>
    private void Sleep(int days = 1)
    {
        server.Clock.Move(TimeSpan.FromDays(days));
        visitor.LogIn();
    }

    [Fact]
    public void The_royal_card_lengthens_a_week_card_and_both_run_out()
    {
        visitor.Buy(208);
        // The week card runs, but it has no daily award to fetch under type 3.
        visitor.Refused(Code.ConditionNotMet, Op.GetMothlyCardAward, new { mothType = 3 });
        Sleep(2);
        Assert.Equal(5, Cards.daysWeekCard);

        Assert.Equal([new(1, 600)], visitor.Buy(204).items);
        // The royal card adds its 30 days to the 5 left on the week card, and runs for 30 days
        // itself.
        Assert.Equal((35, 30), (Cards.daysWeekCard, Cards.daysMonCard2));
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = 204, type = 1 });
        Assert.Equal([new(1, 120)], visitor.Ask<ItemsReply>(Op.GetMothlyCardAward, new { mothType = 2 }).items);
        visitor.Refused(Code.AlreadyTaken, Op.GetMothlyCardAward, new { mothType = 2 });

        // 29 days on, the royal card is in its last day and today's award is open again. One more
        // day ends it, while the week card still has 35 - 30 = 5 days.
        Sleep(29);
        Assert.Equal((1, false), (Cards.daysMonCard2, Cards.pickTodayMonCard2));
        Sleep();
        Assert.Equal((false, 0, 5), (Cards.activeMonthCard2, Cards.daysMonCard2, Cards.daysWeekCard));
        visitor.Refused(Code.ConditionNotMet, Op.GetMothlyCardAward, new { mothType = 2 });
    }

    [Fact]
    public void While_the_royal_card_runs_no_week_card_is_sold_and_perks_add_up()
    {
        visitor.Buy(203);
        visitor.Buy(204);
        // Store credit is plentiful, so the refusal comes from the running royal card.
        visitor.Refused(Code.ConditionNotMet, Op.CreatePayOrder, new { index = 208, type = 0 });
        Assert.Equal((15, 30, 1), server.Look(visitor.Name, turn => (Perk(turn, MonthInfo.BattlePerk), Perk(turn, MonthInfo.IdlePerk), Perk(turn, MonthInfo.VideoPerk))));

        // Adds up a perk over all sections that offer one, which is how two cards can count
        // together.
        static int Perk(Tovik.Server.Turn turn, int perk) => turn.All<IStanding>().Sum(standing => standing.CardPerk(turn, perk));
    }

    [Fact]
    public void The_fund_pays_what_is_reached_and_open_once()
    {
        // The stored level is one below the level the fund reports: 5 is answered as 6. With it
        // the row of level 4 can be claimed, but not that of level 6.
        visitor.Edit(turn => turn.Of<Role>().level = 5);
        Assert.Equal(6, visitor.Ask<FundReply>(Op.GetFoundationData_New, new { page = 1 }).userLevel);
        Assert.Equal([new(1, 20)], Claim(0, 4));
        visitor.Refused(Code.AlreadyTaken, Op.GetFoundationReward_New, new { page = 1, type = 0, level = 4 });
        visitor.Refused(Code.ConditionNotMet, Op.GetFoundationReward_New, new { page = 1, type = 0, level = 6 });
        // Level 4 is reached, but type 2 is a paid track and stays shut until product 212 is
        // bought.
        visitor.Refused(Code.ConditionNotMet, Op.GetFoundationReward_New, new { page = 1, type = 2, level = 4 });
        visitor.Refused(Code.ConditionNotMet, Op.CreatePayOrder, new { index = 213, type = 0 });

        visitor.Buy(212);
        Assert.Equal([new(1, 270)], Claim(2, 4));
        var round = visitor.Ask<FundReply>(Op.GetFoundationData_New, new { page = 1 });
        // The tracks keep separate lists of what was taken, so level 4 appears in both.
        Assert.Equal((0, 1, "4", "4"), (round.buySilver, round.buyGold, string.Join(',', round.pickedFree), string.Join(',', round.pickedGold)));

        visitor.Edit(turn => turn.Of<Role>().level = 50);
        // Level 50 is enough for row 48, so it is page 4, not yet open, that causes the refusal.
        visitor.Refused(Code.ConditionNotMet, Op.GetFoundationReward_New, new { page = 4, type = 0, level = 48 });

        List<Item> Claim(int type, int level) => visitor.Ask<ItemsReply>(Op.GetFoundationReward_New, new { page = 1, type, level }).items;
    }

    [Fact]
    public void A_plan_pays_each_played_day_and_all_at_once()
    {
        visitor.Grant(1, 500);
        // Days are not counted before the first plan of a page is bought.
        Assert.Equal(0, Page(1).totalDays);
        Assert.Equal([new(1, 100)], visitor.Ask<PaidReply>(Op.BuyInvestBank_Diamond, new { type = 1, investId = 1 }).items);
        visitor.Refused(Code.AlreadyTaken, Op.BuyInvestBank_Diamond, new { type = 1, investId = 1 });
        visitor.Refused(Code.ConditionNotMet, Op.BuyInvestBank_Diamond, new { type = 2, investId = 1 });
        Assert.Equal([new(1, 12)], Claim(1, 1));
        visitor.Refused(Code.ConditionNotMet, Op.GetInvestBankReward, new { days = 2, type = 1, investId = 1 });

        // Only days on which he plays count.
        Sleep(3);
        Sleep();
        // The day of purchase and the two logins make three days; the two days slept through in
        // between are missing. Page 2 has not started.
        Assert.Equal((3, new BankPlanEntry(1, "1"), 0), (Page(1).totalDays, Page(1).investList[1], Page(2).totalDays));
        // Day 1 was taken before, so this claim pays days 2 and 3 together.
        Assert.Equal([new(1, 14 + 17)], Claim(3, 1));
        // A plan that is bought later catches up.
        visitor.Ask(Op.BuyInvestBank_Diamond, new { type = 1, investId = 2 });
        // The page's days count for this plan as well, so its first claim pays days 1 to 3 at
        // once.
        Assert.Equal([new(1, 36 + 42 + 51)], Claim(3, 2));
        visitor.Refused(Code.ConditionNotMet, Op.GetInvestBankReward, new { days = 3, type = 1, investId = 3 });

        // Nine more logins go well past the plan's seven days. Day 8 is still refused, and the
        // claim for day 7 pays days 4 to 7.
        for (var day = 0; day < 9; day++)
            Sleep();
        visitor.Refused(Code.ConditionNotMet, Op.GetInvestBankReward, new { days = 8, type = 1, investId = 1 });
        Assert.Equal([new(1, 20 + 24 + 28 + 35)], Claim(7, 1));

        visitor.Buy(223);
        // Page 2 starts its own count on the day of its purchase, regardless of the days on page
        // 1.
        Assert.Equal(1, Page(2).totalDays);
        visitor.Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = 223, type = 0 });

        List<Item> Claim(int days, int investId) => visitor.Ask<ItemsReply>(Op.GetInvestBankReward, new { days, type = 1, investId }).items;
    }
}
