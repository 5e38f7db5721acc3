namespace Tovik.Game;

/// <summary>The runes that the player owns and wears.</summary>
public sealed class RuneDataMgr
{
    /// <summary>The perks of all worn runes.</summary>
    public List<int> entries = [];

    public static RuneDataMgr Instance => Mirror.Of<RuneDataMgr>();

    public List<int> GetRuneEntryList() => entries;
}
