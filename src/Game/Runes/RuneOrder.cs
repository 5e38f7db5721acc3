namespace Tovik.Game;

/// <summary>The orders in which runes are listed: those of equipment, but runes have no level.</summary>
public static class RuneOrder
{
    /// <summary>Equal runes stay in the order in which they were won.</summary>
    public static List<RuneRecord> Sort(IEnumerable<RuneRecord> runes, int sortId = EquipmentOrder.Quality) =>
        [.. runes.Where(rune => rune.Row != null).OrderBy(rune => Key(rune.Row!, sortId))];

    private static (int, int, int) Key(RuneInfo row, int sortId) =>
        sortId == EquipmentOrder.Kind ? ((int)row.type, -row.qualityIndex, row.skillId) : (-row.qualityIndex, (int)row.type, row.skillId);
}
