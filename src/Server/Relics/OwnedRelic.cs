namespace Tovik.Server;

/// <summary>A relic that is unlocked.</summary>
public sealed class OwnedRelic
{
    public int level = 1;

    /// <summary>Its place on the altar; 0 while it is not worn.</summary>
    public int slot;
}
