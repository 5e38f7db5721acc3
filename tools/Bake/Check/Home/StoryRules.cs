/*
 * Checks the story lines for order, numbering, length and a moment that the stage can show, and
 * then that each chapter's boss has its words. Look does this in two passes: first over the lines,
 * then over the last stage of each chapter. The chapterId of a line is compared with stage
 * numbers, not with the chapters of the stage table. EndsDialogue takes no part in the checks; it
 * finds the last row with the same chapterId and type, and so relies on the row order that Look
 * demands.
 */
namespace Tovik.Bake.Check;

/// <summary>The stories told in the runs.</summary>
internal static class StoryRules
{
    /// <summary>
    /// Stages in which the FirstSkillSelect moment may have a line.
    /// </summary>
    private static readonly int[] FirstPicks = [1, 2, 4];

    /// <summary>Only the last line of a dialogue is reported as seen.</summary>
    public static bool EndsDialogue(StoryConfig stories, int index) =>
        stories.GetInfo(index) is { } line
        && stories.Rows.LastOrDefault(row => row.chapterId == line.chapterId && row.type == line.type) == line;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        // The lambda below changes this from row to row, so it works only because Each visits the
        // rows in table order.
        var reached = 0;
        c.Each(t._storyConfig, (line, at) =>
        {
            at.Text(line.desId);
            at.Need(line.index > reached, "the lines stand in the order in which a player meets them");
            reached = line.index;
            at.Need(line.index / 10 == line.chapterId * 10 + (int)line.type, "its number is stage x 100 + moment x 10 + line");
            at.Need(line is not { chapterId: 1, type: Enums.StoryType.GameStart }, "an opening would lie over the picture that teaches to steer");
            // A text missing in a language counts as length 0 and passes here.
            foreach (var language in Enum.GetValues<Enums.LanguageType>())
                at.Need(
                    (t._languageConfig.GetText(line.desId, language)?.Length ?? 0) <= Longest(language),
                    $"the {language} line has more than {Longest(language)} letters");
            at.Need(line.chapterId >= 1 && line.chapterId <= t._stageConfig.KeyCount, $"there is no stage {line.chapterId}");
            at.Need(
                line.type != Enums.StoryType.FirstSkillSelect || FirstPicks.Contains(line.chapterId),
                "no other stage can show the first pick: all its cards would be hidden");
            at.Need(
                line.type is not (Enums.StoryType.LastBoss_Enter or Enums.StoryType.LastBoss_Die) || EndsInArena(t, line.chapterId),
                "the stage ends without a boss arena");
            if (line.objectId == StoryInfo.Right)
                at.Template("speakers", line.templateName);
            if (line.creatPropId > 1)
                at.Item(line.creatPropId);
        });
        // Without any story, the chapters' bosses are not asked for words.
        if (t._storyConfig.KeyCount == 0)
            return;
        // Last() takes the last row of each chapter in table order, so the stage rows have to
        // stand in the order of play. With stages 1 to 5 in one chapter and 6 to 10 in the next,
        // it looks at 5 and 10.
        foreach (var last in t._stageConfig.Rows.GroupBy(stage => stage.chapterId).Select(chapter => chapter.Last()))
        {
            var (told, at) = (t._storyConfig.GetInfoList(last.Key), c.At(t._stageConfig, last.Key));
            at.Need(told.Exists(line => line.type == Enums.StoryType.LastBoss_Enter), "the chapter's boss comes without a word");
            at.Need(told.Exists(line => line.type == Enums.StoryType.LastBoss_Die), "the chapter's boss goes without a word");
        }
    }

    /// <summary>
    /// A language that is not named here gets the shortest limit, 28.
    /// </summary>
    private static int Longest(Enums.LanguageType language) => language switch
    {
        Enums.LanguageType.English or Enums.LanguageType.Vietnamese => 70,
        Enums.LanguageType.Korean => 35,
        _ => 28,
    };

    /// <summary>
    /// Follows the stage to its end wave and that wave's behaviorId. An unknown stage or wave gives
    /// false, so a boss line there is reported.
    /// </summary>
    private static bool EndsInArena(ConfigTables t, int stage) =>
        t._stageConfig.GetInfo(stage) is { } info && t._waveEnemyConfig.GetInfo(info.endWaveId)?.behaviorId is 4 or 5;
}
