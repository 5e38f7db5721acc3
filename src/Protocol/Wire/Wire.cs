using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Tovik.Protocol;

/// <summary>
/// The one reader and writer of JSON for both sides. It takes numbers and numeric texts, true and "TRUE" alike,
/// and reads all or nothing: a key may be missing only where its member is nullable or has a default in its record.
/// </summary>
public static class Wire
{
    private static readonly JsonSerializerOptions Plain = Options(flagsAsText: false);
    private static readonly JsonSerializerOptions Replies = Options(flagsAsText: true);
    private static readonly JsonSerializerOptions ByHand = new(Plain) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow, AllowDuplicateProperties = false };

    /// <exception cref="FormatException">The text is no JSON, lacks a key, or holds something else than the type asks for.</exception>
    public static T Read<T>(string json) => (T)Reading(() => JsonSerializer.Deserialize<T>(json, Replies));

    /// <summary>The same of a file that somebody writes by hand: a key that is unknown or stands there twice is a slip.</summary>
    public static T ReadHandwritten<T>(string json) => (T)Reading(() => JsonSerializer.Deserialize<T>(json, ByHand));

    /// <inheritdoc cref="Read{T}(string)"/>
    public static object Read(JsonElement json, Type type) => Reading(() => json.Deserialize(type, Replies));

    /// <summary>Compact, with the keys in the order of the members. The flags of a <see cref="Reply"/> are "TRUE" and "FALSE".</summary>
    public static string Write(object value) => JsonSerializer.Serialize(value, value.GetType(), value is Reply ? Replies : Plain);

    private static object Reading(Func<object?> read)
    {
        try
        {
            return read() ?? throw new FormatException("A value was expected, not null.");
        }
        catch (JsonException e)
        {
            throw new FormatException(e.Path is null || e.Message.Contains(e.Path) ? e.Message : $"{e.Path}: {e.Message}", e);
        }
    }

    private static JsonSerializerOptions Options(bool flagsAsText) => new()
    {
        // The "+" of Base64 and Chinese letters stay as they are: the game searches some answers as text.
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        RespectNullableAnnotations = true,
        Converters = { new FlagConverter(flagsAsText), new TextConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { RequireKeys } },
    };

    private static void RequireKeys(JsonTypeInfo type)
    {
        foreach (var member in type.Properties)
            member.IsRequired = member.Set is not null && !member.IsSetNullable && member.AssociatedParameter?.HasDefaultValue != true;
    }

    private sealed class FlagConverter(bool asText) : JsonConverter<bool>
    {
        public override bool Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
        {
            JsonTokenType.String => reader.GetString()!.ToUpperInvariant() == "TRUE",
            JsonTokenType.Number => reader.GetInt32() != 0,
            _ => reader.GetBoolean(),
        };

        public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options)
        {
            if (asText)
                writer.WriteStringValue(value ? "TRUE" : "FALSE");
            else
                writer.WriteBooleanValue(value);
        }
    }

    private sealed class TextConverter : JsonConverter<string>
    {
        public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.TokenType is JsonTokenType.Number or JsonTokenType.True or JsonTokenType.False ? JsonElement.ParseValue(ref reader).GetRawText() : reader.GetString()!;

        public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteStringValue(value);
    }
}
