using System.Text.Json.Serialization;

namespace Tovik.Game;

/// <summary>A video for one scenario.</summary>
public sealed class TopOnAdParams : BaseAdParams
{
    [JsonPropertyOrder(1)] public string? scenarioId;
}
