using System.Text.Json.Serialization;

namespace Tovik.Protocol;

/// <summary>An answer as it travels, over HTTP and over the socket: the body is the encrypted reply, or empty.</summary>
/// <param name="opCode">The operation's own number, or a <see cref="Code"/>.</param>
public sealed record Answer(int opCode, string body, string? message = null)
{
    /// <summary>What the message of a refused rename holds when somebody else has the name.</summary>
    public const string NameTaken = "重复";

    /// <summary>What it holds when the last rename is less than a day ago.</summary>
    public const string RenameTooEarly = "超过";

    /// <summary>The one test for "accepted": a success may have no body either.</summary>
    [JsonIgnore]
    public bool IsRefusal => Enum.IsDefined((Code)opCode);
}
