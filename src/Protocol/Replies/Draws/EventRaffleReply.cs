namespace Tovik.Protocol;

/// <summary>A round of an event raffle.</summary>
/// <param name="receiveScoreList">The rewards for the score that were claimed.</param>
/// <param name="receiveList">Each of its goods.</param>
public sealed record EventRaffleReply(int pickedTimes, int score, List<int> receiveScoreList, List<EventRaffleGoods> receiveList) : Reply;
