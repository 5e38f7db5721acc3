namespace Tovik.Game;

/// <summary>How any item looks: its picture on the ground of its quality, its frame and its count. Every cell begins with it.</summary>
public class ItemFace : Component
{
    public Image loadImage = null!;
    public Image iconImage = null!;
    public Image? frameImage;
    public Text? numberText;

    /// <summary>False, with a line in the log, for an item that has no row.</summary>
    public bool ShowItem(int itemId)
    {
        if (ConfigAssetsMgr.Instance._itemConfig.GetInfo(itemId) is not { } row)
        {
            Debugger.LogError($"Item {itemId} has no row to show");
            return false;
        }
        var sprites = ConfigAssetsMgr.Instance.itemSpriteConfig;
        loadImage.picture = sprites.GetSprite(row.loadSpName);
        iconImage.picture = sprites.GetSprite(row.iconName);
        frameImage?.picture = sprites.GetSprite(row.frameName);
        return true;
    }

    public void ShowCount(int number) => numberText?.Show(() => "x" + Common.ConvertIntToString(number));

    /// <summary>The bare picture, for prices and counters.</summary>
    public static Picture? IconOf(int itemId) =>
        ConfigAssetsMgr.Instance._itemConfig.GetInfo(itemId) is { } row ? ConfigAssetsMgr.Instance.itemSpriteConfig.GetSprite(row.iconName) : null;

    /// <summary>A portrait's frame as it is worn, with nobody in it.</summary>
    public static Picture? FrameOf(int itemId) => Pictures.Find($"frames/{ConfigAssetsMgr.Instance._itemConfig.GetInfo(itemId)?.iconName}");
}
