namespace Tovik.Game;

/// <summary>The altar and its relics, as the server has them. Everything changes here only after its answer.</summary>
public sealed partial class AltarDataMgr
{
    private readonly OrderedDictionary<int, RelicsRecord> relicsDic = [];
    private readonly List<NewPropShowRecord> relicsShowList = [];

    public static AltarDataMgr Instance => Mirror.Of<AltarDataMgr>();

    public event Action? OnAltarLevelUpAction;

    /// <summary>A relic was unlocked or rose, or the list has come.</summary>
    public event Action? OnRelicsRefreshAction;

    /// <summary>Altar, relics or slots have changed: for a screen that draws it all.</summary>
    public event Action Changed
    {
        add
        {
            OnAltarLevelUpAction += value;
            OnRelicsRefreshAction += value;
            OnRelicsWearChangeAction += value;
        }
        remove
        {
            OnAltarLevelUpAction -= value;
            OnRelicsRefreshAction -= value;
            OnRelicsWearChangeAction -= value;
        }
    }

    public int altarLv { get; private set; } = 1;

    public int GetAltarLv => altarLv;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void LoadingAltarLv(int lv) => altarLv = lv;

    public void LoadingData(RelicsReply reply)
    {
        relicsDic.Clear();
        foreach (var relic in reply.items)
            relicsDic[relic.relicsId] = new() { relicsId = relic.relicsId, isUnlocked = true, lv = relic.level, slotId = relic.ware };
        OnRelicsRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    /// <summary>A relic that was never asked for gets a locked record.</summary>
    public RelicsRecord GetRelicsRecord(int relicsId)
    {
        if (!relicsDic.TryGetValue(relicsId, out var record))
            relicsDic.Add(relicsId, record = new() { relicsId = relicsId });
        return record;
    }

    public IReadOnlyDictionary<int, RelicsRecord> GetRelicsDic() => relicsDic;

    /// <summary>The relic's row at the level that it has.</summary>
    public RelicsInfo RowOf(int relicsId) => Tables._RelicsConfig.GetInfo(relicsId, relicsDic.GetValueOrDefault(relicsId)?.lv ?? 1)!;

    /// <summary>The first copy unlocks the relic; each further one turns into its pieces.</summary>
    public void AddRelics(int relicsId, int num, string scene_id)
    {
        if (SecondCopy.Of(Tables, relicsId) is not { } pieces)
        {
            Debugger.LogError($"{scene_id}: there is no relic {relicsId}");
            return;
        }
        var record = GetRelicsRecord(relicsId);
        for (var i = 0; i < num; i++)
        {
            if (!record.isUnlocked)
            {
                Unlock(record);
                continue;
            }
            ProbabilityDropMgr.Instance.ItemObtain(new() { itemId = pieces.itemId, number = pieces.number }, scene_id);
            AddRelicsShowId(relicsId, true);
        }
    }

    public void AddRelicsShowId(int propId, bool isExchange) => relicsShowList.Add(new() { propId = propId, isExchange = isExchange });

    /// <summary>Relics won since the last call.</summary>
    public List<NewPropShowRecord> GetPropShowList()
    {
        List<NewPropShowRecord> list = [.. relicsShowList];
        relicsShowList.Clear();
        return list;
    }

    /// <summary>It was paid for with its pieces.</summary>
    public void UnlockedRelics(int relicsId)
    {
        // A list that came in since the request has dropped the locked record.
        if (GetRelicsRecord(relicsId) is { isUnlocked: false } record)
            Unlock(record);
        OnRelicsRefreshAction.Raise();
    }

    public void LevelUp_Relics(int relicsId)
    {
        if (!relicsDic.TryGetValue(relicsId, out var record))
            return;
        record.lv++;
        OnRelicsRefreshAction.Raise();
    }

    public void LevelUp_Altar(int lv)
    {
        altarLv += lv;
        OnAltarLevelUpAction.Raise();
    }

    private void Unlock(RelicsRecord record)
    {
        record.isUnlocked = true;
        WindowNodeControl.Instance?.OnPropItemUnLocked(record.relicsId);
        AddRelicsShowId(record.relicsId, false);
    }

    public sealed class RelicsRecord
    {
        public int relicsId;
        public bool isUnlocked;
        public int lv = 1;

        /// <summary>0 while it is not worn.</summary>
        public int slotId;
    }

    /// <summary>A relic that was won; exchanged for pieces when it was owned before.</summary>
    public sealed class NewPropShowRecord
    {
        public int propId;
        public bool isExchange;
    }
}
