/*
 * Keeps the span of the event, the state of its days and the list of boxes, as the server last
 * sent them. Replies and purchases change these and end in TellChange, which redraws the open
 * dialog and the main red point. Opening or buying a box marks it locally first and then fetches
 * the data again.
 */
namespace Tovik.Game;

/// <summary>The event of the surprise boxes.</summary>
public sealed class SurpriseBoxDataMgr : IBuyer
{
    /// <summary>By the server's clock, in universal time.</summary>
    public DateTime boxActivityStart = DateTime.UnixEpoch;
    public DateTime boxActivityEnd = DateTime.UnixEpoch;

    public event Action? OnBoxChange;

    public static SurpriseBoxDataMgr Instance => Mirror.Of<SurpriseBoxDataMgr>();

    /// <summary>The days, and what they have brought so far.</summary>
    public SurpriseBoxState Days { get; private set; } = new(0, 0, SurpriseBoxState.Opened, []);

    /// <summary>The discount boxes, and those that follow them.</summary>
    public List<SurpriseBoxEntry> previewBoxData { get; private set; } = [];

    public bool IsOpen => GeneralActivityControl.Instance.IsOn(boxActivityStart, boxActivityEnd);

    public void LoadingStageData(string start, string end, SurpriseBoxState days)
    {
        (boxActivityStart, boxActivityEnd) = (Moment(start), Moment(end));
        Take(days);
    }

    public void GetSurpriseBoxDataBack(SurpriseBoxesReply reply)
    {
        // Set before the days, because LoadingStageData ends in OnBoxChange and its listeners read
        // this list too.
        previewBoxData = reply.boxs;
        LoadingStageData(reply.boxActivityStart, reply.boxActivityEnd, new(reply.chances, reply.collectionDays, reply.pickupStatus, reply.pickupValues));
    }

    public void Take(SurpriseBoxState days)
    {
        Days = days;
        TellChange();
    }

    /// <summary>A box that follows a discount box was opened.</summary>
    public void BuyBoxBack(int boxId)
    {
        SetState(boxId, SurpriseBoxEntry.Taken);
        TellChange();
        Loads.Instance.FetchAgain(Op.GetSurpriseBoxData);
    }

    /// <summary>
    /// Outside the event nothing counts. Inside it, a waiting daily box, a day reward that is Done
    /// or a follower that is Ready is enough; a discount box that is Ready isn't, as it has to be
    /// bought.
    /// </summary>
    public bool IsCheckRedPoint()
    {
        if (!IsOpen)
            return false;
        if (Days.pickupStatus == SurpriseBoxState.Waiting)
            return true;
        foreach (var reward in Days.pickupValues)
            if (reward.state == TaskState.Done)
                return true;
        foreach (var box in previewBoxData)
            if (box.boxType != (int)SurpriseKind.Discount && box.pickupState == SurpriseBoxEntry.Ready)
                return true;
        return false;
    }

    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        // Products other than the tiers belong to other buyers. An order with isReturned null goes
        // on; only true stops it.
        if (!SurprisedBoxInfo.IsTier(product.id) || order.isReturned == true)
            return;
        SetState(product.id, SurpriseBoxEntry.Taken);
        // A bought tier brings one chance to catch up: from 0 chances to 1, the dialog shows its
        // catch-up node. Take comes after SetState, so that listeners see both changes at once.
        Take(Days with { chances = Days.chances + 1 });
        Loads.Instance.FetchAgain(Op.GetSurpriseBoxData);
    }

    /// <summary>
    /// Text that isn't a number becomes 0, which is the epoch that both fields start with.
    /// </summary>
    private static DateTime Moment(string milliseconds) => DateTimeOffset.FromUnixTimeMilliseconds(long.TryParse(milliseconds, out var since) ? since : 0).UtcDateTime;

    /// <summary>
    /// Builds a new list with a changed copy of the matching entry; an unknown id leaves the
    /// contents as they were.
    /// </summary>
    private void SetState(int boxId, int state) =>
        previewBoxData = previewBoxData.ConvertAll(box => box.boxId == boxId ? box with { pickupState = state } : box);

    private void TellChange()
    {
        OnBoxChange.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
