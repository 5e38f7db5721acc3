namespace Tovik.Protocol;

/// <summary>Goods of the secret shop.</summary>
/// <param name="index">Given once in an account, so that an old list buys nothing.</param>
/// <param name="price">Diamonds.</param>
/// <param name="discount">In tenths of the full price.</param>
public sealed record SecretGoodsEntry(int pos, int index, Item item, int price, int discount);
