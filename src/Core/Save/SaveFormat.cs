using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tovik.Core;

/// <summary>How records become text: every public field in the order of the code, nothing escaped that need not be.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, IgnoreReadOnlyProperties = true, Converters = [typeof(TextConverter)])]
[JsonSerializable(typeof(AppData))]
public sealed partial class SaveFormat : JsonSerializerContext
{
    public static SaveFormat Compact { get; } = new(Rules());

    /// <summary>For the records that features store in the same way.</summary>
    public static JsonSerializerOptions Rules() => new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        RespectNullableAnnotations = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new TextConverter() },
    };

    /// <summary>A text that is missing is an empty one.</summary>
    public sealed class TextConverter : JsonConverter<string>
    {
        public override bool HandleNull => true;

        public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.GetString() ?? "";

        public override void Write(Utf8JsonWriter writer, string? value, JsonSerializerOptions options) => writer.WriteStringValue(value ?? "");
    }
}
