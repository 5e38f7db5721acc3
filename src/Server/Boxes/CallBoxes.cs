/*
 * Sells draws from the call boxes, the goods of their shops and cards that pay an award each day.
 * Open and Buy take keys, diamonds or a video for it, while what costs money is checked in Allow
 * and booked in GiveOut. Both ways share NeedLeft and Note, so one counter in taken holds the
 * daily limit of a good. Cards stay in the dictionary after their last day, and Running decides
 * whether one still counts.
 */
namespace Tovik.Server;

/// <summary>The call boxes, their shops and their cards.</summary>
public sealed class CallBoxes : IDaily, ISeller, IDated
{
    /// <summary>How often each good was taken today, by its row.</summary>
    public SortedDictionary<int, int> taken = [];

    /// <summary>The last card of each product.</summary>
    public SortedDictionary<int, CallCard> cards = [];

    public void NewDay(Turn turn, Day last)
    {
        taken.Clear();
        foreach (var card in cards.Values)
            card.isPicked = false;
    }

    public void Move(int days)
    {
        foreach (var card in cards.Values)
            card.until = new(card.until.Date.AddDays(days));
    }

    [Operation(Op.CallBoxShopData)]
    public CallBoxesReply List(Turn turn) => new([.. turn.Tables._CallBoxConfig.Rows.Select(box => ToEntry(turn, box.callBoxId))]);

    [Operation(Op.OpenCallBox)]
    public ItemsReply Open(Turn turn, int callId, int times)
    {
        var box = turn.Tables._CallBoxConfig.GetInfo(callId) ?? throw new Refusal(Code.UnknownId);
        turn.Need(times is 1 or 10, Code.NotUnderstood);
        NeedOpen(turn, callId);
        // Paid before the grant, so keys that the draws bring cannot pay for these draws.
        var paid = turn.Ledger.Pay(box.keyId, times);
        var pool = turn.Tables._probabilityConfig[box.probalityId].content;
        return new(turn.Ledger.Grant([.. Enumerable.Range(0, times).Select(_ => turn.Chance.Roll(pool))]), [paid]);
    }

    [Operation(Op.BuyCallShopGift)]
    public ItemsReply Buy(Turn turn, int callId, int goodsId)
    {
        var good = turn.Tables._CallShopConfig.GetInfo(callId, goodsId) ?? throw new Refusal(Code.UnknownId);
        // Without this a good for money would be free here, as only diamonds are charged below.
        // Such goods go through Allow and GiveOut.
        turn.Need(good.typeId != CallShopInfo.ForMoney, Code.ConditionNotMet);
        NeedLeft(turn, good);
        Note(good);
        if (good.typeId == CallShopInfo.ForVideo)
            turn.Count(Enums.TaskOverAllType.Video);
        List<Item> paid = good.typeId == CallShopInfo.ForDiamonds ? [turn.Ledger.Pay(Ledger.Diamond, good.price)] : [];
        return new(turn.Ledger.Grant(good.awardList), paid);
    }

    [Operation(Op.GetCallBoxPrivilegeAward)]
    public ItemsReply TakeDaily(Turn turn, int payId)
    {
        // Running gives null for a card that was never bought and for one that is past its last
        // day, so both are refused alike.
        var card = Running(turn, payId) ?? throw new Refusal(Code.ConditionNotMet);
        turn.Need(!card.isPicked, Code.AlreadyTaken);
        card.isPicked = true;
        return new(turn.Ledger.Grant([turn.Tables._CallVipConfig[payId].awardDay]));
    }

    public bool IsOwned(Turn turn, PayInfo product) => Running(turn, product.id) != null;

    /// <summary>
    /// A product that is in neither table passes without a check, as it is none of the goods or
    /// cards here.
    /// </summary>
    public void Allow(Turn turn, PayInfo product)
    {
        if (turn.Tables._CallShopConfig.SoldAs(product.id) is { } good)
            NeedLeft(turn, good);
        else if (turn.Tables._CallVipConfig.GetInfo(product.id) is { } card)
            NeedOpen(turn, card.callBoxId);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (turn.Tables._CallShopConfig.SoldAs(product.id) is { } good)
            Note(good);
        if (turn.Tables._CallVipConfig.GetInfo(product.id) is not { } card)
            return;
        // The first day counts too, hence the 1 taken off: a card of 30 days that starts on the
        // 1st has the 30th as its last. The new card replaces an old one of the same product, and
        // its award of today is open again.
        cards[product.id] = new() { until = new(turn.Of<Calendar>().FirstPaid.Date.AddDays(card.dayNum - 1)) };
        items.AddRange(turn.Ledger.Grant([card.awardNow]));
    }

    /// <summary>
    /// The last day itself still counts.
    /// </summary>
    private CallCard? Running(Turn turn, int payId) => cards.TryGetValue(payId, out var card) && card.until.Number >= turn.Today.Number ? card : null;

    private static void NeedOpen(Turn turn, int callId) => turn.Need(turn.Of<Stages>().IsPassed(turn.Tables._CallBoxConfig[callId].OpensAfter), Code.NotOpenYet);

    /// <summary>
    /// Checks without counting; Note does that once the good is really taken. With a buyNum of 2,
    /// the counts 0 and 1 pass and 2 is refused.
    /// </summary>
    private void NeedLeft(Turn turn, CallShopInfo good)
    {
        NeedOpen(turn, good.callBoxId);
        turn.Need(taken.GetValueOrDefault(good.index) < good.buyNum, Code.UsedUpToday);
    }

    private void Note(CallShopInfo good) => taken[good.index] = taken.GetValueOrDefault(good.index) + 1;

    /// <summary>
    /// The days left include today, so a card on its last day shows 1. Cards that do not run become
    /// null and are dropped by OfType.
    /// </summary>
    private CallBoxEntry ToEntry(Turn turn, int callId) => new(callId,
        turn.Tables._CallShopConfig.GetInfoList(callId).ConvertAll(good => new CallGiftEntry(good.goodsId, taken.GetValueOrDefault(good.index))),
        [.. turn.Tables._CallVipConfig.GetInfoList(callId)
            .Select(row => Running(turn, row.payId) is { } card ? new CallCardEntry(row.payId, card.isPicked, card.until.Number - turn.Today.Number + 1) : null)
            .OfType<CallCardEntry>()]);
}
