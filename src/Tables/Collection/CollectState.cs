namespace Tovik.Tables;

/// <summary>How far a weapon is in the collection: each of its two forms, and the whole.</summary>
public static class CollectState
{
    public const int Locked = 0;
    public const int Met = 1;
    public const int Claimed = 2;
    public const int WholeReady = 3;
    public const int WholeClaimed = 4;
}
