namespace Tovik.Game;

// The month and week cards: a reward each day, and perks wherever others ask for them.
public sealed partial class ShopDataMgr
{
    /// <summary>The perk of a card that spares the videos.</summary>
    public const int AdFreePerk = MonthInfo.VideoPerk;

    private static readonly int[] Cards = [MonthInfo.Month, MonthInfo.Royal, MonthInfo.Week];

    private readonly Dictionary<int, MonthCardRecord> mCardRecordDic = [];

    /// <summary>A card was bought, its reward taken, or the list has come.</summary>
    public event Action? OnMonthCardChangeAction;

    public void LoadingMonthData(CardsReply reply)
    {
        mCardRecordDic.Clear();
        Add(MonthInfo.Month, reply.activeMonthCard1, reply.daysMonCard1, reply.pickTodayMonCard1);
        Add(MonthInfo.Royal, reply.activeMonthCard2, reply.daysMonCard2, reply.pickTodayMonCard2);
        Add(MonthInfo.Week, reply.activeWeekCard, reply.daysWeekCard, false);
        TAStatisticsControl.Instance.SetSuperProperties();
        TAStatisticsControl.Instance.UserSet(TAStatisticsControl.UserSetType.UserSet, "current_monthpass", GetMonthCardState());
        TellCards();

        void Add(int payId, bool isBought, int days, bool isTaken) =>
            mCardRecordDic[payId] = new() { payId = payId, isBuyMonthCard = isBought, dayCardNum = days, isGetTodayMonthCardAward = isTaken };
    }

    public MonthCardRecord GetMonthCardRecord(int payId) =>
        mCardRecordDic.TryGetValue(payId, out var record) ? record : mCardRecordDic[payId] = new() { payId = payId };

    /// <summary>Today's reward of a card was taken.</summary>
    public void GetMonthCardAward(int payId)
    {
        GetMonthCardRecord(payId).isGetTodayMonthCardAward = true;
        TellCards();
    }

    public bool CheckMonthCardRedPoint()
    {
        if (!ModuleDataMgr.Instance.CheckModuleVideoShow(Enums.GameModuleType.MonthCard))
            return true;
        foreach (var card in Cards)
            if (card != MonthInfo.Week && GetMonthCardRecord(card) is { isBuyMonthCard: true, isGetTodayMonthCardAward: false })
                return true;
        return false;
    }

    /// <summary>Whether a card that he owns has that perk.</summary>
    public bool IsActiveMothyCardSkill(int skillId) => FindPerk(skillId).IsFound;

    /// <summary>The perk's values in all cards that he owns.</summary>
    public int GetAllMothyCardSkill(int skillId) => FindPerk(skillId).Sum;

    /// <summary>A 1, and then a digit for each card: whether he has it.</summary>
    public int GetMonthCardState()
    {
        var state = 1;
        foreach (var card in Cards)
            state = state * 10 + (GetMonthCardRecord(card).isBuyMonthCard ? 1 : 0);
        return state;
    }

    private void BuyMonthCard(MonthInfo card)
    {
        var record = GetMonthCardRecord(card.payId);
        if (card.payId == MonthInfo.Royal && GetMonthCardRecord(MonthInfo.Week) is { isBuyMonthCard: true } week)
            week.dayCardNum += card.Days;
        (record.isBuyMonthCard, record.dayCardNum, record.isGetTodayMonthCardAward) = (true, card.Days, false);
        TellCards();
    }

    private (bool IsFound, int Sum) FindPerk(int skillId)
    {
        var (isFound, sum) = (false, 0);
        foreach (var card in Tables._monthConfig.lists)
            if (GetMonthCardRecord(card.payId).isBuyMonthCard)
                foreach (var perk in card.awardList)
                    if (perk.itemId == skillId)
                        (isFound, sum) = (true, sum + perk.number);
        return (isFound, sum);
    }

    private void TellCards()
    {
        OnMonthCardChangeAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
