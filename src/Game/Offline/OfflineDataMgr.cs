namespace Tovik.Game;

/// <summary>What the player earns while he is away.</summary>
public sealed partial class OfflineDataMgr
{
    public int curOffLineSeconds;
    public Action? OnOffLineChangeAction;

    public static OfflineDataMgr Instance => Mirror.Of<OfflineDataMgr>();
}
