using System.Text.Json.Nodes;

namespace Tovik.Game;

/// <summary>An operation with its arguments, ready to be sent. The builders of <see cref="ServerSystem"/> make them.</summary>
public class Call
{
    /// <summary>An operation without arguments sends the empty text, not an empty object.</summary>
    internal Call(Op op, params ReadOnlySpan<(string Key, JsonNode? Value)> arguments) => (Op, Text) = (op, arguments.IsEmpty ? "" : Wire.Write(Object(arguments)));

    internal Call(Op op, string text) => (Op, Text) = (op, text);

    public Op Op { get; }

    /// <summary>The arguments before they are encrypted.</summary>
    public string Text { get; }

    /// <summary>The player is not told when it fails: he has not asked for it.</summary>
    public bool IsQuiet { get; protected set; }

    /// <summary>Sends what charges, claims or grants. Only an accepted answer is applied to the data, and only once.</summary>
    public virtual Request Ask(Action? apply = null) => Requests.Instance.Change(this, _ => apply?.Invoke());

    /// <summary>The same for a note on the side: the button whose click led to it stays free.</summary>
    public Request Tell(Action? apply = null) => Requests.Instance.Change(this, _ => apply?.Invoke(), locks: false);

    /// <summary>
    /// The bare transport, for what changes nothing in the game. The callbacks get the decrypted body if there is one, and then
    /// the answer as it came with its flag of <see cref="Outcome"/>; neither comes when the host goes off before.
    /// </summary>
    public void Send(Component host, Action<string>? cb = null, Action<string, int>? resultCb = null) =>
        host.Run(ServerSystem.Instance.PostRequest(this, cb, outcome => resultCb.Raise(outcome.Text, outcome.Flag)));

    internal static JsonObject Object(params ReadOnlySpan<(string Key, JsonNode? Value)> pairs)
    {
        var json = new JsonObject();
        foreach (var (key, value) in pairs)
            json[key] = value;
        return json;
    }
}
