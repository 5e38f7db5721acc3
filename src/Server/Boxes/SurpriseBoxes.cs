/*
 * Runs the event of the surprise boxes: a daily box, rewards for the number opened, tiers that are
 * sold in order, and later boxes that follow each sale. Begin clears the state of the event, and
 * SendUnclaimed mails the rewards that were reached but not taken. Open and MakeUp both raise
 * opened through OpenDaily, but only Open sets the dates, and IsDayMissing compares the two to
 * find a missed day. For a sale, Allow checks the tier against OnOffer, and GiveOut then books it,
 * adds a chance and queues the followers. State and Boxes build what the game shows from the same
 * fields.
 */
namespace Tovik.Server;

/// <summary>The surprise boxes: one a day, one for money after the other, and those that follow a purchase.</summary>
public sealed class SurpriseBoxes : IScheduled, ISeller, IInLogin
{
    /// <summary>
    /// The values of pickupType that Open understands.
    /// </summary>
    private const int ForDaily = 0;
    private const int ForReward = 1;
    private const int LetterTitle = 9636051;
    private const int LetterWords = 9636059;

    /// <summary>Boxes of the day that were opened in this event, on time or later.</summary>
    [Passing]
    public int opened;
    /// <summary>
    /// Set by the first box that is opened on its day. While it is null no day counts as missing,
    /// so MakeUp is refused.
    /// </summary>
    [Passing]
    public Day? firstOpened;
    /// <summary>
    /// MakeUp leaves it alone, so making up for a day does not use up the box of today.
    /// </summary>
    [Passing]
    public Day? lastOpened;

    /// <summary>Rewards on the way that were taken, by their days.</summary>
    [Passing]
    public List<int> claimed = [];

    /// <summary>They were paid for, so they outlive the event.</summary>
    public int chances;

    /// <summary>The discount boxes of this event.</summary>
    [Passing]
    public List<int> bought = [];
    /// <summary>
    /// Taken ones stay until the next event begins, so that Boxes can still show them as taken.
    /// </summary>
    public List<FollowingBox> following = [];

    public ActivityKind Kind => ActivityKind.SurpriseBoxes;

    public void Begin(Turn turn, ActivityRun run)
    {
        (opened, firstOpened, lastOpened) = (0, null, null);
        claimed.Clear();
        bought.Clear();
        // Those not yet taken were paid for and stay, whatever event they came from.
        following.RemoveAll(box => box.isTaken);
    }

    public void SendUnclaimed(Turn turn, int index)
    {
        // ToList fixes the choice before claimed grows; a lazy query would find nothing left for
        // the letter. With 5 opened, rows for 3, 5 and 7, and 3 claimed, only the one for 5 is
        // sent. As they are then noted as claimed, a second call does not send them again.
        var left = turn.Tables._openRewardConfig.Rows.Where(row => opened >= row.f_value && !claimed.Contains((int)row.f_value)).ToList();
        claimed.AddRange(left.Select(row => (int)row.f_value));
        turn.Of<Mailbox>().SendUnclaimed(turn, LetterTitle, LetterWords, left.ConvertAll(row => new AwardClassInfo { itemId = row.openRewardHave.id, number = row.openRewardHave.num }));
    }

    public void Fill(Turn turn, LoginReply login)
    {
        (login.boxActivityStart, login.boxActivityEnd) = Window(turn);
        login.openReward = State(turn);
    }

    [Operation(Op.GetSurpriseBoxData)]
    public SurpriseBoxesReply Tell(Turn turn)
    {
        var (state, (begins, ends)) = (State(turn), Window(turn));
        return new(state.chances, state.collectionDays, state.pickupStatus, state.pickupValues, begins, ends, Boxes(turn));
    }

    [Operation(Op.GetEveryDayBoxData)]
    public SurpriseBoxState Open(Turn turn, int pickupType, int f_value)
    {
        NeedRun(turn);
        // f_value matters only here, where it names the days of the reward.
        if (pickupType == ForReward)
            return State(turn, TakeReward(turn, f_value));
        turn.Need(pickupType == ForDaily, Code.NotUnderstood);
        // A null from before the first box differs from today too, so it passes.
        turn.Need(lastOpened != turn.Today, Code.AlreadyTaken);
        firstOpened ??= turn.Today;
        lastOpened = turn.Today;
        turn.Count(Enums.TaskOverAllType.Video);
        // The argument is worked out first, so State already sees the raised count and the new
        // dates.
        return State(turn, OpenDaily(turn));
    }

