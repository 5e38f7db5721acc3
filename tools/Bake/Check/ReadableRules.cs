/*
 * Compares the wording that sheets keep for their human readers with the English texts their ids
 * lead to. Look walks the tables and hands the columns of a row to Place.Reads, which adds a
 * finding to the inspection where the two differ. An id without an English text passes here, since
 * there is nothing to compare.
 */
namespace Tovik.Bake.Check;

/// <summary>The names and descriptions that make the sheets readable agree with the English texts.</summary>
internal static class ReadableRules
{
    public static void Look(Inspection c)
    {
        var t = c.Tables;
        foreach (var row in t._weaponSkillConfig.lists)
            Both(c.At(t._weaponSkillConfig, $"{row.type} {row.level}", row), row.name, row.nameId, row.des, row.desId);
        foreach (var row in t._attributeSkillConfig.lists)
            Both(c.At(t._attributeSkillConfig, $"{row.type} {row.level}", row), row.name, row.nameId, row.des, row.desId);
        c.Each(t._equipmentConfig, (row, at) => Both(at, row.m_Name, row.m_nameId, row.describe, row.m_desId));
        c.Each(t._talentConfig, (row, at) => at.Reads(row.m_Name, row.nameLanguageId));
        c.Each(t._itemConfig, (row, at) => at.Reads(row.name, row.nameId));
        c.Each(t._RuneConfig, (row, at) => at.Reads(row.itemName, row.nameId));
        c.Each(t._entryConfig, (row, at) => at.Reads(row.destribe, row.desId));
        c.Each(t._storyConfig, (row, at) => at.Reads(row.des, row.desId));
        // The cast gives the list its element type, so that four stage tables can share one loop.
        foreach (var stages in (StageConfig[])[t._stageConfig, t._dailyStageConfig, t._boxStageConfig, t._SeasonStageConfig])
            c.Each(stages, (row, at) => at.Reads(row.decs, row.desId));
    }

    private static void Both(Place at, string name, int nameId, string description, int descriptionId)
    {
        at.Reads(name, nameId);
        at.Reads(description, descriptionId);
    }
}
