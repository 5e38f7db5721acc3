/*
 * Finds what the season sells by key, by shop type or by the product that pays for it. In a row
 * paid with money, price is matched against the product's number.
 */
namespace Tovik.Tables;

/// <summary>The shop of the season.</summary>
public sealed class SeasonShopConfig : KeyedConfig<SeasonShopInfo>
{
    public override SeasonShopInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public int GetInfoListCount() => lists.Count;

    public List<SeasonShopInfo> GetInfoList(int shopType) => [.. Rows.Where(row => row.shopType == shopType)];

    /// <summary>
    /// Hands out the shared list itself, whereas GetInfoList builds a new one.
    /// </summary>
    public List<SeasonShopInfo> GetAllInfoList() => lists;

    /// <summary>What that product pays for.</summary>
    public SeasonShopInfo? SoldBy(int payId) => Rows.FirstOrDefault(row => row.payType == SeasonShopInfo.ForMoney && row.price == payId);
}
