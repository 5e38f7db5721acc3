namespace Tovik.Protocol;

/// <inheritdoc cref="VipReply"/>
public sealed record VipVideoReply(int dailyAdWatchTimes, string prevAdWatchTime, int currentExp) : Reply;
