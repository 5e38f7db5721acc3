using System.Text.Json.Nodes;

namespace Tovik.Game;

/// <summary>A call whose answer has a body of that type.</summary>
public sealed class Call<TReply> : Call where TReply : Reply
{
    internal Call(Op op, params ReadOnlySpan<(string Key, JsonNode? Value)> arguments) : base(op, arguments) { }

    private string tag = "";

    /// <summary>For a look after a failure, of which the player has just been told.</summary>
    public Call<TReply> Quietly()
    {
        IsQuiet = true;
        return this;
    }

    /// <summary>Tells the analytics where the items of the answer came from; else that is the operation's name.</summary>
    public Call<TReply> Tagged(string scene_id)
    {
        tag = scene_id;
        return this;
    }

    /// <inheritdoc cref="Call.Ask"/>
    public override Request Ask(Action? apply = null) => Ask(_ => apply?.Invoke());

    /// <summary>The same with the answer. What it gives and charges is booked when <paramref name="apply"/> is called.</summary>
    public Request Ask(Action<TReply> apply) => Change(apply, locks: true);

    /// <summary>The same for a note on the side: the button whose click led to it stays free.</summary>
    public Request Tell(Action<TReply> apply) => Change(apply, locks: false);

    /// <summary>Fetches a list. One that a change has overtaken is fetched again, and an answer without a body fills nothing.</summary>
    public Request Load(Action<TReply> fill) => Requests.Instance.Load(this, body => fill(Wire.Read<TReply>(body)));

    private Request Change(Action<TReply> apply, bool locks) => Requests.Instance.Change(this, body =>
    {
        var reply = Wire.Read<TReply>(body ?? "");
        if (reply is ISettled settled)
            Claims.Book(settled, tag != "" ? tag : $"{Op}");
        apply(reply);
    }, locks);
}
