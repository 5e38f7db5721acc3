using System.Text;
using System.Text.Json;

namespace Tovik.Server;

/// <summary>The state of an account: the JSON of each section by the name of its class. Sections that nobody knows are kept.</summary>
internal sealed class Document(OrderedDictionary<string, string> sections)
{
    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true, IgnoreReadOnlyProperties = true };

    public static Document Empty { get; } = new([]);

    public static Document Parse(string json)
    {
        using var parsed = JsonDocument.Parse(json);
        return new(new(parsed.RootElement.EnumerateObject().Select(section => KeyValuePair.Create(section.Name, section.Value.GetRawText()))));
    }

    /// <summary>A copy of a section to work on; null when the document has none.</summary>
    public ISection? Read(Type type) => sections.TryGetValue(type.Name, out var json) ? (ISection?)JsonSerializer.Deserialize(json, type, Options) : null;

    /// <summary>The document with these sections in it: this very one when none of them has changed.</summary>
    public Document With(IEnumerable<ISection> worked)
    {
        OrderedDictionary<string, string>? changed = null;
        foreach (var section in worked)
        {
            var json = JsonSerializer.Serialize(section, section.GetType(), Options);
            if (sections.GetValueOrDefault(section.GetType().Name) != json)
                (changed ??= new(sections))[section.GetType().Name] = json;
        }
        return changed is null ? this : new(changed);
    }

    public override string ToString()
    {
        var text = new StringBuilder("{", sections.Sum(section => section.Key.Length + section.Value.Length + 4) + 2);
        foreach (var (name, json) in sections)
            text.Append(text.Length > 1 ? ",\"" : "\"").Append(JsonEncodedText.Encode(name).Value).Append("\":").Append(json);
        return text.Append('}').ToString();
    }
}
