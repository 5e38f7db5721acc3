namespace Tovik.Game;

/// <summary>The orders in which pieces are listed.</summary>
public static class EquipmentOrder
{
    public const int Quality = 1;
    public const int Kind = 2;
    public const int Level = 3;

    public static int After(int sortId) => sortId is Quality or Kind ? sortId + 1 : Quality;

    /// <summary>Equal pieces stay in the order in which they were won.</summary>
    public static IEnumerable<EquipmentData> Sort(IEnumerable<EquipmentData> pieces, int sortId) =>
        pieces.Where(piece => piece.Row != null).OrderBy(piece => Key(piece.Row!, piece.level, sortId));

    private static (int, int, int, int) Key(EquipmentInfo row, int level, int sortId) => sortId switch
    {
        Kind => ((int)row.type, -row.qualityIndex, -level, row.bodyIndex),
        Level => (-level, -row.qualityIndex, (int)row.type, row.bodyIndex),
        _ => (-row.qualityIndex, (int)row.type, -level, row.bodyIndex),
    };
}
