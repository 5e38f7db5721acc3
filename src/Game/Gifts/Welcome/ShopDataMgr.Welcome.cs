/*
 * Holds what was bought and claimed of the welcome packs, one record per product id.
 * LoadingNewRoleGiftData replaces the records from a reply; BuyNewRoleGift and
 * GetNewRoleGiftDaysReward change them in between. All three end in TellNewRoleGifts, so views and
 * red points follow. Days are claimed strictly in order, up to logInDays.
 */
namespace Tovik.Game;

// The packs for new players: bought once, claimed on three days.
public sealed partial class ShopDataMgr
{
    private readonly Dictionary<int, NewRoleGiftRecord> nrgrDic = [];

    public event Action? OnNewRoleGiftRefreshAction;

    /// <summary>By the device's clock, in universal time: when they are no longer sold.</summary>
    public static DateTime NewRoleGiftEnd => GeneralActivityControl.Instance.OnDevice(PlayerDataMgr.Instance.registerDate.ToUniversalTime().AddHours(Tables.GetCommonParam().DaysGiftDuration));

    public void LoadingNewRoleGiftData(WelcomePacksReply reply)
    {
        Set(DaysGiftInfo.First, reply.first);
        Set(DaysGiftInfo.Second, reply.second);
        TellNewRoleGifts();

        void Set(int payId, WelcomePackEntry pack) => nrgrDic[payId] = new() { payId = payId, isBuy = pack.buy == "1", days = pack.days, logInDays = pack.totalDays };
    }

    /// <summary>
    /// Stores an empty record when there is none; the checks only look, and treat a missing pack as
    /// not bought.
    /// </summary>
    public NewRoleGiftRecord GetNewRoleGiftRecord(int payId) => nrgrDic.TryGetValue(payId, out var pack) ? pack : nrgrDic[payId] = new() { payId = payId };

    public bool CheckNewGiftBuy(int payId) => nrgrDic.GetValueOrDefault(payId) is { isBuy: true };

    /// <summary>An <see cref="AwardStatue"/>.</summary>
    public int CheckRoleGiftDayRewardState(int payId, int day) => nrgrDic.GetValueOrDefault(payId) switch
    {
        { isBuy: true } pack when day <= pack.days => AwardStatue.Claimed,
        { isBuy: true } pack when day == pack.days + 1 && day <= pack.logInDays => AwardStatue.Claimable,
        _ => AwardStatue.NotReached,
    };

    /// <summary>
    /// Starts with no day claimed and one reached, so day 1 can be claimed at once. A repeated call
    /// leaves the claimed days as they are.
    /// </summary>
    public void BuyNewRoleGift(int payId)
    {
        var pack = GetNewRoleGiftRecord(payId);
        if (pack.isBuy)
            Debugger.LogError("已购买...");
        else
            (pack.isBuy, pack.days, pack.logInDays) = (true, 0, 1);
        TellNewRoleGifts();
    }

    public void GetNewRoleGiftDaysReward(int payId, int day)
    {
        // With 1 day claimed and 3 reached, only day 2 passes; day 3 has to wait for it. Passing
        // also means the record exists, so the lookup cannot fail.
        if (CheckRoleGiftDayRewardState(payId, day) == AwardStatue.Claimable)
            nrgrDic[payId].days++;
        TellNewRoleGifts();
    }

    /// <summary>A day of it waits.</summary>
    public bool CheckNewDaysGiftRedPoint(int payId) => nrgrDic.GetValueOrDefault(payId) is { isBuy: true } pack && pack.days < pack.logInDays;

    public bool CheckNewDaysGiftRedPoint() => CheckNewDaysGiftRedPoint(DaysGiftInfo.First) || CheckNewDaysGiftRedPoint(DaysGiftInfo.Second);

    /// <summary>They are sold, or one that was bought still has days.</summary>
    public bool CheckNewDaysGiftEnter() => Left(NewRoleGiftEnd) > 0 || HasDays(DaysGiftInfo.First) || HasDays(DaysGiftInfo.Second);

    /// <summary>
    /// False once the last day is claimed, so a finished pack no longer keeps the entry open after
    /// the sale.
    /// </summary>
    private bool HasDays(int payId) => nrgrDic.GetValueOrDefault(payId) is { isBuy: true, days: < DaysGiftInfo.Days };

    private void TellNewRoleGifts()
    {
        OnNewRoleGiftRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
