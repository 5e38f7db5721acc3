/*
 * Reports each table in a fixed list that has no rows. Look names the tables one by one, and its
 * local function Filled does the check. A table that may be empty must stay off the list, such as
 * the box stages, for which StageRules accepts 0.
 */
namespace Tovik.Bake.Check;

/// <summary>Which tables must be filled. The others are those of a screen.</summary>
internal static class TableRules
{
    public static void Look(Inspection c)
    {
        var t = c.Tables;
        Filled(t._languageConfig);
        Filled(t._itemConfig);
        Filled(t._boxConfig);
        Filled(t._shopDailyConfig);
        Filled(t._goldBuyConfig);
        Filled(t._secretShopConfig);
        Filled(t._freeBoxConfig);
        Filled(t._probabilityConfig);
        Filled(t._PalyerIconConfig);
        Filled(t._entryConfig);
        Filled(t._weaponSkillConfig);
        Filled(t._attributeSkillConfig);
        Filled(t._skillCollectConfig);
        Filled(t._talentConfig);
        Filled(t._equipmentConfig);
        Filled(t._equipmentGradeConfig);
        Filled(t._collectionConfig);
        Filled(t._TryEpqtConfig);
        Filled(t._RuneConfig);
        Filled(t._RelicsConfig);
        Filled(t._AltarConfig);
        Filled(t._petConfig);
        Filled(t._petLevelConfig);
        // PerkRules skips its check of pet skills when this table is empty, so the empty table is
        // reported here rather than once for each kind.
        Filled(t._petSkillConfig);
        Filled(t._PetAtkSkillConfig);
        Filled(t._TreeConfig);
        Filled(t._heroConfig);
        Filled(t._heroLevelConfig);
        Filled(t._HeroSkinConfig);
        Filled(t._levelConfig);
        Filled(t._playerConfig);
        Filled(t._enemyConfig);
        Filled(t._waveEnemyConfig);
        Filled(t._stageConfig);
        Filled(t._stageRewardConfig);
        Filled(t._storyConfig);
        Filled(t._dailyTaskConfig);
        Filled(t._dailyRewardConfig);
        Filled(t._achievementConfig);
        Filled(t._activityTaskConfig);
        Filled(t._signInConfig);

        // Generic because the tables have different row types, so they could not simply stand in
        // one array.
        void Filled<TRow>(RowConfig<TRow> table) where TRow : class, IRow<TRow> => c.At(table, "all").Need(
            table.lists.Count > 0,
            "has no rows");
    }
}
