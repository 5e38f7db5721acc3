namespace Tovik.Game;

/// <summary>Shows one of the day's entries. Its id is that of a perk and of the item that pictures it.</summary>
public sealed class UIDailyBuffShowItem : ItemFace, IBanner
{
    public Text? destribe;

    public void InitData(int entryId)
    {
        ShowItem(entryId);
        destribe?.text = Describe(entryId);
    }

    public static string Describe(int entryId) =>
        ConfigAssetsMgr.Instance._entryConfig.GetInfo(entryId) is { } entry ? LanguageMgr.Format(entry.desId, entry.value) : "";
}
