namespace Tovik.Tables;

/// <summary>The tasks of the day.</summary>
public sealed class DailyTaskConfig : KeyedConfig<DailyTaskInfo>;
