/*
 * Keeps an account's progress through a sign-in calendar and a draw machine, which advance
 * independently. SignIn claims the calendar's days in order, one at most until NewDay clears
 * isSignedIn. Draw takes the coins and then calls DrawOne for each prize, which raises draws;
 * OpenBox pays a milestone once draws has reached it. Tell reports this state without changing it.
 */
namespace Tovik.Server;

/// <summary>The hundred draw: a calendar that gives coins, and a machine that takes them.</summary>
public sealed class HundredDraw : IDaily
{
    private const int Coin = 45;

    /// <summary>Days that were claimed.</summary>
    public int days;
    public bool isSignedIn;
    public int draws;

    /// <summary>The milestones that were claimed, by their number of draws.</summary>
    public List<int> boxes = [];

    /// <summary>How often each prize came that runs out.</summary>
    public SortedDictionary<int, int> taken = [];

    public void NewDay(Turn turn, Day last) => isSignedIn = false;

    [Operation(Op.HundredRaffleData)]
    public HundredDrawReply Tell(Turn turn) => new(isSignedIn || days >= Rewards(turn, HundredRewardInfo.Day).Count, draws, boxes, [.. Enumerable.Range(1, days)], taken);

    [Operation(Op.HundredSignInReward)]
    public ItemsReply SignIn(Turn turn, int day)
    {
        var reward = Rewards(turn, HundredRewardInfo.Day).Find(row => row.value == day) ?? throw new Refusal(Code.UnknownId);
        // The order of the checks decides which refusal is given. With days at 3 and nothing
        // claimed today, day 3 gives AlreadyTaken, day 5 gives ConditionNotMet and day 4 is paid.
        turn.Need(day > days, Code.AlreadyTaken);
        turn.Need(!isSignedIn, Code.UsedUpToday);
        turn.Need(day == days + 1, Code.ConditionNotMet);
        (days, isSignedIn) = (day, true);
        return new(turn.Ledger.Grant(reward.awardList));
    }

    [Operation(Op.HundredBoxReward)]
    public ItemsReply OpenBox(Turn turn, int times)
    {
        var reward = Rewards(turn, HundredRewardInfo.Milestone).Find(row => row.value == times) ?? throw new Refusal(Code.UnknownId);
        turn.Need(!boxes.Contains(times), Code.AlreadyTaken);
        // A milestone is compared with the total, so opening one uses up no draws.
        turn.Need(draws >= times, Code.ConditionNotMet);
        boxes.Add(times);
        return new(turn.Ledger.Grant(reward.awardList));
    }

    [Operation(Op.HundredRaffleTicket)]
    public ItemsReply Draw(Turn turn, int times)
    {
        turn.Need(times is 1 or 10, Code.NotUnderstood);
        var paid = turn.Ledger.Pay(Coin, times);
        return new(turn.Ledger.Grant([.. Enumerable.Range(0, times).Select(_ => DrawOne(turn))]), [paid]);
    }

    private static List<HundredRewardInfo> Rewards(Turn turn, int type) => turn.Tables._HundredRewardConfig.GetInfoList(type);

    private AwardClassInfo DrawOne(Turn turn)
    {
        // Next gets draws before this one is counted, and taken with the earlier prizes of the
        // same request, so ten draws must run one after the other.
        var prize = turn.Chance.Pick(turn.Tables._HundredRaffleConfig.Next(draws, taken), row => row.rWeight);
        if (prize.rNumber > 0)
            taken[prize.index] = taken.GetValueOrDefault(prize.index) + 1;
        draws++;
        return prize.award;
    }
}
