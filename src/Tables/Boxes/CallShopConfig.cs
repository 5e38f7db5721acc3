/*
 * Groups the rows by call box, so that a shop is looked up by its box, while SoldAs has only the
 * product and searches the whole list.
 */
namespace Tovik.Tables;

/// <summary>What the shops of the call boxes sell.</summary>
public sealed class CallShopConfig : KeyedConfig<CallShopInfo>
{
    /// <summary>
    /// Shared by all boxes without a shop, so callers must not change the list they get.
    /// </summary>
    private static readonly List<CallShopInfo> Nothing = [];

    private Dictionary<int, List<CallShopInfo>> shops = [];

    public CallShopInfo? GetInfo(int callBoxId, int goodsId) => GetInfoList(callBoxId).Find(row => row.goodsId == goodsId);

    public List<CallShopInfo> GetInfoList(int callBoxId)
    {
        EnsureDict();
        return shops.GetValueOrDefault(callBoxId, Nothing);
    }

    /// <summary>What is sold under a product.</summary>
    public CallShopInfo? SoldAs(int payId) => lists.Find(row => row.typeId == CallShopInfo.ForMoney && row.price == payId);

    public override void initDict()
    {
        // Must run again whenever the rows change, or lookups return the old shops.
        shops = lists.GroupBy(row => row.callBoxId).ToDictionary(shop => shop.Key, shop => shop.ToList());
        base.initDict();
    }
}