    /// <summary>Makes up for a day that was missed.</summary>
    [Operation(Op.GetAdditionsBox)]
    public SurpriseBoxState MakeUp(Turn turn, bool additions)
    {
        turn.Need(additions, Code.NotUnderstood);
        NeedRun(turn);
        // First opened on day 10 and today is day 13: days 10, 11 and 12 ask for three boxes. With
        // 2 opened and none of them today, one can be made up for; with 3, none.
        turn.Need(IsDayMissing(turn), Code.ConditionNotMet);
        turn.Need(chances > 0, Code.NotEnough);
        chances--;
        return State(turn, OpenDaily(turn));
    }

    /// <summary>
    /// Does not ask for a running event, since a follower may be taken after its end.
    /// </summary>
    [Operation(Op.BuyBox)]
    public ItemsReply TakeFollowing(Turn turn, string boxId)
    {
        // Compared as text, so a boxId that is no number matches nothing and is refused like an
        // unknown one.
        var box = following.Find(box => !box.isTaken && $"{box.boxId}" == boxId) ?? throw new Refusal(Code.ConditionNotMet);
        turn.Need(IsReady(turn, box), Code.ConditionNotMet);
        box.isTaken = true;
        return new(Unpack(turn, box.boxId));
    }

    /// <summary>
    /// Begin empties the list, so each tier can be bought again in the next event.
    /// </summary>
    public bool IsOwned(Turn turn, PayInfo product) => bought.Contains(product.id);

    /// <summary>
    /// Products that are no tier belong to others and pass untouched.
    /// </summary>
    public void Allow(Turn turn, PayInfo product)
    {
        if (!SurprisedBoxInfo.IsTier(product.id))
            return;
        NeedRun(turn);
        turn.Need(product.id == OnOffer(turn), Code.ConditionNotMet);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (!SurprisedBoxInfo.IsTier(product.id))
            return;
        bought.Add(product.id);
        chances++;
        // The first follower is ready tomorrow, the next a day later, and so on. The chance added
        // above is what MakeUp spends.
        for (var days = 1; days <= SurprisedBoxInfo.Followers; days++)
            following.Add(new() { boxId = SurprisedBoxInfo.FollowerOf(product.id, days), ready = new(turn.Today.Date.AddDays(days)) });
        items.AddRange(Unpack(turn, product.id));
    }

    private static ActivityRun? Run(Turn turn) => turn.Of<Schedule>().Current(turn, ActivityKind.SurpriseBoxes);

    private static void NeedRun(Turn turn) => turn.Need(Run(turn) != null, Code.Over);

    /// <summary>With a box that still follows a purchase it is open today, so that its button stays.</summary>
    private (string Begins, string Ends) Window(Turn turn)
    {
        // With neither a run nor a waiting box both ends are 0.
        var (begins, ends) = Run(turn) is { } run ? (run.Begins.ToUnixTimeMilliseconds(), run.Ends.ToUnixTimeMilliseconds())
            : following.Exists(box => !box.isTaken) ? turn.WholeToday : default;
        return ($"{begins}", $"{ends}");
    }

    /// <summary>What is certain, and one of the rest by its percentage.</summary>
    private static List<Item> Unpack(Turn turn, int boxId)
    {
        var contents = turn.Tables._surprisedBoxConfig[boxId].Contents;
        // A probability of 0 marks what is certain: with 0, 30 and 70, the first always comes,
        // with one of the other two. FindAll makes a new list, so adding the pick does not change
        // the table.
        var chosen = contents.FindAll(one => one.probability == 0);
        if (contents.FindAll(one => one.probability > 0) is { Count: > 0 } rest)
            chosen.Add(turn.Chance.Pick(rest, one => one.probability));
        return turn.Ledger.Grant(chosen.ConvertAll(one => new Item(one.id, one.num)));
    }

    /// <summary>One that would take longer than any was bought on a date that was ahead, and waits no more.</summary>
    private static bool IsReady(Turn turn, FollowingBox box) => box.ready.Number - turn.Today.Number is <= 0 or > SurprisedBoxInfo.Followers;

    private List<Item> OpenDaily(Turn turn)
    {
        // Counts boxes made up for as well as those opened on their day; IsDayMissing relies on
        // the sum.
        opened++;
        return Unpack(turn, SurprisedBoxInfo.Daily);
    }

