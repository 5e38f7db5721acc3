using System.Globalization;

namespace Tovik.Game;

/// <summary>Shows one of the day's entries. Its id is that of a perk and of the item that pictures it.</summary>
public sealed class UIDailyBuffShowItem : ItemFace, IBanner
{
    public Text? destribe;

    public void InitData(int entryId)
    {
        ShowItem(entryId);
        if (destribe != null && ConfigAssetsMgr.Instance._entryConfig.GetInfo(entryId) is { } entry)
            destribe.text = string.Format(CultureInfo.InvariantCulture, LanguageMgr.GetMessageByTextId(entry.desId), entry.value);
    }
}
