namespace Tovik.Game;

/// <summary>The runes that the player owns. They come only with the server's list and with the answers to merges.</summary>
public sealed partial class RuneDataMgr
{
    /// <summary>By the unique id, in the order in which they were won.</summary>
    private readonly OrderedDictionary<int, RuneRecord> runeDic = [];

    /// <summary>The screens have to be drawn again.</summary>
    public Action? OnRefreshRuneAction;

    public static RuneDataMgr Instance => Mirror.Of<RuneDataMgr>();

    private static RuneConfig Config => ConfigAssetsMgr.Instance._RuneConfig;

    public void LoadingData(RunesReply reply)
    {
        runeDic.Clear();
        foreach (var rune in reply.runeList)
            runeDic.TryAdd(rune.id, new() { onlyId = rune.id, runeIndex = rune.runeId });
        foreach (var slot in RuneSlots.All)
            runeDic.GetValueOrDefault(reply.ware.GetValueOrDefault(slot))?.positionId = slot;
        Changed();
        OnRefreshRuneAction.Raise();
    }

    public IReadOnlyDictionary<int, RuneRecord> GetRuneDic() => runeDic;

    /// <summary>One that is not owned is an error, and gets an empty record.</summary>
    public RuneRecord GetRuneRecord(int onlyId) => IsCheckRune(onlyId) ? runeDic[onlyId] : new();

    public bool IsCheckRune(int onlyId)
    {
        var isOwned = runeDic.ContainsKey(onlyId);
        if (!isOwned)
            Debugger.LogError("符石不存在.....");
        return isOwned;
    }

    public void AddRune(RuneRecord record)
    {
        if (!runeDic.TryAdd(record.onlyId, record))
            (runeDic[record.onlyId].runeIndex, runeDic[record.onlyId].positionId) = (record.runeIndex, record.positionId);
        Changed();
    }

    public void RemoveRune(int onlyId)
    {
        if (!runeDic.Remove(onlyId))
            Debugger.LogError("符箓不存在..");
        Changed();
    }

    /// <summary>Takes over the answer to a merge. What has risen stays in its slot.</summary>
    public void Composed(IEnumerable<int> gone, IEnumerable<RuneEntry> risen)
    {
        // A quick merge also uses runes that were won after the last list.
        foreach (var onlyId in gone.Where(runeDic.ContainsKey))
            RemoveRune(onlyId);
        foreach (var rune in risen)
            AddRune(new() { onlyId = rune.id, runeIndex = rune.runeId, positionId = runeDic.GetValueOrDefault(rune.id)?.positionId ?? 0 });
        OnRefreshRuneAction.Raise();
    }

    public int GetMaxRuneQuality() => runeDic.Values.Select(rune => rune.Row?.qualityIndex ?? 1).Append(1).Max();

    private void Changed()
    {
        Recount();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
