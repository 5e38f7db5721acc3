using System.Collections.Concurrent;

namespace Tovik.Server;

/// <summary>Brings the store's word of a payment and the buyer's socket together.</summary>
internal sealed class Cashier(Realm realm)
{
    private readonly ConcurrentDictionary<long, SocketLine> lines = new();

    public void Bind(SocketLine line) => lines[line.AccountId] = line;

    public void Unbind(SocketLine line) => lines.TryRemove(KeyValuePair.Create(line.AccountId, line));

    /// <summary>Takes a <see cref="PayNotice"/>. While nobody listens, the order stays paid and undelivered.</summary>
    public Task<Verdict> Finish(string json) => realm.Guard("A payment", async () =>
    {
        var notice = Arguments.Understand(() => Wire.Read<PayNotice>(json));
        if (!notice.IsSignedWith(realm.Settings.paymentKey))
            throw new Refusal(Code.WrongPassword);
        if (!long.TryParse(notice.roleId, out var id) || !realm.Has(id))
            throw new Refusal(Code.UnknownId);
        // The payment is stored by itself: it stands, whatever becomes of the delivery.
        var reply = await realm.TakeTurn(id, null, turn =>
        {
            turn.Of<Orders>().MarkPaid(turn, notice);
            return Reply.None;
        }).ConfigureAwait(false);
        if (lines.TryGetValue(id, out var line))
            await Deliver(line, isNew: false).ConfigureAwait(false);
        return reply;
    });

    /// <summary>Grants what is paid and pushes it. A line whose session was replaced gets nothing.</summary>
    public async Task Deliver(SocketLine line, bool isNew)
    {
        var verdict = await realm.Guard("A delivery", () => realm.TakeTurn<Reply>(line.AccountId, line.Session, turn => turn.Of<Orders>().Push(turn, isNew))).ConfigureAwait(false);
        foreach (var order in (verdict.Reply as RepairReply)?.result ?? [])
            line.Send(Frame.OrderPaid, order);
    }

    /// <summary>The game was heard on its line, so it has what was pushed there.</summary>
    public Task Confirm(SocketLine line) => realm.Guard("A heartbeat", () => realm.TakeTurn(line.AccountId, line.Session, turn =>
    {
        turn.Of<Orders>().pushed = [];
        return Reply.None;
    }));
}
