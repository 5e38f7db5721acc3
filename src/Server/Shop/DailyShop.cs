/*
 * Sells a day's deals, some of them against a video. List draws them from the rows of the highest
 * stage when there are none, and Buy finds its deal among those, so it needs an earlier List that
 * day. Each deal counts its own purchases, but one pause is shared by them all. Left and WaitFor
 * serve both the listing and the purchase, so both judge a deal alike.
 */
namespace Tovik.Server;

/// <summary>The deals of a day. They are drawn when the player first looks, for the stage that he has reached by then.</summary>
public sealed class DailyShop : IDaily
{
    public List<Deal> deals = [];
    public Pause pause = new();

    /// <summary>
    /// The pause outlives the deals, so a wait may run on past midnight.
    /// </summary>
    public void NewDay(Turn turn, Day last) => deals.Clear();

    [Operation(Op.ShopDailyInfoList)]
    public DailyShopReply List(Turn turn)
    {
        // Deals already drawn stay as they are when the player reaches a higher stage later that
        // day.
        if (deals.Count == 0)
            deals.AddRange(turn.Tables._shopDailyConfig.Rows.Where(row => row.chapterId == turn.Of<Stages>().highest).Select(row => Draw(turn, row)));
        return new(turn.SecondsToMidnight, deals.ConvertAll(deal => ToEntry(turn, deal)));
    }

    [Operation(Op.BuyDailyGoods)]
    public ItemsReply Buy(Turn turn, int index)
    {
        var deal = deals.Find(deal => deal.index == index) ?? throw new Refusal(Code.UnknownId);
        var row = turn.Tables._shopDailyConfig[index];
        turn.Need(Left(turn, row, deal) > 0, Code.UsedUpToday);
        // Judged before taken goes up, so it concerns the purchase being made now.
        if (turn.Tables.NeedsVideo(row, Left(turn, row, deal)))
        {
            turn.Need(WaitFor(turn, row, deal) == 0, Code.ConditionNotMet);
            pause.Begin(turn, turn.Constants.adDiamondsCd);
            turn.Count(Enums.TaskOverAllType.Video);
        }
        deal.taken++;
        var paid = turn.Ledger.Pay([new Item(row.payType, deal.price)]);
        turn.Count(Enums.TaskOverAllType.ShopBuy_Daily);
        return new([turn.Ledger.Grant(deal.itemId, deal.number)], paid);
    }

    private static Deal Draw(Turn turn, ShopDailyInfo row)
    {
        var (item, number, discount) = (turn.Chance.Choose(row.awardList), turn.Chance.Choose(row.numberList), turn.Chance.Choose(row.discountList));
        // The price is fixed here, and Buy charges it for every purchase of the deal.
        return new() { index = row.index, itemId = item, number = number, discount = discount, price = turn.Tables.Of(row, item, number, discount) };
    }

    private static int Left(Turn turn, ShopDailyInfo row, Deal deal) => turn.Tables.DealsADay(row) - deal.taken;

    private DailyGoodsEntry ToEntry(Turn turn, Deal deal)
    {
        var row = turn.Tables._shopDailyConfig[deal.index];
        return new(deal.index, deal.itemId, deal.number, WaitFor(turn, row, deal), deal.price, deal.discount, Left(turn, row, deal));
    }

    /// <summary>The first time of a day never waits for a video of the day before.</summary>
    private int WaitFor(Turn turn, ShopDailyInfo row, Deal deal) => turn.Tables.NeedsVideo(row, Left(turn, row, deal)) ? pause.Left(turn, turn.Constants.adDiamondsCd) : 0;
}
