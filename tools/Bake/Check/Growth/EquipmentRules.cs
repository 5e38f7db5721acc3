/*
 * Checks the equipment, grade, rune, collection and trial tables before they are used, and reports
 * each broken rule at the place it belongs to. Look is the only entry: it runs the row rules first
 * through Piece and Rune, then sorts the rows of each piece and each rune family by qualityIndex
 * and hands them to Design and Family. Those two compare neighbouring steps, so they depend on
 * that order. Both share IsChain for the ranks and PerksGrow for the perks.
 */
namespace Tovik.Bake.Check;

/// <summary>Equipment and runes.</summary>
internal static class EquipmentRules
{
    /// <summary>
    /// The rune table is held to exactly this number of different skillId values, so a new family
    /// needs this number raised with it.
    /// </summary>
    private const int RuneFamilies = 12;

    /// <summary>How many steps each quality has. The rules of merging count on exactly these.</summary>
    private static readonly int[] StepsBelowRed = [1, 1, 1, 3, 4];

    /// <summary>
    /// A row rule sees one row and its place; whatever needs several rows, such as a full slot, a
    /// chain of steps or a level that must exist elsewhere, is asked here after the rows.
    /// </summary>
    public static void Look(Inspection c)
    {
        // Piece and Rune are local functions because they also read c for the worn weapons and the
        // places in the dialogs.
        var t = c.Tables;
        c.Each(t._equipmentConfig, Piece);
        foreach (var slot in Enum.GetValues<Enums.EquipmentType>())
            c.At(t._equipmentConfig, slot).Need(t._equipmentConfig.Rows.Any(row => row.type == slot), "this slot has no equipment");
        // One piece is spread over several rows that share type and bodyIndex. They are sorted by
        // qualityIndex because Design reads them as a ladder, and the first row in table order
        // only lends its id to the place of the finding.
        foreach (var body in t._equipmentConfig.Rows.GroupBy(row => (row.type, row.bodyIndex)))
            Design(c.At(t._equipmentConfig, body.First().equipmentId), [.. body.OrderBy(row => row.qualityIndex)]);
        // This is the reverse of the weapon rule in Piece: there each weapon row must name a worn
        // weapon, here each worn weapon must have a row.
        foreach (var weapon in c.Tables._weaponSkillConfig.Worn)
            c.At(t._equipmentConfig, weapon).Need(
                t._equipmentConfig.Rows.Any(row => row.tovikSkillId == (int)weapon),
                "no piece brings this weapon");

        // The five counts below red also give the number of perk lines, since PerksGrow adds one
        // perk at each of the five rises from white to red.
        c.At(t._equipmentConfig, "PerkLines").Need(
            c.Names.Count("PerkLines", "PerkLine") == StepsBelowRed.Length,
            "the dialogs need five perk lines, green to red");

        c.Unbroken(t._equipmentGradeConfig);
        // The 1 that is appended keeps Max from throwing when the equipment table has no rows, and
        // asks for at least one grade row.
        var highest = t._equipmentConfig.Rows.Select(row => row.maxLevel).Append(1).Max();
        // A count of keys shows that the highest level has a row only if the keys run from 1
        // without a gap, so this goes together with the Unbroken call above.
        c.At(t._equipmentGradeConfig, highest).Need(t._equipmentGradeConfig.KeyCount >= highest, "the row of the highest level is missing");

        c.Each(t._RuneConfig, Rune);
        // The rows of a family share the skillId, which Rune requires to be a defined weapon type.
        var families = t._RuneConfig.Rows.GroupBy(row => row.skillId).ToList();
        c.At(t._RuneConfig, "families").Need(families.Count == RuneFamilies, $"there are {families.Count} families, not {RuneFamilies}");
        // With 12 families exactly 6 must be of type Power. The first row speaks for the type of
        // its whole family.
        c.At(t._RuneConfig, "families").Need(
            families.Count(family => family.First().type == Enums.RuneType.Power) * 2 == families.Count,
            "as many families add power as HP");
        foreach (var family in families)
            Family(c.At(t._RuneConfig, $"family {family.Key}", family.First()), [.. family.OrderBy(row => row.qualityIndex)]);

        c.Unbroken(t._collectionConfig);
        c.Each(t._collectionConfig, (row, at) =>
        {
            // The limit is counted in the dialog itself, so a longer list needs another GoalTarget
            // in the GoalRow first.
            at.Need(row.targetList.Count <= c.Names.Count("GoalRow", "GoalTarget"), "has more targets than its row can show");
            foreach (var target in row.targetList)
                if (row.NamesItems)
                    at.Need(t._equipmentConfig.GetInfo(target) != null, $"{target} is no piece of equipment");
                else
                    at.Need(Enum.IsDefined((Enums.EquipmentType)target), $"there is no slot {target}");
        });
        // The type of a missing piece is null and so differs from Weapon, which means an unknown
        // equipId is reported by the same rule.
        c.Unbroken(t._TryEpqtConfig);
        c.Each(t._TryEpqtConfig, (row, at) =>
            at.Need(t._equipmentConfig.GetInfo(row.equipId)?.type == Enums.EquipmentType.Weapon, $"{row.equipId} is no weapon"));

        void Piece(EquipmentInfo row, Place at)
        {
            at.Item(row.equipmentId);
            at.Text(row.m_nameId);
            at.Text(row.m_desId);
            at.Perks(row.entryList);
            at.Picture("equipment", row.iconName);
            at.Need(row.maxLevel > 0, "has no levels");
            // Only for weapons is tovikSkillId read as a weapon type; on other pieces it is left
            // unchecked.
            if (row.type == Enums.EquipmentType.Weapon)
                at.Need(c.Tables._weaponSkillConfig.Worn.Contains((Enums.WeaponType)row.tovikSkillId), $"weapon {row.tovikSkillId} is not one that is worn");
        }

        void Rune(RuneInfo row, Place at)
        {
            at.Item(row.runeId);
            at.Text(row.nameId);
            at.Perks(row.entryList);
            at.Picture("items", row.iconName);
            at.Need(row.composeMatNum >= 1, "a merge takes at least one other rune");
            // The 2 stands for the result and the rune being merged. A rune that takes 2 others
            // needs 4 places on the bench.
            at.Need(row.composeMatNum + 2 <= c.Names.Count("Bench", "BenchSlot"), "the bench has too few places for its result, itself and its materials");
            at.Need(Enum.IsDefined((Enums.WeaponType)row.skillId), $"there is no weapon {row.skillId}");
        }
    }

