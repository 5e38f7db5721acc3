namespace Tovik.Protocol;

/// <summary>The first of a league, and the player himself where he stands lower.</summary>
/// <param name="userRanking">0 before his first run.</param>
public sealed record SeasonListReply(int userRanking, List<SeasonPlace> ranking) : Reply;
