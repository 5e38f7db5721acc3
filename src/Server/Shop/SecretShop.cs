namespace Tovik.Server;

/// <summary>The goods of the merchant who comes after a boss. They stay until the run is over.</summary>
public sealed class SecretShop : ISection
{
    /// <summary>It heals on the spot and can't be kept.</summary>
    private const int Meat = 212;

    public List<Deal> goods = [];
    public bool isOver = true;

    /// <summary>An index is given once in an account and never again.</summary>
    public int lastIndex;

    [Operation(Op.GetSecrectShopData)]
    public SecretShopReply List(Turn turn)
    {
        if (isOver)
            (goods, isOver) = ([.. turn.Tables._secretShopConfig.At(turn.Of<Stages>().highest).Select(row => Draw(turn, row))], false);
        return new(goods.ConvertAll(deal => new SecretGoodsEntry(deal.place, deal.index, new(deal.itemId, deal.number), deal.price, deal.discount)));
    }

    [Operation(Op.BuySecretShopItem)]
    public ItemsReply Buy(Turn turn, int index)
    {
        var deal = goods.Find(deal => deal.index == index) ?? throw new Refusal(Code.UnknownId);
        var paid = turn.Ledger.Pay(Ledger.Diamond, deal.price);
        goods.Remove(deal);
        return new([deal.itemId == Meat ? new(Meat, deal.number) : turn.Ledger.Grant(deal.itemId, deal.number)], [paid]);
    }

    private Deal Draw(Turn turn, SecretShopInfo row)
    {
        var (item, number, discount) = (turn.Chance.Choose(row.awardList), turn.Chance.Choose(row.numberList), turn.Chance.Choose(row.discountList));
        return new() { index = ++lastIndex, place = row.place, itemId = item, number = number, discount = discount, price = turn.Tables.InDiamonds(item, number, discount) };
    }
}
