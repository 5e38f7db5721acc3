namespace Tovik.Core;

/// <summary>The holder of all tables, and of the lists in which they look up pictures and templates by name.</summary>
public sealed class ConfigAssetsMgr : ConfigTables
{
    private static readonly Lazy<ConfigTables> BuiltIn = new(static () =>
    {
        var tables = new ConfigTables();
        tables.Load(Library.Folder);
        return tables;
    });

    public VirtualModeListConfig itemSpriteConfig = new("items");
    public VirtualModeListConfig itemTemplateConfig = new("pickups", "heroes");
    public VirtualModeListConfig _equipmentSpriteConfig = new("equipment");
    public VirtualModeListConfig _skillSpriteConfig = new("skills");
    public VirtualModeListConfig _talentSpriteConfig = new("talents");
    public VirtualModeListConfig _chapterIconConfig = new("chapters");
    public VirtualModeListConfig _mapItemListConfig = new("grounds");
    public VirtualModeListConfig _enemyListConfig = new("enemies");
    public VirtualModeListConfig _storyTemplateConfig = new("speakers");
    public VirtualModeListConfig _petSkillIconConfig = new("petskills");
    public VirtualModeListConfig _HeroOtherIconConfig = new("heroskills");
    public VirtualModeListConfig _OtherSpriteConfig = new("others");

    public ConfigAssetsMgr() => Take(BuiltIn.Value);

    public static ConfigAssetsMgr Instance => Global.Of<ConfigAssetsMgr>();

    /// <summary>The stages of a mode. Challenges are fought on the main ones.</summary>
    public StageConfig StagesOf(Enums.StageType type) => type switch
    {
        Enums.StageType.SeasonRank => _SeasonStageConfig,
        Enums.StageType.BoxStage => _boxStageConfig,
        Enums.StageType.DailyChallenge => _dailyStageConfig,
        _ => _stageConfig,
    };
}
