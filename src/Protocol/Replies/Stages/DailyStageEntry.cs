namespace Tovik.Protocol;

/// <summary>Today's stage and the best time on it, in seconds.</summary>
public sealed record DailyStageEntry(int id, int useTime, bool isPass);
