using System.Text.Json.Nodes;

namespace Tovik.Protocol;

/// <summary>One list of a seven-day event. Its kind decides which keys are there.</summary>
/// <param name="items">The claimed units, or for gifts an object with how often each product was bought.</param>
/// <param name="maxDay">Days played, of the first kind.</param>
/// <param name="chargeCount">Whole dollars paid, of the second.</param>
public sealed record SevenTargetsReply(JsonNode items, int? maxDay = null, int? chargeCount = null) : Reply;
