/*
 * Checks that the relic table agrees with the numbers and skill classes in the code, and that the
 * altar grows by small steps. Look first compares the set of relics with what the code knows, then
 * checks the levels of each relic as a list through Levels, and each row alone through Relic. A
 * relic that isn't passive goes on to Skill, which creates its class to ask how many parameters it
 * reads. The altar rows are compared with the level below in Step.
 */
namespace Tovik.Bake.Check;

/// <summary>Relics, known to the code by their number, and the altar that holds them.</summary>
internal static class RelicRules
{
    /// <summary>
    /// Relics are counted by their number and not by rows, since each has one row for each level.
    /// </summary>
    private const int Relics = 15;

    /// <summary>
    /// The passive relics from the table are sorted before they are compared, so RelicId.Passive
    /// itself must stand in ascending order.
    /// </summary>
    public static void Look(Inspection c)
    {
        var t = c.Tables;
        var table = t._RelicsConfig;
        var relics = table.GetAllIndexList();
        c.At(table, "all").Need(relics.Count == Relics, $"there are {relics.Count} relics, not {Relics}");
        c.At(table, "passive").Need(
            table.GetIndexList(Enums.RelicsType.Passive).Order().SequenceEqual(RelicId.Passive),
            $"the passive relics are {string.Join(' ', RelicId.Passive)}");
        // Levels gets the rows in the order in which GetInfoList returns them, because that order
        // is itself one of its rules.
        foreach (var relic in relics)
            Levels(c.At(table, relic, table.GetInfoList(relic).FirstOrDefault()), table.GetInfoList(relic));
        c.Each(table, Relic);

        c.Unbroken(t._AltarConfig);
        c.Each(t._AltarConfig, (row, at) =>
        {
            at.Price(row.matersList);
            at.Perks(row.entryList);
            at.Need(row.slotList.Count == 2, "needs two numbers of slots");
            // A blue power below the energy that a run begins with would put the start above the
            // altar's own number.
            at.Need(row.bluePower >= AltarInfo.FirstEnergy, $"a run begins with {AltarInfo.FirstEnergy} energy");
            // Level 1 has no level below to be compared with, so it must open a slot itself.
            // FirstOrDefault gives 0 for an empty list, which is then a finding and not an
            // exception.
            if (row.lv == 1)
                at.Need(row.slotList.FirstOrDefault() > 0, $"the first level opens slot {AltarSlotData.FirstActive}");
            else
                Step(at, t._AltarConfig.GetInfo(row.lv - 1), row);
        });

        void Relic(RelicsInfo row, Place at)
        {
            // Passive relics have no skill class to ask, so their parameter count is fixed here: 2
            // for Compass and ThirstyAxe, 1 for the rest.
            at.Item(row.relicsId);
            at.Takes(row.pieceId);
            at.Text(row.nameId);
            at.TextWith(row.desId, row.skillParams.Count);
            at.Text(row.skillNameId);
            at.Perks(row.entryList);
            if (row.type == Enums.RelicsType.Passive)
                at.Need(row.skillParams.Count == (row.relicsId is RelicId.Compass or RelicId.ThirstyAxe ? 2 : 1), "has the wrong number of parameters");
            else
                Skill(at, row, c.Names.ElementWith("relics", nameof(AbstractRelicsSkill.relicsId), $"{row.relicsId}"));
            at.Need(!(row.entryList.Contains(17803) && row.entryList.Contains(17805)), "perk 17805 would hide the better 17803");
            // IndexOf gives -1 for a perk that is absent. Without 17775 the rule passes; with it,
            // 17773 must be there and earlier. So 17773, 17775 passes, and 17775 alone or in front
            // fails.
            var (light, lighter) = (row.entryList.IndexOf(17773), row.entryList.IndexOf(17775));
            at.Need(lighter < 0 || light >= 0 && light < lighter, "perk 17773 stands before 17775, which multiplies it");
        }
    }

    /// <summary>
    /// The component's name is looked up as a class in the namespace of AbstractRelicsSkill, so a
    /// skill class must live there and have a public constructor without parameters. The instance
    /// serves only to read its parameter count and kind.
    /// </summary>
    private static void Skill(Place at, RelicsInfo row, string? component)
    {
        var kind = typeof(AbstractRelicsSkill).Assembly.GetType($"{typeof(AbstractRelicsSkill).Namespace}.{component}");
        if (kind == null || Activator.CreateInstance(kind) is not AbstractRelicsSkill skill)
        {
            at.Need(false, $"no skill in objects/relics serves relic {row.relicsId}");
            return;
        }
        // The pattern also fixes the length: a crossbow has exactly three parameters, and the
        // third is above 0.
        at.Need(row.skillParams.Count == skill.Parameters, $"{component} reads {skill.Parameters} parameters");
        at.Need(skill is not ARS_CrossBow || row.skillParams is [_, _, > 0], "a crossbow needs more than 0 shots a second");
    }

    /// <summary>
    /// Needs at least one row, since the first and the last are read by index.
    /// </summary>
    private static void Levels(Place at, List<RelicsInfo> rows)
    {
        at.Need(rows.Select((row, i) => row.lv == i + 1).All(right => right), "its levels stand in their order from 1");
        at.Need(rows[0].growUpPay > 0, "its first level names the price to unlock it");
        // The last level holds the full list, and level n must have its first n perks. If the last
        // has A, B, C, then level 2 must have A, B. The last row is compared with itself too, so
        // it can't have more perks than its level number.
        foreach (var row in rows)
            at.Need(row.entryList.SequenceEqual(rows[^1].entryList.Take(row.lv)), $"level {row.lv} has other perks than the first {row.lv} of its last level");
    }

    /// <summary>
    /// A missing level below leaves nothing to compare; gaps in the levels are the matter of the
    /// Unbroken call in Look.
    /// </summary>
    private static void Step(Place at, AltarInfo? before, AltarInfo row)
    {
        if (before == null)
            return;
        // The old perks must stand in front and unchanged, so a new one can only be added at the
        // end.
        at.Need(row.entryList.Take(before.entryList.Count).SequenceEqual(before.entryList) && row.entryList.Count <= before.entryList.Count + 1,
            "has other perks than the level before and at most one more");
        // The numbers are compared kind by kind. From 2 and 1, a step to 3 and 2 passes; 4 and 1
        // opens two at once, and 1 and 1 takes a slot away.
        at.Need(row.slotList.Zip(before.slotList).All(kind => kind.First - kind.Second is 0 or 1), "a level keeps its slots and opens at most one of a kind");
    }
}
