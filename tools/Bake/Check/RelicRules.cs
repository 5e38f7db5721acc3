/*
 * Checks the relic sheet against numbers fixed in the code, then the rows of the altar. Look first
 * tests the set of relics as a whole, then the levels of each relic, then single rows through the
 * local Relic. A failed check only adds a finding, so the later ones still run.
 */
namespace Tovik.Bake.Check;

/// <summary>Relics, known to the code by their number, and the altar that holds them.</summary>
internal static class RelicRules
{
    private const int Relics = 15;
    private const int FirstEnergy = 40;

    /// <summary>
    /// Keep these ascending: the sheet's numbers are sorted before the two lists are compared one
    /// by one, so the order in the sheet is free but the order here is not.
    /// </summary>
    private static readonly int[] Passive = [81221, 81222, 81231, 81232, 81241, 81242, 81243, 81251];

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        var table = t._RelicsConfig;
        var relics = table.GetAllIndexList();
        c.At(table, "all").Need(relics.Count == Relics, $"there are {relics.Count} relics, not {Relics}");
        c.At(table, "passive").Need(
            table.GetIndexList(Enums.RelicsType.Passive).Order().SequenceEqual(Passive),
            $"the passive relics are {string.Join(' ', Passive)}");
        foreach (var relic in relics)
            Levels(c.At(table, relic, table.GetInfoList(relic).FirstOrDefault()), table.GetInfoList(relic));
        c.Each(table, Relic);

        c.Unbroken(t._AltarConfig);
        c.Each(t._AltarConfig, (row, at) =>
        {
            at.Awards(row.matersList);
            at.Perks(row.entryList);
            at.Need(row.slotList.Count == 2, "needs two numbers of slots");
            at.Need(row.bluePower >= FirstEnergy, $"a run begins with {FirstEnergy} energy");
        });

        void Relic(RelicsInfo row, Place at)
        {
            at.Item(row.relicsId);
            at.Item(row.pieceId);
            at.Text(row.nameId);
            at.TextWith(row.desId, row.skillParams.Count);
            at.Text(row.skillNameId);
            at.Perks(row.entryList);
            if (row.type == Enums.RelicsType.Passive)
                at.Need(row.skillParams.Count == (row.relicsId is 81241 or 81251 ? 2 : 1), "has the wrong number of parameters");
            at.Need(!(row.entryList.Contains(17803) && row.entryList.Contains(17805)), "perk 17805 would hide the better 17803");
            // IndexOf gives -1 for a perk that is absent. A list without 17775 passes; 17773 then
            // 17775 gives 0 and 1 and passes; the reverse order, or 17775 alone, fails.
            var (light, lighter) = (row.entryList.IndexOf(17773), row.entryList.IndexOf(17775));
            at.Need(lighter < 0 || light >= 0 && light < lighter, "perk 17773 stands before 17775, which multiplies it");
        }
    }

    private static void Levels(Place at, List<RelicsInfo> rows)
    {
        // Position decides: levels 1, 2, 3 pass, while 1, 3 fails at the second row. The list must
        // not be empty, because rows[0] is read next.
        at.Need(rows.Select((row, i) => row.lv == i + 1).All(right => right), "its levels stand in their order from 1");
        at.Need(rows[0].growUpPay > 0, "its first level names the price to unlock it");
    }
}
