namespace Tovik.Game;

/// <summary>Goods of the secret shop.</summary>
public sealed class SecrectShopItem
{
    public int positionId;
    public int index; // by which they are bought
    public int itemId;
    public int awardNum;
    public int payNum; // diamonds
    public int discount; // in tenths of the full price
    public int buyTimes = 1;

    internal static SecrectShopItem Of(SecretGoodsEntry entry) => new()
    {
        positionId = entry.pos,
        index = entry.index,
        itemId = entry.item.id,
        awardNum = entry.item.num,
        payNum = entry.price,
        discount = entry.discount,
    };
}
