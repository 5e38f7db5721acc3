namespace Tovik.Game;

/// <summary>Tells about a row of the rune table, whoever owns it.</summary>
public sealed class ShowRuneTip : UIScreen<int>
{
    public UIRuneCard card = null!;

    protected override void SetParams(int runeIndex) => card.Show(ConfigAssetsMgr.Instance._RuneConfig[runeIndex]);
}
