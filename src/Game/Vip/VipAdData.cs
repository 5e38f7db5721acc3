namespace Tovik.Game;

/// <summary>The videos that bring VIP points.</summary>
public sealed class VipAdData
{
    public int dailyAdWatchTimes;

    /// <summary>In milliseconds since 1970.</summary>
    public string prevAdWatchTime = "0";
}
