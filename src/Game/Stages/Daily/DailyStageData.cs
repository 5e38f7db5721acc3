namespace Tovik.Game;

/// <summary>The stage of today's challenge, and how the player has done on it.</summary>
public sealed class DailyStageData
{
    public int id;

    /// <summary>Today's best time, in seconds.</summary>
    public int useTime;
    public bool isPass;
}
