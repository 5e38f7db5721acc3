namespace Tovik.Protocol;

/// <summary>The lucky wheel.</summary>
/// <param name="configPickedTimes">Spins that anybody may buy.</param>
/// <param name="itemId">What it multiplies.</param>
/// <param name="currentPickedTimes">Spins bought.</param>
/// <param name="activityStart">In Unix milliseconds, like the end.</param>
/// <param name="paidTimes">Spins that are paid and wait.</param>
public sealed record WheelReply(int configPickedTimes, int itemId, int currentPickedTimes, int baseNum, int vipLevel, int vipPickedTimes, long activityStart, long activityEnd, int paidTimes) : Reply;
