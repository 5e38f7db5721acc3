namespace Tovik.Protocol;

/// <summary>What lies there, the seconds in which it was earned, and the quick earnings left for videos and for stamina.</summary>
public sealed record EarningsReply(List<Item> items, int offlineSeconds, int quick_free, int quick_num) : Reply;
