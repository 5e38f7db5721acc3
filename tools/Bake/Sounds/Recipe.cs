/*
 * Lets a class read the attributes of an XML element as text, numbers, flags or sweeps. Reads pass
 * through Text, which notes the name asked for; Close then looks for attributes that were not
 * noted, so it comes after the last read. Faults carry the file and the element, so that the
 * message can point at the recipe.
 */
using System.Globalization;
using System.Xml.Linq;
using Tovik.Runtime.Content;

namespace Tovik.Bake.Sounds;

/// <summary>Reads the attributes of one element of a recipe and objects to those that nobody asked for.</summary>
public sealed class Recipe(XElement element, string file)
{
    private readonly HashSet<string> known = [];

    public string Kind => element.Name.LocalName;

    public string Text(string name, string other = "")
    {
        known.Add(name);
        return element.Attribute(name)?.Value ?? other;
    }

    public string Need(string name)
    {
        var text = Text(name);
        return text.Length > 0 ? text : throw Fault($"{Kind} needs '{name}'");
    }

    public float Number(string name, float other) => Read(name, text => float.Parse(text, CultureInfo.InvariantCulture), other);

    public bool Flag(string name) => Read(name, bool.Parse, false);

    public Sweep Sweep(string name, params float[] other) => Read(name, Sounds.Sweep.Parse, new Sweep(other));

    public Sweep? Hertz(string name) => Read<Sweep?>(name, Sounds.Sweep.ParseHertz, null);

    /// <summary>
    /// An empty attribute counts as a missing one and gives the fallback without a call to parse.
    /// Only a FormatException gets the attribute and the place added; others pass through.
    /// </summary>
    public T Read<T>(string name, Func<string, T> parse, T other)
    {
        var text = Text(name);
        if (text.Length == 0)
            return other;
        try
        {
            return parse(text);
        }
        catch (FormatException reason)
        {
            throw Fault($"{name}=\"{text}\": {reason.Message}");
        }
    }

    /// <summary>
    /// Made anew on each enumeration, with no names noted yet: read and close the same instance.
    /// </summary>
    public IEnumerable<Recipe> Children() => element.Elements().Select(child => new Recipe(child, file));

    public string Content => element.Value;

    /// <summary>The whole element as text.</summary>
    public override string ToString() => element.ToString(SaveOptions.DisableFormatting);

    /// <summary>Call when everything is read: a misspelt attribute must not pass in silence.</summary>
    public void Close()
    {
        foreach (var attribute in element.Attributes())
            if (!known.Contains(attribute.Name.LocalName))
                throw Fault($"{Kind} has no '{attribute.Name.LocalName}'");
    }

    public ContentError Fault(string message) =>
        ContentError.At(file, element, element.Attribute("name") is { } name ? $"{name.Value}: {message}" : message);
}
