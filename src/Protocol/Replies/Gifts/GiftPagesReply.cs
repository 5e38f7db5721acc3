namespace Tovik.Protocol;

/// <summary>The gift pages of an account.</summary>
/// <param name="dayNum">Days of this month with a purchase.</param>
/// <param name="dayReward">The presents for such days that were taken, by their day.</param>
public sealed record GiftPagesReply(int dayNum, List<int> dayReward, GiftPageEntry day, GiftPageEntry week, GiftPageEntry month) : Reply;