    private static void Design(Place at, List<EquipmentInfo> steps)
    {
        // The expected ladder is a list of pairs, quality from 1 and level from 0. Below red it
        // has 1+1+1+3+4 = 10 steps, and red takes what is left: 12 rows give red +0 and +1. At
        // least one red step is expected, so a piece with fewer than 11 rows fails the comparison.
        at.Need(IsChain(steps.Select(row => row.qualityIndex)), "the ranks of a piece run from 1 without a gap");
        var ladder = StepsBelowRed.Append(Math.Max(1, steps.Count - StepsBelowRed.Sum()))
            .SelectMany((count, below) => Enumerable.Range(0, count).Select(step => (below + 1, step)));
        at.Need(
            steps.Select(row => ((int)row.quality, row.qualityLevel)).SequenceEqual(ladder),
            "its steps are white, green, blue, purple +0 to +2, orange +0 to +3, and red from +0 up");
        PerksGrow(at, steps.ConvertAll(row => ((int)row.quality, row.entryList)));
    }

    /// <summary>The dialogs show one line for each quality, and find its perk at the end of the list.</summary>
    private static void PerksGrow(Place at, List<(int Quality, List<int> Perks)> steps) => at.Need(
        steps.Zip(steps.Skip(1), (before, step) =>
            step.Perks.Count == before.Perks.Count + (step.Quality > before.Quality ? 1 : 0) && step.Perks.Take(before.Perks.Count).SequenceEqual(before.Perks)).All(right => right),
        "a step keeps the perks of the one before it, and adds one where the quality rises");

    /// <summary>
    /// Expects the steps sorted by qualityIndex, since the ids and perks are compared between
    /// neighbours.
    /// </summary>
    private static void Family(Place at, List<RuneInfo> steps)
    {
        at.Need(IsChain(steps.Select(row => row.qualityIndex)), "the steps run from 1 without a gap");
        at.Need(
            steps.Zip(steps.Skip(1)).All(pair => pair.Second.runeId == pair.First.runeId + 1),
            "the ids of its steps follow each other");
        // Only the presence of a step 0 in each quality is asked, so the number of steps may
        // differ between qualities, unlike in Design.
        at.Need(steps.GroupBy(row => row.quality).All(quality => quality.Any(row => row.childQua == 0)), "each quality begins with step 0");
        PerksGrow(at, steps.ConvertAll(row => ((int)row.quality, row.entryList)));
    }

    /// <summary>
    /// Sorts first, so the order of the input doesn't matter. Ranks 2, 1, 3 pass; 1, 2, 2 fails
    /// because the third must be 3, and 1, 3 fails at the second. An empty list passes.
    /// </summary>
    private static bool IsChain(IEnumerable<int> ranks) => ranks.Order().Select((rank, i) => rank == i + 1).All(right => right);
}
