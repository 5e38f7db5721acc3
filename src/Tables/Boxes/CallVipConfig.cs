namespace Tovik.Tables;

/// <summary>The cards of the call boxes.</summary>
public sealed class CallVipConfig : KeyedConfig<CallVipInfo>
{
    /// <summary>Takes the pay id of the card, not the row's number.</summary>
    public override CallVipInfo? GetInfo(int sId) => Rows.FirstOrDefault(row => row.payId == sId);

    public List<CallVipInfo> GetInfoList(int callBoxId) => [.. Rows.Where(row => row.callBoxId == callBoxId)];
}
