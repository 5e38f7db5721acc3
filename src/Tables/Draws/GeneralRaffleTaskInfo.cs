namespace Tovik.Tables;

/// <summary>A step of a task of an event raffle.</summary>
public sealed record GeneralRaffleTaskInfo : IKeyedRow<GeneralRaffleTaskInfo>
{
    /// <summary>The mission that counts the draws of its own raffle.</summary>
    public const int Draws = 2;

    public int index;
    public int raffleSeriesId;
    public int unitId;
    public int missionId;
    public int targetValue;
    public int desId; // takes targetValue
    public string desStr = "";
    public AwardClassInfo award = new();
    public int integralId;
    public int integralNum;

    public int Key => index;

    public static GeneralRaffleTaskInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        raffleSeriesId = c.Int(1),
        unitId = c.Int(2),
        missionId = c.Int(3),
        targetValue = c.Int(4),
        desId = c.Int(5),
        desStr = c.Text(6),
        award = c.Group<AwardClassInfo>(7),
        integralId = c.Int(8),
        integralNum = c.Int(9),
    };
}
