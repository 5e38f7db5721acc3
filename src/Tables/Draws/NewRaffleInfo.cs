namespace Tovik.Tables;

/// <summary>A cell of a round of the ticket raffle.</summary>
public sealed record NewRaffleInfo : IKeyedRow<NewRaffleInfo>
{
    public int index;
    public int roundId;
    public int unitIndex;
    public int jackpotId; // 1: ends the round
    public AwardClassInfo award = new();
    public int number; // how often it can be drawn
    public int weight;
    public int loadId;

    public int Key => index;

    public bool IsJackpot => jackpotId == 1;

    public static NewRaffleInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        roundId = c.Int(1),
        unitIndex = c.Int(2),
        jackpotId = c.Int(3),
        award = c.Group<AwardClassInfo>(4),
        number = c.Int(5),
        weight = c.Int(6),
        loadId = c.Int(7),
    };
}
