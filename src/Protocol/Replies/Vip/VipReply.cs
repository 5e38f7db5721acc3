namespace Tovik.Protocol;

/// <param name="prevAdWatchTime">The last video, in milliseconds since 1970; "0" before the first.</param>
/// <param name="pickedRecords">One for each level, in their order.</param>
public sealed record VipReply(bool activated, int currentExp, int currentLevel, int dailyAdWatchTimes, string prevAdWatchTime, List<VipLevelEntry> pickedRecords) : Reply;
