using System.Text.Json.Serialization;

namespace Tovik.Protocol;

/// <summary>The packs of the first days. Their keys are their products.</summary>
public sealed record WelcomePacksReply([property: JsonPropertyName("1401")] WelcomePackEntry first, [property: JsonPropertyName("1402")] WelcomePackEntry second) : Reply;
