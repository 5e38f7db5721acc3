/*
 * Measures how long the pages of a player with a great many things take to open, and what their
 * red points cost. For the equipment and the pets, OpenTimes prepares a new world and opens the
 * page once and then 21 times more; the runes are opened in a world that the red points share. For
 * the red points, Measure loads made-up replies straight into the data managers, each just before
 * its question is timed. All openings go through Time, which lets the world come to rest before
 * Opening measures.
 */
using Tovik.Protocol;
using Tovik.Samples;

namespace Tovik.Benchmarks;

/// <summary>The pages of equipment, runes and pets, and their red points, with 300 pieces, 300 runes and 100 pets.</summary>
internal static class FullBag
{
    private const float Frame = 1 / 60f;
    private const int Things = 300;
    private const int Pets = 100;

    public static void Measure(Report report)
    {
        // A round that doesn't count, so that compiling the code isn't measured.
        OpenTimes(UIMenuBar.MenuType.Equipment);
        Page(report, "the equipment page with 300 pieces", UIMenuBar.MenuType.Equipment);
        OpenTimes(UIMenuBar.MenuType.Pet);
        Page(report, "the pets' page with 100 pets", UIMenuBar.MenuType.Pet);

        using var world = Prepare();
        // With nothing to do, the question has to look at everything.
        EquipmentDataMgr.Instance.LoadingData(new EquipmentReply([.. Enumerable.Range(1, Things).Select(id => new EquipmentEntry(id, 1010114 + id % 6 * 10000, 120, id > Things - 6))], []));
        RedPoint(report, "its red point", EquipmentDataMgr.Instance.IsCheckRedPoint);

        report.AtMost("the rune page with 300 runes", Middle(() => OpenRunes(world)), 8, "ms");
        // Two of each step that could be merged, the rest at the top, and every slot taken.
        var config = ConfigAssetsMgr.Instance._RuneConfig;
        // Take cuts the joined rows at 300: with 40 runes in the table, 80 come from the two
        // copies and 220 repeat the first rune that has no next one.
        var rows = config.Rows.Concat(config.Rows).Concat(Enumerable.Repeat(config.Rows.First(row => config.NextOf(row) == null), Things)).Take(Things);
        RuneDataMgr.Instance.LoadingData(new([.. rows.Select((row, i) => new RuneEntry(i + 1, row.runeId))], RuneSlots.All.ToDictionary(slot => slot)));
        RedPoint(report, "the red point of 300 runes", RuneDataMgr.Instance.CheckRuneRedPoint);

        // The finest one fights at its highest level, and of each step there is one.
        var pets = ConfigAssetsMgr.Instance._petConfig.Rows.OrderByDescending(row => (row.qualityIndex, row.petId)).DistinctBy(row => (row.quality, row.childQua, row.childQua == 0 ? 0 : row.formId)).Take(Pets).ToList();
        // The first of the sorted pets is entered under the number 1, which is also the first
        // value of the reply; the others go by their own petId.
        PetDataMgr.Instance.LoadingPetData(new(1, 0, Pets, pets.ConvertAll(row => new PetEntry(row.petId == pets[0].petId ? 1 : row.petId, row.petId, 1, 0, 0, (int)row.quality, row.childQua, []))));
        // Shows the real count, because DistinctBy can leave fewer than 100 pets.
        RedPoint(report, $"the red point of {pets.Count} pets", PetDataMgr.Instance.CheckPetRedPoint);
    }

    private static void Page(Report report, string what, UIMenuBar.MenuType page)
    {
        var (first, later) = OpenTimes(page);
        report.AtMost($"{what}, opened first", first, 25, "ms");
        report.AtMost("and once more", later, 8, "ms");
    }

    private static void RedPoint(Report report, string what, Func<bool> ask)
    {
        // The answer is dropped, as Frames wants an action; it asks 600 times and gives the middle
        // time and garbage.
        var (time, garbage) = Frames.Time(() => ask());
        report.AtMost(what, time, 0.3, "ms");
        report.AtMost("and the garbage of that", garbage, 0, "bytes");
    }

    /// <summary>
    /// Hands over a living world, which the caller has to dispose.
    /// </summary>
    private static World Prepare()
    {
        var world = new World();
        Tour.Prepare(world);
        var tables = ConfigAssetsMgr.Instance;
        var (pieces, runes) = (tables._equipmentConfig.Keys.ToList(), tables._RuneConfig.Keys.ToList());
        // Steps of five spread the pieces over the table: with 12 kinds the indices go 0, 5, 10,
        // 3. The remainder starts over when a table is shorter than 300.
        SampleAccount.Give([.. Enumerable.Range(0, Things).SelectMany(i => new[] { (pieces[i * 5 % pieces.Count], 1), (runes[i % runes.Count], 1) })]);
        var pets = tables._petConfig.Keys.ToList();
        // Takes the first 99 pets without starting over, so a shorter table would throw here.
        SampleAccount.Give([.. Enumerable.Range(0, Pets - 1).Select(i => (pets[i], 1))]);
        SampleMenu.Open(stage: 30);
        Rest(world);
        return world;
    }

    private static (double First, double Later) OpenTimes(UIMenuBar.MenuType page)
    {
        using var world = Prepare();
        // The parts of a tuple are evaluated from left to right, so the first opening really comes
        // before the 21 later ones.
        return (Open(world, page), Middle(() => Open(world, page)));
    }

    /// <summary>
    /// Ten of the 21 sorted times lie on either side of the one at index 10, so a few outliers
    /// don't move it.
    /// </summary>
    private static double Middle(Func<double> time) => Enumerable.Range(0, 21).Select(_ => time()).Order().ElementAt(10);

    private static double Open(World world, UIMenuBar.MenuType page)
    {
        // Leaves the page first, outside the measured time; otherwise the later rounds would
        // change to a page that is already open.
        UIMenuBar.Instance!.OnChangePanel(UIMenuBar.MenuType.Level);
        return Time(world, () => UIMenuBar.Instance.OnChangePanel(page));
    }

    private static double OpenRunes(World world)
    {
        // The role's panel is opened unmeasured, so only the change to the runes counts.
        SampleRole.Open(UIRolePanel.RolePageType.Equipment);
        return Time(world, () => UIRolePanel.Instance!.SelectPage(UIRolePanel.RolePageType.Rune));
    }

    private static double Time(World world, Action open)
    {
        // Whatever the step before has started is finished here and not in the measured frames.
        Rest(world);
        return Opening.Time(world, open);
    }

    private static void Rest(World world)
    {
        for (var i = 0; i < 5; i++)
        {
            Http.Settle();
            world.Tick(Frame);
        }
    }
}
