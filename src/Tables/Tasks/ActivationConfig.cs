namespace Tovik.Tables;

/// <summary>The schedule of the activities.</summary>
public sealed class ActivationConfig : KeyedConfig<ActivationInfo>
{
    public List<ActivationInfo> GetInfoList(int activityType) => [.. Rows.Where(row => row.activityType == activityType)];
}
