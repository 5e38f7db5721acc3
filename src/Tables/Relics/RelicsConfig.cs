namespace Tovik.Tables;

/// <summary>The relics: for each one its levels, from the first up.</summary>
public sealed class RelicsConfig : KeyedConfig<RelicsInfo>
{
    private Dictionary<int, List<RelicsInfo>> relics = [];

    /// <summary>The relic at a level; beyond its levels the nearest one. There are as many levels as rows.</summary>
    public RelicsInfo? GetInfo(int relicsId, int lv)
    {
        EnsureDict();
        return relics.TryGetValue(relicsId, out var levels) ? levels[Math.Clamp(lv, 1, levels.Count) - 1] : null;
    }

    /// <summary>The pieces for the step from this level to the next, from 0 for a locked relic; null at its last.</summary>
    public AwardClassInfo? LevelPrice(int relicsId, int lv) =>
        GetInfo(relicsId, lv + 1) is { } next && next.lv > lv ? new() { itemId = next.pieceId, number = next.growUpPay } : null;

    /// <summary>Every perk that the relic ever gets: each level wakes one.</summary>
    public IEnumerable<(int Level, int EntryId)> Perks(int relicsId) => GetInfo(relicsId, int.MaxValue)!.entryList.Select((id, i) => (i + 1, id));

    public List<RelicsInfo> GetInfoList(int relicsId) => [.. Rows.Where(row => row.relicsId == relicsId)];

    public List<int> GetIndexList(Enums.RelicsType type) =>
        [.. Rows.Where(row => row.type == type).Select(row => row.relicsId).Distinct()];

    public List<int> GetAllIndexList() => [.. Rows.Select(row => row.relicsId).Distinct()];

    public override void initDict()
    {
        base.initDict();
        relics = lists.GroupBy(row => row.relicsId).ToDictionary(relic => relic.Key, relic => relic.ToList());
    }
}
