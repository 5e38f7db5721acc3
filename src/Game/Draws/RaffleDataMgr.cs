namespace Tovik.Game;

/// <summary>The daily raffle and the ticket raffle, as the server last told them, with what was drawn since.</summary>
public sealed partial class RaffleDataMgr : ITaskCounter, IBuyer
{
    public static RaffleDataMgr Instance => Mirror.Of<RaffleDataMgr>();

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    void ITaskCounter.Count(TaskList list, int number, int num)
    {
        if (list == TaskList.TicketRaffle)
            RefreshRaffleReward(number, num);
    }

    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        if (product.id is >= FirstPack and <= LastPack)
            BuyRaffleGift(product.id);
    }
}
