using System.Buffers;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Tovik.Server;

/// <summary>The state of an account: the JSON of each section by the name of its class. Sections that nobody knows are kept.</summary>
internal sealed class Document(OrderedDictionary<string, byte[]> sections)
{
    public static readonly JsonSerializerOptions Options = new() { IncludeFields = true, IgnoreReadOnlyProperties = true };

    public static Document Empty { get; } = new([]);

    public static Document Parse(string json)
    {
        using var parsed = JsonDocument.Parse(json);
        return new(new(parsed.RootElement.EnumerateObject().Select(section => KeyValuePair.Create(section.Name, JsonMarshal.GetRawUtf8Value(section.Value).ToArray()))));
    }

    /// <summary>A copy of a section to work on; null when the document has none.</summary>
    public ISection? Read(Type type) => sections.TryGetValue(type.Name, out var json) ? (ISection?)JsonSerializer.Deserialize(json, type, Options) : null;

    /// <summary>The document with these sections in it: this very one when none of them has changed.</summary>
    public Document With(IEnumerable<ISection> worked)
    {
        OrderedDictionary<string, byte[]>? changed = null;
        foreach (var section in worked)
        {
            var json = JsonSerializer.SerializeToUtf8Bytes(section, section.GetType(), Options);
            if (!json.AsSpan().SequenceEqual(sections.GetValueOrDefault(section.GetType().Name)))
                (changed ??= new(sections))[section.GetType().Name] = json;
        }
        return changed is null ? this : new(changed);
    }

    public void WriteTo(IBufferWriter<byte> text)
    {
        using var writer = new Utf8JsonWriter(text);
        writer.WriteStartObject();
        foreach (var (name, json) in sections)
        {
            writer.WritePropertyName(name);
            writer.WriteRawValue(json, skipInputValidation: true);
        }
        writer.WriteEndObject();
    }
}
