/*
 * Checks the tables of equipment, level prices, runes, collections and trial equipment. Look goes
 * through them in turn: its local functions Piece and Rune check single rows, while the code
 * around them checks what shows only across rows, such as gaps or a missing slot. Family checks
 * the steps of one group of runes, and IsChain serves both pieces and runes.
 */
namespace Tovik.Bake.Check;

/// <summary>Equipment and runes.</summary>
internal static class EquipmentRules
{
    private const int RuneFamilies = 12;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        c.Each(t._equipmentConfig, Piece);
        foreach (var slot in Enum.GetValues<Enums.EquipmentType>())
            c.At(t._equipmentConfig, slot).Need(t._equipmentConfig.Rows.Any(row => row.type == slot), "this slot has no equipment");
        // Rows with the same type and bodyIndex are the ranks of one piece.
        foreach (var body in t._equipmentConfig.Rows.GroupBy(row => (row.type, row.bodyIndex)))
            c.At(t._equipmentConfig, body.First().equipmentId).Need(
                IsChain(body.Select(row => row.qualityIndex)),
                "the ranks of a piece run from 1 without a gap");
        // The counterpart to the check in Piece: there a weapon row must name a worn weapon, here
        // each worn weapon must have a row.
        foreach (var weapon in c.Tables._weaponSkillConfig.Worn)
            c.At(t._equipmentConfig, weapon).Need(
                t._equipmentConfig.Rows.Any(row => row.tovikSkillId == (int)weapon),
                "no piece brings this weapon");

        c.Unbroken(t._equipmentGradeConfig);
        // The appended 1 keeps Max from throwing on an empty table. No price is needed then.
        var highest = t._equipmentConfig.Rows.Select(row => row.maxLevel).Append(1).Max();
        // There is one price for each step between levels, so a highest level of 30 needs 29 rows.
        c.At(t._equipmentGradeConfig, highest - 1).Need(
            t._equipmentGradeConfig.KeyCount >= highest - 1,
            "the price of the last level is missing");

        c.Each(t._RuneConfig, Rune);
        var families = t._RuneConfig.Rows.GroupBy(row => row.skillId).ToList();
        c.At(t._RuneConfig, "families").Need(families.Count == RuneFamilies, $"there are {families.Count} families, not {RuneFamilies}");
        // Doubling avoids the rounding of a division: 6 of 12 passes, while 6 of 13 fails, though
        // 13 / 2 is 6 as well. The first row's type stands for its family.
        c.At(t._RuneConfig, "families").Need(
            families.Count(family => family.First().type == Enums.RuneType.Power) * 2 == families.Count,
            "as many families add power as HP");
        // Sorted by rank, because Family compares each step with the next.
        foreach (var family in families)
            Family(c.At(t._RuneConfig, $"family {family.Key}", family.First()), [.. family.OrderBy(row => row.qualityIndex)]);

        c.Unbroken(t._collectionConfig);
        c.Each(t._collectionConfig, (row, at) =>
        {
            // Type 1 lists items, any other type lists equipment slots.
            foreach (var target in row.targetList)
                if (row.type == 1)
                    at.Item(target);
                else
                    at.Need(Enum.IsDefined((Enums.EquipmentType)target), $"there is no slot {target}");
        });
        c.Unbroken(t._TryEpqtConfig);
        // Where no row is found, the type is null and not Weapon, so an unknown id fails too.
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
            if (row.type == Enums.EquipmentType.Weapon)
                at.Need(c.Tables._weaponSkillConfig.Worn.Contains((Enums.WeaponType)row.tovikSkillId), $"weapon {row.tovikSkillId} is not one that is worn");
        }

        void Rune(RuneInfo row, Place at)
        {
            at.Item(row.runeId);
            at.Text(row.nameId);
            at.Perks(row.entryList);
            at.Picture("items", row.iconName);
            at.Need(Enum.IsDefined((Enums.WeaponType)row.skillId), $"there is no weapon {row.skillId}");
        }
    }

    private static void Family(Place at, List<RuneInfo> steps)
    {
        at.Need(IsChain(steps.Select(row => row.qualityIndex)), "the steps run from 1 without a gap");
        // Pairs each step with the one after it: 101, 102, 103 passes and 101, 103 fails. A single
        // step has no pair and passes.
        at.Need(
            steps.Zip(steps.Skip(1)).All(pair => pair.Second.runeId == pair.First.runeId + 1),
            "the ids of its steps follow each other");
        at.Need(steps.GroupBy(row => row.quality).All(quality => quality.Any(row => row.childQua == 0)), "each quality begins with step 0");
    }

    /// <summary>
    /// After sorting, each rank has to be its position plus 1. So 3, 1, 2 passes, while 1, 1, 2 and
    /// 1, 3 fail at the second position. An empty list passes.
    /// </summary>
    private static bool IsChain(IEnumerable<int> ranks) => ranks.Order().Select((rank, i) => rank == i + 1).All(right => right);
}
