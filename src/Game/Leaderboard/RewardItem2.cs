namespace Tovik.Game;

/// <summary>One reward in a line of the leaderboard.</summary>
public sealed class RewardItem2 : Component
{
    public Text rewardNum = null!;
    public Image icon = null!;
    public Image BG = null!;

    /// <summary>The frame, for those that have one.</summary>
    public Image biankuang = null!;

    public void Init(int rewardNum, int id)
    {
        this.rewardNum.text = "x" + Common.ConvertIntToString(rewardNum);
        if (ConfigAssetsMgr.Instance._itemConfig.GetInfo(id) is not { } row)
            return;
        var sprites = ConfigAssetsMgr.Instance.itemSpriteConfig;
        icon.picture = sprites.GetSprite(row.iconName);
        BG.picture = sprites.GetSprite(row.loadSpName);
        biankuang.Node.On = row.frameName != "UI_None";
        if (biankuang.Node.On)
            biankuang.picture = sprites.GetSprite(row.frameName);
    }
}
