/*
 * Checks the texts, pictures and references of event tasks, season rewards, pets and their skills.
 * Look goes through the tables one by one and reports at the place of each row; at the end it
 * tests two tables as a whole for gaps.
 */
namespace Tovik.Bake.Check;

/// <summary>Tasks, ranks and pets: what they are called.</summary>
internal static class GoalRules
{
    public static void Look(Inspection c)
    {
        var t = c.Tables;
        // Both tables have the same row type, so one check serves the old and the new event.
        foreach (var tasks in new[] { t._sevenTaskConfig, t._SevenNewTaskConfig })
            c.Each(tasks, (row, at) => at.Text(row.desId));
        foreach (var targets in new[] { t._SevenTargetConfig, t._SevenNewTargetConfig })
            c.Each(targets, (row, at) => at.Text(row.languageId));
        c.Each(t._GeneralRaffleTaskConfig, (row, at) => at.TextWith(row.desId, 1));
        c.Each(t._NewRaffleTaskConfig, (row, at) => at.TextWith(row.languageId, 1));
        c.Each(t._SeasonTaskConfig, (row, at) => at.TextWith(row.mesId, 1));
        c.Each(t._SeasonRewardConfig, (row, at) =>
        {
            at.Text(row.desId);
            at.Picture("others", row.iconName);
        });

        c.Each(t._petConfig, (row, at) =>
        {
            at.Item(row.petId);
            at.Text(row.nameId);
            // The audioSkillId is looked up among the attacks, so an attack may only be removed
            // when no pet names it.
            at.Need(t._PetAtkSkillConfig.GetInfo(row.audioSkillId) != null, $"there is no attack {row.audioSkillId}");
        });
        c.Each(t._petSkillConfig, (row, at) =>
        {
            at.TextWith(row.mesId, 1);
            at.Picture("petskills", row.iconName);
        });
        c.Each(t._PetAtkSkillConfig, (row, at) =>
        {
            at.Text(row.m_nameId);
            at.Text(row.m_desId);
            at.Picture("petskills", row.iconName);
        });
        // Gaps show only across rows, so these tables are tested whole.
        c.Unbroken(t._petSkillConfig);
        c.Unbroken(t._TreeConfig);
    }
}
