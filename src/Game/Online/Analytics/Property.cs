/*
 * Carries one name and value to the analytics and marketing events. The implicit conversions
 * choose the Kind by the type of the pair and put the value into number, time or other; Value
 * reads back the field that belongs to that Kind, and Map gathers several into one object.
 */
using System.Text.Json.Nodes;

namespace Tovik.Game;

/// <summary>A name and its value. It is made from a pair, and makes no garbage until somebody asks for the value.</summary>
public readonly struct Property
{
    private readonly Kind kind;
    /// <summary>
    /// Holds whole numbers, fractions and flags. Whole ones are exact up to 2^53.
    /// </summary>
    private readonly double number;
    private readonly DateTime time;
    private readonly object? other;

    private Property(string name, Kind kind, double number = 0, DateTime time = default, object? other = null)
    {
        Name = name;
        this.kind = kind;
        this.number = number;
        this.time = time;
        this.other = other;
    }

    private enum Kind { Text, Whole, Fraction, Flag, Time, List }

    public string Name { get; }

    /// <summary>
    /// A fraction is cast back to float so that 0.1f is written as 0.1, not with the long tail of
    /// its double.
    /// </summary>
    public JsonNode? Value => kind switch
    {
        Kind.Text => (string?)other,
        Kind.Whole => (long)number,
        Kind.Fraction => (float)number,
        Kind.Flag => number != 0,
        Kind.Time => Common.TimeFormatConversion(time),
        _ => (JsonArray?)other,
    };

    public static implicit operator Property((string Name, string Value) pair) => new(pair.Name, Kind.Text, other: pair.Value);

    public static implicit operator Property((string Name, int Value) pair) => new(pair.Name, Kind.Whole, pair.Value);

    public static implicit operator Property((string Name, long Value) pair) => new(pair.Name, Kind.Whole, pair.Value);

    public static implicit operator Property((string Name, float Value) pair) => new(pair.Name, Kind.Fraction, pair.Value);

    public static implicit operator Property((string Name, bool Value) pair) => new(pair.Name, Kind.Flag, pair.Value ? 1 : 0);

    public static implicit operator Property((string Name, DateTime Value) pair) => new(pair.Name, Kind.Time, time: pair.Value);

    /// <summary>
    /// Keeps the array itself. A JsonNode can have only one parent, so such a property fits into
    /// one object only.
    /// </summary>
    public static implicit operator Property((string Name, JsonArray? Value) pair) => new(pair.Name, Kind.List, other: pair.Value);

    /// <summary>One JSON object in the given order; of two with one name the later counts.</summary>
    public static JsonObject Map(params ReadOnlySpan<Property> properties)
    {
        var map = new JsonObject();
        // The indexer replaces an earlier entry, where Add would throw on a second one of the same
        // name.
        foreach (var property in properties)
            map[property.Name] = property.Value;
        return map;
    }
}
