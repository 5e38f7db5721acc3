/*
 * Checks the lists of drops and the chests that draw from them, and works out the real odds behind
 * those a player is shown. Look tests the rows, while Odds and Prizes can also be called for other
 * kinds of draws. A list may hold a box, whose item id is then the index of another list, so
 * LeadsTo and Share both follow boxes into boxes.
 */
using System.Globalization;

namespace Tovik.Bake.Check;

/// <summary>What boxes, crates and enemies give.</summary>
internal static class DropRules
{
    private static readonly int[] Needed = [301, 302, 303, 304, 305, 306, 307, 308, 309, 404, 405, 408, 2001, 2002];
    private static readonly int[] Chests = [40101, 40201, 40301, 40401, 40501, 40502];

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        c.Needs(t._probabilityConfig, Needed);
        c.Needs(t._boxConfig, Chests);
        c.Each(t._probabilityConfig, (row, at) =>
        {
            foreach (var item in row.content.itemList)
            {
                // Id 0 stands for drawing nothing, so it is not noted as an item that is given.
                if (item.itemId != 0)
                    at.Gives(item.itemId);
                at.NoScore(item.itemId);
                at.Need(item.weight >= 0, $"item {item.itemId} has a weight below 0");
            }
            at.Need(row.content.itemList.Any(item => item.weight > 0), "has no weight above 0");
            at.Need(!LeadsTo(t, row.index, row.index, []), "is a box that leads back to itself");
        });
        c.Each(t._boxConfig, Chest);

        void Chest(BoxInfo chest, Place at)
        {
            at.Text(chest.nameLanguageId);
            at.Text(chest.desLanguageId);
            at.Text(chest.minimumLanguageId);
            at.Takes(chest.keyId);
            at.Drops(chest.probabilityId);
            Odds(t, at, chest.probabilityId, chest.showProbabilyList);
        }
    }

    /// <summary>The odds that a player reads are those by which he draws.</summary>
    /// <param name="shown">For each quality, from the lowest up.</param>
    public static void Odds(ConfigTables t, Place at, int drops, List<string> shown)
    {
        at.Need(shown.Count == 6, "needs a chance for each of the 6 qualities");
        // The loop follows what the sheet has, so a list of the wrong length still has its entries
        // compared. Entry 0 is quality 1.
        for (var i = 0; i < shown.Count; i++)
        {
            var real = 100 * Share(t, drops, (Enums.PropQuality)(i + 1), 0);
            // The margin allows for rounding to one decimal: for a real 33.333, "33.3%" is 0.033
            // off and passes, "33%" is 0.333 off and fails. What is not a number fails too.
            var right = double.TryParse(shown[i].TrimEnd('%'), CultureInfo.InvariantCulture, out var chance) && Math.Abs(chance - real) < 0.051;
            at.Need(right, $"shows {shown[i]} for quality {i + 1}, but it is {real.ToString("0.##", CultureInfo.InvariantCulture)}%");
        }
    }

    /// <summary>The prizes of a draw: something each time, and nothing that must be opened again.</summary>
    public static void Prizes(ConfigTables t, Place at, IEnumerable<int> items)
    {
        // An id without a row in the item table fails the pattern as well.
        foreach (var id in items)
            at.Need(t._itemConfig.GetInfo(id) is { useType: not Enums.UseType.Employ }, id == 0 ? "can bring nothing" : $"item {id} must be opened again");
    }

    /// <summary>Super equipment has a chance of its own, in the place after epic.</summary>
    private static Enums.PropQuality Shown(ConfigTables t, ItemInfo item) =>
        t._equipmentConfig.GetInfo(item.itemId) is { isSuperEquipment: true } ? Enums.PropQuality.Orange : item.quality;

    /// <summary>
    /// Finds a way back to the target, whatever the weights. If 1 holds box 2 and 2 holds box 1,
    /// both are reported. A list 3 that merely holds box 2 is not: the set of seen lists ends that
    /// search.
    /// </summary>
    private static bool LeadsTo(ConfigTables t, int from, int target, HashSet<int> seen) =>
        seen.Add(from) && t._probabilityConfig.GetInfo(from) is { } row && row.content.itemList.Any(item =>
            t._itemConfig.GetInfo(item.itemId)?.useType == Enums.UseType.Employ
            && (item.itemId == target || LeadsTo(t, item.itemId, target, seen)));

    /// <summary>The real chance of a quality, through boxes within boxes.</summary>
    private static double Share(ConfigTables t, int drops, Enums.PropQuality quality, int depth)
    {
        // The depth limit ends the recursion when boxes form a loop, which is only reported and
        // does not stop the checks.
        if (depth > 5 || t._probabilityConfig.GetInfo(drops) is not { } row)
            return 0;
        var total = row.content.itemList.Sum(item => (double)item.weight);
        // With weight 1 on an item of the quality and 3 on a box that gives it half the time, the
        // share is 0.25 + 0.75 * 0.5 = 0.625.
        return total <= 0 ? 0 : row.content.itemList.Sum(item => item.weight / total * Chance(item.itemId));

        double Chance(int id) => t._itemConfig.GetInfo(id) switch
        {
            { useType: Enums.UseType.Employ } => Share(t, id, quality, depth + 1),
            { } item => Shown(t, item) == quality ? 1 : 0,
            null => 0,
        };
    }
}
