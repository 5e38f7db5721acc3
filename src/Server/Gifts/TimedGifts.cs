namespace Tovik.Server;

/// <summary>Gifts that something in the game opens for a while. The game knows when, so any of them may be ordered.</summary>
public sealed class TimedGifts : ISeller
{
    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (turn.Tables._timeGiftConfig.GetInfo(product.id) is { } gift)
            items.AddRange(turn.Ledger.Grant(gift.awardList));
    }
}
