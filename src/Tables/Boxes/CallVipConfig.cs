namespace Tovik.Tables;

/// <summary>The cards of the call boxes.</summary>
public sealed class CallVipConfig : KeyedConfig<CallVipInfo>
{
    /// <summary>Takes the pay id of the card, not the row's number.</summary>
    public override CallVipInfo? GetInfo(int sId)
    {
        foreach (var row in lists)
            if (row.payId == sId)
                return row;
        return null;
    }

    public List<CallVipInfo> GetInfoList(int callBoxId) => lists.FindAll(row => row.callBoxId == callBoxId);
}
