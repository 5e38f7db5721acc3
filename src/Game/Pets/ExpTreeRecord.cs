namespace Tovik.Game;

/// <summary>The pets' tree as the server last told it.</summary>
/// <param name="exp">Its growth towards the next level.</param>
/// <param name="curNum">The fruit that is ready.</param>
/// <param name="waterList">Today's waterings that are left: free ones, those for a video, those with Spirit Water.</param>
public sealed record ExpTreeRecord(int lv, int exp, int curNum, List<int> waterList);