    private List<Item> TakeReward(Turn turn, int days)
    {
        var reward = turn.Tables._openRewardConfig.Rows.FirstOrDefault(row => row.f_value == days) ?? throw new Refusal(Code.UnknownId);
        turn.Need(!claimed.Contains(days), Code.AlreadyTaken);
        turn.Need(opened >= days, Code.ConditionNotMet);
        claimed.Add(days);
        return [turn.Ledger.Grant(reward.openRewardHave.id, reward.openRewardHave.num)];
    }

    /// <summary>A day since the first box has passed without one, and was not made up for. Today is not over yet.</summary>
    private bool IsDayMissing(Turn turn) => firstOpened is { } first && turn.Today.Number - first.Number > opened - (lastOpened == turn.Today ? 1 : 0);

    private SurpriseBoxState State(Turn turn, List<Item>? items = null)
    {
        var isOpen = Run(turn) != null;
        // Today's box comes before a missed one, so Missing shows only after it was opened.
        // Outside the event the status is Opened.
        var status = isOpen && lastOpened != turn.Today ? SurpriseBoxState.Waiting : isOpen && IsDayMissing(turn) ? SurpriseBoxState.Missing : SurpriseBoxState.Opened;
        return new(chances, opened, status, [.. turn.Tables._openRewardConfig.Rows.Select(row => new PickupEntry(row.openRewardHave.id, row.openRewardHave.num, StateOf((int)row.f_value), (int)row.f_value))], items);

        // Once the event is over, a reward that was reached but not taken shows as Running, since
        // Open would refuse it.
        int StateOf(int days) => claimed.Contains(days) ? TaskState.Claimed : isOpen && opened >= days ? TaskState.Done : TaskState.Running;
    }

    /// <summary>The tier that can be bought today; 0 for none. Both boxes that follow come before the event ends.</summary>
    private int OnOffer(Turn turn)
    {
        // Works because bought holds the tiers of this event in order and once each, so its count
        // leads to the next one. That one may be on offer the same day.
        var next = SurprisedBoxInfo.FirstTier + bought.Count;
        // If there are two followers, a purchase on the 10th brings them on the 11th and 12th, so
        // the event must last at least to the start of the 13th.
        return Run(turn) is { } run && turn.StartOf(new(turn.Today.Date.AddDays(SurprisedBoxInfo.Followers + 1))) <= run.Ends && next <= SurprisedBoxInfo.LastTier ? next : 0;
    }

    private List<SurpriseBoxEntry> Boxes(Turn turn)
    {
        var (offer, boxes) = (OnOffer(turn), new List<SurpriseBoxEntry>());
        for (var id = SurprisedBoxInfo.FirstTier; id <= SurprisedBoxInfo.LastTier; id++)
            boxes.Add(ToEntry(turn, id, bought.Contains(id) ? SurpriseBoxEntry.Taken : id == offer ? SurpriseBoxEntry.Ready : SurpriseBoxEntry.Closed));
        foreach (var kind in (ReadOnlySpan<SurpriseKind>)[SurpriseKind.NextDay, SurpriseKind.SecondDay])
        {
            // Several purchases can leave more than one of a kind. The first that is not taken is
            // shown, else the last taken, and a kind without any is left out.
            var ofKind = following.FindAll(box => turn.Tables._surprisedBoxConfig[box.boxId].f_type == kind);
            if ((ofKind.Find(box => !box.isTaken) ?? ofKind.LastOrDefault()) is { } box)
                boxes.Add(ToEntry(turn, box.boxId, box.isTaken ? SurpriseBoxEntry.Taken : IsReady(turn, box) ? SurpriseBoxEntry.Ready : SurpriseBoxEntry.Closed));
        }
        return boxes;
    }

    private static SurpriseBoxEntry ToEntry(Turn turn, int boxId, int state)
    {
        var row = turn.Tables._surprisedBoxConfig[boxId];
        // A box without a row among the products shows a price of 0; 499 cents become 4.99.
        var price = turn.Tables._payConfig.GetInfo(boxId) is { } product ? product.Cents / 100m : 0;
        return new(boxId, (int)row.f_type, SurprisedBoxHave.Write(row.surprisedBoxRandomList), state, SurprisedBoxHave.Write(row.surprisedBoxHaveToList), price);
    }
}
