namespace Tovik.Protocol;

/// <summary>How a player stands in this week's season. Both ends are in seconds from now.</summary>
/// <param name="level">His league, from 1.</param>
/// <param name="userRanking">0 before his first run.</param>
/// <param name="times">Today's runs.</param>
/// <param name="pass">"1" once he has reached the last box.</param>
/// <param name="buy">How often he has bought each good.</param>
/// <param name="longest">Seconds of his longest run.</param>
public sealed record SeasonReply(int season, int endTimeSeason, int endTimeDay, int level, int userRanking, int times, int stage, string pass, Dictionary<int, int> buy, int longest) : Reply;
