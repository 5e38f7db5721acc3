namespace Tovik.Tables;

/// <summary>The calendar of all that comes and goes.</summary>
public sealed class ActivationConfig : KeyedConfig<ActivationInfo>
{
    public List<ActivationInfo> GetInfoList(int activityType) => [.. Rows.Where(row => row.activityType == activityType)];
}
