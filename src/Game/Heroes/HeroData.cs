namespace Tovik.Game;

/// <summary>A hero as the player owns him.</summary>
public sealed class HeroData
{
    public int heroId;
    public int gradeLevel;
    public int level = 1;
    public bool isUnlocked;
    public List<int> skinList = [];

    /// <summary>The one that he wears.</summary>
    public int skinId;

    public HeroInfo Row => ConfigAssetsMgr.Instance._heroConfig[heroId];

    /// <summary>A hero who isn't won yet, in his first skin.</summary>
    public static HeroData Locked(int heroId)
    {
        var skin = ConfigAssetsMgr.Instance._HeroSkinConfig.FirstSkin(heroId);
        return new() { heroId = heroId, skinList = [skin], skinId = skin };
    }

    public static HeroData Of(HeroEntry entry) => new()
    {
        heroId = entry.heroId,
        gradeLevel = entry.grade,
        level = entry.lv,
        isUnlocked = entry.unlock == "1",
        skinList = Common.ParseCommaStringToInt(entry.skinList, ','),
        skinId = entry.skin,
    };
}
