namespace Tovik.Game;

/// <summary>How far the player is with what some of the season's tasks count.</summary>
public sealed class SeasonTaskRecord
{
    public int missionId;
    public long value;

    /// <summary>Claimed tasks.</summary>
    public List<int> usedList = [];
}
