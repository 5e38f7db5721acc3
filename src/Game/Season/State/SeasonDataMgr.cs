namespace Tovik.Game;

/// <summary>The season, as the server last told it. What the player does himself moves it at once.</summary>
public sealed partial class SeasonDataMgr : IBuyer
{
    private readonly Dictionary<int, int> shopDic = [];
    private List<RankDataRecord> rankList = [];

    /// <summary>The run before one that is paid, and the end of its week.</summary>
    private (string LastRun, DateTime WeekEnd) paid;

    public SeasonNormlRecord snRecord { get; private set; } = new();

    /// <summary>Something of it has changed.</summary>
    public event Action? OnSeasonChange;

    public static SeasonDataMgr Instance => Mirror.Of<SeasonDataMgr>();

    /// <summary>The places that are known, in their order.</summary>
    public IReadOnlyList<RankDataRecord> Ranks => rankList;

    /// <summary>A run was paid and never begun: its answer was lost, or came when he had left.</summary>
    public bool HasPaidRun => World.Current.Clock.Utc() < paid.WeekEnd && paid.LastRun == EnemySpawnerMgr.Instance.GetFightId;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void LoadingNormalData(SeasonReply reply)
    {
        var now = World.Current.Clock.Utc();
        snRecord = new()
        {
            seasonId = reply.season,
            endTime = now.AddSeconds(reply.endTimeSeason),
            dayEndTime = now.AddSeconds(reply.endTimeDay),
            danLv = reply.level,
            rankIndex = reply.userRanking,
            gameTimes = reply.times,
            stageId = reply.stage,
            isPass = reply.pass == "1",
            maxSeconds = reply.longest,
        };
        shopDic.Clear();
        foreach (var (good, times) in reply.buy)
            shopDic[good] = times;
        Tell();
    }

    public void LoadingRankData(SeasonListReply reply)
    {
        snRecord.rankIndex = reply.userRanking;
        rankList = reply.ranking.ConvertAll(place => new RankDataRecord(place.ranking, place.playerId, place.avatarId, place.avatarFrame, place.heroId, place.playerName, place.score));
        Tell();
    }

    public int GetShopBuyNum(int index) => shopDic.GetValueOrDefault(index);

    /// <summary>How often it can still be bought. Nobody needs an avatar or frame twice.</summary>
    public int LeftOf(SeasonShopInfo good)
    {
        foreach (var award in good.awardList)
            if (PlayerDataMgr.Instance.OwnsAvatar(award.itemId))
                return 0;
        return Math.Max(0, good.buyNum - GetShopBuyNum(good.index));
    }

    /// <summary>A run or a mop-up has begun.</summary>
    public void StartChallenge(SeasonStartReply reply)
    {
        // The answer to the same start was lost before, and with it what it had cost.
        if (reply.times > snRecord.gameTimes && reply.useList.Count == 0)
            ProbabilityDropMgr.Instance.Charge([new(SeasonPrice.Ticket, SeasonPrice.Tickets(snRecord.gameTimes))], "SeasonStart");
        if (reply.times > snRecord.gameTimes)
        {
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.SeasonGameTimes, 1);
            RefreshTaskRecord(SeasonTaskInfo.Plays, 1);
            if (snRecord.gameTimes == 0)
                RefreshTaskRecord(SeasonTaskInfo.Days, 1);
        }
        snRecord.gameTimes = reply.times;
        Tell();
    }

    /// <summary>The server has booked a start. Any run that begins makes an end of it.</summary>
    /// <param name="lastRun">The run before the press.</param>
    public void KeepPaidRun(string lastRun, DateTime weekEnd) => paid = (lastRun, weekEnd);

    /// <summary>The server has taken a score.</summary>
    public void Result(bool isSuccess, long score, int seconds = 0)
    {
        snRecord.isPass |= isSuccess;
        snRecord.maxSeconds = Math.Max(snRecord.maxSeconds, seconds);
        RefreshTaskRecord(SeasonTaskInfo.Damage, score);
    }

    public void BuyGift(int shopId)
    {
        shopDic[shopId] = GetShopBuyNum(shopId) + 1;
        RefreshTaskRecord(SeasonTaskInfo.Purchases, 1);
    }

    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        if (Tables._SeasonShopConfig.SoldBy(product.id) is { } good)
            BuyGift(good.index);
    }

    private void Tell()
    {
        OnSeasonChange.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
