/*
 * Tests the surprise box event: a free box each day, rewards for the number of days, making up for
 * missed days, and discount boxes that bring two more boxes later. The constructor moves a visitor
 * to the first day of the event, so the days in each test count from there. The helpers ask the
 * server for its state anew, and Pass is the only way a day goes by.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class SurpriseBoxTests : IDisposable
{
    private const int FirstTier = SurprisedBoxInfo.FirstTier;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    /// <summary>They open on day 17 for a fortnight.</summary>
    public SurpriseBoxTests()
    {
        visitor = server.Visit();
        visitor.Grant(PayInfo.Token, 100_000);
        visitor.Reach(7);
        // Before the event the status already reads Opened, so it is the end time of "0" that
        // tells there is no event yet.
        Assert.Equal((SurpriseBoxState.Opened, "0"), (State().pickupStatus, State().boxActivityEnd));
        Pass(16);
    }

    public void Dispose() => server.Dispose();

    private void Pass(int days) => server.Clock.Move(TimeSpan.FromDays(days));

    private SurpriseBoxesReply State() => visitor.Ask<SurpriseBoxesReply>(Op.GetSurpriseBoxData);

    /// <summary>
    /// Returns -1 for a box that is not listed. Otherwise 0 means it must still wait, 1 that it can
    /// be had and 2 that it is taken.
    /// </summary>
    private int StateOf(int box) => State().boxs.Find(entry => entry.boxId == box)?.pickupState ?? -1;

    private SurpriseBoxState OpenToday() => visitor.Ask<SurpriseBoxState>(Op.GetEveryDayBoxData, new { pickupType = 0, f_value = 2 });

    private void Refused(Code code, Op op, object arguments) => visitor.Refused(code, op, arguments);

    /// <summary>
    /// Type 0 opens the box of the day and type 1 claims a reward for days collected. The first
    /// reward asks for two days, so it is refused on the first and done after the second.
    /// </summary>
    [Fact]
    public void The_box_of_the_day_leads_to_the_rewards_for_its_days()
    {
        Refused(Code.ConditionNotMet, Op.GetEveryDayBoxData, new { pickupType = 1, f_value = 2 });
        Assert.Equal(2, OpenToday().items!.Count);
        Refused(Code.AlreadyTaken, Op.GetEveryDayBoxData, new { pickupType = 0, f_value = 2 });
        Pass(1);
        Assert.Equal(SurpriseBoxState.Waiting, State().pickupStatus);
        Assert.Equal([TaskState.Done, TaskState.Running, TaskState.Running, TaskState.Running], OpenToday().pickupValues.Select(reward => reward.state));

        var claimed = visitor.Ask<SurpriseBoxState>(Op.GetEveryDayBoxData, new { pickupType = 1, f_value = 2 });

        Assert.Equal([new(2, 3000)], claimed.items);
        Refused(Code.AlreadyTaken, Op.GetEveryDayBoxData, new { pickupType = 1, f_value = 2 });
    }

    /// <summary>
    /// Opening on the first and third day leaves one day missed. Making up for it costs a chance,
    /// which the discount box brings. Afterwards there are 2 + 1 = 3 days and no chance left.
    /// </summary>
    [Fact]
    public void A_missed_day_is_made_up_for_with_the_chance_of_a_discount_box()
    {
        OpenToday();
        Refused(Code.ConditionNotMet, Op.GetAdditionsBox, new { additions = true });
        Pass(2);
        OpenToday();
        Assert.Equal(SurpriseBoxState.Missing, State().pickupStatus);
        Refused(Code.NotEnough, Op.GetAdditionsBox, new { additions = true });
        Refused(Code.NotUnderstood, Op.GetAdditionsBox, new { additions = false });
        visitor.Buy(FirstTier);

        var made = visitor.Ask<SurpriseBoxState>(Op.GetAdditionsBox, new { additions = true });

        Assert.Equal((0, 3, SurpriseBoxState.Opened), (made.chances, made.collectionDays, made.pickupStatus));
        Assert.Equal(2, made.items!.Count);
    }

    /// <summary>
    /// Buying the first tier, 702, opens the next one and owes 706 after one day and 710 after two.
    /// Neither can be had before its day, and a tier itself can't be taken as if it were owed.
    /// </summary>
    [Fact]
    public void Two_boxes_follow_a_discount_box_and_wait()
    {
        Refused(Code.ConditionNotMet, Op.CreatePayOrder, new { index = FirstTier + 1, type = PayWith.Money });
        Assert.Equal(3, visitor.Buy(FirstTier).items.Count);
        Refused(Code.AlreadyTaken, Op.CreatePayOrder, new { index = FirstTier, type = PayWith.Money });
        Refused(Code.ConditionNotMet, Op.BuyBox, new { boxId = "706" });
        Refused(Code.ConditionNotMet, Op.BuyBox, new { boxId = "702" });
        Assert.Equal((2, 1, 0, 0), (StateOf(702), StateOf(703), StateOf(706), StateOf(710)));
        Pass(1);
        Assert.Equal((1, 0), (StateOf(706), StateOf(710)));
        visitor.Buy(FirstTier + 1);
        Pass(1);
        // The oldest that is owed comes first.
        Assert.Equal((1, 1, -1), (StateOf(706), StateOf(710), StateOf(707)));

        Assert.NotEmpty(visitor.Ask<ItemsReply>(Op.BuyBox, new { boxId = "706" }).items);

        Refused(Code.ConditionNotMet, Op.BuyBox, new { boxId = "706" });
        Assert.Equal(1, StateOf(707));
        visitor.Ask(Op.BuyBox, new { boxId = "707" });
        Assert.Equal(2, StateOf(707));
    }

    /// <summary>
    /// The event runs from day 17 to day 30. Eleven days on, on day 28, a tier can still be bought;
    /// on day 29 the next one can't, and on day 31 the event is over.
    /// </summary>
    [Fact]
    public void Nothing_is_sold_in_the_last_two_days_and_the_next_event_begins_anew()
    {
        OpenToday();
        Pass(11);
        Assert.Equal(1, StateOf(FirstTier));
        visitor.Buy(FirstTier);
        Pass(1);
        Assert.Equal(0, StateOf(FirstTier + 1));
        Refused(Code.ConditionNotMet, Op.CreatePayOrder, new { index = FirstTier + 1, type = PayWith.Money });
        Pass(2);
        Refused(Code.Over, Op.GetEveryDayBoxData, new { pickupType = 0, f_value = 2 });
        // Its button stays for the two boxes that follow.
        Assert.Equal((1, 1, 12 * 3600), (StateOf(706), StateOf(710), (long.Parse(State().boxActivityEnd) - server.Clock.GetUtcNow().ToUnixTimeMilliseconds()) / 1000));
        // Claiming 710 alone leaves 706 owed, so the end time must not fall back to "0".
        visitor.Ask(Op.BuyBox, new { boxId = "710" });
        Assert.NotEqual("0", State().boxActivityEnd);
        Pass(14);

        // Collected days start again from zero, and the tiers are on sale once more. The unused
        // chance and the unclaimed 706 carry over from the event before.
        Assert.Equal((1, 0, SurpriseBoxState.Waiting), (State().chances, State().collectionDays, State().pickupStatus));
        Assert.Equal((1, 1), (StateOf(FirstTier), StateOf(706)));
    }
}
