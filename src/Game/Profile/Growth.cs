namespace Tovik.Game;

/// <summary>How strong a player is when he first reaches a stage: what the waves are balanced for.</summary>
public static class Growth
{
    public static int PowerAt(int stage) => ConfigAssetsMgr.Instance._growthConfig.PowerAt(stage);

    public static int HpAt(int stage) => ConfigAssetsMgr.Instance._growthConfig.HpAt(stage);
}
