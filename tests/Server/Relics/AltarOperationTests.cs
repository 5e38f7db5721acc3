/*
 * Tests the altar and the relics: raising the altar, unlocking and raising a relic with its
 * pieces, and wearing relics in numbered slots. Each request is checked by its reply and by what
 * the player holds afterwards, and refused ones must leave both levels and items alone. Where only
 * the refusal matters, Try is used so that its code is not fixed.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class AltarOperationTests : IDisposable
{
    private const int Sun = 81101, Roar = 81104, Buckler = 81221;
    private const int RoarPieces = 82104, Arcana = 18, GreaterArcana = 19;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor me;

    public AltarOperationTests() => me = server.Visit("me");

    /// <summary>
    /// The list as raw text, which serves as a snapshot to compare before and after a request.
    /// </summary>
    private string Owned => Wire.Write(me.Ask(Op.RelicsListData));

    public void Dispose() => server.Dispose();

    [Fact]
    public void The_altar_costs_all_of_its_present_row_and_ends_at_its_last()
    {
        me.Edit(turn => turn.Of<Relics>().altarLevel = 29);
        me.Grant(Arcana, 400);
        // The 400 of item 18 would do, but item 19 is missing; the next line shows that nothing
        // was taken in part.
        Assert.NotNull(me.Try(Op.AltarLevelUp).Refused);
        Assert.Equal((29, 400), (me.LogIn().altarLevel, me.Held(Arcana)));
        me.Grant(GreaterArcana, 100);
        Assert.Equal("""{"items":[{"id":18,"num":270},{"id":19,"num":13}]}""", Wire.Write(me.Ask(Op.AltarLevelUp)));
        Assert.NotNull(me.Try(Op.AltarLevelUp).Refused);
        Assert.Equal((30, 130, 87), (me.LogIn().altarLevel, me.Held(Arcana), me.Held(GreaterArcana)));
    }

    [Fact]
    public void A_relic_pays_the_row_of_the_level_that_it_wants()
    {
        var relic = new { relicsId = Roar };
        me.Grant(RoarPieces, 29);
        // 29 pieces would pay for the first step of 10, so it is the locked relic that is refused.
        // Unlocking takes 20 and leaves 9, one short of that step.
        Assert.NotNull(me.Try(Op.RelicsLevelUp, relic).Refused);
        Assert.Equal("""{"items":{"id":82104,"num":20}}""", Wire.Write(me.Ask(Op.RelicsUnlocked, relic)));
        Assert.NotNull(me.Try(Op.RelicsLevelUp, relic).Refused);
        me.Grant(RoarPieces, 991);
        Assert.Equal(Code.AlreadyTaken, me.Try(Op.RelicsUnlocked, relic).Refused);
        Assert.Equal([10, 20, 40, 60], Enumerable.Range(0, 4).Select(_ => me.Ask<PiecesReply>(Op.RelicsLevelUp, relic).items.num));
        Assert.NotNull(me.Try(Op.RelicsLevelUp, relic).Refused);
        // 9 + 991 = 1000 pieces, less 10 + 20 + 40 + 60, leave 870 at level 5.
        Assert.Equal(("""{"items":[{"relicsId":81104,"level":5,"ware":0}]}""", 870), (Owned, me.Held(RoarPieces)));
    }

    [Fact]
    public void Who_was_in_the_slot_comes_off_and_relic_0_empties_it()
    {
        me.Grant(Sun, 1);
        me.Grant(Roar, 1);
        // The rounds build on each other: Roar pushes Sun out of slot 101, then relic 0 takes Roar
        // off. Slots are listed in the order Sun, Roar.
        foreach (var (relicsId, slots) in ((int, int[])[])[(Sun, [101, 0]), (Roar, [0, 101]), (0, [0, 0])])
        {
            Assert.Equal("{}", Wire.Write(me.Ask(Op.RelicsWear, new { relicsId, wareId = 101 })));
            Assert.Equal(slots, me.Ask<RelicsReply>(Op.RelicsListData).items.Select(relic => relic.ware));
        }
    }

    [Theory]
    [InlineData(Buckler, 101)]
    [InlineData(Roar, 201)]
    [InlineData(Roar, 103)]
    [InlineData(Roar, 0)]
    [InlineData(Sun, 102)]
    [InlineData(81102, 101)]
    [InlineData(5, 101)]
    public void A_relic_that_is_locked_worn_or_of_the_other_kind_and_a_closed_slot_are_refused(int relicsId, int wareId)
    {
        me.Edit(turn => turn.Of<Relics>().altarLevel = 6);
        foreach (var relic in (int[])[Sun, Roar, Buckler])
            me.Grant(relic, 1);
        // Sun is worn before the attempt, so asking for it in 102 is the case of a worn relic.
        // Buckler in 101 and Roar in 201 are of the other kind, and 81102 was not granted.
        me.Ask(Op.RelicsWear, new { relicsId = Sun, wareId = 101 });
        var before = Owned;
        Assert.NotNull(me.Try(Op.RelicsWear, new { relicsId, wareId }).Refused);
        Assert.Equal(before, Owned);
    }
}
