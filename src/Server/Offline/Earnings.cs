/*
 * Turns the time since the last claim into items, at the rates of the highest stage reached and
 * raised by the perks of the account's standings. Claim pays out the gathered time and starts it
 * again, while Hurry grants a fixed stretch for a video or for stamina, each with its own count
 * for the day. Seconds does the measuring for both Tell and Claim.
 */
namespace Tovik.Server;

/// <summary>What gathers by itself, also while the game is open, up to the cap of the stage reached.</summary>
public sealed class Earnings : IDaily
{
    private const int LeastSeconds = 600;
    private const int CardPerk = 1;
    private const int GoldPrivilege = 1;
    private const int ExperiencePrivilege = 2;

    public DateTimeOffset since;
    public int videosUsed;
    public int staminaUsed;

    /// <summary>A new account finds the heap full: the guide soon leads there.</summary>
    public void Begin(Turn turn) => since = turn.Now.AddSeconds(-Row(turn).maxTime);

    public void NewDay(Turn turn, Day last) => (videosUsed, staminaUsed) = (0, 0);

    [Operation(Op.OffLineShow)]
    public EarningsReply Tell(Turn turn) => new(Earned(turn, Seconds(turn)), Seconds(turn), VideosLeft(turn), StaminaLeft(turn));

    [Operation(Op.OffLineGet)]
    public ItemsReply Claim(Turn turn)
    {
        // Must be read before since is set to now, or the time to pay for would be 0.
        var seconds = Seconds(turn);
        turn.Need(seconds >= LeastSeconds, Code.ConditionNotMet);
        since = turn.Now;
        turn.Count(Enums.TaskOverAllType.OffLine_Normal);
        turn.Count(Enums.TaskOverAllType.OffLine_TotalTime, OfflineInfo.CountedMinutes(seconds));
        return new(turn.Ledger.Grant(Earned(turn, seconds)));
    }

    [Operation(Op.OffLineFast)]
    public ItemsReply Hurry(Turn turn, bool isFree)
    {
        turn.Need((isFree ? VideosLeft(turn) : StaminaLeft(turn)) > 0, Code.UsedUpToday);
        List<Item> paid = [];
        if (isFree)
        {
            videosUsed++;
            turn.Count(Enums.TaskOverAllType.Video);
        }
        else
        {
            staminaUsed++;
            paid.Add(turn.Ledger.Pay(Stamina.Id, turn.Constants.fastOfflinePowPay));
        }
        turn.Count(Enums.TaskOverAllType.OffLine_Fast);
        // The stretch comes from the stage's row and since is not touched, so what has gathered
        // stays there to be claimed.
        return new(turn.Ledger.Grant(Earned(turn, (int)Row(turn).fastEarningTime)), paid);
    }

    /// <summary>
    /// The highest stage needs a row in the table: the callers use the result without a null check.
    /// </summary>
    private static OfflineInfo Row(Turn turn) => turn.Tables._offlineConfig.GetInfo(turn.Of<Stages>().highest)!;

    private static List<Item> Earned(Turn turn, int seconds)
    {
        var standings = turn.All<IStanding>().ToList();
        var card = standings.Sum(standing => standing.CardPerk(turn, CardPerk));
        // The card perk counts for both kinds: a card sum of 10 and a gold privilege of 5 pass on
        // 15 for gold, and 10 for experience without a privilege.
        return [.. Row(turn).Earned(seconds, card + Privilege(GoldPrivilege), card + Privilege(ExperiencePrivilege)).Select(item => new Item(item.itemId, item.number))];

        int Privilege(int kind) => standings.Sum(standing => standing.Privilege(turn, kind));
    }

    private int VideosLeft(Turn turn) => Math.Max(0, turn.Constants.adFastOfflineNum - videosUsed);

    private int StaminaLeft(Turn turn) => Math.Max(0, turn.Constants.fastOfflineNum - staminaUsed);

    private int Seconds(Turn turn)
    {
        // After the clock was set back, nothing would gather until it had caught up.
        if (since > turn.Now)
            since = turn.Now;
        // Time beyond the stage's maxTime is lost: with a cap of 36000, an absence of 50000
        // seconds counts as 36000.
        return (int)Math.Min((turn.Now - since).TotalSeconds, Row(turn).maxTime);
    }
}
