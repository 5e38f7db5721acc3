namespace Tovik.Protocol;

/// <summary>The result of a season's run. The server works out for itself whether it was passed.</summary>
/// <param name="score">The damage dealt.</param>
/// <param name="time">Seconds survived.</param>
/// <param name="qiDaoCnt">This and the next two: the levels of the weapons that tasks ask for.</param>
public sealed record SeasonRunInfo(long score, int time, int pass, int qiDaoCnt = 0, int fuShiCnt = 0, int yinBiShouCnt = 0);
