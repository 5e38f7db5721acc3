namespace Tovik.Protocol;

/// <summary>The player's day on the number board. Both times are in milliseconds since 1970.</summary>
/// <param name="strengthTime">Since when the next portion of energy has been growing.</param>
/// <param name="maxLevel">The best tile of the day.</param>
/// <param name="buyTimes">Only what was bought today.</param>
/// <param name="progressPicked">The task ids of claimed targets, scores and tiles.</param>
public sealed record BoardReply(int strength, long strengthTime, long nowTime, int dayScore, int maxLevel, Dictionary<int, int> buyTimes,
    List<int> progressPicked, List<int> scorePicked, List<int> levelPicked) : Reply;
