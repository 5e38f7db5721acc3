/*
 * Follows items from a grant, a charge or a roll to the manager that holds them. Grant and Charge
 * book whole lists, Obtain books one item, and the rolls read the probability table. Drops
 * replaces that table, so a test that rolls sees its own rows and no others.
 */
using Tovik.Tests.Game.Profile;

namespace Tovik.Tests.Game.Items;

public sealed class PlaceTests : ProfileTest
{
    [Fact]
    public void What_an_answer_gives_and_takes_is_booked_with_its_manager()
    {
        Item[] items = [new(3, 5), new(6, 5), new(7, 5), new(11, 5), new(13, 5), new(17, 5), new(99, 5), new(106, 5), new(301, 5), new(30102, 5)];
        // Reads the ten places anew at each call, in the order of items: item 6 is read back as
        // curPow, item 106 as the drawings for shoes.
        int[] Held() =>
        [
            Wallet.GetTokensById(3), PowMgr.Instance.curPow, Role.curRoleExp, ShopDataMgr.Instance.activitySecore, PetDataMgr.Instance.petPieceNum,
            RaffleDataMgr.Instance.newRafRecord.ticketNum, Wallet.GetTokensById(99), EquipmentDataMgr.Instance.GetDrawingNumber(Enums.EquipmentType.Shoes),
            Role.GetPieceNum(301), Role.GetPieceNum(30102),
        ];

        // The three extra entries have no id or no positive number. They must be missing from the
        // shown list and leave token 3 at 5.
        var shown = ProbabilityDropMgr.Instance.Grant([.. items, new(0, 5), new(3, 0), new(3, -1)], "TestPanel");
        Assert.Equal(items.Length, shown.Count);
        Assert.All(Held(), held => Assert.Equal(5, held));
        // Charge takes positive numbers and subtracts them: 5 - 2 = 3 in every place.
        ProbabilityDropMgr.Instance.Charge(items.Select(item => item with { num = 2 }), "TestPanel");
        Assert.All(Held(), held => Assert.Equal(3, held));
    }

    [Fact]
    public void Gear_counts_for_the_tasks_piece_by_piece()
    {
        Obtain(1010104, 2);
        Obtain(1010106, 1);
        // Losing a piece must not lower a record: 2 + 1 stays 3 in record 6, and record 7 keeps
        // the 1 from item 1010106.
        Obtain(1010106, -1);
        var tasks = TaskDataMgr.Instance;
        Assert.Equal((3, 1), (tasks.GetAchievementRecord(6).curValue, tasks.GetAchievementRecord(7).curValue));
    }

    [Fact]
    public void Points_do_nothing_and_an_unknown_item_is_named()
    {
        Obtain(8, 20);
        Obtain(777_777, 1);
        Assert.Equal((0, 0), (Wallet.GetTokensById(8), Wallet.GetTokensById(777_777)));
        Expect("no item 777777");
    }

    [Fact]
    public void Rolls_follow_their_weights()
    {
        // An entry reads item, weight, number. The weights 70, 30 and 0 lead to about 70,000,
        // 30,000 and no hits.
        Drops((1, "1,70,1/2,30,1/3,0,1"));
        var counts = Enumerable.Range(0, 100_000).CountBy(_ => ProbabilityDropMgr.Instance.GetPropItem(1)!.itemId).ToDictionary();
        // The margin of 1,000 is nearly seven standard deviations (about 145 each), so chance
        // alone practically never fails this.
        Assert.InRange(counts[1], 69_000, 71_000);
        Assert.InRange(counts[2], 29_000, 31_000);
        Assert.DoesNotContain(3, counts.Keys);
    }

    [Fact]
    public void A_box_in_a_box_ends_as_an_item_and_one_that_holds_itself_as_a_complaint()
    {
        // Row 1 leads to box 2001, that one to box 2002, and that one to item 12. The 3 boxes do
        // not multiply: the result is 4, not 12.
        Drops((1, "2001,1,1"), (2001, "2002,1,3"), (2002, "12,1,4"));
        Assert.Equal([(12, 4)], ProbabilityDropMgr.Instance.GetPropItemByProbabilityId(1).Select(item => (item.itemId, item.number)));

        // The two boxes hold each other, so the roll has to give up with an empty result and an
        // error.
        Drops((2001, "2002,1,1"), (2002, "2001,1,1"));
        Assert.Empty(ProbabilityDropMgr.Instance.GetPropItemByProbabilityId(2001));
        Expect("never ends");
    }

    /// <summary>
    /// The list of items is put in quotes because its commas would otherwise split it into columns.
    /// </summary>
    private static void Drops(params (int Id, string Items)[] rows) =>
        Tables._probabilityConfig = Tests.Tables.Rows.Of<ProbabilityConfig>([.. rows.Select(row => $"{row.Id},,\"{row.Items}\"")]);
}
