using System.Text.Json.Nodes;

namespace Tovik.Game;

/// <summary>A call whose answer has a body of that type.</summary>
public sealed class Call<TReply> : Call where TReply : Reply
{
    internal Call(Op op, params ReadOnlySpan<(string Key, JsonNode? Value)> arguments) : base(op, arguments) { }

    /// <summary>For a look after a failure, of which the player has just been told.</summary>
    public Call<TReply> Quietly()
    {
        IsQuiet = true;
        return this;
    }

    /// <inheritdoc cref="Call.Ask"/>
    public Request Ask(Action<TReply> apply) => Requests.Instance.Change(this, body => apply(Wire.Read<TReply>(body ?? "")));

    /// <summary>Fetches a list. One that a change has overtaken is fetched again, and an answer without a body fills nothing.</summary>
    public Request Load(Action<TReply> fill) => Requests.Instance.Load(this, body => fill(Wire.Read<TReply>(body)));
}
