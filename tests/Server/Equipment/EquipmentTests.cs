/*
 * Tests a visitor's equipment: buying levels, merging three pieces into a better one, wearing, and
 * goals for what was owned. Pieces are numbered from 1 in the order in which they are granted, and
 * the tests name them by these numbers, so the order of the Grant calls matters. In the ids used
 * here, one more in the last digit is the next quality. A change is checked in its reply and then
 * in what Pieces and Held report.
 */
using Tovik.Server;
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Tests.Server;

public sealed class EquipmentTests : IDisposable
{
    private const int Diamond = 1, Gold = 2, Blueprint = 101, Sword = 1010101, Shoes = 1060101;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor me;

    public EquipmentTests() => me = server.Visit();

    private List<EquipmentEntry> Pieces => me.Ask<EquipmentReply>(Op.GetEquipmentData).equipmentList;

    public void Dispose() => server.Dispose();

    [Fact]
    public void Levels_are_bought_as_far_as_the_blueprints_go_and_a_reset_returns_all()
    {
        me.Grant(Sword, 1);
        me.Grant(Blueprint, 4);
        me.Grant(Gold, 10_000);
        var gold = me.Held(Gold);
        // The level in the table is the one that is left, so Cost(2, 5) adds up levels 2, 3 and 4,
        // the three steps to level 5.
        int Cost(int from, int to) => Enumerable.Range(from, to - from).Sum(level => server.Tables._equipmentGradeConfig[level].goldNum);

        var one = Level(LevelChange.One);
        Assert.Equal(1, one.addLv);
        Assert.Equal([new(Blueprint, 1), new(Gold, Cost(1, 2))], one.items);
        var all = Level(LevelChange.All);
        Assert.Equal(3, all.addLv);
        Assert.Equal([new(Blueprint, 3), new(Gold, Cost(2, 5))], all.items);
        me.Refused(Code.NotEnough, Op.Equipment_LevelUpOrDecompose, new { type = LevelChange.All, id = 1 });
        // Equipment_LvUp counts requests and not levels, two for the four levels gained, while
        // Equipment_LvMax holds the highest level reached.
        Assert.Equal((2, 5), (me.Total(Equipment_LvUp), me.Total(Equipment_LvMax)));

        me.Grant(Blueprint, 46);
        // Level 10 is the limit for this piece: 5 and 5 more, although 41 blueprints are left. The
        // reset then returns all 4 + 46 = 50 blueprints and the gold.
        Assert.Equal(5, Level(LevelChange.All).addLv);
        me.Refused(Code.ConditionNotMet, Op.Equipment_LevelUpOrDecompose, new { type = LevelChange.One, id = 1 });
        Level(LevelChange.Reset);
        Assert.Equal((1, 50, gold), (Pieces[0].lv, me.Held(Blueprint), me.Held(Gold)));
        me.Refused(Code.ConditionNotMet, Op.Equipment_LevelUpOrDecompose, new { type = LevelChange.Reset, id = 1 });
    }

    [Fact]
    public void What_breaks_a_rule_is_refused_and_changes_nothing()
    {
        me.Grant(Sword, 2);
        me.Grant(Shoes, 1);
        // There are three pieces, but no three alike.
        me.Refused(Code.ConditionNotMet, Op.Equipment_FastCompose);
        me.Grant(Sword, 1);
        // Pieces 1, 2 and 4 are swords and 3 is a pair of shoes, so only 2 and 4 would do. The
        // lists contain the master itself, the same piece twice, too few, a wrong kind, too many,
        // and none.
        foreach (var materials in (int[][])[[1, 2], [2, 2], [2], [2, 3], [2, 4, 3], []])
            me.Refused(Code.ConditionNotMet, Op.Equipment_Compose, new { master = 1, materials });
        me.Refused(Code.UnknownId, Op.Equipment_Compose, new { master = 1, materials = (int[])[2, 9] });
        me.Refused(Code.ConditionNotMet, Op.Equipment_Wear, Worn(3));
        me.Refused(Code.UnknownId, Op.Equipment_Wear, Worn(9));
        me.Refused(Code.NotUnderstood, Op.Equipment_Wear, new { wearList = (int[])[1] });
        me.Refused(Code.UnknownId, Op.Equipment_LevelUpOrDecompose, new { type = LevelChange.One, id = 9 });
        me.Refused(Code.NotUnderstood, Op.Equipment_LevelUpOrDecompose, new { type = 4, id = 1 });
    }

