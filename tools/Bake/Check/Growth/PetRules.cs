/*
 * Checks the pets with their merges and skills, the tree, and the chances shown on the egg. Look
 * stops at once when there are no pets; otherwise it runs Steps, Tree and Egg and checks skill
 * strength, pet levels and the prices for keeping skills in between. Steps takes the first pet as
 * the pattern that the others must match, and Egg works out the chances anew from the weights of
 * the drops.
 */
namespace Tovik.Bake.Check;

/// <summary>The steps of the pets, their levels, and the tree that feeds them.</summary>
internal static class PetRules
{
    /// <summary>As many skill slots have the dialogs and the screen of a battle.</summary>
    private const int Slots = 5;

    /// <summary>Its fruit hangs there in so many parts.</summary>
    private const int Fruits = 6;

    /// <summary>
    /// The early return also skips the tree and the egg. Behind it First and Max may rely on at
    /// least one pet row.
    /// </summary>
    public static void Look(Inspection c)
    {
        var t = c.Tables;
        if (t._petConfig.IsEmpty)
            return;
        Steps(c, t._petConfig);
        Tree(c, t._TreeConfig);
        // A skill is compared with those of the same skillTypeId and a lower skillQua, and must
        // add more than each of them. If the lower one adds 10, a higher one that also adds 10 is
        // reported. Two of equal quality aren't compared.
        c.Each(t._petSkillConfig, (row, at) => at.Need(
            t._petSkillConfig.Rows.All(other => other.skillTypeId != row.skillTypeId || other.skillQua >= row.skillQua || other.addValue < row.addValue),
            "does no more than a lesser one of its kind"));
        // The level table must hold one level beyond the highest limit: pets that reach 60 need a
        // row 61.
        var highest = t._petConfig.Rows.Max(row => row.lvLimit);
        c.At(t._petLevelConfig, "all").Need(t._petLevelConfig.GetInfo(highest + 1) != null, $"ends before level {highest + 1}, and pets reach {highest}");
        // With 5 slots this asks for 4 prices, since at least one skill is left to change.
        c.At(t._commonConfig, "rafiningDiamondList").Need(t.GetCommonParam().rafiningDiamondList.Count == Slots - 1, "needs a price for each number of skills that can be kept");
        Egg(c, t);
    }

    private static void Steps(Inspection c, PetConfig pets)
    {
        // The first pet in the table sets the ladder, so a change to its steps makes all pets that
        // were left as they are fail.
        var ladder = StepsOf(pets.Rows.First().formId);
        c.Each(pets, (row, at) =>
        {
            // The step before is found by the id below, as merges go from one id to the next.
            // Where that id has no row, the skill rule passes. Otherwise skillNum may change only
            // together with a rise in quality.
            var before = pets.GetInfo(row.petId - 1);
            at.Need(StepsOf(row.formId).SequenceEqual(ladder), "its pet has other steps than the first, or a gap between their ids");
            // The list must have exactly two entries: 1 or 2 for the kind, then a count above 0.
            // So 1, 3 passes, while 3, 1 or a single entry fails.
            at.Need(row.composeMats is [1 or 2, > 0], "a merge needs its kind of material and how many");
            at.Need(row.skillNum is > 0 and <= Slots, $"has {row.skillNum} skills where {Slots} fit");
            at.Need(before == null || before.quality < row.quality || before.skillNum == row.skillNum, "learns a skill without a new quality");
        });

        // Merges lead from an id to the next.
        IEnumerable<(int, Enums.PetQuality, int)> StepsOf(int form)
        {
            // Ids are taken relative to the pet's first row, which makes pets comparable: 101,
            // 102, 103 and 201, 202, 203 both give 0, 1, 2, but 201, 203 gives 0, 2. Rows are
            // taken in table order, so a swapped pair differs as well.
            var rows = pets.Rows.Where(row => row.formId == form).ToList();
            return rows.Select(row => (row.petId - rows[0].petId, row.quality, row.childQua));
        }
    }

    /// <summary>
    /// For index 1 the test ends before it looks up a row 0. A volume of 12 gives each of the 6
    /// fruits 2, while 13 is reported.
    /// </summary>
    private static void Tree(Inspection c, TreeConfig tree) => c.Each(tree, (row, at) =>
    {
        at.Item(row.itemId);
        at.Need(row.index == 1 || row.volume > tree[row.index - 1].volume, "holds no more than the level before");
        at.Need(row.volume % Fruits == 0, $"its volume can't be shared by {Fruits} fruits");
        at.Need(row.outPutTime > 0 && row.itemNum > 0, "grows nothing");
    });

    /// <summary>The chances that a chest names are those of what is in it.</summary>
    private static void Egg(Inspection c, ConfigTables t)
    {
        // Without both the drops and the box there is nothing to compare, so the check ends
        // quietly.
        if (t._probabilityConfig.GetInfo(BoxInfo.Egg) is not { } drops || t._boxConfig.GetInfo(BoxInfo.Egg) is not { } box)
            return;
        // Weights 50, 30 and 20 give 50, 30 and 20 percent. A chance is made for each defined
        // quality in the order of the enum, also for those that aren't in the egg, and the shown
        // list must have the same texts in that order.
        var all = drops.content.itemList.Sum(item => item.weight);
        var chances = Enum.GetValues<Enums.PetQuality>().Select(quality =>
            100 * drops.content.itemList.Where(item => t._petConfig.GetInfo(item.itemId)?.quality == quality).Sum(item => item.weight) / all);
        // The message lists the computed chances, so they can be copied into the box row.
        c.At(t._boxConfig, BoxInfo.Egg, box).Need(chances.Select(chance => $"{chance}").SequenceEqual(box.showProbabilyList), $"its contents have the chances {string.Join('/', chances)}");
    }
}
