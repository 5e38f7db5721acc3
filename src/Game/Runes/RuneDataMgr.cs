namespace Tovik.Game;

/// <summary>The runes that the player owns and wears.</summary>
public sealed class RuneDataMgr
{
    /// <summary>The perks of all worn runes.</summary>
    public List<int> entries = [];

    private readonly OrderedDictionary<int, RuneRecord> runeDic = [];

    public static RuneDataMgr Instance => Mirror.Of<RuneDataMgr>();

    /// <summary>Takes a rune from an answer, in place of the one with its id.</summary>
    public void AddRune(RuneRecord record)
    {
        runeDic[record.onlyId] = record;
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public List<RuneRecord> GetWearListData() => [.. runeDic.Values.Where(rune => rune.positionId > 0)];

    public List<int> GetRuneEntryList() => entries;
}
