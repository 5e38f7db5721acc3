/*
 * Checks the timed boxes, the perks of their privilege and the stars that a stage asks for. For
 * each box, Look has Of work out the average worth of its pets and its pieces, and compares the
 * total with the worth of the box's own item. The perks and stars are checked only where their
 * tables have rows, since an empty table means that the feature is absent here.
 */
namespace Tovik.Bake.Check;

/// <summary>The boxes that open after a time, their stars and their privilege.</summary>
internal static class TimeBoxRules
{
    private const int Pieces = 2;
    private const int StarsOfStage = 3;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        c.Each(t._petBoxConfig, (box, at) =>
        {
            at.Item(box.boxId);
            at.Text(box.nameLanguageId);
            at.Text(box.mesId);
            // Boxes form a chain by id: all but PetBoxInfo.First need the box with the id just
            // below, and a longer time than that one.
            at.Need(box.boxId == PetBoxInfo.First || t._petBoxConfig.GetInfo(box.boxId - 1) is { } before && before.lockTime < box.lockTime, "takes longer than the box before, which has the id before");
            at.Need(box is { lockTime: > 0, guaranteeTimes: > 0, addSpeedPay: > 0, addSocre: > 0 }, "needs a time, a price, points and boxes up to a sure one");
            var (pets, pieces) = (Of(c, at, t.PetsIn(box)), Of(c, at, t.PiecesIn(box)));
            var worth = t._itemConfig.GetInfo(box.boxId)?.propValue ?? 0;
            // A box holds one pet and two pieces: averages of 30 and 5 make 40, so the item may be
            // worth 39 to 41.
            at.Need(Math.Abs(worth - pets - Pieces * pieces) <= 1, $"its item is worth {worth}, but its contents {pets + Pieces * pieces:0}");
        });
        c.Unbroken(t._PetPrivilegeConfig);
        // Perks are looked up by the number of their enum value, so a new BoxPerk needs a row too.
        c.Needs(t._PetPrivilegeConfig, Enum.GetValues<BoxPerk>().Select(perk => (int)perk));
        c.Each(t._PetPrivilegeConfig, (perk, at) => at.TextWithNumber(perk.desId));
        if (!t._PetPrivilegeConfig.IsEmpty)
            c.At(t._PetPrivilegeConfig, "all").Products(BoxRules.Privilege);
        c.Unbroken(t._boxStageRewardConfig);
        // Type 1 needs no target; type 2 counts up to one, so it has to be above 0.
        c.Each(t._boxStageRewardConfig, (star, at) => at.Need(star.type == 1 || star is { type: 2, targetValue: > 0 }, "asks for a victory or for kills"));
        if (!t._boxStageRewardConfig.IsEmpty)
            c.Each(t._boxStageConfig, (stage, at) => at.Need(t._boxStageRewardConfig.GetInfoList(stage.stageId).Count == StarsOfStage, $"has {StarsOfStage} stars"));
    }

    /// <summary>What one of them is worth on average.</summary>
    private static float Of(Inspection c, Place at, List<(int Percent, List<int> Ids)> kinds)
    {
        // The sum below divides by 100, so other totals would distort the average.
        at.Need(kinds.Sum(kind => kind.Percent) == 100, "each list of chances makes 100 %");
        at.Need(kinds.TrueForAll(kind => kind.Percent == 0 || kind.Ids.Count > 0), "nothing has one of its qualities");
        // 70 % at an average of 10 and 30 % at 50 make 7 + 15 = 22. Kinds without ids are left out
        // because Average throws on an empty list.
        return kinds.Where(kind => kind.Ids.Count > 0).Sum(kind => kind.Percent * kind.Ids.Average(id => WorthRules.Of(c, id, 1))) / 100;
    }
}
