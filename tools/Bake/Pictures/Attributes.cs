/*
 * Wraps one XML element and turns its attributes into text, numbers, flags and colours, with
 * errors that point to the element's place in its file. Each getter goes through Text, which notes
 * the name in a set. RefuseOthers compares the element with that set, so it must be called after
 * all attributes have been asked for.
 */
using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;
using Tovik.Runtime.Content;

namespace Tovik.Bake.Pictures;

/// <summary>Reads the attributes of an element; one that nobody asked for by the end is a mistake.</summary>
internal sealed class Attributes(string file, XElement element)
{
    private readonly HashSet<string> read = [];

    public string File => file;

    public XElement Element => element;

    /// <summary>
    /// The name is noted even if the attribute is absent, since asking is what makes it a known
    /// one.
    /// </summary>
    public string? Text(string name)
    {
        read.Add(name);
        return element.Attribute(name)?.Value;
    }

    public string Required(string name) =>
        Text(name) ?? throw Error($"<{element.Name}> needs the attribute {name}");

    /// <summary>
    /// The fallback stands in for an absent attribute only; one that is empty or malformed throws.
    /// </summary>
    public float Number(string name, float otherwise) =>
        Text(name) is { } text ? ParseNumber(name, text) : otherwise;

    public float[] Numbers(string name) =>
        Text(name) is { } text ? [.. Split(text).Select(part => ParseNumber(name, part))] : [];

    public bool Flag(string name) => Text(name) switch
    {
        null or "false" => false,
        "true" => true,
        var other => throw Error($"{name}=\"{other}\" is neither true nor false"),
    };

    public SKColor Color(string name, SKColor otherwise = default) =>
        Text(name) is { } text ? ParseColor(name, text) : otherwise;

    public SKColor[] Colors(string name, params SKColor[] otherwise) =>
        Text(name) is { } text ? [.. Split(text).Select(part => ParseColor(name, part))] : otherwise;

    /// <summary>
    /// Notes names without reading them, so that RefuseOthers lets them pass.
    /// </summary>
    public void Ignore(params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
            read.Add(name);
    }

    /// <summary>
    /// Throws at the first unknown attribute, on that attribute's line. One that is read only under
    /// a condition is refused when the condition fails and nobody else asks for it.
    /// </summary>
    public void RefuseOthers()
    {
        foreach (var attribute in element.Attributes())
            if (!read.Contains(attribute.Name.LocalName))
                throw ContentError.At(file, attribute, $"<{element.Name}> has no attribute {attribute.Name}");
    }

    public ContentError Error(string message) => ContentError.At(file, element, message);

    private static string[] Split(string text) =>
        text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// The invariant culture reads "2.5" alike on every machine. NaN and infinities parse as
    /// floats, so they are turned away separately.
    /// </summary>
    private float ParseNumber(string name, string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
            ? number
            : throw Error($"{name}=\"{text}\" is not a number");

    /// <summary>#rgb, #rrggbb or #rrggbbaa, as in style sheets.</summary>
    private SKColor ParseColor(string name, string text)
    {
        // "#fd4" becomes "ffdd44" and then "ffdd44ff": red 255, green 221, blue 68, opaque. The
        // "#" may be left out.
        var digits = text.TrimStart('#');
        if (digits.Length == 3)
            digits = string.Concat(digits.Select(digit => $"{digit}{digit}"));
        if (digits.Length == 6)
            digits += "ff";
        if (digits.Length != 8 || !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var rgba))
            throw Error($"{name}=\"{text}\" is not a colour such as #ffd84a");
        return new SKColor((byte)(rgba >> 24), (byte)(rgba >> 16), (byte)(rgba >> 8), (byte)rgba);
    }
}
