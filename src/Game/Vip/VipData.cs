namespace Tovik.Game;

/// <summary>The player's VIP points and levels.</summary>
public sealed class VipData
{
    public bool activated;

    /// <summary>-1 until the list has come.</summary>
    public int currentLevel = -1;
    public int currentExp;

    /// <summary>One for each level, in their order.</summary>
    public List<VipLevelEntry> pickedRecordsData = [];
}
