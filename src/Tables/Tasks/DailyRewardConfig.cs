namespace Tovik.Tables;

/// <summary>The boxes for the day's score.</summary>
public sealed class DailyRewardConfig : KeyedConfig<DailyRewardInfo>;
