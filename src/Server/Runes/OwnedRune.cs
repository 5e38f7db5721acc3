namespace Tovik.Server;

/// <summary>A rune that a player has.</summary>
public sealed class OwnedRune
{
    public int id;
    public int runeId;

    /// <summary>0 while it is not worn.</summary>
    public int slot;
}