    [Fact]
    public void A_master_keeps_id_and_level_and_takes_over_from_a_worn_material_whose_levels_are_paid_back()
    {
        me.Grant(Sword, 3);
        me.Grant(Blueprint, 1);
        var paid = Level(LevelChange.One).items;
        // The list starts at 0, so this is piece 2, the later master. Piece 1, which was levelled
        // and is worn, becomes a material.
        me.Edit(turn => turn.Of<Equipment>().pieces[1].level = 7);
        me.Ask(Op.Equipment_Wear, Worn(1));

        var merged = me.Ask<ComposeReply>(Op.Equipment_Compose, new { master = 2, materials = (int[])[3, 1] });

        Assert.Equal([new(2, Sword + 1, 7, true)], merged.levelUpList);
        Assert.Equal([3, 1], merged.consumeList.Select(gone => gone.id));
        Assert.Equal(paid, merged.addItems);
        // The new sword gets number 4: the numbers 1 and 3 of the consumed pieces are not given
        // out again.
        me.Grant(Sword, 1);
        Assert.Equal([new(2, Sword + 1, 7, true), new(4, Sword, 1, false)], Pieces);
    }

    [Fact]
    public void Quick_merge_goes_on_until_no_three_are_left_and_spares_purple()
    {
        me.Grant(Sword, 10);
        me.Grant(Shoes, 3);
        me.Grant(1020104, 3);
        me.Ask(Op.Equipment_Wear, Worn(5));
        me.Edit(turn => turn.Of<Equipment>().pieces[12].level = 3);

        var merged = me.Ask<ComposeReply>(Op.Equipment_FastCompose);

        // Ten swords make three better ones with one left over, and those three make one Sword +
        // 2. The worn piece 5 and piece 13 with the highest level are the ones that survive.
        Assert.Equal([new(5, Sword + 2, 1, true), new(13, Shoes + 1, 3, false)], merged.levelUpList);
        Assert.Equal([Sword, Sword + 2, 1020104, 1020104, 1020104, Shoes + 1], Pieces.Select(piece => piece.equipmentId).Order());
        // Consumed and remaining numbers together give 1 to 16 once each, so no piece is lost or
        // listed twice.
        Assert.Equal(Enumerable.Range(1, 16), merged.consumeList.Select(gone => gone.id).Concat(Pieces.Select(piece => piece.id)).Order());
        // Five merges in one request count as one, and only the final pieces count as new, not the
        // swords in between.
        Assert.Equal((1, 1, 1), (me.Total(Equipment_Compose), me.Total(NewEquipment_Qua2), me.Total(NewEquipment_Qua3)));
    }

    [Fact]
    public void A_goal_counts_what_was_ever_owned_and_pays_once()
    {
        GoalEntry Goal(int index) => me.Ask<EquipmentReply>(Op.GetEquipmentData).collection[index - 1];
        // Goal 1: a weapon and clothes, green or better. Goal 3: three certain blue weapons.
        me.Grant(1010103, 3);
        me.Grant(1010304, 1);
        me.Grant(1040101, 3);
        Assert.Equal([101], Goal(1).usedList);
        me.Refused(Code.ConditionNotMet, Op.GetCollectionReward, new { index = 1 });

        // This turns three 1040101 into the green clothes that goal 1 lacks. It also uses up the
        // three 1010103, yet goal 3 goes on listing them.
        me.Ask(Op.Equipment_FastCompose);
        Assert.Equal([1010103], Goal(3).usedList);
        Assert.Equal((GoalEntry.Ready, GoalEntry.Open), (Goal(1).statue, Goal(3).statue));
        var diamonds = me.Held(Diamond);
        Assert.Equal([new(Diamond, 20)], me.Ask<ItemsReply>(Op.GetCollectionReward, new { index = 1 }).items);
        Assert.Equal((GoalEntry.Claimed, diamonds + 20), (Goal(1).statue, me.Held(Diamond)));
        me.Refused(Code.AlreadyTaken, Op.GetCollectionReward, new { index = 1 });
    }

    /// <summary>
    /// Six slots with the weapon first, where 0 leaves a slot empty.
    /// </summary>
    private static object Worn(int weapon) => new { wearList = (int[])[weapon, 0, 0, 0, 0, 0] };

    /// <summary>
    /// The id is fixed, so a test has to grant the piece that it wants to level first.
    /// </summary>
    private PieceLevelReply Level(int type) => me.Ask<PieceLevelReply>(Op.Equipment_LevelUpOrDecompose, new { type, id = 1 });
}
