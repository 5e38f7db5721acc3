namespace Tovik.Server;

/// <summary>The VIP levels: payments and videos bring points, and each level a reward, a gift for sale and privileges for which others ask.</summary>
public sealed class Vip : IDaily, ISeller, IStanding
{
    private const int PointsForDollar = 10;

    private const int Reward = 0;
    private const int Told = 2;

    public int points;
    public int videosToday;
    public DateTimeOffset lastVideo = DateTimeOffset.UnixEpoch;

    // Levels whose reward was claimed, whose gift was bought, and which were celebrated.
    public List<int> rewarded = [];
    public List<int> gifted = [];
    public List<int> told = [];

    public void NewDay(Turn turn, Day last) => videosToday = 0;

    [Operation(Op.GetVipData)]
    public VipReply Tell(Turn turn) => new(VipLevel(turn) > 0, points, VipLevel(turn), videosToday, LastVideo, Records(turn));

    /// <param name="pickupType">0 claims the level's reward, 2 notes that the player knows of the level. Its gift comes with the payment.</param>
    [Operation(Op.BuyVipData)]
    public VipClaimReply Claim(Turn turn, int level, int pickupType)
    {
        turn.Need(level >= 1 && level <= turn.Tables.vipLevelConfig.KeyCount && pickupType is Reward or Told, Code.NotUnderstood);
        turn.Need(level <= VipLevel(turn), Code.ConditionNotMet);
        List<Item> items = [];
        if (pickupType == Reward)
        {
            turn.Need(!rewarded.Contains(level), Code.AlreadyTaken);
            rewarded.Add(level);
            items = turn.Ledger.Grant(turn.Tables.vipLevelConfig[level].f_reward.Select(reward => new Item(reward.id, reward.num)));
        }
        else if (!told.Contains(level))
            told.Add(level);
        return new(Records(turn), items);
    }

    /// <summary>Points for a video.</summary>
    [Operation(Op.GetVipAdData)]
    public VipVideoReply Watch(Turn turn)
    {
        turn.Need(videosToday < turn.Constants.vipAdTime, Code.UsedUpToday);
        // After the clock was set back, the wait would last until it had caught up.
        turn.Need(lastVideo > turn.Now.AddMinutes(turn.Constants.vipAdCd) || turn.Now >= lastVideo.AddMinutes(turn.Constants.vipAdCd), Code.ConditionNotMet);
        (videosToday, lastVideo) = (videosToday + 1, turn.Now);
        points = Balances.Add(points, turn.Constants.vipAdValue);
        return new(videosToday, LastVideo, points);
    }

    public int VipLevel(Turn turn) => turn.Tables.vipLevelConfig.LevelAt(points);

    public int Privilege(Turn turn, int kind) => turn.Tables.vipLevelConfig.Privilege(VipLevel(turn), kind);

    public bool IsOwned(Turn turn, PayInfo product) => LevelOf(turn, product) is { } level && gifted.Contains(level);

    public void Allow(Turn turn, PayInfo product) => turn.Need(LevelOf(turn, product) is not { } level || level <= VipLevel(turn), Code.ConditionNotMet);

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        points = Balances.Add(points, (int)MathF.Round(PointsForDollar * product.Dollars));
        if (LevelOf(turn, product) is { } level)
            gifted.Add(level);
    }

    private static int? LevelOf(Turn turn, PayInfo product) => turn.Tables.vipLevelConfig.Rows.FirstOrDefault(row => row.f_gift_id == product.id)?.f_viplv;

    private string LastVideo => $"{lastVideo.ToUnixTimeMilliseconds()}";

    private List<VipLevelEntry> Records(Turn turn)
    {
        var reached = VipLevel(turn);
        return [.. turn.Tables.vipLevelConfig.Rows.Select(row => new VipLevelEntry(
            row.f_gift_id, row.f_viplv, State(row, rewarded), State(row, gifted), row.f_viplv <= reached && !told.Contains(row.f_viplv) ? 1 : 0))];

        VipGiftState State(VIPLevelInfo row, List<int> taken) =>
            row.f_viplv > reached ? VipGiftState.Locked : taken.Contains(row.f_viplv) ? VipGiftState.Taken : VipGiftState.Open;
    }
}
