namespace Tovik.Tables;

/// <summary>The levels of the altar.</summary>
public sealed class AltarConfig : KeyedConfig<AltarInfo>
{
    private const int Never = 1001;

    private List<AltarSlotData> slots = [];

    /// <summary>All slots in the order in which they open.</summary>
    public IReadOnlyList<AltarSlotData> Slots
    {
        get
        {
            EnsureDict();
            return slots;
        }
    }

    public override AltarInfo? GetInfo(int sId) => Nearest(sId, lists.Count);

    public int GetInfoListCount() => lists.Count;

    /// <summary>A slot that no level has never opens.</summary>
    public AltarSlotData Slot(int slotId) => Slots.FirstOrDefault(slot => slot.slotId == slotId) ?? new(slotId, Enums.RelicsType.Passive, Never);

    /// <summary>What the step from this level to the next costs; null at the last.</summary>
    public List<AwardClassInfo>? LevelPrice(int altarLv) => altarLv < lists.Count ? this[altarLv].matersList : null;

    /// <summary>Every perk of the last level, with the level that wakes it.</summary>
    public IEnumerable<(int Level, int EntryId)> Perks() =>
        lists[^1].entryList.Where(id => id != 0).Select((id, i) => (lists.First(row => row.entryList.Count(other => other != 0) > i).lv, id));

    public override void initDict()
    {
        slots = [.. CalculateAltarSlotData()];
        base.initDict();
    }

    /// <summary>A level opens at most one slot of each kind, numbered by how many there were before.</summary>
    private IEnumerable<AltarSlotData> CalculateAltarSlotData()
    {
        var (active, passive) = (0, 0);
        foreach (var row in lists.Where(row => row.slotList.Count == 2).OrderBy(row => row.lv))
        {
            if (active < row.slotList[0])
                yield return new(AltarSlotData.FirstActive + active, Enums.RelicsType.Active, row.lv);
            if (passive < row.slotList[1])
                yield return new(AltarSlotData.FirstPassive + passive, Enums.RelicsType.Passive, row.lv);
            (active, passive) = (row.slotList[0], row.slotList[1]);
        }
    }
}
