namespace Tovik.Core;

/// <summary>The few notifications that concern the whole game.</summary>
public sealed class EventManager
{
    public static EventManager Instance => Global.Of<EventManager>();

    /// <summary>Something changed that can move a red point.</summary>
    public Action? OnMainRedPointRefreshEvent;

    public Action<Enums.TopResourcesType>? OnTopShowRefreshEvent;

    public Action<Enums.LevelPanelType>? OnLevelPanelClickEvent;

    /// <summary>The shop entry to bring into view.</summary>
    public Action<int>? OnGoToShopPanelEvent;

    /// <summary>The drops of a wave and how they are spread. Only the last handler set is heard.</summary>
    public Action<List<AwardClassInfo>, List<int>>? OnWaveExpSpawnerEvent;
}
