/*
 * Checks the stage tables and what hangs on them: chapters, box stages, challenges, rewards and
 * the weapons that stages bring. Look puts the rows of all four stage tables through Stage, then
 * applies the rules that belong to one table only. Chapters and Weapons look across the rows of
 * the main table, while Boxes and Challenge judge one stage at a time. The waves of the same four
 * tables are left to WaveRules.
 */
using System.Text.RegularExpressions;

namespace Tovik.Bake.Check;

/// <summary>Stages, their chapters, challenges and boxes.</summary>
internal static partial class StageRules
{
    private const int Stages = 25;
    private const int NarrowestSide = 80;
    private const int DailyBoxes = 3;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        foreach (var table in new[] { t._stageConfig, t._dailyStageConfig, t._boxStageConfig, t._SeasonStageConfig })
        {
            c.Unbroken(table);
            c.Each(table, (stage, at) => Stage(c, stage, at));
        }
        c.At(t._stageConfig, "all").Need(t._stageConfig.KeyCount >= Stages, $"needs {Stages} stages");
        Chapters(c);
        // Box stages may be left out altogether, but once there is one, there must be as many as
        // chapters.
        c.At(t._boxStageConfig, "all").Need(
            t._boxStageConfig.KeyCount == 0 || t._boxStageConfig.KeyCount == t._stageConfig.MaxChapterNum(),
            "there is one for each chapter");
        c.Each(t._boxStageConfig, (stage, at) =>
        {
            at.Need(stage.chapterId == stage.stageId, "a box stage has the number of its chapter");
            Boxes(c, stage, at);
        });
        Weapons(c);
        c.Each(t._stageConfig, Challenge);

        c.Unbroken(t._stageRewardConfig);
        c.Each(t._stageRewardConfig, (row, at) =>
        {
            // The first rows, one for each stage, are boxes for passing; those behind them open by
            // time. With 25 stages, row 25 must be of type 2 with chapterId 25, and row 26 of type
            // 1, where 120 seconds pass and 90 do not.
            if (row.indexId <= t._stageConfig.KeyCount)
                at.Need(
                row.chapterId == row.indexId && row.type == 2,
                "is the box for passing the stage of its number");
            else
                at.Need(row.type == 1 && row.timeCondition > 0 && row.timeCondition % 60 == 0, "opens after full minutes");
        });
        c.Each(t._dailyStageConfig, (stage, at) => at.Need(t._dailyStageRewardConfig.GetInfoList(stage.stageId).Count == DailyBoxes, $"needs {DailyBoxes} boxes, as the daily page has"));
    }

    private static void Stage(Inspection c, StageInfo stage, Place at)
    {
        at.Text(stage.desId);
        at.Picture("chapters", stage.iconName);
        if (stage.challengeIconName != "")
            at.Picture("chapters", stage.challengeIconName);
        at.Template("grounds", stage.templateName);
        at.Drops(stage.boxProbabilityId);
        at.Need(HtmlColour().IsMatch(stage.fogColor), $"{stage.fogColor} is no colour");
        at.Need(stage.hpGrowp > 0 && stage.powerGrowp > 0, "its enemies need HP and power");
        // Each side is judged by itself. 0 or less stands for an open side and passes, 80 passes
        // as a closed one, and 1 to 79 are findings.
        at.Need(
            stage.bounds_x is <= 0 or >= NarrowestSide && stage.bounds_z is <= 0 or >= NarrowestSide,
            $"a closed side is at least {NarrowestSide} long");
    }

    private static void Chapters(Inspection c)
    {
        var table = c.Tables._stageConfig;
        for (var chapter = 1; chapter <= table.MaxChapterNum(); chapter++)
        {
            // Sorting first makes the order of the rows irrelevant. Places 1, 2, 3 pass; 1, 3 and
            // 1, 1, 2 do not, and a chapter number that no stage has fails with an empty list.
            var places = table.Rows.Where(stage => stage.chapterId == chapter).Select(stage => stage.unitId).Order().ToList();
            c.At(table, $"chapter {chapter}").Need(
                places.Count >= 2 && places.SequenceEqual(Enumerable.Range(1, places.Count)),
                "needs places from 1 without a gap, two at least");
        }
    }

    /// <summary>The drops of a box stage list its boxes in their order.</summary>
    private static void Boxes(Inspection c, StageInfo stage, Place at)
    {
        at.Drops(stage.boxStageDropId);
        var boxes = c.Tables._probabilityConfig.GetInfo(stage.boxStageDropId)?.content.itemList ?? [];
        // The item number must rise with the position, so moving a box within the list is a
        // finding even if the same boxes remain. An empty list passes here and in the sum below,
        // which would otherwise be 0 instead of 100.
        at.Need(boxes.Select((box, i) => box.itemId == PetBoxInfo.First + i).All(right => right), "its drops list the boxes 501, 502 and on");
        at.Need(boxes.Count == 0 || boxes.Sum(box => box.weight) == 100, "the weights of its boxes are percents");
    }

    /// <summary>Each stage adds weapons to those that a run may offer.</summary>
    private static void Weapons(Inspection c)
    {
        var table = c.Tables._stageConfig;
        var known = new HashSet<int>();
        c.Each(table, (stage, at) =>
        {
            foreach (var id in stage.newSkillList)
                at.Need(
                c.Tables._weaponSkillConfig.General.Contains((Enums.WeaponType)id),
                $"weapon {id} is not one that a stage brings");
            // The set grows from stage to stage and is never emptied, so the checks below ask what
            // has come up to and including this stage. They rely on the rows being visited in the
            // order of the stages.
            known.UnionWith(stage.newSkillList);
            if (stage.stageId == 1)
                at.Need(known.Contains(6) && known.Count >= 3, "brings 6 and two more weapons");
            if (stage.stageId == 2)
                at.Need(known.Contains(16) && known.Contains(2), "16 and 2 come by now");
            if (stage.stageId == 4)
                at.Need(known.Contains(1), "1 comes by now");
        });
        // Only now does the set hold the weapons of all stages; asked earlier, this would report
        // those that come later.
        var missing = c.Tables._weaponSkillConfig.General.Where(weapon => !known.Contains((int)weapon)).Select(weapon => (int)weapon);
        c.At(table, "all").Need(!missing.Any(), $"no stage brings weapon {string.Join(' ', missing)}");
    }

    private static void Challenge(StageInfo stage, Place at)
    {
        at.Need(stage.isHaveChallenge == (stage.stageId % 3 == 0), "every third stage has a challenge");
        // With a challenge the list has one entry more than there are handicaps, the last being
        // the enemies' strength; without one it must be empty.
        at.Need(stage.challengeInfoList.Count == (stage.isHaveChallenge ? StageInfo.Handicaps + 1 : 0), "a challenge has four handicaps, and behind them the enemies' strength in its last difficulty");
        at.Need(
            !stage.isHaveChallenge || stage.difficulityAward_1.Count > 0 && stage.difficulityAward_2.Count > 0 && stage.difficulityAward_3.Count > 0,
            "a challenge has three awards");
    }

    [GeneratedRegex("^#[0-9A-Fa-f]{6}([0-9A-Fa-f]{2})?$")]
    private static partial Regex HtmlColour();
}
