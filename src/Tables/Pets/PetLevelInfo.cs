namespace Tovik.Tables;

/// <summary>A level of a pet, and the pieces to reach it.</summary>
public sealed record PetLevelInfo : IKeyedRow<PetLevelInfo>
{
    public int index;
    public int pieceValue; // pieces to reach this level

    public int Key => index;

    public static PetLevelInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        pieceValue = c.Int(1),
    };
}
