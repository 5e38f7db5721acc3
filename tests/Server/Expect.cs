/*
 * Extends Visitor with the assertions and shortcuts the server tests share. Both public refusal
 * checks wrap their request in a delegate and hand it to the private overload, which compares the
 * account's sections before and after it. Everything supplies that comparison as text, and Buy
 * joins creating an order to finishing it, passing the order's id along.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

internal static class Expect
{
    /// <summary>The operation is refused with this code and without a body, and the account is as before.</summary>
    public static void Refused(this Visitor visitor, Code code, Op op, object? arguments = null) => visitor.Refused(code, () => visitor.Try(op, arguments));

    public static void Refused(this Visitor visitor, Code code, RunInfo run) => visitor.Refused(code, () => visitor.Report(run));

    /// <summary>
    /// Compares the verdict as a whole, so an accepted run must also carry the empty reply.
    /// </summary>
    public static void Accepted(this Visitor visitor, RunInfo run) => Assert.Equal(new Verdict(Reply.None), visitor.Report(run));

    public static void Reach(this Visitor visitor, int stage) => visitor.Edit(turn => turn.Of<Stages>().Reach(turn, stage));

    /// <summary>Buys a product with store credit.</summary>
    public static OrderPush Buy(this Visitor visitor, int payId) =>
        visitor.Ask<OrderPush>(Op.FinishOrder, new { visitor.Ask<OrderReply>(Op.CreatePayOrder, new { index = payId, type = PayWith.Tokens }).orderId });

    public static long Total(this Visitor visitor, Enums.TaskOverAllType what) => visitor.Of<Counts>().Total(what);

    /// <summary>All sections, to compare.</summary>
    public static string Everything(this Visitor visitor)
    {
        var text = "";
        visitor.Edit(turn => text = string.Join('\n', turn.All<ISection>().Select(Wire.Write)));
        return text;
    }

    private static void Refused(this Visitor visitor, Code code, Func<Verdict> ask)
    {
        // The snapshot must come before ask runs; otherwise a change made by the refused request
        // would be in both texts and go unnoticed.
        var before = visitor.Everything();
        var verdict = ask();
        Assert.Equal((code, Reply.None), (verdict.Refused, verdict.Reply));
        Assert.Equal(before, visitor.Everything());
    }
}
