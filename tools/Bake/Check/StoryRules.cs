/*
 * Checks the story lines in one pass over their table: their order, their stages and what they
 * show or give. Look carries the highest point reached from line to line, and EndsInArena follows
 * a stage to its last wave. EndsDialogue serves other rules, such as the one for collected
 * weapons.
 */
namespace Tovik.Bake.Check;

/// <summary>The stories told in the runs.</summary>
internal static class StoryRules
{
    private static readonly int[] FirstPicks = [1, 2, 4];

    /// <summary>Only the last line of a dialogue is reported as seen.</summary>
    public static bool EndsDialogue(StoryConfig stories, int index) =>
        stories.GetInfo(index) is { } line
        && stories.Rows.LastOrDefault(row => row.chapterId == line.chapterId && row.type == line.type) == line;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        var reached = 0;
        c.Each(t._storyConfig, (line, at) =>
        {
            at.Text(line.desId);
            at.Need(line.index > reached, "the lines stand in the order in which a player meets them");
            // Set even after a finding, so each line is compared with the one just before it: in
            // 3, 5, 4, 6 only 4 is reported.
            reached = line.index;
            at.Need(line.chapterId >= 1 && line.chapterId <= t._stageConfig.KeyCount, $"there is no stage {line.chapterId}");
            at.Need(
                line.type != Enums.StoryType.FirstSkillSelect || FirstPicks.Contains(line.chapterId),
                "no other stage can show the first pick: all its cards would be hidden");
            at.Need(
                line.type is not (Enums.StoryType.LastBoss_Enter or Enums.StoryType.LastBoss_Die) || EndsInArena(t, line.chapterId),
                "the stage ends without a boss arena");
            if (line.objectId == 2)
                at.Template("speakers", line.templateName);
            if (line.creatPropId > 1)
                at.Item(line.creatPropId);
        });
    }

    /// <summary>
    /// 4 and 5 are the two arenas of WaveRules and must change with them. An unknown stage or wave
    /// gives false.
    /// </summary>
    private static bool EndsInArena(ConfigTables t, int stage) =>
        t._stageConfig.GetInfo(stage) is { } info && t._waveEnemyConfig.GetInfo(info.endWaveId)?.behaviorId is 4 or 5;
}
