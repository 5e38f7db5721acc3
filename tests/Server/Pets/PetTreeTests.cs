/*
 * Tests the pet tree, which grows fruit with the server's clock and gives one pet shard for each
 * fruit picked. Watering raises its level and with it the pace of growth, within a daily allowance
 * for each type of watering. Pick and Water send the two requests, and Tree reads the present
 * state without changing it.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class PetTreeTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public PetTreeTests() => visitor = server.Visit();

    private PetTreeReply Tree => visitor.Ask<PetTreeReply>(Op.GetPetTreeExpData);

    public void Dispose() => server.Dispose();

    [Fact]
    public void It_begins_full_and_grows_a_fruit_for_each_step_that_has_passed()
    {
        Assert.Equal("""{"currentLevel":1,"currentExp":0,"canPickupNum":120,"dailyContent":{"0":3,"1":3,"2":4}}""", Wire.Write(Tree));
        // Zero, a negative number other than -1 and one more than hangs on the tree are refused;
        // -1 stands for all there is.
        foreach (var num in (int[])[0, -2, 121])
            visitor.Refused(Code.ConditionNotMet, Op.GetPetTreeExpReward, new { num });
        Assert.Equal([new Item(PetShards.Id, 20)], Pick(20));
        Assert.Equal([new Item(PetShards.Id, 100)], Pick(-1));
        visitor.Refused(Code.ConditionNotMet, Op.GetPetTreeExpReward, new { num = -1 });
        // Three full steps of 360 seconds and one second less than a fourth. Reading the tree in
        // between does not lose the begun step, as the next second completes it.
        server.Clock.Move(TimeSpan.FromSeconds(3 * 360 + 359));
        Assert.Equal(3, Tree.canPickupNum);
        server.Clock.Move(TimeSpan.FromSeconds(1));
        Assert.Equal(4, Tree.canPickupNum);
        server.Clock.Move(TimeSpan.FromDays(9));
        Assert.Equal(120, Tree.canPickupNum);
    }

    [Fact]
    public void Three_free_waterings_bring_the_second_level_and_what_grew_before_keeps_its_pace()
    {
        // Growth stops at 120, so a full tree must be emptied before new fruit can be counted.
        Pick(-1);
        Water(0);
        Water(0);
        server.Clock.Move(TimeSpan.FromSeconds(5 * 360));
        var grown = Water(0);
        // The five steps before the third watering are counted at the old pace of one fruit each.
        // The same time afterwards brings ten, which makes 15.
        Assert.Equal((2, 0, 5, 0), (grown.currentLevel, grown.currentExp, grown.canPickupNum, grown.dailyContent[0]));
        Assert.Empty(grown.paid!);
        visitor.Refused(Code.UsedUpToday, Op.PetTreeWater, new { type = 0 });
        server.Clock.Move(TimeSpan.FromSeconds(5 * 360));
        Assert.Equal(15, Tree.canPickupNum);
        Assert.Equal(3, visitor.Total(Enums.TaskOverAllType.WaterTree));
        server.Clock.Move(TimeSpan.FromDays(1));
        Assert.Equal(3, Tree.dailyContent[0]);
    }

    [Fact]
    public void Spirit_Water_is_charged_and_at_the_top_nobody_pays_for_nothing()
    {
        visitor.Refused(Code.NotEnough, Op.PetTreeWater, new { type = 2 });
        visitor.Grant(PetTree.Water, 2);
        Assert.Equal([new Item(PetTree.Water, 1)], Water(2).paid);
        // Ten below the 30 * 19 = 570 that level 19 needs, so that a single watering reaches level
        // 20.
        visitor.Edit(turn => (turn.Of<PetTree>().level, turn.Of<PetTree>().growth) = (19, 30 * 19 - 10));
        var top = Water(2);
        Assert.Equal((20, 0, 3, 0, 0), (top.currentLevel, top.currentExp, top.dailyContent[0], top.dailyContent[1], top.dailyContent[2]));
        visitor.Refused(Code.UsedUpToday, Op.PetTreeWater, new { type = 2 });
        visitor.Refused(Code.UsedUpToday, Op.PetTreeWater, new { type = 3 });
        // A free watering is still accepted at the top but changes nothing; Tree is read after it,
        // since the left side of the tuple runs first.
        Assert.Equal((20, 0), (Water(0).currentLevel, Tree.currentExp));
    }

    private List<Item> Pick(int num) => visitor.Ask<ItemsReply>(Op.GetPetTreeExpReward, new { num }).items;

    private PetTreeReply Water(int type) => visitor.Ask<PetTreeReply>(Op.PetTreeWater, new { type });
}
