namespace Tovik.Tables;

/// <summary>The packs of keys of the call boxes.</summary>
public sealed class CallShopConfig : KeyedConfig<CallShopInfo>
{
    public CallShopInfo? GetInfo(int callBoxId, int goodsId) =>
        Rows.FirstOrDefault(row => row.callBoxId == callBoxId && row.goodsId == goodsId);

    public List<CallShopInfo> GetInfoList(int callBoxId) => [.. Rows.Where(row => row.callBoxId == callBoxId)];
}
