namespace Tovik.Game;

// Which relic is worn where.
public sealed partial class AltarDataMgr
{
    public event Action? OnRelicsWearChangeAction;

    public AltarSlotData GetAltarSlotData(int slotId) => Tables._AltarConfig.Slot(slotId);

    /// <summary>0 for an empty slot.</summary>
    public int GetOnWearUpRelicsId(int slotId) => relicsDic.Values.FirstOrDefault(relic => relic.slotId == slotId)?.relicsId ?? 0;

    /// <summary>The first open and empty slot of a kind, or 0.</summary>
    public int GetNoneWearSlotId(Enums.RelicsType type) => Tables._AltarConfig.Slots.FirstOrDefault(slot => slot.type == type && IsFree(slot))?.slotId ?? 0;

    public List<int> GetWearUpRelicsListByType(Enums.RelicsType type) =>
    [
        .. relicsDic.Values.Where(relic => Tables._AltarConfig.Slots.Any(slot => slot.slotId == relic.slotId && slot.type == type)).Select(relic => relic.relicsId),
    ];

    /// <summary>Who was in the slot comes off. A relic that is worn elsewhere has to come off first.</summary>
    public void WearUp(int relicsId, int slotId)
    {
        if (relicsDic.GetValueOrDefault(relicsId) is not { slotId: 0 } record)
            return;
        relicsDic.Values.LastOrDefault(relic => relic.slotId == slotId)?.slotId = 0;
        Move(record, slotId);
    }

    public void WearDown(int relicsId)
    {
        if (relicsDic.TryGetValue(relicsId, out var record))
            Move(record, 0);
    }

    private bool IsFree(AltarSlotData slot) => slot.IsOpen(altarLv) && GetOnWearUpRelicsId(slot.slotId) == 0;

    private void Move(RelicsRecord record, int slotId)
    {
        record.slotId = slotId;
        OnRelicsWearChangeAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
