namespace Tovik.Game;

/// <summary>What a newer app in the store means for this one.</summary>
public enum StoreUpdate
{
    None,
    Optional,
    Forced,
}
