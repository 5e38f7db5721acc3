namespace Tovik.Game;

/// <summary>How the player stands in the season.</summary>
public sealed class SeasonNormlRecord
{
    public int seasonId;

    /// <summary>In universal time.</summary>
    public DateTime endTime;
    public DateTime dayEndTime;

    /// <summary>His league.</summary>
    public int danLv = 1;

    /// <summary>0 without a place.</summary>
    public int rankIndex;

    /// <summary>Today's runs and mop-ups.</summary>
    public int gameTimes;
    public int stageId = 1;

    /// <summary>He has reached the last box, so he may mop up.</summary>
    public bool isPass;

    /// <summary>Seconds of his longest run.</summary>
    public int maxSeconds;
}
