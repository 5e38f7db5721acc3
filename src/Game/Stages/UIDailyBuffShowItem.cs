using System.Globalization;

namespace Tovik.Game;

/// <summary>Shows one of the day's entries. Its id is that of a perk and of the item that pictures it.</summary>
public sealed class UIDailyBuffShowItem : Component, IBanner
{
    public Image iconImage = null!;
    public Image loadImage = null!;
    public Text? destribe;

    public void InitData(int entryId)
    {
        var tables = ConfigAssetsMgr.Instance;
        if (tables._itemConfig.GetInfo(entryId) is { } item)
        {
            iconImage.picture = tables.itemSpriteConfig.GetSprite(item.iconName);
            loadImage.picture = tables.itemSpriteConfig.GetSprite(item.loadSpName);
        }
        if (destribe != null && tables._entryConfig.GetInfo(entryId) is { } entry)
            destribe.text = string.Format(CultureInfo.InvariantCulture, LanguageMgr.GetMessageByTextId(entry.desId), entry.value);
    }
}
