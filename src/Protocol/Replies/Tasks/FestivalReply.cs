namespace Tovik.Protocol;

/// <summary>A festival: points, day, claimed boxes by level, and the goals by day.</summary>
public sealed record FestivalReply(int stageScore, int dayNum, List<int> stagePicked, List<FestivalDayEntry> dayList) : Reply;
