namespace Tovik.Game;

// What is worn. A change acts at once and is reported afterwards.
public sealed partial class RuneDataMgr
{
    private readonly ReportQueue reports = new();

    /// <summary>With the unique id of what was put on; with 0 when one was taken off.</summary>
    public Action<int>? OnWearUpEffectAtion;

    /// <summary>0 for an empty slot.</summary>
    public int GetWearByPosition(int position) => WornIn(position)?.onlyId ?? 0;

    public List<RuneRecord> GetWearListData() => [.. worn];

    /// <summary>The perks of all worn runes; one that several have stands there as often.</summary>
    public List<int> GetRuneEntryList() => [.. worn.SelectMany(rune => rune.Row?.entryList ?? [])];

    /// <summary>The first free slot for this type; 0 when all are taken.</summary>
    public int GetNoneWearSlot(Enums.RuneType type) => RuneSlots.All.FirstOrDefault(slot => RuneSlots.TypeOf(slot) == type && WornIn(slot) == null);

    /// <summary>A rune of this weapon is worn in another slot than the given one.</summary>
    public bool CheckTheSameWearRune(int skillId, int positionId)
    {
        foreach (var rune in worn)
            if (rune.positionId != positionId && rune.Row?.skillId == skillId)
                return true;
        return false;
    }

    /// <summary>A rune of this row may go into the slot, in place of the one that is there.</summary>
    public bool Fits(RuneInfo row, int positionId) => row.type == RuneSlots.TypeOf(positionId) && !CheckTheSameWearRune(row.skillId, positionId);

    /// <summary>Whether it fits is the caller's question.</summary>
    public void OnWearUp(int position, int onlyId)
    {
        if (position <= 0 || !runeDic.TryGetValue(onlyId, out var rune))
            return;
        WornIn(position)?.positionId = 0;
        rune.positionId = position;
        Changed();
        OnWearUpEffectAtion.Raise(onlyId);
    }

    public void OnWearDown(int onlyId)
    {
        if (runeDic.GetValueOrDefault(onlyId) is not { positionId: > 0 } rune)
            return;
        rune.positionId = 0;
        Changed();
        OnWearUpEffectAtion.Raise(0);
    }

    /// <summary>Tells the screens and then the server what is in a slot now.</summary>
    public void ReportSlot(int position)
    {
        OnRefreshRuneAction.Raise();
        reports.Add(() => ServerSystem.RuneWearUp(position, GetWearByPosition(position)).Tell());
        PlayerDataMgr.Instance.PowerAndHpTAStatistics();
    }

    private RuneRecord? WornIn(int position)
    {
        foreach (var rune in worn)
            if (rune.positionId == position)
                return rune;
        return null;
    }
}
