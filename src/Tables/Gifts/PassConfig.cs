namespace Tovik.Tables;

/// <summary>The levels of the passes.</summary>
public sealed class PassConfig : KeyedConfig<PassInfo>
{
    public PassInfo? GetInfo(int type, int lv, int activityId) =>
        Rows.FirstOrDefault(row => row.type == type && row.level == lv && row.activityId == activityId);

    public List<PassInfo> GetInfoList(int type, int activityId) =>
        [.. Rows.Where(row => row.type == type && row.activityId == activityId)];

    public int GetMaxLevel(int type) => Rows.Where(row => row.type == type).Select(row => row.level).Append(1).Max();
}
