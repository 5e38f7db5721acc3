namespace Tovik.Tables;

/// <summary>How strong a player is when he first reaches a stage.</summary>
public sealed record GrowthInfo(int Stage, int Power, int Hp) : IKeyedRow<GrowthInfo>
{
    public int Key => Stage;

    public static GrowthInfo Parse(Cells c) => new(c.Int(0), c.Int(1), c.Int(2));
}
