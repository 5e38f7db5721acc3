namespace Tovik.Game;

/// <summary>The state of the lucky wheel.</summary>
public sealed class TurntableData
{
    public int configPickedTimes; // spins that anybody may buy
    public int itemId;
    public int currentPickedTimes; // spins bought
    public int baseNum;
    public int multiple; // of the last spin
    public int vipPickedTimes;
    public int paidTimes; // spins that wait

    /// <summary>What the last spin has multiplied.</summary>
    public List<Item> rewardItemList = [];

    /// <summary>By the server's clock, in universal time, like the end.</summary>
    public DateTime activityStart = DateTime.UnixEpoch;
    public DateTime activityEnd = DateTime.UnixEpoch;
}
