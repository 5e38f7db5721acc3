/*
 * Plays a visitor's rune requests against an in-memory server: wearing, merging chosen runes and
 * merging all at once. xUnit builds the class anew for each case, so no server or visitor is
 * shared, and Dispose closes the server afterwards. Tests stock the visitor with Own, place runes
 * with Wear and read the outcome through Listed, which asks the server again at each use. The
 * order given to Own matters: the server numbers the runes from 1 in that order, and later
 * requests name them by number.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class RuneTests : IDisposable
{
    private const int Boomerang = 710101, Rocket = 710201, Blades = 720501, TopBoomerang = 710108;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public RuneTests() => visitor = server.Visit();

    private RunesReply Listed => visitor.Ask<RunesReply>(Op.GetRuneData);

    public void Dispose() => server.Dispose();

    [Fact]
    public void The_list_names_each_rune_once_and_all_six_slots()
    {
        Own(Blades, Boomerang, Boomerang);
        Wear(5, 1);
        Assert.Equal(
            """{"runeList":[{"id":1,"runeId":720501},{"id":2,"runeId":710101},{"id":3,"runeId":710101}],"ware":{"1":0,"2":0,"3":0,"4":0,"5":1,"6":0}}""",
            Wire.Write(Listed));
    }

    [Fact]
    public void A_rune_moves_pushes_another_out_and_comes_off()
    {
        Own(Boomerang, Boomerang + 1, Rocket);
        Wear(1, 1);
        Wear(3, 1);
        Wear(1, 3);
        Assert.Equal([3, 0, 1, 0, 0, 0], Listed.ware.Values);
        // Rune 2 is for the same weapon as rune 1, yet may take slot 3 because rune 1 leaves it;
        // rune number 0 then empties slot 1.
        Wear(3, 2);
        Wear(1, 0);
        Assert.Equal([0, 0, 2, 0, 0, 0], Listed.ware.Values);
    }

    [Theory]
    [InlineData(0, 3, Code.UnknownId)]
    [InlineData(7, 0, Code.UnknownId)]
    [InlineData(1, 9, Code.UnknownId)]
    [InlineData(1, 3, Code.ConditionNotMet)]
    [InlineData(4, 1, Code.ConditionNotMet)]
    [InlineData(2, 2, Code.ConditionNotMet)]
    public void A_slot_takes_only_an_owned_rune_of_its_type_and_one_for_each_weapon(int id, int runeId, Code code)
    {
        // The cases in order: no slot 0, no slot 7, no rune 9, Blades in a Boomerang's slot, a
        // Boomerang in slot 4, and a second Boomerang beside the one in slot 1.
        Own(Boomerang, Boomerang + 1, Blades);
        Wear(1, 1);
        visitor.Refused(code, Op.RuneWearUp, new { id, runeId });
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(1, 0)]
    public void The_master_keeps_its_id_and_slot_and_a_worn_material_leaves_its_slot_empty(int worn, int inSlot)
    {
        Own(Boomerang, Boomerang, Boomerang);
        Wear(2, worn);
        var reply = visitor.Ask<RuneComposeReply>(Op.RuneCompose_Normal, new { master = 2, materials = (int[])[3, 1] });
        Assert.Equal("""{"runeList":[{"id":2,"ruleId":710102}]}""", Wire.Write(reply));
        Own(Rocket);
        // The Rocket gets number 4 although 1 and 3 were used up, so numbers are not given out
        // again.
        Assert.Equal([new(2, Boomerang + 1), new(4, Rocket)], Listed.runeList);
        Assert.Equal(inSlot, Listed.ware[2]);
    }

    [Theory]
    [InlineData(Code.ConditionNotMet, 1, 2)]
    [InlineData(Code.ConditionNotMet, 1, 2, 3, 4)]
    [InlineData(Code.ConditionNotMet, 1, 1, 2)]
    [InlineData(Code.ConditionNotMet, 1, 2, 2)]
    [InlineData(Code.ConditionNotMet, 1, 2, 5)]
    [InlineData(Code.ConditionNotMet, 6, 7, 8)]
    [InlineData(Code.UnknownId, 1, 2, 99)]
    [InlineData(Code.UnknownId, 99, 1, 2)]
    public void A_merge_takes_exactly_its_number_of_other_equal_runes_below_the_top(Code code, int master, params int[] materials)
    {
        // Numbers 1 to 4 are Boomerangs, 5 is the Rocket and 6 to 8 are at the top, so a merge
        // needs a master and two different others.
        Own(Boomerang, Boomerang, Boomerang, Boomerang, Rocket, TopBoomerang, TopBoomerang, TopBoomerang);
        visitor.Refused(code, Op.RuneCompose_Normal, new { master, materials });
    }

    [Fact]
    public void Quick_merge_goes_on_until_nothing_is_left_to_merge_and_keeps_the_worn_one()
    {
        Own([.. Enumerable.Repeat(Boomerang, 10), Rocket, Rocket, TopBoomerang, TopBoomerang, TopBoomerang]);
        Wear(3, 10);
        var reply = visitor.Ask<RuneFastComposeReply>(Op.RuneCompose_Fast);
        // Nine of the ten Boomerangs make three of the next level, and those make one two levels
        // up. The reply names just that last rune, under the worn number 10; 1 to 8 are gone and 9
        // is left over.
        Assert.Equal([new(10, Boomerang + 2)], reply.runeList);
        Assert.Equal(Enumerable.Range(1, 8), reply.removeList.Select(gone => gone.id).Order());
        Assert.Equal((7, 10), (Listed.runeList.Count, Listed.ware[3]));
        visitor.Refused(Code.ConditionNotMet, Op.RuneCompose_Fast);
    }

    private void Own(params int[] runes) => Array.ForEach(runes, rune => visitor.Grant(rune, 1));

    /// <summary>
    /// A refusal fails the test here, so a wrong setup can't pass for a result.
    /// </summary>
    private void Wear(int id, int runeId) => Assert.Null(visitor.Try(Op.RuneWearUp, new { id, runeId }).Refused);
}
