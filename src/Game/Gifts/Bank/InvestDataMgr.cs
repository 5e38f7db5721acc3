namespace Tovik.Game;

/// <summary>The bank's plans. The server counts the days; until when a page sells is kept in the save.</summary>
public sealed class InvestDataMgr : IBuyer
{
    public readonly Dictionary<int, InvestBankRecord> ibRecordDic = [];

    /// <summary>The list has come, or something was bought or claimed.</summary>
    public event Action? OnInvestAwardRefreshAction;

    public static InvestDataMgr Instance => Mirror.Of<InvestDataMgr>();

    private static InvestConfig Plans => ConfigAssetsMgr.Instance._InvestConfig;

    public void LoadingData(BankReply reply)
    {
        ibRecordDic.Clear();
        foreach (var (index, page) in (ReadOnlySpan<(int, BankPageEntry)>)[(1, reply.first), (2, reply.second)])
        {
            var record = GetInvestBankRecord(index);
            record.logInDays = page.totalDays;
            foreach (var (plan, entry) in page.investList)
                record.investDic[plan] = new() { blockId = plan, isBuy = entry.buy == "1", days = entry.days };
            WriteLimitTimeRecord(index);
        }
        Tell();
    }

    /// <summary>Opens the time for buying on a page: with its first plan, and anew on a later day once the last one is over.</summary>
    public void WriteLimitTimeRecord(int pageId)
    {
        if (!ibRecordDic.TryGetValue(pageId, out var record))
            return;
        var (ends, opened, hours, now) = (AppData.Instance.investDateTimeList, AppData.Instance.investDaysRecordList, ConfigAssetsMgr.Instance.GetCommonParam().InvestTime, TAStatisticsControl.Now);
        var place = pageId - 1;
        if (record.logInDays <= 0)
            (ends[place], opened[place]) = ("", 0);
        else if (opened[place] < record.logInDays && (!Common.TryParseTime(ends[place], out var last) || last < now))
            (ends[place], opened[place]) = (Common.TimeFormatConversion(now.AddHours(hours[Math.Clamp(record.logInDays - 1, 0, hours.Count - 1)])), record.logInDays);
        AppData.SaveData();
        record.limitDateTime = Common.TryParseTime(ends[place], out var end) ? end : now;
        record.lastRecordDays = opened[place];
    }

    public InvestBankRecord GetInvestBankRecord(int pageId)
    {
        if (ibRecordDic.TryGetValue(pageId, out var known))
            return known;
        var record = ibRecordDic[pageId] = new() { pageId = pageId, lastDay = Plans.GetMaxDay(pageId), limitDateTime = TAStatisticsControl.Now };
        for (var plan = 1; plan <= InvestInfo.Blocks; plan++)
            record.investDic[plan] = new() { blockId = plan };
        return record;
    }

    public InvestItemData? GetInvestItemData(int pageId, int blockId) => GetInvestBankRecord(pageId).investDic.GetValueOrDefault(blockId);

    /// <summary>The last day that has come on a page.</summary>
    public int GetDueDay(int pageId)
    {
        var record = GetInvestBankRecord(pageId);
        return Math.Min(record.logInDays, record.lastDay);
    }

    public int GetInvestAwardItemState(int pageId, int blockId, int days) =>
        GetInvestItemData(pageId, blockId) is not { } plan ? TaskState.Running
        : plan.days >= days ? TaskState.Claimed
        : GetDueDay(pageId) >= days ? TaskState.Done : TaskState.Running;

    public void BuyInvestItem(int pageId, int blockId)
    {
        if (GetInvestItemData(pageId, blockId) is not { isBuy: false } plan)
            return;
        plan.isBuy = true;
        var record = GetInvestBankRecord(pageId);
        if (record.logInDays == 0)
        {
            record.logInDays = 1;
            WriteLimitTimeRecord(pageId);
        }
        Tell();
    }

    /// <param name="days">The day that was sent: at midnight another may have come since.</param>
    public void GetInvestBlockAward(int pageId, int blockId, int days)
    {
        if (GetInvestItemData(pageId, blockId) is { isBuy: true } plan)
            plan.days = Math.Max(plan.days, days);
        Tell();
    }

    /// <summary>Seconds for which a page still sells; -1 before its first plan.</summary>
    public int GetInvestBlockCDTime(int pageId)
    {
        if (!ibRecordDic.TryGetValue(pageId, out var record) || !record.HasPlan)
            return -1;
        return (int)Math.Max(0, (record.limitDateTime - TAStatisticsControl.Now).TotalSeconds);
    }

    public bool CheckInvestBankPageShow(int pageId)
    {
        if (!ibRecordDic.TryGetValue(pageId, out var record) || !record.HasPlan)
            return false;
        var due = GetDueDay(pageId);
        foreach (var plan in record.investDic.Values)
            if (plan.isBuy && plan.days < due)
                return true;
        return false;
    }

    public bool CheckInvestBankButtonShow()
    {
        if (!ModuleDataMgr.Instance.CheckModuleVideoShow(Enums.GameModuleType.IncvestBank))
            return true;
        for (var page = 1; page <= InvestInfo.Pages; page++)
            if (CheckInvestBankPageShow(page))
                return true;
        return false;
    }

    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        if (Plans.SoldBy(product.id) is { } plan)
            BuyInvestItem(plan.pageId, plan.blockId);
    }

    private void Tell()
    {
        OnInvestAwardRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    /// <summary>A page of the bank.</summary>
    public sealed class InvestBankRecord
    {
        public int pageId;

        /// <summary>On which its plans pay for the last time.</summary>
        public int lastDay;

        /// <summary>Days since the first plan; 0 before it.</summary>
        public int logInDays;
        public Dictionary<int, InvestItemData> investDic = [];

        /// <summary>Until then the page sells, and the day on which that was set.</summary>
        public DateTime limitDateTime;
        public int lastRecordDays;

        public bool HasPlan
        {
            get
            {
                foreach (var plan in investDic.Values)
                    if (plan.isBuy)
                        return true;
                return false;
            }
        }
    }

    /// <summary>A plan.</summary>
    public sealed class InvestItemData
    {
        public int blockId;
        public bool isBuy;

        /// <summary>Claimed up to this day.</summary>
        public int days;
    }
}
