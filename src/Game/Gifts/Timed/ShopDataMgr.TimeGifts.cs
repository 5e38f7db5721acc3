namespace Tovik.Game;

// Gifts that something in the game opens for a while. They lie in the save.
public sealed partial class ShopDataMgr
{
    /// <summary>Nothing opens before the player knows the game a little.</summary>
    private const int TimeGiftsAbove = 2;

    /// <summary>Those for what is unlocked only once.</summary>
    private static readonly int[] ForItem = [4, 5, 9, 12, 13, 14];

    private Dictionary<int, TimeGiftRecord>? timeGiftDic;

    /// <summary>Runs lost in a row, as far as gifts are concerned.</summary>
    private int continueDefaultTimes;

    public event Action? OnTimeGiftRefreshAction;

    /// <summary>One has opened, and the player has not looked at any since.</summary>
    public bool IsTimeGiftNew { get; set; }

    private Dictionary<int, TimeGiftRecord> TimeGifts => timeGiftDic ??= AppData.Instance.timeGiftData
        .Split(';', StringSplitOptions.RemoveEmptyEntries).Select(TimeGiftRecord.Read).OfType<TimeGiftRecord>().ToDictionary(record => record.giftType);

    /// <summary>A stage that was reached opens these.</summary>
    internal static bool IsForStage(int giftType) => giftType > TimeGiftInfo.ForLevel && !ForItem.Contains(giftType);

    public TimeGiftRecord GetTimeGiftRecord(int giftType)
    {
        AddNewTimeGift(giftType);
        return TimeGifts[giftType];
    }

    public void AddNewTimeGift(int giftType)
    {
        if (TimeGifts.TryAdd(giftType, new() { giftType = giftType, time = Moments.Now }))
            SaveTimeGiftData();
    }

    /// <summary>Takes away what has run out.</summary>
    public void CheckTimeGiftData()
    {
        var isOver = false;
        foreach (var record in TimeGifts.Values)
            if (record.curGiftId != 0 && (record.time - Moments.Now).TotalSeconds < 1)
                (record.curGiftId, isOver) = (0, true);
        if (isOver)
            SaveTimeGiftData();
        TellTimeGifts();
    }

    public void SaveTimeGiftData()
    {
        AppData.Instance.timeGiftData = string.Concat(TimeGifts.Values.Select(record => record.Write()));
        AppData.SaveData();
    }

    /// <summary>It was bought.</summary>
    public void FinishTimeGiftRecord(int giftType)
    {
        if (TimeGifts.TryGetValue(giftType, out var record))
        {
            record.curGiftId = 0;
            if (giftType == TimeGiftInfo.AfterDefeats)
                continueDefaultTimes = 0;
            SaveTimeGiftData();
        }
        TellTimeGifts();
    }

    /// <summary>Whether a gift of that kind opens now, which changes what is on offer.</summary>
    /// <param name="cause">The piece, level, item or stage; for the gifts after defeats 1 when the run was won.</param>
    public bool OpensTimeGift(int giftType, int cause) => giftType switch
    {
        TimeGiftInfo.AfterDefeats => OpenTimeGift_Result(giftType, cause > 0),
        TimeGiftInfo.ForPiece => OpenTimeGift_FirstEquipment(giftType, cause),
        TimeGiftInfo.ForLevel => OpenTimeGift_LevelUp(giftType, cause),
        _ => IsForStage(giftType) ? OpenTimeGift_PassLevel(giftType, cause) : OpenTimeGift_UnlockedItem(giftType, cause),
    };

    public bool OpenTimeGift_Result(int giftType, bool isSuccess)
    {
        if (Unlocking.Reached <= TimeGiftsAbove)
            return false;
        if (isSuccess)
        {
            continueDefaultTimes = 0;
            return false;
        }
        CheckTimeGiftData();
        continueDefaultTimes++;
        var (record, gifts) = (GetTimeGiftRecord(giftType), Tables._timeGiftConfig.GetInfoList(giftType));
        var next = gifts.Find(gift => !record.showList.Contains(gift.id)) ?? gifts.LastOrDefault();
        return next != null && record.curGiftId == 0 && continueDefaultTimes >= next.conditionList[0] && Open(record, next);
    }

    public bool OpenTimeGift_FirstEquipment(int giftType, int equipmentId) =>
        Tables._equipmentConfig.GetInfo(equipmentId) is { } piece && OpenTimeGift(giftType, gift => gift.conditionList is [var type, var rank] && type == (int)piece.type && rank == piece.qualityIndex);

    public bool OpenTimeGift_LevelUp(int giftType, int level) => OpenTimeGift(giftType, gift => gift.conditionList[0] == level);

    public bool OpenTimeGift_PassLevel(int giftType, int stageId) => OpenTimeGift(giftType, gift => gift.conditionList[0] == stageId);

    /// <summary>Each of these is offered once, ever.</summary>
    public bool OpenTimeGift_UnlockedItem(int giftType, int value) => OpenTimeGift(giftType, gift => gift.conditionList[0] == value, isOnce: true);

    /// <summary>A gift other than that after defeats is on offer.</summary>
    public bool CheckAllTimeGiftOpenState()
    {
        foreach (var record in TimeGifts.Values)
            if (record.giftType != TimeGiftInfo.AfterDefeats && record.IsOpen)
                return true;
        return false;
    }

    private bool OpenTimeGift(int giftType, Predicate<TimeGiftInfo> fits, bool isOnce = false)
    {
        if (Unlocking.Reached <= TimeGiftsAbove)
            return false;
        CheckTimeGiftData();
        var record = GetTimeGiftRecord(giftType);
        if (Tables._timeGiftConfig.GetInfoList(giftType).Find(fits) is not { } gift || isOnce && record.showList.Contains(gift.id))
            return false;
        if (record.curGiftId == 0)
            return Open(record, gift);
        Note(record, gift);
        return false;
    }

    private bool Open(TimeGiftRecord record, TimeGiftInfo gift)
    {
        (record.curGiftId, record.time, IsTimeGiftNew) = (gift.id, Moments.Now.AddSeconds(gift.duration), true);
        Note(record, gift);
        TellTimeGifts();
        return true;
    }

    private void Note(TimeGiftRecord record, TimeGiftInfo gift)
    {
        if (!record.showList.Contains(gift.id))
            record.showList.Add(gift.id);
        SaveTimeGiftData();
    }

    private void BoughtTimeGift(PayInfo product)
    {
        // Late money leaves the gift alone that has come after its own.
        if (Tables._timeGiftConfig.GetInfo(product.id) is { } gift && TimeGifts.GetValueOrDefault(gift.giftType)?.curGiftId == gift.id)
            FinishTimeGiftRecord(gift.giftType);
    }

    private void TellTimeGifts()
    {
        OnTimeGiftRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
