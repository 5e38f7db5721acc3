namespace Tovik.Game;

/// <summary>A pack of gold, as the player can have it now.</summary>
public sealed class ShopGoldClass
{
    public int index;
    public int buyNumbers; // left in that way
    public GoldPackState state;

    /// <summary>When the next video can bring it.</summary>
    public DateTime readyAt;

    /// <summary>It costs no diamonds now.</summary>
    public bool IsFreeNow => buyNumbers > 0 && (state == GoldPackState.Free || state == GoldPackState.Video && readyAt.IsPast());

    internal static ShopGoldClass Of(GoldPackEntry entry) => new() { index = entry.index, buyNumbers = entry.enableBuyCnt, state = entry.state, readyAt = Moments.In(entry.cd) };
}
