/*
 * Checks how item 20, the stone, is spent and when an equal request counts as a new one. The
 * constructor brings the visitor to exactly two stones, whatever the account starts with, and the
 * expected codes and balances rest on that.
 */
using Tovik.Server;

namespace Tovik.Tests.Server.Results;

public sealed class RevivesTests : IDisposable
{
    private const int Stone = 20;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor me;

    public RevivesTests()
    {
        me = server.Visit();
        me.Grant(Stone, 2 - me.Held(Stone));
    }

    public void Dispose() => server.Dispose();

    /// <summary>
    /// With two held, 3 is understood but too much, while 4 is not understood at all.
    /// </summary>
    [Theory]
    [InlineData(2, 1, Code.UnknownId)]
    [InlineData(Stone, 0, Code.NotUnderstood)]
    [InlineData(Stone, -1, Code.NotUnderstood)]
    [InlineData(Stone, 4, Code.NotUnderstood)]
    [InlineData(Stone, 3, Code.NotEnough)]
    public void Only_stones_that_are_held_can_be_spent(int id, int num, Code code) => me.Refused(code, Op.SpendPropItem, new { id, num });

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_price_is_a_repeat_only_until_a_start_or_a_result(int stageId)
    {
        Pay();
        // The equal request in the same run is a repeat, so one stone goes and not two.
        Pay();
        me.Ask(Op.Result, new[] { new { @event = 14, info = new { type = 1 } } });
        Assert.Equal(1, me.Held(Stone));
        me.Accepted(new() { stageId = stageId });
        Pay();
        Assert.Equal(0, me.Held(Stone));

        void Pay() => me.Ask(Op.SpendPropItem, new { id = Stone, num = 1 });
    }
}
