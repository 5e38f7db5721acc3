namespace Tovik.Tables;

/// <summary>What it costs to raise a piece from this level to the next.</summary>
public sealed record EquipmentGradeInfo : IKeyedRow<EquipmentGradeInfo>
{
    public int index; // the level to leave
    public int drawingNum;
    public int goldNum;

    public int Key => index;

    public static EquipmentGradeInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        drawingNum = c.Int(1),
        goldNum = c.Int(2),
    };
}
