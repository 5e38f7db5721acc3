using System.Text.Json.Serialization;

namespace Tovik.Game;

/// <summary>The stored run as text, written like the save that holds it.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, IgnoreReadOnlyProperties = true, Converters = [typeof(SaveFormat.TextConverter)])]
[JsonSerializable(typeof(GameInsideData.PlayerInsideData))]
internal sealed partial class RunFormat : JsonSerializerContext
{
    public static RunFormat Compact { get; } = new(SaveFormat.Rules());
}
