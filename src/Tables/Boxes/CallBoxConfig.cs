namespace Tovik.Tables;

/// <summary>The call boxes, in the order in which they are shown.</summary>
public sealed class CallBoxConfig : KeyedConfig<CallBoxInfo>
{
    public List<CallBoxInfo> GetAllInfoList() => lists;
}
