namespace Tovik.Game;

/// <summary>A place of the spend board.</summary>
public sealed record PlayersRanking(int place, SpendEntry? holder)
{
    /// <summary>Nobody has spent more than its price yet.</summary>
    public bool IsFree => holder == null;
}
