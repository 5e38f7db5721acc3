namespace Tovik.Protocol;

/// <summary>The time boxes and the golden egg.</summary>
public sealed record BoxStageState(int lvUpCnt, int adsFastCnt, int baodiBoxId, int baodiCnt, List<TimeBoxEntry> boxList, int eggCnt, int eggRefreshSeconds, int openEggCnt);
