namespace Tovik.Game;

// What the player could do with his pieces. The menu asks at every change, so pieces are counted, never compared in pairs.
public sealed partial class EquipmentDataMgr
{
    private readonly Dictionary<int, int> heldOfRow = [];
    private readonly Dictionary<int, int> heldOfRank = [];

    /// <summary>The row that stands for a missing material.</summary>
    public static int GetEquipmentComposeMaterial(int mainEquipment) =>
        Config.GetInfo(mainEquipment) is { } master && Config.MaterialOf(master) is { } material ? material.equipmentId : mainEquipment;

    /// <summary>May the second piece serve the first as material? The master itself is not ruled out.</summary>
    public bool IsCheckCompose(int mainOnlyId, int checkOnlyId) => RowOf(mainOnlyId) is { } master && RowOf(checkOnlyId) is { } material && Config.Fits(master, material);

    /// <summary>There are materials enough for this piece.</summary>
    public bool IsCheckEquipmentCompose(int onlyIndex) => RowOf(onlyIndex) is { } master && HasMaterials(master);

    public bool IsCheckCompose() => AnyHasMaterials(onlyFast: false);

    public bool IsCheckFastCompose() => AnyHasMaterials(onlyFast: true);

    /// <summary>Its slot is empty, or holds a lower step.</summary>
    public bool IsCheckEquipmentWearHigh(int equipmentId) => Config.GetInfo(equipmentId) is { } row && row.qualityIndex > WornStep(row.type);

    /// <summary>Quick wear would change something.</summary>
    public bool IsCheckFastWear()
    {
        Span<int> worn = stackalloc int[Slots.Length];
        for (var slot = 0; slot < worn.Length; slot++)
            worn[slot] = WornStep(Slots[slot]);
        foreach (var id in heldOfRow.Keys)
            if (Config[id].qualityIndex > worn[Config[id].type - Slots[0]])
                return true;
        return false;
    }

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

    private int WornStep(Enums.EquipmentType type) => WornAt(type)?.Row?.qualityIndex ?? 0;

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
