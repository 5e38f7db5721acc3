using System.Text.Json.Serialization;

namespace Tovik.Protocol;

/// <summary>The two pages of the bank.</summary>
public sealed record BankReply([property: JsonPropertyName("1")] BankPageEntry first, [property: JsonPropertyName("2")] BankPageEntry second) : Reply;
