namespace Tovik.Game;

// What the player could do with his pieces. The menu asks at every change, so pieces are counted, never compared in pairs.
public sealed partial class EquipmentDataMgr
{
    private readonly Dictionary<int, int> heldOfRow = [];
    private readonly Dictionary<int, int> heldOfRank = [];

    /// <summary>The unique ids of the pieces that quick wear could put on; null once a piece has changed.</summary>
    private HashSet<int>? better;

    private HashSet<int> Better => better ??= [.. Slots.SelectMany(slot => BetterThan(WornAt(slot), slot)).Select(found => found.Piece.id)];

    /// <summary>The row that stands for a missing material.</summary>
    public static int GetEquipmentComposeMaterial(int mainEquipment) =>
        Config.GetInfo(mainEquipment) is { } master && Config.MaterialOf(master) is { } material ? material.equipmentId : mainEquipment;

    /// <summary>May the second piece serve the first as material? The master itself is not ruled out.</summary>
    public bool IsCheckCompose(int mainOnlyId, int checkOnlyId) => RowOf(mainOnlyId) is { } master && RowOf(checkOnlyId) is { } material && Config.Fits(master, material);

    /// <summary>There are materials enough for this piece.</summary>
    public bool IsCheckEquipmentCompose(int onlyIndex) => RowOf(onlyIndex) is { } master && HasMaterials(master);

    public bool IsCheckCompose() => AnyHasMaterials(onlyFast: false);

    public bool IsCheckFastCompose() => AnyHasMaterials(onlyFast: true);

    /// <summary>Quick wear would change something.</summary>
    public bool IsCheckFastWear() => Better.Count > 0;

    /// <summary>Its slot is empty, or holds a lower step that leaves him weaker.</summary>
    public bool IsBetter(int onlyId) => Better.Contains(onlyId);

    public bool CanLevelUp(EquipmentData piece) => piece.Row is { } row &&
        ConfigAssetsMgr.Instance._equipmentGradeConfig.CanRaise(row, piece.level, GetDrawingNumber(row.type), CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Gold));

    public bool IsCheckRedPoint()
    {
        foreach (var piece in Pieces)
            if (piece.isWear && CanLevelUp(piece))
                return true;
        return IsCheckCompose() || IsCheckFastWear();
    }

    private EquipmentInfo? RowOf(int onlyId) => _dataDic.GetValueOrDefault(onlyId)?.Row;

    private bool AnyHasMaterials(bool onlyFast)
    {
        foreach (var id in heldOfRow.Keys)
            if ((!onlyFast || Config[id].IsFastComposed) && HasMaterials(Config[id]))
                return true;
        return false;
    }

    private bool HasMaterials(EquipmentInfo master)
    {
        if (Config.MaterialOf(master) is not { } wanted)
            return false;
        var fitting = master.TakesAnyBody ? heldOfRank.GetValueOrDefault(wanted.Rank) : heldOfRow.GetValueOrDefault(wanted.equipmentId);
        var itself = wanted.Rank == master.Rank ? 1 : 0;
        return fitting - itself >= master.MaterialCount;
    }

    private void Recount()
    {
        better = null;
        heldOfRow.Clear();
        heldOfRank.Clear();
        foreach (var piece in Pieces)
        {
            if (piece.Row is not { } row)
                continue;
            heldOfRow[row.equipmentId] = heldOfRow.GetValueOrDefault(row.equipmentId) + 1;
            heldOfRank[row.Rank] = heldOfRank.GetValueOrDefault(row.Rank) + 1;
        }
    }
}
