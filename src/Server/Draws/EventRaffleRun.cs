/*
 * Holds one player's progress in one round and changes it as he draws, claims and buys. Missions
 * are measured by the tally or the count of draws; claiming their steps adds to the score, and the
 * score opens the rewards. SendUnclaimed closes the round by taking all that was earned but not
 * claimed and posting it. Methods here do not check whether the round is over: that is left to the
 * caller, who can ask IsOver.
 */
namespace Tovik.Server;

/// <summary>A round of an event raffle: its draws, its score, and what was claimed and bought in it.</summary>
public sealed class EventRaffleRun
{
    private const int LetterTitle = 9631030;
    private const int LetterWords = 9631031;

    public int raffleId;

    /// <summary>By which requests name it.</summary>
    public int index;
    /// <summary>
    /// A copy of the schedule's end, which must be set anew when the schedule moves. The round is
    /// over from this very moment on.
    /// </summary>
    public DateTimeOffset ends;
    public Tally tally = new();
    public int draws;
    /// <summary>
    /// Grows with each step taken and is not spent by rewards, which only ask that it has reached
    /// their target.
    /// </summary>
    public int score;

    /// <summary>Claimed ones.</summary>
    public List<int> rewards = [];

    /// <summary>Claimed steps by mission.</summary>
    public SortedDictionary<int, List<int>> steps = [];

    /// <summary>How often each of the goods was bought, today or in the whole round.</summary>
    public SortedDictionary<int, int> goods = [];

    public static EventRaffleRun Begin(Turn turn, ActivityRun run) => new()
    {
        raffleId = run.ActivityId,
        index = run.Index,
        ends = run.Ends,
        tally = Tally.Begin(turn, TaskList.EventRaffle),
    };

    public bool IsOver(Turn turn) => turn.Now >= ends;

    public void NewDay(Turn turn)
    {
        // Only daily goods can be bought anew; the counts of the others last for the whole round.
        foreach (var daily in turn.Tables._GeneralRaffleShopConfig.GetInfoList(raffleId).Where(row => row.IsDaily))
            goods.Remove(daily.unitId);
    }

    public int BoughtOf(GeneralRaffleShopInfo row) => goods.GetValueOrDefault(row.unitId);

    /// <summary>
    /// The empty list for an untouched mission is not stored in steps, so adding to it would be
    /// lost; Take puts a new list in its place.
    /// </summary>
    public List<int> StepsOf(int mission) => steps.GetValueOrDefault(mission) ?? [];

    /// <summary>
    /// The mission of drawing is counted by this round itself, the others by the tally since the
    /// round began.
    /// </summary>
    public int DoneOf(Turn turn, int mission) => mission == GeneralRaffleTaskInfo.Draws ? draws : tally.Since(turn, TaskList.EventRaffle, mission);

    public void Bought(GeneralRaffleShopInfo row) => goods[row.unitId] = BoughtOf(row) + 1;

    /// <summary>Each count of draws that is reached adds its sure prize.</summary>
    public ItemsReply Draw(Turn turn, int times)
    {
        var raffle = turn.Tables._GeneralRaffleConfig.GetInfo(raffleId)!;
        var paid = turn.Ledger.Pay(raffle.keyId, times);
        var pool = turn.Tables._probabilityConfig[raffle.probabilityId].content;
        var won = Enumerable.Range(0, times).Select(_ => turn.Chance.Roll(pool)).ToList();
        // Arguments are evaluated from left to right, so SureBetween gets the count before and
        // after: with 8 draws behind and 10 more, it is asked about 8 and 18, and draws is left at
        // 18.
        won.AddRange(raffle.SureBetween(draws, draws += times).Select(sure => new Item(sure.awardId, sure.awardNum)));
        return new(turn.Ledger.Grant(won), [paid]);
    }

    public List<Item> ClaimReward(Turn turn, int unitId)
    {
        var reward = turn.Tables._GeneralRaffleRewardConfig.GetInfoList(raffleId).Find(row => row.unitId == unitId) ?? throw new Refusal(Code.UnknownId);
        turn.Need(!rewards.Contains(unitId), Code.AlreadyTaken);
        turn.Need(score >= reward.targetValue, Code.ConditionNotMet);
        rewards.Add(unitId);
        return turn.Ledger.Grant(reward.awardList);
    }

    public List<Item> ClaimStep(Turn turn, int mission, int unitId)
    {
        var step = turn.Tables._GeneralRaffleTaskConfig.GetInfo(raffleId, mission, unitId) ?? throw new Refusal(Code.UnknownId);
        turn.Need(!StepsOf(mission).Contains(unitId), Code.AlreadyTaken);
        turn.Need(DoneOf(turn, mission) >= step.targetValue, Code.ConditionNotMet);
        Take(step);
        return turn.Ledger.Grant([step.award]);
    }

    public ItemsReply Buy(Turn turn, int unitId)
    {
        var row = turn.Tables._GeneralRaffleShopConfig.GetInfo(raffleId, unitId) ?? throw new Refusal(Code.UnknownId);
        // Goods for money are refused here, since they are counted through Bought when a payment
        // is given out.
        turn.Need(row.payType != GeneralRaffleShopInfo.ForMoney, Code.ConditionNotMet);
        // The limit is the same test for both kinds; only the code differs, as daily goods come
        // back tomorrow.
        turn.Need(BoughtOf(row) < row.buyNum, row.IsDaily ? Code.UsedUpToday : Code.AlreadyTaken);
        List<Item> paid = [];
        // Goods that cost neither money nor diamonds take nothing from the ledger and count
        // towards the Video task instead.
        if (row.payType == GeneralRaffleShopInfo.ForDiamonds)
            paid.Add(turn.Ledger.Pay(Ledger.Diamond, row.price));
        else
            turn.Count(Enums.TaskOverAllType.Video);
        Bought(row);
        return new(turn.Ledger.Grant(row.awardList), paid);
    }

    /// <summary>Whoever has earned something and not fetched it finds it in a letter.</summary>
    public void SendUnclaimed(Turn turn)
    {
        var items = new List<AwardClassInfo>();
        // Steps go before rewards because each one taken raises the score: with a score of 90, an
        // unclaimed step worth 20 makes 110 and so earns a reward that needs 100.
        foreach (var step in turn.Tables._GeneralRaffleTaskConfig.GetInfoList(raffleId))
            if (!StepsOf(step.missionId).Contains(step.unitId) && DoneOf(turn, step.missionId) >= step.targetValue)
            {
                // Marks the step as claimed, so a second call would not post it again.
                Take(step);
                items.Add(step.award);
            }
        foreach (var reward in turn.Tables._GeneralRaffleRewardConfig.GetInfoList(raffleId))
            if (score >= reward.targetValue && !rewards.Contains(reward.unitId))
            {
                rewards.Add(reward.unitId);
                items.AddRange(reward.awardList);
            }
        turn.Of<Mailbox>().SendUnclaimed(turn, LetterTitle, LetterWords, items);
    }

    private void Take(GeneralRaffleTaskInfo step)
    {
        steps[step.missionId] = [.. StepsOf(step.missionId), step.unitId];
        score += step.integralNum;
    }
}
