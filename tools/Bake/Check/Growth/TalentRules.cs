/*
 * Checks the talents as two separate lines, normal and special, which are told apart by IsSpecial.
 * Look runs Talent on each row, then Line on each of the two sets for its ids, and at last groups
 * the rows by levelLimit to see what each level opens. The lines have their own first ids, so they
 * must be split before their ids are counted.
 */
namespace Tovik.Bake.Check;

/// <summary>The two lines of talents.</summary>
internal static class TalentRules
{
    /// <summary>
    /// Compared with the levelLimit of the first special row in table order; without special
    /// talents the rule is skipped.
    /// </summary>
    private const int FirstSpecialLevel = 3;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        var table = t._talentConfig;
        c.Each(table, Talent);
        Line(c, table.Rows.Where(row => !row.IsSpecial), TalentConfig.FirstNormalTalent);
        Line(c, table.Rows.Where(row => row.IsSpecial), TalentConfig.FirstMainTalent);
        if (table.Rows.FirstOrDefault(row => row.IsSpecial) is { } first)
            c.At(table, first.index).Need(first.levelLimit == FirstSpecialLevel, $"the path of the special talents begins at level {FirstSpecialLevel}");
        // Both kinds are grouped together, so a level that has only a special talent is reported
        // for its lack of normal ones.
        foreach (var level in table.Rows.GroupBy(row => row.levelLimit))
        {
            var at = c.At(table, $"level {level.Key}", level.First());
            at.Need(level.Count(row => !row.IsSpecial) == 3, "opens three normal talents");
            at.Need(level.Count(row => row.IsSpecial) <= 1, "opens one main talent at most");
        }
        // The same range from 1 to 4 is what Talent allows for normal talents; widen both
        // together.
        for (var type = 1; type <= 4; type++)
            c.At(table, "all").Need(
                table.Rows.Any(row => !row.IsSpecial && row.attributeType == type),
                $"none raises attribute {type}");

        // The two kinds use separate ranges of attribute numbers, so a special talent with
        // attribute 2 is as wrong as a normal one with 101.
        static void Talent(TalentInfo row, Place at)
        {
            at.Text(row.nameLanguageId);
            at.TextWith(row.desLanguageId, 1);
            at.Picture("talents", row.spriteName);
            at.Need(row.HasKnownCurrency, "is paid with talent points or gold");
            at.Need(row.price > 0, "has no price");
            at.Need(
                !row.IsSpecial ? row.attributeType is >= 1 and <= 4 : row.attributeType is >= 101 and <= 114,
                $"there is no attribute {row.attributeType}");
        }
    }

    private static void Line(Inspection c, IEnumerable<TalentInfo> rows, int first)
    {
        // The expected id rises with each row, whether it fits or not. From 1, the ids 1, 2, 4, 5
        // report both 4 and 5, since 3 and 4 were expected; mend the first finding first. A
        // doubled id shifts the rest in the same way.
        var expected = first;
        foreach (var row in rows.OrderBy(row => row.index))
            c.At(c.Tables._talentConfig, row.index).Need(row.index == expected++, $"the line runs from {first} without a gap");
    }
}
