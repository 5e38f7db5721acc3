namespace Tovik.Game;

/// <summary>A rune that the player owns.</summary>
public sealed class RuneRecord
{
    /// <summary>What the server calls this very rune.</summary>
    public int onlyId;

    /// <summary>Its row.</summary>
    public int runeIndex;

    /// <summary>0: not worn; 1 to 3 are the slots for attack, 4 to 6 those for HP.</summary>
    public int positionId;

    public RuneInfo? Row => ConfigAssetsMgr.Instance._RuneConfig.GetInfo(runeIndex);
}
