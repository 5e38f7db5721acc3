namespace Tovik.Game;

/// <summary>The lucky wheel, as the server last told it.</summary>
public sealed class LuckyTurntableDataMgr : IBuyer
{
    public const int Product = 801;

    /// <summary>From that VIP level on one more spin can be bought.</summary>
    public const int MoreFromVip = 3;

    public TurntableData turntableData = new();

    /// <summary>An answer has come, or a spin was bought.</summary>
    public event Action? OnWheelChange;

    public static LuckyTurntableDataMgr Instance => Mirror.Of<LuckyTurntableDataMgr>();

    /// <summary>Its button is shown.</summary>
    public bool IsOpen => GeneralActivityControl.Instance.IsOn(turntableData.activityStart, turntableData.activityEnd);

    /// <summary>The one more that VIP brings, also when he has reached that level since the wheel was asked for.</summary>
    public bool IsMoreLeft => VipDataMgr.Instance.vipData.currentLevel >= MoreFromVip && turntableData.currentPickedTimes <= 1;

    public void GetLuckyTurntableDataBack(WheelReply reply)
    {
        turntableData = new()
        {
            configPickedTimes = reply.configPickedTimes,
            itemId = reply.itemId,
            currentPickedTimes = reply.currentPickedTimes,
            baseNum = reply.baseNum,
            vipPickedTimes = reply.vipPickedTimes,
            activityStart = DateTimeOffset.FromUnixTimeMilliseconds(reply.activityStart).UtcDateTime,
            activityEnd = DateTimeOffset.FromUnixTimeMilliseconds(reply.activityEnd).UtcDateTime,
            paidTimes = reply.paidTimes,
            multiple = turntableData.multiple,
            rewardItemList = turntableData.rewardItemList,
        };
        TellChange();
    }

    public void BuyLuckyTurntableBack(SpinReply reply)
    {
        (turntableData.currentPickedTimes, turntableData.multiple, turntableData.rewardItemList) = (reply.currentPickedTimes, reply.multiple, reply.items);
        turntableData.paidTimes--;
        TellChange();
    }

    /// <summary>A spin waits, or the first ones are still to be had.</summary>
    public bool IsCheckRedPoint() => IsOpen && (turntableData.paidTimes > 0 || turntableData.currentPickedTimes <= 0 || IsMoreLeft);

    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        if (product.id != Product)
            return;
        turntableData.currentPickedTimes++;
        turntableData.paidTimes++;
        TellChange();
    }

    private void TellChange()
    {
        OnWheelChange.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
