/*
 * Checks that the enemy table, the enemy templates and the waves agree with each other. Look
 * counts the kinds, tests each row, and then goes the other way to find templates that no row
 * names. Mistakes are gathered as findings on the inspection.
 */
namespace Tovik.Bake.Check;

/// <summary>The kinds of enemies.</summary>
internal static class EnemyRules
{
    private const int FirstKind = 1;
    private const int Kinds = 20;
    private const int Bosses = 6;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        var table = t._enemyConfig;
        c.Needs(table, [FirstKind]);
        c.At(table, "all").Need(Count(boss: false) >= Kinds, $"there are fewer than {Kinds} kinds");
        c.At(table, "all").Need(Count(boss: true) >= Bosses, $"there are fewer than {Bosses} bosses");
        // Gathered once from both lists of the waves, before the rows are tested against it.
        var coming = t._waveEnemyConfig.Rows.SelectMany(wave => wave.ListEnemyId.Concat(wave.specialEnemyIdList)).ToHashSet();
        c.Each(table, (row, at) =>
        {
            at.Template("enemies", row.name);
            at.Need(Enum.IsDefined(row.type), $"there is no type {(int)row.type}");
            at.Need(row.hp > 0 && row.speed > 0, "needs HP and speed");
            foreach (var drops in row.dropList)
                at.Drops(drops);
            if (row.type == Enums.EnemyType.Boss)
                at.Need(c.Names.Holds(row.name, "BossBehavior"), "a boss needs a BossBehavior");
            // An enemy outside the waves is still accepted if its key is among the callEnemyId
            // values of the templates, which are compared as text.
            at.Need(
                coming.Contains(row.Key) || c.Names.Values("enemies", "callEnemyId").Contains($"{row.Key}"),
                $"{row.name} comes in no wave, and no boss calls it");
        });
        foreach (var name in c.Names.TemplatesOf("enemies").Except(table.Rows.Select(row => row.name)))
            c.At(table, name).Need(false, "this enemy has no row");
        foreach (var twin in c.Names.Twins)
            c.At(table, twin).Need(false, "two templates have this name");

        // The comparison reads from the left: whether the row is a boss must equal the argument.
        // Rows that share a name count as one kind.
        int Count(bool boss) => table.Rows.Where(row => row.type == Enums.EnemyType.Boss == boss).Select(row => row.name).Distinct().Count();
    }
}
